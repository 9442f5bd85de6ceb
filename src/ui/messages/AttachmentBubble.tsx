/*
 * Draws one comment of a thread, on the right for the user and on the left for others. The parts
 * are built once and then arranged for either side. A file becomes a small component with its own
 * open state, which shows a picture or PDF in a window over the page rather than on another route.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { cdn } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { FileLine } from '../files/FileLine';
import { PdfWindow } from '../files/PdfWindow';
import { PictureWindow } from '../files/PictureWindow';

import { askPdfDownload, kindOf } from './attachments';
import { MessageBubbleStyles } from './MessageBubbleStyles';

interface Props {
  /** The user's own comment, on the right. */
  sender?: boolean;
  message?: string;
  created_by?: string;
  /** When it was written, as the parent says it. */
  date?: string;
  /**
   * A path as the server gives it; `CommentFile` makes the full address. Null, undefined and an
   * empty text all mean no attachment.
   */
  file?: string | null;
  require_response?: boolean;
  avatar?: Picture;
  /**
   * Colors the bubble and its pointer for other people's comments. In the user's own it reaches
   * only the pointer, as the bubble has a fixed green.
   */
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
  const picture = (
    <CachedImage source={avatar} instead={nobodysPicture} style={MessageBubbleStyles.avatar} />
  );
  // Author, message and mark form one text, such as "Usuario: Hola (Respuesta Requerida)"; without
  // an author the prefix and its colon vanish. Only the user's own text can be selected.
  const text = (
    <Text selectable={sender} style={styles.text}>
      {created_by ? `${created_by}: ` : ''}
      {message}
      {require_response ? ' (Respuesta Requerida)' : ''}
    </Text>
  );
  const time = <Text style={[styles.date, sender && GlobalStyles.text_right]}>{date}</Text>;
  const attachment = file ? <CommentFile file={file} /> : null;

  // The order differs by side: here the date stands above the attachment, in the other layout
  // below it.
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

/**
 * A component of its own, so each comment opens and closes its window without touching the others,
 * and a comment without a file holds no such state.
 */
function CommentFile({ file }: { file: string }) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  // The preview, the window and the download all use this full address, while the kind is read
  // from the path as given.
  const address = cdn(file);
  const kind = kindOf(file);

  if (kind === 'picture')
    return (
      <>
        <Tap label="Ver imagen" onPress={() => setOpen(true)}>
          <CachedImage source={{ uri: address }} resizeMode="stretch" style={styles.picture} />
        </Tap>
        <PictureWindow addresses={[address]} visible={open} onClose={close} />
      </>
    );
  // A tap opens the window and a long press asks about downloading, without opening it.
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
        <PdfWindow address={address} visible={open} onClose={close} />
      </>
    );
  // Other kinds, such as an office document or a voice note, leave the comment with its text only.
  return null;
}

/**
 * The preview is a fixed square of 150 and its image is stretched to fill it, so proportions are
 * kept only in square pictures.
 */
const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
  date: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_10, color: ThemeColors.white },
  picture: { width: 150, height: 150, marginVertical: 5 },
});
