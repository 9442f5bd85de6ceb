import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dateText } from '@/core/dates';
import { fullName } from '@/core/person';
import { cdn } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MessageBubble } from '@/ui/messages/MessageBubble';
import type { PlayingNote } from '@/ui/messages/useNotePlayer';

import { type ChatMessage, isTemporary, type ShownMessage, type TempMessage } from '../types';

type Bubble = Parameters<typeof MessageBubble>[0];

type Operation =
  | 'forward_message'
  | 'reply_message'
  | 'share_message'
  | 'highlight_message'
  | 'showModalUsersViewed'
  | 'copyToClipboard'
  | 'render_report'
  | 'delete_message';

/** What a message's menu does with it, and what its documents open. */
export type MessageOperations = Partial<Record<Operation, (message: ChatMessage) => void>> &
  Pick<Bubble, 'open_pdf' | 'download_archive'>;

/** The same for all messages of a conversation. */
export interface RowSettings extends Pick<
  Bubble,
  | 'SilenceChat'
  | 'can_delete_message'
  | 'can_share_message'
  | 'video_image'
  | 'show_state_message'
  | 'playAudio'
  | 'pauseAudio'
> {
  user?: Id;
  operations: MessageOperations;
  resend: (message: TempMessage) => void;
}

interface Props {
  message: ShownMessage;
  /** Stands above the first message of a day. */
  heading?: string;
  readed?: number;
  /** Its voice note, or that of the message that it answers, while it plays. */
  note?: PlayingNote;
  settings: RowSettings;
}

const own = {
  bg: ThemeColors.white,
  color: ThemeColors.grayDark2,
};

const answered = ({ id, body, document, created_by }: ChatMessage) => ({
  id,
  body,
  document,
  name: fullName(created_by),
});

/** What only a message that has arrived has. */
function storedProps(
  message: ChatMessage,
  { open_pdf, download_archive, ...menu }: MessageOperations,
) {
  const bound = Object.entries(menu).map(([name, work]) => [name, () => work(message)]);
  return {
    ...(Object.fromEntries(bound) as Partial<Record<Operation, () => void>>),
    open_pdf,
    download_archive,
    id_message: message.id,
    highlighted: message.highlight_time,
  };
}

/** How the bubble shows it: as the message's own, or as that of the answered one. */
const playback = ({ paused, time }: PlayingNote, isAnswered: boolean) =>
  isAnswered
    ? { play_audio_reply: true, paused_audio_reply: paused, current_time_reply: time }
    : { play_audio: true, paused_audio: paused, current_time: time };

/** A message of a conversation. It is drawn anew only when it has changed itself. */
export const MessageRow = memo(function MessageRow({
  message,
  heading,
  readed,
  note,
  settings,
}: Props) {
  const { user, operations, resend, ...shared } = settings;
  const { created_by, body, document, created_at, reply } = message;
  const sender = sameId(created_by?.id, user);
  const avatar = created_by?.profile?.avatar;
  return (
    <View>
      {heading && (
        <Text accessibilityRole="header" style={styles.day}>
          {heading}
        </Text>
      )}
      <MessageBubble
        {...shared}
        {...(sender && own)}
        {...(isTemporary(message)
          ? {
              temp: true,
              id_message: message.temp_id,
              fail_send: message.fail_send,
              forward_tempMessage: () => resend(message),
            }
          : storedProps(message, operations))}
        {...(note && playback(note, sameId(reply?.id, note.id)))}
        sender={sender}
        replyed_message={reply && answered(reply)}
        message={body}
        document={document}
        date={dateText(created_at, 'hh:mm a')}
        avatar={avatar ? { uri: cdn(avatar) } : undefined}
        user_name={fullName(created_by)}
        readed={readed}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  day: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    marginVertical: 10,
    color: ThemeColors.grayDark8,
  },
});
