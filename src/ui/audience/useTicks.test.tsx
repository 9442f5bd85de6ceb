/*
 * Drives useTicks through a rendered hook, to show that ticks outlive a change of the listed items
 * and that an earlier choice counts as ticked until the user drops it.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useTicks } from './useTicks';

const choir = { pk: 1, name: 'Coro' };
const chess = { pk: 2, name: 'Ajedrez' };
const freshKinds = () => ({ students: false });

test('what is ticked stays so while a search does not list it', () => {
  const { result, rerender } = renderHook(
    ({ items }: { items: (typeof choir)[] }) => useTicks(items, freshKinds),
    { initialProps: { items: [choir, chess] } },
  );
  act(() => result.current.toggle(choir));
  act(() => result.current.toggleKind(choir, 'students'));
  // The hook stores the item beside its kinds, so choir survives a list without it.
  rerender({ items: [chess] });
  act(() => result.current.toggle(chess));
  rerender({ items: [choir, chess] });
  expect(result.current.ticked).toEqual([
    { item: choir, kinds: { students: true } },
    { item: chess, kinds: { students: false } },
  ]);
});

test('what was chosen before starts out ticked and can be dropped', () => {
  const kindsBefore = ({ pk }: typeof choir) => (pk === 1 ? { parents: true } : undefined);
  const { result } = renderHook(() => useTicks([choir, chess], freshKinds, kindsBefore));
  expect(result.current.ticked).toEqual([{ item: choir, kinds: { parents: true } }]);
  // Unticking leaves an entry without kinds, which keeps kindsBefore from being asked again and
  // ticking choir anew.
  act(() => result.current.toggle(choir));
  expect(result.current.ticked).toEqual([]);
});
