import { useSelector } from 'react-redux';

import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { holds } from '@/core/text';
import { useOwnSearch } from '@/ui/frame/TitleSearch';

import * as MessengerActions from './requests';
import type { StateWithMessages } from './slice';
import { type MessengerThread, onlyReceiver } from './types';

/** Whether a thread's people, title or last message hold the text, whatever its case and accents. */
export function threadHas(thread: MessengerThread, text: string) {
  const texts = [thread.title, thread.last_message, fullName(onlyReceiver(thread) ?? {})];
  return holds(texts.join('\n'), text);
}

/** The search of the thread list, which looks at the threads that are there. */
export function useThreadSearch() {
  const enabled = useSelector(({ messages }: StateWithMessages) => messages.search.enabled);
  const { enabledSearchMessage } = useActions(MessengerActions);
  return useOwnSearch(enabled, enabledSearchMessage);
}
