import { useState } from 'react';
import { Modal, StyleSheet, Text, View } from 'react-native';

import { cdn } from '@/core/addresses';
import { download_document } from '@/core/download';
import { ThemeColors } from '@/core/themeColors';
import { ZoomArea } from '@/platform/ZoomArea';

import { CachedImage, nobodysPicture, type Picture } from '../CachedImage';
import { GlobalStyles } from '../GlobalStyles';
import { NavbarInternal } from '../NavbarInternal';
import { PageModal, WindowPage } from '../PageModal';
import { PdfNativeViewer } from '../PdfNativeViewer';
import { Tap } from '../Tap';

import { askPdfDownload, kindOf } from './attachments';
import { FileLine } from './FileLine';
import { MessageBubbleStyles } from './MessageBubbleStyles';

interface Props {
  /** The user's own comment, on the right. */
  sender?: boolean;
  message?: string;
  created_by?: string;
  /** When it was written, as the parent says it. */
  date?: string;
  file?: string | null;
  require_response?: boolean;
  avatar?: Picture;
  bg?: string;
}

/** One comment of a thread, with its picture or PDF. */
export function AttachmentBubble({
  sender = false,
  message = '',
  created_by,
  date = '',
  file,
  require_response = false,
  avatar = nobodysPicture,
  bg = ThemeColors.green3,
}: Props) {
  const picture = <CachedImage source={avatar} style={MessageBubbleStyles.avatar} />;
  const text = (
    <Text selectable={sender} style={styles.text}>
      {created_by ? `${created_by}: ` : ''}
      {message}
      {require_response ? ' (Respuesta Requerida)' : ''}
    </Text>
  );
  const time = <Text style={[styles.date, sender && GlobalStyles.text_right]}>{date}</Text>;
  const attachment = file ? <CommentFile file={file} /> : null;

  if (sender)
    return (
      <View style={MessageBubbleStyles.sender_wrapper}>
        <View style={[MessageBubbleStyles.sender_msg_wrapper, GlobalStyles.bg_green]}>
          {text}
          {time}
          {attachment}
        </View>
        <View style={[MessageBubbleStyles.sender_selector, { borderLeftColor: bg }]} />
        {picture}
      </View>
    );
  return (
    <View style={MessageBubbleStyles.receiver_wrapper}>
      <View style={MessageBubbleStyles.receiver_comment_avatar_wrapper}>{picture}</View>
      <View style={MessageBubbleStyles.receiver_comment_selector_wrapper}>
        <View style={[MessageBubbleStyles.receiver_comment_selector, { borderTopColor: bg }]} />
      </View>
      <View style={[MessageBubbleStyles.receiver_comment_msg_wrapper, { backgroundColor: bg }]}>
        {text}
        {attachment}
        {time}
      </View>
    </View>
  );
}

function CommentFile({ file }: { file: string }) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const address = cdn(file);
  const kind = kindOf(file);

  if (kind === 'picture')
    return (
      <>
        <Tap label="Ver imagen" onPress={() => setOpen(true)}>
          <CachedImage source={{ uri: address }} resizeMode="stretch" style={styles.picture} />
        </Tap>
        <PictureView address={address} visible={open} onClose={close} />
      </>
    );
  if (kind === 'pdf')
    return (
      <>
        <FileLine
          icon="file-pdf-o"
          text="Abrir PDF "
          color={ThemeColors.white}
          onPress={() => setOpen(true)}
          onLongPress={() => askPdfDownload(address)}
        />
        <PdfView address={address} visible={open} onClose={close} />
      </>
    );
  return null;
}

interface ViewProps {
  address: string;
  visible: boolean;
  onClose: () => void;
}

const PictureView = ({ address, visible, onClose }: ViewProps) => (
  <Modal transparent visible={visible} animationType="fade" onRequestClose={onClose}>
    <WindowPage style={styles.backdrop}>
      <Tap onPress={onClose} style={styles.close}>
        <Text style={styles.text}>cerrar</Text>
      </Tap>
      <ZoomArea style={GlobalStyles.container}>
        <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.whole} />
      </ZoomArea>
    </WindowPage>
  </Modal>
);

/** The alert of the download must not come while the page is still closing. */
const CLOSING = 1000;

function PdfView({ address, visible, onClose }: ViewProps) {
  const download = () => {
    onClose();
    setTimeout(
      () =>
        download_document(
          { uri: address },
          null,
          '',
          'Este pdf fue descargado en su celular para su previsualización',
        ),
      CLOSING,
    );
  };
  return (
    <PageModal visible={visible} onClose={onClose}>
      <NavbarInternal
        title="Vista PDF"
        onPressLeft={onClose}
        item_right="Descargar PDF"
        onPressRight={download}
      />
      <PdfNativeViewer urlPdf={address} />
    </PageModal>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
  date: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_10, color: ThemeColors.white },
  picture: { width: 150, height: 150, marginVertical: 5 },
  backdrop: { backgroundColor: '#000000E6' },
  whole: { flex: 1, alignSelf: 'stretch', margin: 10 },
  close: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, padding: 15 },
});
