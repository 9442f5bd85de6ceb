/*
 * Presses likes against served answers and checks when `likeRequest` sends, asks first or holds
 * back. Its sets of lost and running likes outlive a single test, so each test uses an item id of
 * its own.
 */
import { waitFor } from '@testing-library/react-native';

import { success } from '../server/request';
import { serving, signedIn } from '../testing';

import { likeNews } from './reactions';

const LIKE = '/news/2/like/';

/** A school that has the like or not; the answers of the first two requests are lost. */
function pressing(has: boolean) {
  // The first press uses up both: its like, then the question whether that arrived. The second
  // press asks again and sends another like only if `has` is false.
  let lost = 2;
  const asked = serving(({ address }) => {
    if (lost-- > 0) return { status: 0 };
    return { body: address.endsWith(LIKE) ? { new: 2 } : { id: 2, liked: has } };
  });
  const store = signedIn();
  return {
    press: async () => (await store.dispatch(likeNews(2, true))).status,
    sent: () => asked.filter(({ address }) => address.endsWith(LIKE)).length,
  };
}

test.each([
  [true, 1],
  [false, 2],
])('after a lost like the school is asked first; it has it: %s', async (has, requests) => {
  const { press, sent } = pressing(has);
  expect(await press()).toBe('fail');
  expect(await press()).toBe('success');
  expect(sent()).toBe(requests);
});

test('a second press before the answer does not take the like back', async () => {
  const asked = serving(() => ({ body: { new: 3 } }));
  const store = signedIn();
  // Both presses start before any answer, so the second finds the first under way and ends as
  // 'late'.
  await Promise.all([1, 2].map(() => store.dispatch(likeNews(3, true))));
  expect(asked).toHaveLength(1);
});

test('a sign-out while the school is asked leaves the next user his likes', async () => {
  // In order: the lost like, the question during which the next user signs in, and that user's
  // like. The token is part of the key, so the second press sends without asking.
  const answers = [{ status: 0 }, { body: { id: 4 } }, { body: { new: 4 } }];
  const store = signedIn();
  serving(({ address }) => {
    if (!address.endsWith('/like/'))
      store.dispatch({ type: 'LOGIN_REQUEST_SUCCESS', data: success({ token: 'of-the-next' }) });
    return answers.shift()!;
  });
  void store.dispatch(likeNews(4, true));
  await waitFor(() => expect(store.getState().user.token).toBe('of-the-next'));
  expect(await store.dispatch(likeNews(4, true))).toMatchObject({ status: 'success' });
});
