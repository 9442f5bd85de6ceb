import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { staysFor } from '@/core/navigation/staysFor';
import { mimeType, uploadOf } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import { pickMedia, pickPicture } from '@/platform/gallery';
import type { LocalFile } from '@/platform/upload';

import { CachedImage } from '../base/CachedImage';
import { FontAwesome } from '../base/icons';
import { PopoverMenu } from '../menu/PopoverMenu';

import { DocumentTile } from './DocumentField';
import { FileField } from './FileField';
import { usePick } from './usePick';

interface Props {
  file?: LocalFile | null;
  /** The size to which a picture is cut; without it a large one is made smaller. */
  box?: { width: number; height: number };
  hint?: string;
  /** Tells that a picture is being chosen and made ready, and that this is over. */
  onPicking?: (isPicking: boolean) => void;
  onPick: (file: LocalFile) => void;
}

/** A phone opens its files only when the menu has gone. */
const CLOSING = 500;

const SIZE = { box: AppConstants.IMAGE_DEFAULT_SIZE.awards, quality: 1 };

/** One picture, which is made smaller, or cut to the box where there is one. */
export async function askForPicture(box?: Props['box']) {
  const picture = box
    ? await pickPicture(box)
    : (await pickMedia({ onlyPictures: true, most: 1 }, SIZE))[0];
  return picture && uploadOf(picture.uri);
}

const iconOf = (name: 'image' | 'file-pdf-o' | 'close') => (
  <FontAwesome name={name} size={18} color={ThemeColors.green} />
);

/** The picture or the document that goes with what is written. */
export function AttachmentField({ file, box, hint, onPicking, onPick }: Props) {
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const pickPhoto = usePick(() => askForPicture(box), onPick, onPicking);
  const pickPdf = usePick(() => pickDocument('pdf'), onPick);
  const afterwards = (pick: () => Promise<void>) => async () => {
    if (await staysFor(CLOSING)) void pick();
  };
  const isPicture = file && mimeType(file.name)?.startsWith('image/');

  return (
    <View ref={field} collapsable={false}>
      <FileField
        label="Adjuntar"
        change="cambiar adjuntado"
        icon="paperclip"
        hint={hint}
        onPress={() => setOpen(true)}
      >
        {file &&
          (isPicture ? (
            <CachedImage source={file} resizeMode="contain" style={styles.picture} />
          ) : (
            <DocumentTile name={file.name} />
          ))}
      </FileField>
      <PopoverMenu
        visible={isOpen}
        anchor={field}
        items={[
          { title: 'Fotos', icon: iconOf('image'), onPress: afterwards(pickPhoto) },
          { title: 'Archivo', icon: iconOf('file-pdf-o'), onPress: afterwards(pickPdf) },
          { title: 'Cancelar', icon: iconOf('close'), onPress: () => setOpen(false) },
        ]}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { height: 200 } });
