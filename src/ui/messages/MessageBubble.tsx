/*
 * Lays out one message as a bubble with tail and avatar, on the right for the user's own and on
 * the left for others. MessageBubble picks the side and hands its props on to MessageContent,
 * which spreads them to the quote, the attachment and the mark, and passes them to `messageMenu`.
 * Playback belongs to the parent: flags and times come down as props, and presses go up through
 * `playAudio` and `pauseAudio`. The only state kept here is whether the menu is open.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { cdn } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { LinkedText } from '../base/LinkedText';
import { Tap } from '../base/Tap';
import { PopoverMenu } from '../menu/PopoverMenu';

import { Attachment, type AttachmentOperations } from './Attachment';
import { DeliveryMark } from './DeliveryMark';
import { MessageBubbleStyles } from './MessageBubbleStyles';
import { type MenuMessage, messageMenu } from './messageMenu';
import { type RepliedMessage, ReplyPreview } from './ReplyPreview';

/** How far the parent has played the voice note of a message, and of the one that it answers. */
interface Playback {
  /**
   * The first three describe this message's own voice note, and the three ending in `_reply` that
   * of the quoted message.
   */
  play_audio?: boolean;
  paused_audio?: boolean;
  current_time?: string;
  play_audio_reply?: boolean;
  paused_audio_reply?: boolean;
  current_time_reply?: string;
  /**
   * Shared by both voice notes; the id tells the parent which one was pressed.
   */
  playAudio?: (id: Id | undefined, address: string) => void;
  pauseAudio?: (id: Id | undefined) => void;
}

/**
 * Joins what the menu and the attachment need, so that the whole object can be passed down.
 */
interface Props extends MenuMessage, AttachmentOperations, Playback {
  id_message?: Id;
  /** When it was written, as the parent says it. */
  date?: string;
  user_name?: string;
  avatar?: Picture;
  /**
   * Colours the bubble and one border of the tail, which must match for the two to look like one
   * shape.
   */
  bg?: string;
  color?: string;
  replyed_message?: RepliedMessage | null;
  fail_send?: boolean;
  /** 0 sent, 1 received, 2 read. */
  readed?: number | false;
  show_state_message?: boolean;
  /** Nothing can be done with the messages of this conversation, so there is no menu. */
  withoutMenu?: boolean;
}

/** One message of a conversation: the user's own stand on the right. A long press opens its menu. */
export function MessageBubble(props: Props) {
  // These defaults do not reach MessageContent, which gets the untouched `props` and sets defaults
  // of its own.
  const {
    sender = false,
    avatar = nobodysPicture,
    bg = ThemeColors.green3,
    fail_send,
    forward_tempMessage,
  } = props;
  // Built once for both layouts: it comes first in a row on the left and last in one on the right.
  const picture = (
    <CachedImage source={avatar} instead={nobodysPicture} style={MessageBubbleStyles.avatar} />
  );

  // Here the tail stands before the bubble, so its right border is the filled one; on the other
  // side it is the left border. `fail_send` has no effect in this branch.
  if (!sender)
    return (
      <View style={MessageBubbleStyles.receiver_wrapper}>
        {picture}
        <View style={[MessageBubbleStyles.receiver_selector, { borderRightColor: bg }]} />
        <View style={[MessageBubbleStyles.receiver_msg_wrapper, { backgroundColor: bg }]}>
          <MessageContent {...props} />
        </View>
      </View>
    );
  // The retry button is the "!" that the error text of DeliveryMark tells the user to press.
  return (
    <View style={MessageBubbleStyles.sender_wrapper}>
      {fail_send && (
        <Tap label="Reenviar mensaje" onPress={forward_tempMessage} style={styles.retry}>
          <FontAwesome name="exclamation" size={16} color={ThemeColors.red} />
        </Tap>
      )}
      <View style={[MessageBubbleStyles.sender_msg_wrapper, { backgroundColor: bg }]}>
        <MessageContent {...props} />
      </View>
      <View style={[MessageBubbleStyles.sender_selector, { borderLeftColor: bg }]} />
      {picture}
    </View>
  );
}

/**
 * `sender` has no default here: undefined counts as another's message, whose text can be selected
 * and which gets no delivery mark.
 */
function MessageContent(props: Props) {
  const { sender, message = '', document, temp, user_name, date = '', replyed_message } = props;
  const { id_message, playAudio, pauseAudio, color = ThemeColors.white } = props;
  // The menu is mounted only while this is true, so its entries are worked out from the props of
  // the moment.
  const [showPopover, setShowPopover] = useState(false);
  // The menu's anchor. Its View has `collapsable={false}`, since Android may otherwise drop a view
  // that only lays out its children, leaving nothing to measure.
  const body = useRef<View>(null);

  // Ties both handlers to one voice note; it is called with the quoted message's id and with this
  // one's. If the parent gives no callbacks, a press does nothing.
  const player = (id: Id | undefined, address: string) => ({
    onPlay: () => playAudio?.(id, address),
    onPause: () => pauseAudio?.(id),
  });
  const address = document && (temp ? document : cdn(document));

  // The spreads come first so that the props named after them win. For ReplyPreview this matters:
  // `message` in `props` is the text of this message, while the preview needs the quoted one.
  return (
    <>
      {replyed_message && (
        <ReplyPreview
          {...props}
          message={replyed_message}
          voice={{
            playing: props.play_audio_reply,
            paused: props.paused_audio_reply,
            time: props.current_time_reply,
            ...player(replyed_message.id, cdn(replyed_message.document) ?? ''),
          }}
        />
      )}
      {address && (
        <Attachment
          {...props}
          address={address}
          color={color}
          voice={{
            playing: props.play_audio,
            paused: props.paused_audio,
            time: props.current_time,
            ...player(id_message, address),
          }}
        />
      )}
      <View ref={body} collapsable={false} style={styles.reach}>
        <Tap
          role="text"
          onLongPress={props.withoutMenu ? undefined : () => setShowPopover(true)}
          style={styles.words}
        >
          {Boolean(user_name) && <Text style={[styles.name, { color }]}>{user_name}</Text>}
          {Boolean(message) && (
            <LinkedText text={message} selectable={!sender} style={[styles.text, { color }]} />
          )}
          <View style={styles.foot}>
            {Boolean(props.highlighted) && (
              <FontAwesome
                accessibilityRole="image"
                accessibilityLabel="Destacado"
                name="star"
                size={12}
                color={color}
              />
            )}
            <Text style={[styles.date, { color }]}>{date}</Text>
          </View>
          {sender && <DeliveryMark {...props} />}
        </Tap>
      </View>
      {showPopover && (
        <PopoverMenu
          lined
          visible
          anchor={body}
          items={messageMenu(props)}
          onClose={() => setShowPopover(false)}
        />
      )}
    </>
  );
}

/**
 * `reach` undoes the bubble's padding of 10 at the sides and the bottom, and `words` puts it back
 * inside the pressable area. The text stays in place while the area grows, so the three values
 * must change together.
 */
const styles = StyleSheet.create({
  retry: {
    ...GlobalStyles.xy_center,
    ...GlobalStyles.shadow_bottom,
    alignSelf: 'center',
    width: 30,
    height: 30,
    marginRight: 8,
    borderRadius: 15,
    elevation: 2,
    backgroundColor: ThemeColors.white,
  },
  // Reaches to the bubble's edge: a date alone is hard to hit.
  reach: { margin: -10, marginTop: 0 },
  words: { padding: 10, paddingTop: 0 },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, ...GlobalStyles.fw_bold },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
  date: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_10 },
});
