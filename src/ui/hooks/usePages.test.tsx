/*
 * Runs `usePages` against small servers made in the test, and mostly compares the page numbers
 * that it asks for. `listOf` keeps the server's items and the shown ones in step when some are
 * deleted; the other tests give a loader of their own. `asked` is emptied after the first loads,
 * so that only the step under test is counted.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePages } from './usePages';

const PAGE = 3;

/** A server with so many items, which refuses a page that it does not have. */
async function listOf(count: number) {
  let stored = Array.from({ length: count }, (_, index) => index + 1);
  const asked: number[] = [];
  const { result } = renderHook(() =>
    usePages<number>(async (_search, page) => {
      asked.push(page);
      const from = (page - 1) * PAGE;
      // Past the end there is no page at all, which lets the first test notice a request that goes
      // too far.
      if (from >= stored.length) return undefined;
      return {
        results: stored.slice(from, from + PAGE),
        count: stored.length,
        pageCurrent: page,
        hasNextPage: from + PAGE < stored.length,
      };
    }, {}),
  );
  await act(async () => void (await result.current.loadFirst()));
  return {
    result,
    asked,
    more: () => act(async () => result.current.loadMore()),
    remove: (...gone: number[]) => {
      const remaining = (items: number[]) => items.filter((item) => !gone.includes(item));
      // The server's items go first, so whatever is loaded next has already moved up.
      stored = remaining(stored);
      act(() => result.current.update(remaining));
    },
  };
}

// In the first case 1 to 6 are shown and 2 is deleted. The server's page 2 is now 5, 6, 7, so it
// is asked again for the 7 that moved up, and page 3 follows. In the second case five items are
// left on screen, and page 2 holds 8, 9, 10. In the third, two are left, so page 1 comes again and
// brings 4.
test.each([
  { count: 10, pages: 2, gone: [2], then: [2, 3] },
  { count: 10, pages: 3, gone: [1, 2, 4, 5], then: [2] },
  { count: 4, pages: 1, gone: [3], then: [1] },
])('no item is left out after $gone were deleted', async ({ count, pages, gone, then }) => {
  const { result, asked, more, remove } = await listOf(count);
  for (let page = 2; page <= pages; page += 1) await more();
  asked.length = 0;
  remove(...gone);
  await more();
  expect(asked).toEqual(then);
  while (result.current.hasMore) await more();
  const left = Array.from({ length: count }, (_, index) => index + 1).filter(
    (item) => !gone.includes(item),
  );
  // An item that comes again is shown once.
  expect([...new Set(result.current.items)]).toEqual(left);
  expect(result.current.failed).toBe(false);
});

test('a list that loads whole stops where a server finds no end, and offers the rest', async () => {
  const { result, asked } = await listOf(100);
  asked.length = 0;
  await act(() => result.current.loadAll());
  // A hundred items would fill 34 pages; loading stops after ten and leaves `hasMore` set.
  expect(asked).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  expect(result.current.hasMore).toBe(true);
});

test('a list that is gone loads nothing more', async () => {
  const asked: number[] = [];
  const { result, unmount } = renderHook(() =>
    usePages<number>(async (_search, page) => void asked.push(page), {}),
  );
  // Taken before the unmount, as a caller would still hold it after a wait.
  const { loadFirst } = result.current;
  unmount();
  await loadFirst();
  expect(asked).toEqual([]);
});

// The loader gives page 1 the id 1, page 2 the id 3 and page 3 the id 5. Record 5 is thus on
// screen and asks nothing, while 99 may be on any page, so all three come anew.
test.each([
  { opened: 'the module', record: undefined, then: [1] },
  { opened: 'a record that the list has', record: 5, then: [] },
  { opened: 'a record that is new', record: 99, then: [1, 2, 3] },
])('a long list asks for the pages $then when $opened is opened', async ({ record, then }) => {
  const asked: number[] = [];
  const { result } = renderHook(() =>
    usePages<{ id: number }>(async (_search, page) => {
      asked.push(page);
      return { results: [{ id: page * 2 - 1 }], count: 9, pageCurrent: page, hasNextPage: true };
    }, {}),
  );
  await act(async () => void (await result.current.loadFirst()));
  await act(async () => result.current.loadMore());
  await act(async () => result.current.loadMore());
  asked.length = 0;
  await act(async () => void (await result.current.refresh(record)));
  expect(asked).toEqual(then);
});

test('a long list stands as it was until all its pages have come anew', async () => {
  let release = () => {};
  const { result } = renderHook(() =>
    usePages<{ id: number }>(async (_search, page) => {
      // Only page 2 waits, which holds the reload halfway, with page 1 already answered.
      if (page === 2) await new Promise<void>((answer) => (release = answer));
      return { results: [{ id: page }], count: 9, pageCurrent: page, hasNextPage: true };
    }, {}),
  );
  await act(async () => void (await result.current.loadFirst()));
  await act(async () => result.current.loadMore());
  await act(async () => release());
  // Not awaited, since the reload cannot end before `release` is called.
  await act(async () => void result.current.refresh(99));
  // Had page 1 replaced the list on its own, one item would be left here.
  expect(result.current.items).toHaveLength(2);
  await act(async () => release());
  expect(result.current.items).toHaveLength(2);
});
