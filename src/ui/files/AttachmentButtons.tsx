/*
 * Lists attached files as identical buttons that share one window. A press stores the file's
 * address and opens the window; the extension of that address then decides whether the window gets
 * the picture viewer or the PDF viewer. Title and save texts pass through to the window untouched.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getExtUpper } from '@/core/server/files';
import { ZoomArea } from '@/platform/ZoomArea';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { PillButton } from '../base/PillButton';
import { FieldCaption } from '../publishing/FieldCaption';

import { PdfNativeViewer } from './PdfNativeViewer';
import { PdfWindow } from './PdfWindow';

/**
 * Compared exactly with what getExtUpper returns, so a further entry needs the same dot and
 * capitals. Whatever is not listed goes to the PDF viewer.
 */
const PICTURES = ['.JPG', '.JPEG', '.PNG'];

/**
 * The prop is called urlPdf although it holds a picture, because PdfWindow hands that prop to
 * whichever Viewer it is given.
 */
const Picture = ({ urlPdf }: { urlPdf: string }) => (
  <ZoomArea style={GlobalStyles.container}>
    <CachedImage source={{ uri: urlPdf }} resizeMode="contain" style={styles.picture} />
  </ZoomArea>
);

interface Props extends Pick<ComponentProps<typeof PdfWindow>, 'title' | 'save' | 'saved'> {
  /** Full addresses of PDF documents and pictures. */
  files: string[];
  /** Stands above them. */
  caption?: string;
  /** What each button says. */
  label?: string;
  disabled?: boolean;
}

/** Opens the files that belong to a request or a report, one button for each. */
export function AttachmentButtons({
  files,
  caption,
  label = 'Adjunto',
  disabled,
  ...texts
}: Props) {
  // Empty until the first press, and PdfWindow draws no viewer for an empty address. Closing
  // leaves it set, so the content does not vanish while the window goes away.
  const [address, setAddress] = useState('');
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.files}>
      {caption && <FieldCaption>{caption}</FieldCaption>}
      {files.map((file, index) => (
        <PillButton
          key={index}
          outlined
          icon="paperclip"
          label={label}
          disabled={disabled}
          onPress={() => {
            // Both updates belong to one press and are rendered together, so the window does not
            // open with the previous file.
            setAddress(file);
            setOpen(true);
          }}
        />
      ))}
      <PdfWindow
        {...texts}
        address={address}
        visible={isOpen}
        onClose={() => setOpen(false)}
        Viewer={PICTURES.includes(getExtUpper(address)) ? Picture : PdfNativeViewer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  files: { gap: 10 },
  picture: { flex: 1, alignSelf: 'stretch' },
});
