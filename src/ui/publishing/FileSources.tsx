import { type ComponentProps, type RefObject, useState } from 'react';
import type { View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { staysFor } from '@/core/navigation/staysFor';
import { uploadOf } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import { type MediaFile, pickMedia, pickPicture } from '@/platform/gallery';
import type { LocalFile } from '@/platform/upload';

import { FontAwesome } from '../base/icons';
import { MediaCapture } from '../media/MediaCapture';
import { type MenuEntry, PopoverMenu } from '../menu/PopoverMenu';
import { PageModal } from '../windows/PageModal';

import { usePick } from './usePick';

interface Box {
  width: number;
  height: number;
}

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
  /** How large a picture of the gallery stays. */
  box?: Box;
  /** Opens the form's own camera in place of the usual one. */
  onCamera?: () => void;
}

/** A phone opens its files only when the menu has gone. */
const CLOSING = 500;

const { awards: SMALL } = AppConstants.IMAGE_DEFAULT_SIZE;

const uploaded = (picture?: MediaFile) => picture && uploadOf(picture.uri);

/** One picture, which is made smaller. */
const askForWhole = async (box: Box = SMALL) =>
  uploaded((await pickMedia({ onlyPictures: true, most: 1 }, { box, quality: 1 }))[0]);

/** The same, or cut to the box where there is one. */
export const askForPicture = async (box?: Box) =>
  box ? uploaded(await pickPicture(box)) : askForWhole();

export const sourceOf = (
  title: string,
  icon: ComponentProps<typeof FontAwesome>['name'],
  onPress: () => void,
): MenuEntry => ({
  title,
  icon: <FontAwesome name={icon} size={18} color={ThemeColors.green} />,
  onPress,
});

/** A source that the phone opens over the app. */
export const deviceSource = (...[title, icon, pick]: Parameters<typeof sourceOf>) =>
  sourceOf(title, icon, async () => {
    if (await staysFor(CLOSING)) pick();
  });

/** Asks where a file comes from, and has the user choose it there. */
export function FileSources({
  documents = 'pdf',
  onPicking,
  onPick,
  box,
  onCamera,
  ...menu
}: Props) {
  const [capturing, setCapturing] = useState(false);
  const close = () => setCapturing(false);
  const pickPhoto = usePick(() => askForWhole(box), onPick, onPicking);
  const pickFile = usePick(() => pickDocument(documents), onPick, onPicking);
  const addMedia = (media: MediaFile | MediaFile[]) =>
    onPick(...[media].flat().map(({ uri }) => uploadOf(uri)));

  return (
    <>
      <PopoverMenu
        {...menu}
        items={[
          sourceOf('Camara', 'camera', onCamera ?? (() => setCapturing(true))),
          deviceSource('Fotos', 'image', pickPhoto),
          deviceSource('Archivos', 'folder', pickFile),
          sourceOf('Cancelar', 'close', menu.onClose),
        ]}
      />
      <PageModal label="Camara" visible={capturing} onClose={close}>
        <MediaCapture addMedia={addMedia} close={close} />
      </PageModal>
    </>
  );
}
