/*
 * Lets the user attach one file, a picture or a PDF. A tap on the field opens a menu anchored to
 * it, and the chosen source hands its file to the caller. The component doesn't keep that file:
 * the preview changes once the caller passes it back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { mimeType } from '@/core/server/files';
import { pickDocument } from '@/platform/documentPicker';
import type { LocalFile } from '@/platform/upload';

import { CachedImage } from '../base/CachedImage';
import { PopoverMenu } from '../menu/PopoverMenu';

import { DocumentTile } from './DocumentField';
import { FileField } from './FileField';
import { askForPicture, deviceSource, sourceOf } from './FileSources';
import { usePick } from './usePick';

interface Props {
  file?: LocalFile | null;
  /** The size to which a picture is cut; without it a large one is made smaller. */
  box?: { width: number; height: number };
  hint?: string;
  onPick: (file: LocalFile) => void;
}

/** The picture or the document that goes with what is written. */
export function AttachmentField({ file, box, hint, onPick }: Props) {
  // The menu is placed by this view. It needs collapsable={false} below, since Android may
  // otherwise drop a plain wrapper from the native tree and leave nothing to measure.
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const pickPhoto = usePick(() => askForPicture(box), onPick);
  const pickPdf = usePick(() => pickDocument('pdf'), onPick);
  // Decided by the file's name, not by which source it came from. A name without a known type
  // counts as a document and gets the tile.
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
          deviceSource('Fotos', 'image', pickPhoto),
          deviceSource('Archivo', 'file-pdf-o', pickPdf),
          sourceOf('Cancelar', 'close', () => setOpen(false)),
        ]}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { height: 200 } });
