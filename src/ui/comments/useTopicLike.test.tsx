import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { useTopicLike } from './useTopicLike';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const after = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

test('the heart shows what the server said last, and can be taken back before everybody is told', async () => {
  let liked = false;
  let questions = 0;
  const asked = serving(async ({ method, address }) => {
    if (method === 'POST' && address.includes('notifications')) await after(20_000);
    else if (method === 'POST') liked = !liked;
    const body = { status: liked };
    if (method === 'GET' && ++questions === 1) await after(5000);
    return { body };
  });
  const store = signedIn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  const options = { notice: 'status_like', failure: 'Estados', onChange: () => {} };
  const { result } = renderHook(() => useTopicLike('state', 5, options), { wrapper });
  const press = () =>
    act(async () => {
      void result.current.like();
      await jest.advanceTimersByTimeAsync(100);
    });

  await act(async () => void result.current.ask());
  await press();
  expect(result.current.liked).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(result.current.liked).toBe(true);

  await press();
  expect(result.current.liked).toBe(false);
  expect(asked.filter(({ address }) => address.includes('notifications'))).toHaveLength(1);
});
