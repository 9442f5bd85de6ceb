import { type ComponentProps, type RefObject, useState } from 'react';
import type { View } from 'react-native';

import { staysFor } from '@/core/navigation/staysFor';
import { uploadOf } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import type { MediaFile } from '@/platform/gallery';
import type { LocalFile } from '@/platform/upload';

import { FontAwesome } from '../base/icons';
import { MediaCapture } from '../media/MediaCapture';
import { PopoverMenu } from '../menu/PopoverMenu';
import { PageModal } from '../windows/PageModal';

import { askForPicture } from './AttachmentField';
import { usePick } from './usePick';

interface Props {
  visible: boolean;
  /** The menu opens beside this view. */
  anchor: RefObject<View | null>;
  /** Which documents "Archivos" offers. */
  documents?: 'pdf' | 'any';
  onClose: () => void;
  /** Tells that a file is being chosen and made ready, and that this is over. */
  onPicking?: (isPicking: boolean) => void;
  onPick: (...files: LocalFile[]) => void;
  /** Opens the form's own camera in place of the usual one. */
  onCamera?: () => void;
}

/** A phone opens its files only when the menu has gone. */
const CLOSING = 500;

const iconOf = (name: ComponentProps<typeof FontAwesome>['name']) => (
  <FontAwesome name={name} size={18} color={ThemeColors.green} />
);

/** Asks where a file comes from, and has the user choose it there. */
export function FileSources({ documents = 'pdf', onPicking, onPick, onCamera, ...menu }: Props) {
  const [capturing, setCapturing] = useState(false);
  const close = () => setCapturing(false);
  const pickPhoto = usePick(() => askForPicture(), onPick, onPicking);
  const pickFile = usePick(() => pickDocument(documents), onPick, onPicking);
  const afterwards = (pick: () => Promise<void>) => async () => {
    if (await staysFor(CLOSING)) void pick();
  };
  const addMedia = (media: MediaFile | MediaFile[]) =>
    onPick(...[media].flat().map(({ uri }) => uploadOf(uri)));

  return (
    <>
      <PopoverMenu
        {...menu}
        items={[
          {
            title: 'Camara',
            icon: iconOf('camera'),
            onPress: onCamera ?? (() => setCapturing(true)),
          },
          { title: 'Fotos', icon: iconOf('image'), onPress: afterwards(pickPhoto) },
          { title: 'Archivos', icon: iconOf('folder'), onPress: afterwards(pickFile) },
          { title: 'Cancelar', icon: iconOf('close'), onPress: menu.onClose },
        ]}
      />
      <PageModal label="Camara" visible={capturing} onClose={close}>
        <MediaCapture addMedia={addMedia} close={close} />
      </PageModal>
    </>
  );
}
