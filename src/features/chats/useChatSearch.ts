import { succeeded } from '@/core/alerts';
import type { PageEnvelope } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { wait } from '@/platform/wait';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';

import * as ChatsActions from './requests';

/** Messages are many: their search waits until the user has seen the chats. */
const AFTER_CHATS = 500;

type Search<Found> = (
  ...question: Parameters<AskPage<Found>>
) => Promise<Outcome<PageEnvelope<Found>>>;

/** Searches one text in the user's chats with one person, in the groups and in the messages. */
export function useChatSearch(title: string) {
  const { searchChats, searchGroups, searchMessages } = useActions(ChatsActions);

  const asking =
    <Found>(find: Search<Found>, delay = 0): AskPage<Found> =>
    async (text, page, signal) => {
      if (delay && page === 1) await wait(delay);
      if (signal.aborted) return undefined;
      const answer = await find(text, page, signal);
      return succeeded(answer, title) ? answer.data : undefined;
    };

  const options = { wait: SEARCH_PAUSE, autoload: true };
  const people = usePages(asking(searchChats), options);
  const groups = usePages(asking(searchGroups), options);
  const messages = usePages(asking(searchMessages, AFTER_CHATS), options);
  return {
    people,
    groups,
    messages,
    text: people.search,
    change: (text: string) => [people, groups, messages].forEach((pages) => pages.change(text)),
  };
}
