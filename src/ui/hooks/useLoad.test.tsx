/*
 * Drives `useAnswer` with promises that the test settles in an order of its own, to show that a
 * late answer changes nothing and that another question begins without data.
 */
import { act, renderHook } from '@testing-library/react-native';

import { failure, type Outcome, success } from '@/core/server/request';

import { useAnswer } from './useLoad';

/** A question whose answers come when the test gives them. */
function question() {
  // Holds one resolver for each call of `ask`, so `answer(1)` settles the second.
  const waiting: ((answer: Outcome<string>) => void)[] = [];
  const ask = () => new Promise<Outcome<string>>((resolve) => waiting.push(resolve));
  const answer = (turn: number, data?: string) =>
    act(async () => waiting[turn]!(data === undefined ? failure('no') : success(data)));
  return { ask, answer };
}

test('only the newest answer to the present question is shown', async () => {
  const [terms, policy] = [question(), question()];
  const { result, rerender } = renderHook(useAnswer<string>, { initialProps: terms.ask });
  act(() => void result.current.reload());
  await terms.answer(1, 'new terms');
  // The question of the mount, turn 0, ends last and must not replace 'new terms'.
  await terms.answer(0, 'old terms');
  expect(result.current).toMatchObject({ data: 'new terms', loading: false });

  rerender(policy.ask);
  expect(result.current).toMatchObject({ data: undefined, loading: true });
  await policy.answer(0);
  expect(result.current).toMatchObject({ data: undefined, loading: false, failed: true });
});
