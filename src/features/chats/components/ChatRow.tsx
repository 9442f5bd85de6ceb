/*
 * Turns one chat into the props of a messenger row: a single chat shows its partner's picture, a
 * group its own image. The row is memoized, so it draws again only when its props or the user's id
 * change. An invisible strip at the right edge goes with the chat to openOptions, as the place
 * where the options belong.
 */
import { memo, type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import { sameId } from '@/core/store/lists';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MessengerSingle } from '@/ui/messages/MessengerSingle';

import { partnerIn } from '../conversation';
import { ownId } from '../people';
import type { ChatGroup } from '../types';

interface Props {
  chat: ChatGroup;
  open: (chat: ChatGroup) => void;
  /** Opens the chat's options at the end of its row, where its name stays in sight. */
  openOptions: (chat: ChatGroup, end: RefObject<View | null>) => void;
}

/** A chat in the user's list. */
export const ChatRow = memo(function ChatRow({ chat, open, openOptions }: Props) {
  const me = useSelector(ownId);
  // The view is marked as not collapsable because Android may otherwise flatten a view that draws
  // nothing, and the ref could then not be measured.
  const end = useRef<View>(null);
  // The name prefers this partner, then the chat's own name; a null name becomes undefined.
  const partner = partnerIn(chat, me);
  // With leave_the_group set, a fixed text replaces the last message and the unread count becomes
  // 0.
  const { leave_the_group, has_response } = chat;
  return (
    <View style={GlobalStyles.hr_xs}>
      <View ref={end} collapsable={false} style={styles.end} />
      <MessengerSingle
        id={chat.id}
        avatar={pictureOf(chat.is_single_chat ? partner?.profile?.avatar : chat.image)}
        name={partner ?? chat.name ?? undefined}
        last_msg={leave_the_group ? 'Saliste del Grupo' : chat.last_message}
        date={chat.created_updated ?? ''}
        leave_the_group={leave_the_group}
        viewed={chat.viewed}
        required_response={chat.required_response && !has_response}
        has_response={has_response}
        me={sameId(chat.user_required_response?.id, me)}
        group={!chat.is_single_chat}
        num_unread={leave_the_group ? 0 : chat.pending_messages}
        silenced={chat.silenced_notifications}
        onPress={() => open(chat)}
        ModalOption={() => openOptions(chat, end)}
      />
    </View>
  );
});

/**
 * Spans the row's full height, and lets touches through to the row below it.
 */
const styles = StyleSheet.create({
  end: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 50, pointerEvents: 'none' },
});
