import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { keptFiles } from '@/platform/keptFiles';
import { useMounted } from '@/ui/hooks/useMounted';

import * as ChatsActions from './requests';
import type { StateWithChats } from './slice';
import { isTemporary, type TempMessage } from './types';

/** Keeps the file of a message that could not be sent for a later start of the app. */
export const keepFileOf = async ({ temp_id, document_original }: TempMessage) => {
  try {
    if (document_original) await keptFiles.keep(temp_id, document_original.uri);
  } catch (reason) {
    console.warn(`The file of a message could not be kept: ${reason}`);
  }
};

/** Finds the files of a conversation's unsent messages again. */
export function useUnsentFiles(group: Id) {
  const { addTempMessage } = useActions(ChatsActions);
  const { getState } = useStore<StateWithChats>();
  const mounted = useMounted();

  const find = async (message: TempMessage) => {
    const file = message.document_original;
    if (!file) return;
    const uri = await keptFiles.find(message.temp_id, file.uri);
    if (uri === file.uri || !mounted.current) return;
    addTempMessage({ ...message, document: uri, document_original: { ...file, uri } });
  };
  const findAll = useEffectEvent(() =>
    getState()
      .chats.data_messages.filter(isTemporary)
      .filter(({ group_chat }) => sameId(group_chat, group))
      .forEach((message) => void find(message)),
  );
  useEffect(() => findAll(), []);
}
