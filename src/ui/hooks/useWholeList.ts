import type { Outcome } from '@/core/server/request';
import { emptyList, onlyPage } from '@/core/store/lists';

import { usePages } from './usePages';

/** Asks for the list; `search` is what was handed to `change`. */
type AskList<Item> = (signal: AbortSignal, search: string) => Promise<Outcome<Item[]>>;

/** As `usePages`, for a list that the server gives out whole. `held` is what the store has of it. */
export function useWholeList<Item>(ask: AskList<Item>, held?: Item[]) {
  return usePages(
    async (search, _page, signal) => {
      const answer = await ask(signal, search);
      return answer.status === 'success' ? onlyPage(answer.data) : undefined;
    },
    { autoload: true, held: held && { ...emptyList, data: held } },
  );
}
