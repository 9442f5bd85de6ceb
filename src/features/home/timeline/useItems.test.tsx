import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { useItems } from './useItems';

test('a kind without further pages has come to its end, also when the server refuses them', async () => {
  const answer = { status: 404 };
  serving(() => ({ ...answer, body: { detail: 'Invalid page.' } }));
  const store = signedIn() as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useItems, { wrapper });
  const later = async () => {
    await act(() => result.current.loadLater(true));
    return result.current.later;
  };
  expect(await later()).toEqual({ loading: false, failed: false, hasMore: false });
  answer.status = 500;
  expect(await later()).toMatchObject({ failed: true });
});
