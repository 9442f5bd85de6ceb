import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBusy } from '@/ui/hooks/useBusy';

import * as MessengerActions from './requests';
import type { StateWithMessages } from './slice';

/** The threads that the user ticks to delete them; `title` names the module in messages. */
export function useThreadSelection(title: string) {
  const selecting = useSelector(({ messages }: StateWithMessages) => messages.selecting);
  const selected = useSelector(({ messages }: StateWithMessages) => messages.selected);
  const { toggleMessageSelecting, deleteMessage } = useActions(MessengerActions);

  const [deleting, deleteSelected] = useBusy(async () => {
    if (selected.length === 0) return;
    const answers = [];
    for (const thread of selected) answers.push(await deleteMessage(thread));
    const failed = answers.find(({ status }) => status === 'fail');
    // It can have gone all the same.
    if (failed) emit('boardChanged', RouteNames.MESSAGES);
    if (!failed || succeeded(failed, title)) toggleMessageSelecting(false);
  });

  // The chats share the selection, and must not find this one.
  useFocusEffect(
    useCallback(() => () => void toggleMessageSelecting(false), [toggleMessageSelecting]),
  );

  return {
    selecting,
    selected,
    deleting,
    deleteSelected,
    begin: () => {
      if (!selecting) toggleMessageSelecting(true);
    },
    end: () => toggleMessageSelecting(false),
  };
}
