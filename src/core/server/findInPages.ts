import type { PageEnvelope } from './http';
import { failure, type Outcome, success } from './request';

/** How many pages are read: a server may never call one the last. */
const MOST_PAGES = 5;

/**
 * Looks for something in a list of the server, page by page. It fails where nobody knows whether the
 * list has it; `mayFollow` tells from a page whether it could still be on a later one.
 */
export async function findInPages<Item>(
  ask: (page: number) => Promise<Outcome<PageEnvelope<Item>>>,
  isWanted: (item: Item) => boolean,
  mayFollow: (items: Item[]) => boolean = () => true,
): Promise<Outcome<Item | undefined>> {
  for (let page = 1; page <= MOST_PAGES; page += 1) {
    const answer = await ask(page);
    if (answer.status !== 'success') return answer;
    const { results, hasNextPage } = answer.data;
    const found = results.find(isWanted);
    if (found || !hasNextPage || !mayFollow(results)) return success(found);
  }
  return failure('The list is too long');
}
