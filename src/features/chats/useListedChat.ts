import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';

import * as ChatsActions from './requests';
import type { StateWithChats } from './slice';

/**
 * A chat as the list has it, where live changes such as receipts arrive. One that was found by a
 * search, or stands on a later page, joins the list.
 */
export function useListedChat(group: Id) {
  const { getChatsGroup } = useActions(ChatsActions);
  const chat = useSelector(({ chats }: StateWithChats) =>
    chats.data.find(({ id }) => sameId(id, group)),
  );
  const isListed = Boolean(chat);
  useEffect(() => {
    if (!isListed) void getChatsGroup(group);
  }, [isListed, group, getChatsGroup]);
  return chat;
}
