import { useMemo } from 'react';

import { useActions } from '@/core/store/actions';

import type { MessageOperations } from './components/MessageRow';
import * as ChatsActions from './requests';

/** What the user can do with the messages that have arrived, besides answering them. */
export function useMessageActions() {
  const { postChtasHighlightMessage, deleteChatsDeleteMessage } = useActions(ChatsActions);

  const operations = useMemo<MessageOperations>(
    () => ({
      highlight_message: ({ id, highlight_time }) =>
        void postChtasHighlightMessage(id, !highlight_time),
      delete_message: ({ id }) => void deleteChatsDeleteMessage(id),
    }),
    [postChtasHighlightMessage, deleteChatsDeleteMessage],
  );

  return { operations };
}
