/*
 * Turns one reply into the properties of the shared message bubble: text, document, hour and
 * picture of the sender. It is memoized, so a bubble whose `reply` and `own` are unchanged is not
 * drawn again when others join the thread.
 */
import { memo } from 'react';

import { dateText } from '@/core/dates';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { MessageBubble } from '@/ui/messages/MessageBubble';

import type { MessengerReply } from '../types';

interface Props {
  reply: MessengerReply;
  /** The signed-in user has written it. */
  own: boolean;
}

/**
 * Spread over the bubble for own replies only; spreading `false` adds no property, so other
 * replies keep the bubble's own colours.
 */
const OWN_COLOURS = { bg: ThemeColors.white, color: ThemeColors.grayDark2 };

/** One message of a thread. */
export const ReplyBubble = memo(function ReplyBubble({ reply, own }: Props) {
  const picture = reply.user_send?.profile?.avatar;
  return (
    <MessageBubble
      id_message={reply.id}
      message={reply.body}
      document={reply.document}
      date={dateText(reply.created_date, 'hh:mm a')}
      sender={own}
      avatar={picture ? pictureOf(picture) : undefined}
      withoutMenu
      {...(own && OWN_COLOURS)}
    />
  );
});
