/*
 * Looks up, once at mount, the kept file of each unsent message of the conversation that has one,
 * and puts the message back into the store if its file now has another address.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { keptFiles } from '@/platform/keptFiles';
import { useMounted } from '@/ui/hooks/useMounted';

import { copyIn, temporary } from './messages';
import * as ChatsActions from './requests';
import type { StateWithChats } from './slice';
import type { TempMessage } from './types';

/** Finds the files of a conversation's unsent messages again, to show them. */
export function useUnsentFiles(group: Id) {
  const { addTempMessage } = useActions(ChatsActions);
  const { getState } = useStore<StateWithChats>();
  const mounted = useMounted();

  const find = async ({ temp_id, document_original: file }: TempMessage) => {
    if (!file) return;
    const uri = await keptFiles.find(temp_id, file.uri);
    // It can have arrived meanwhile.
    const message = copyIn(getState().chats.data_messages, temp_id);
    // An unchanged address needs no write, and a message that has left the list must not be
    // brought back by one.
    if (uri === file.uri || !message || !mounted.current) return;
    // Spreads the copy read after the search, not the one it began with, so changes made meanwhile
    // survive.
    addTempMessage({ ...message, document: uri, document_original: { ...file, uri } });
  };
  const findAll = useEffectEvent(() =>
    temporary(getState().chats.data_messages)
      .filter(({ group_chat }) => sameId(group_chat, group))
      .forEach((message) => void find(message)),
  );
  useEffect(() => findAll(), []);
}
