import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { cdn } from '@/core/server/addresses';
import { getExtUpper } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { FileLine } from '../files/FileLine';
import { FileWindow } from '../files/FileWindow';
import { PdfNativeViewer } from '../files/PdfNativeViewer';
import { PdfViewer } from '../files/PdfViewer';
import { PdfWindow } from '../files/PdfWindow';

interface WindowProps {
  address: string;
  visible: boolean;
  onClose: () => void;
  /** The button that saves a PDF; null when the document may not be saved. */
  save?: string | null;
}

const Viewer = Platform.OS === 'android' ? PdfViewer : PdfNativeViewer;

/** The document of a publication: a PDF, or a picture. */
function DocumentWindow({ save, ...window }: WindowProps) {
  return getExtUpper(window.address) === '.PDF' ? (
    <PdfWindow {...window} save={save} Viewer={Viewer} />
  ) : (
    <FileWindow
      {...window}
      title="Vista Adjunto"
      save={save === null ? null : 'Descargar Adjunto'}
      saved="Este adjunto fue descargado en su celular para su previsualización"
    >
      <CachedImage
        source={{ uri: window.address }}
        resizeMode="contain"
        style={styles.attachment}
      />
    </FileWindow>
  );
}

interface Props extends Pick<WindowProps, 'save'> {
  /** A path on the school's server or a full address. */
  document: string;
  /** What opens it; by default the row names the kind of file. */
  text?: string;
  /** Asks before it opens: `open` goes on. */
  onPress?: (open: () => void) => void;
  onLongPress?: (open: () => void) => void;
}

/** Opens the document of a publication. */
export function DocumentRow({ document, text, save, onPress, onLongPress }: Props) {
  const [visible, setVisible] = useState(false);
  const address = cdn(document);
  const open = () => setVisible(true);
  return (
    <>
      <FileLine
        icon="paperclip"
        text={text ?? `Abrir archivo ${getExtUpper(address)}`}
        color={ThemeColors.accent}
        onPress={() => (onPress ? onPress(open) : open())}
        onLongPress={onLongPress && (() => onLongPress(open))}
      />
      <DocumentWindow
        address={address}
        visible={visible}
        onClose={() => setVisible(false)}
        save={save}
      />
    </>
  );
}

const styles = StyleSheet.create({ attachment: { flex: 1, minHeight: 280 } });
