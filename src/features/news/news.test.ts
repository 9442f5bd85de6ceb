/*
 * Sends the real request actions through the news slice with scripted answers, and compares the
 * list and the opened item afterwards. Each test starts from `opened`, and the answers are listed
 * in the order in which the requests go out.
 */
import { postInteractionSocial } from '@/core/notifications/requests';
import { postInteractionSocialNews, likeNews } from '@/core/publications/reactions';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import { deleteNews, getNews, getNewsDetail } from './requests';
import { news } from './slice';

/** A board that shows the items 1 and 2, and item 2 opened. */
async function opened() {
  const store = withSlice(news);
  answering(page(1, 1, 2), { body: { id: 2 } });
  await store.dispatch(getNews());
  await store.dispatch(getNewsDetail(2));
  return store;
}

test('later pages are added, and a failed one changes nothing', async () => {
  const store = await opened();
  // Page 2 adds item 3, the 500 and the empty body leave the list alone, and page 1 begins it anew
  // with 4.
  answering(page(2, 3), { status: 500, body: {} }, { body: {} }, page(1, 4));
  const ids = [];
  for (const number of [2, 3, 3, 1]) {
    await store.dispatch(getNews(number));
    ids.push(store.slice().data.map(({ id }) => id));
  }
  expect(ids).toEqual([[1, 2, 3], [1, 2, 3], [1, 2, 3], [4]]);
});

test('the item that was opened last stays, also when a load fails', async () => {
  const store = await opened();
  answering({ body: { id: 1 } }, { body: { id: 2 } }, { status: 404, body: {} });
  // Both loads are under way at once; the one started last, for item 2, decides what stays open.
  await Promise.all([store.dispatch(getNewsDetail(1)), store.dispatch(getNewsDetail(2))]);
  expect(store.slice().new).toEqual({ id: 2 });
  expect(await store.dispatch(getNewsDetail(3))).toMatchObject({ status: 'fail' });
  expect(store.slice().new).toEqual({ id: 2 });
});

// Only the 204 takes item 2 out of the list; even a 200 with an empty object leaves it there.
test.each([
  [204, undefined, [1]],
  [403, { detail: 'no' }, [1, 2]],
  [200, {}, [1, 2]],
  [0, undefined, [1, 2]],
])('after a deletion that ends with %s', async (status, body, left) => {
  const store = await opened();
  answering({ status, body });
  await store.dispatch(deleteNews(2));
  expect(store.slice().data.map(({ id }) => id)).toEqual(left);
});

// Each row holds a step, its answer and the marks that item 2 must then carry. The bookmark takes
// its state from the answer, so `value: false` gives `highlighted: false`. The menu view has the
// same id but another kind of interaction, and must leave no mark.
test.each([
  ['a like', likeNews(2, true), { body: { new: '2' } }, { liked: true }],
  ['a refused like', likeNews(2, true), { status: 500, body: {} }, {}],
  [
    'a bookmark',
    postInteractionSocialNews(2, 'HIGHLIGHTED'),
    { body: { value: false } },
    { highlighted: false },
  ],
  [
    'a view',
    postInteractionSocial(2, true, 'VIEWED', 'news'),
    { body: { value: true } },
    { viewed: true },
  ],
  [
    'the view of a menu item with the same id',
    postInteractionSocial(2, true, 'VIEWED_MENU', 'news'),
    { body: { value: true } },
    {},
  ],
])('the list and the detail follow %s', async (_, step, answer, marks) => {
  const store = await opened();
  answering(answer);
  await store.dispatch(step as never);
  expect(store.slice()).toMatchObject({ data: [{ id: 1 }, {}], new: {} });
  // List entry and detail must be equal, so a mark that reaches only one of them fails here.
  expect([store.slice().data[1], store.slice().new]).toEqual(Array(2).fill({ id: 2, ...marks }));
});
