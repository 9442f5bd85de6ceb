/*
 * Runs `useItems` in a signed-in store against a played server, and checks how loading later pages
 * ends and which of two competing loads wins.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { useItems } from './useItems';

const rendered = () => {
  const store = signedIn() as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  return renderHook(useItems, { wrapper }).result;
};

test('a kind without further pages has come to its end, also when the server refuses them', async () => {
  // Spread anew for each answer, so a changed status counts from the next question on. A 404
  // stands for an empty last page; with 500 no kind arrives and the load has failed.
  const answer = { status: 404 };
  serving(() => ({ ...answer, body: { detail: 'Invalid page.' } }));
  const result = rendered();
  const later = async () => {
    await act(() => result.current.loadLater(true));
    return result.current.later;
  };
  expect(await later()).toEqual({ loading: false, failed: false, hasMore: false });
  answer.status = 500;
  expect(await later()).toMatchObject({ failed: true });
});

test('a page that the user waits for comes, although the others are to be renewed', async () => {
  const body = { data: { results: [], pageCurrent: 2, hasNextPage: true } };
  const asked = serving(() => ({ body }));
  const result = rendered();
  await act(() => result.current.loadLater(true));
  asked.length = 0;
  await act(async () => {
    // Not awaited yet, so the next two calls meet a load under way. Had either started over, page
    // 2 would be asked for again.
    const more = result.current.loadLater(false);
    await result.current.renewLater();
    await result.current.beginLater();
    await more;
  });
  expect(asked).not.toHaveLength(0);
  expect(asked.filter(({ address }) => !address.includes('page=3'))).toEqual([]);
});
