/*
 * Lets the user choose a certificate as a PDF or as a picture, and previews the one that the
 * parent holds. The PDF comes from the document picker, the picture from a capture window. Both
 * end in onPick, and the preview appears once the parent hands the file back as photo.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fits } from '@/core/media/limit';
import { mimeType, uploadOf } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import type { LocalFile } from '@/platform/upload';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { MediaCapture } from '@/ui/media/MediaCapture';
import { DocumentTile } from '@/ui/publishing/DocumentField';
import { usePick } from '@/ui/publishing/usePick';
import { PageModal } from '@/ui/windows/PageModal';

/**
 * Goes by the MIME type that the name gives; the content of the file is not read.
 */
export const isPdf = (name: string) => mimeType(name) === 'application/pdf';

interface Props {
  /** What the two buttons say. */
  pdf: string;
  picture: string;
  /**
   * Puts the picture button above the PDF button; without it the PDF comes first.
   */
  pictureFirst?: boolean;
  /**
   * Can be a PDF in spite of its name; isPdf then picks a document tile over an image.
   */
  photo?: LocalFile;
  /**
   * For captures it is called once for each file that fits accepts, in their order; a file it
   * refuses is skipped and the earlier choice stays.
   */
  onPick: (photo: LocalFile) => void;
}

/** Chooses the picture or the PDF document of a certificate; the last choice counts. */
export function CertificateFile({ pdf, picture, pictureFirst = false, photo, onPick }: Props) {
  const [capturing, setCapturing] = useState(false);
  const pick = usePick(() => pickDocument('pdf'), onPick);
  const close = () => setCapturing(false);
  const document = <PillButton outlined label={pdf} icon="file-pdf-o" onPress={pick} />;
  return (
    <>
      {!pictureFirst && document}
      <PillButton outlined label={picture} icon="camera" onPress={() => setCapturing(true)} />
      {pictureFirst && document}
      {photo && (
        <View style={styles.preview}>
          {isPdf(photo.name) ? (
            <DocumentTile name={photo.name} />
          ) : (
            <CachedImage source={photo} resizeMode="contain" style={GlobalStyles.container} />
          )}
        </View>
      )}
      <PageModal label={picture} visible={capturing} onClose={close}>
        <MediaCapture
          only_images
          global_quality
          addMedia={(media) =>
            [media].flat().forEach((file) => fits([file]) && onPick(uploadOf(file.uri)))
          }
          close={close}
        />
      </PageModal>
    </>
  );
}

const styles = StyleSheet.create({
  preview: {
    height: 135,
    marginHorizontal: 10,
    paddingTop: 5,
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
});
