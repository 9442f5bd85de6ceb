import { useState } from 'react';
import { useSelector } from 'react-redux';

import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import type { TitleSearch } from '@/ui/frame/TitleSearch';

import * as MessengerActions from './requests';
import type { StateWithMessages } from './slice';
import { type MessengerThread, onlyReceiver } from './types';

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Whether a thread's people, title or last message hold the text, whatever its case and accents. */
export function threadHas(thread: MessengerThread, text: string) {
  const texts = [thread.title, thread.last_message, fullName(onlyReceiver(thread) ?? {})];
  return plain(texts.join('\n')).includes(plain(text.trim()));
}

/** The search of the thread list, which looks at the threads that are there. */
export function useThreadSearch(): TitleSearch {
  const enabled = useSelector(({ messages }: StateWithMessages) => messages.search.enabled);
  const { enabledSearchMessage } = useActions(MessengerActions);
  const [value, change] = useState('');
  const clear = () => change('');
  return {
    enabled,
    value,
    change,
    clear,
    open: () => enabledSearchMessage(true),
    close: () => {
      enabledSearchMessage(false);
      clear();
    },
  };
}
