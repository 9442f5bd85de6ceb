/*
 * Runs the like hook against a fake server on a fake clock. `showHeart` renders it for one topic
 * with id 5, and the tests then press, move the clock and compare the heart with what the server
 * holds. They cover an answer that comes late and one that never comes.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { useTopicLike } from './useTopicLike';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Runs on the fake clock, so it ends only when a test moves the time on.
 */
const after = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

function showHeart() {
  const store = signedIn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  const options = { notice: 'status_like', failure: 'Estados', onChange: () => {} };
  const { result } = renderHook(() => useTopicLike('state', 5, options), { wrapper });
  // The like is not awaited: an answer that waits for the fake clock could not come before the
  // next line moves it.
  const press = () =>
    act(async () => {
      void result.current.like();
      await jest.advanceTimersByTimeAsync(100);
    });
  return { result, press };
}

test('the heart shows what the server said last, and can be taken back before everybody is told', async () => {
  let liked = false;
  let questions = 0;
  const asked = serving(async ({ method, address }) => {
    // The test moves the clock by 6.2 seconds in all, so this notification is still under way at
    // the second press.
    if (method === 'POST' && address.includes('notifications')) await after(20_000);
    else if (method === 'POST') liked = !liked;
    // Taken before the wait, so the first question brings back the old `false` after five seconds,
    // when the like is already set.
    const body = { status: liked };
    if (method === 'GET' && ++questions === 1) await after(5000);
    return { body };
  });
  const { result, press } = showHeart();

  await act(async () => void result.current.ask());
  await press();
  expect(result.current.liked).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(result.current.liked).toBe(true);

  await press();
  expect(result.current.liked).toBe(false);
  // Only the first press tells anybody; taking the like back sends no notification.
  expect(asked.filter(({ address }) => address.includes('notifications'))).toHaveLength(1);
});

test('a like holds when nobody can be asked for it, and one whose answer was lost is not taken back', async () => {
  let liked = false;
  // While true, questions are answered but the reply to a like is lost; when false, likes are
  // answered and questions fail.
  let answers = true;
  const asked = serving(({ method, address }) => {
    if (method === 'GET') return answers ? { body: { status: liked } } : { status: 500 };
    if (address.includes('notifications')) return { body: {} };
    // The server changes its state before it replies, so a lost reply still leaves the like
    // changed.
    liked = !liked;
    return answers ? { status: 0 } : { body: {} };
  });
  const { result, press } = showHeart();
  await act(async () => void (await result.current.ask()));
  // The school has it, and says so when it is asked.
  await press();
  expect([liked, result.current.liked]).toEqual([true, true]);

  answers = false;
  await press();
  expect([liked, result.current.liked]).toEqual([false, false]);
  await press();
  expect([liked, result.current.liked]).toEqual([true, true]);
  // The first and third press set a like, the second took one back.
  expect(asked.filter(({ address }) => address.includes('notifications'))).toHaveLength(2);
});
