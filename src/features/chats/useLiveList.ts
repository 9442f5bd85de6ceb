import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';

import { ownId } from './people';
import * as ChatsActions from './requests';
import type { StateWithChats } from './slice';
import type { LiveMessage } from './types';
import { type SocketFrame, useLiveChat } from './useLiveChat';

const PERIOD = 5000;

const messageIn = (frame: SocketFrame) =>
  frame.type === 'WS_INCOMMING_MESSAGE' ? [frame.data] : [];

/**
 * Moves the chats in which somebody writes to the top of the list and counts what is unread. What
 * comes is gathered for a while, so that the rows do not jump under the finger at each message.
 */
export function useLiveList(reload: () => void) {
  const { getState } = useStore<CoreState & StateWithChats>();
  const { addMessageFromWS, getChatsGroup } = useActions(ChatsActions);
  const gathered = useRef<SocketFrame[]>([]);

  useLiveChat({ onFrame: (frame) => gathered.current.push(frame), onReturn: reload });

  const isOthers = ({ created_by }: LiveMessage) => !sameId(created_by?.id, ownId(getState()));
  const isListed = (chat: unknown) => getState().chats.data.some(({ id }) => sameId(id, chat));

  const show = useEffectEvent(() => {
    const frames = gathered.current;
    gathered.current = [];
    const deleted = frames.flatMap((frame) =>
      frame.type === 'WS_DELETE_MESSAGE' ? [String(frame.data.id)] : [],
    );
    const messages = frames
      .flatMap(messageIn)
      .filter((message) => isOthers(message) && !deleted.includes(String(message.id)));
    messages.forEach((message) => addMessageFromWS(message, true));
    // What was deleted must neither stay readable in its row nor count as unread.
    if (deleted.length || frames.some(({ type }) => type === 'WS_NEW_GROUP')) reload();
    // A chat of a later page, or one that the user had deleted, comes up with its new message.
    const chats = new Set(messages.map(({ group_chat }) => group_chat));
    [...chats].filter((id) => !isListed(id)).forEach((id) => void getChatsGroup(id));
  });
  useEffect(() => {
    const timer = setInterval(() => show(), PERIOD);
    return () => clearInterval(timer);
  }, []);
}
