/*
 * Checks which ids the silencing hook would send after ticks, late arrivals and presses on "all".
 * Each test changes the hook through `change` and then reads the lists with `sent`.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSilencing } from './useSilencing';

/**
 * Luis alone starts out silenced, so his first toggle unticks him while Ana's ticks her.
 */
const [ana, luis, eva] = [{ id: 1 }, { id: 2, silenced: true }, { id: 3 }];

function silencing() {
  const { result } = renderHook(() => useSilencing());
  return {
    // `work` gets the result of the latest render. `toggle` builds on the ticks of its own render,
    // so two toggles need two calls of `change`; within one, the second would overwrite the first.
    change: (work: (now: typeof result.current) => void) => act(() => work(result.current)),
    sent: (...members: { id: number }[]) => result.current.of(members),
  };
}

test('a tick of the user holds when more members come; the others stay as they are', () => {
  const { change, sent } = silencing();
  change(({ toggle }) => toggle(ana));
  change(({ toggle }) => toggle(luis));
  change(({ include }) => include([eva]));
  expect(sent(ana, luis, eva)).toEqual({
    silence_users: [1],
    unsilence_users: [2, 3],
    silence_all: false,
    unsilence_all: false,
  });
});

test('whoever was ticked in an earlier search goes with the others', () => {
  const { change, sent } = silencing();
  change(({ toggle }) => toggle(eva));
  expect(sent(ana, luis)).toMatchObject({ silence_users: [2, 3], unsilence_users: [1] });
});

test('members that come after all were ticked, or unticked, are so too', () => {
  const { change, sent } = silencing();
  change(({ toggleAll }) => toggleAll([ana]));
  change(({ include }) => include([eva]));
  expect(sent(ana, eva)).toMatchObject({ silence_users: [1, 3], silence_all: true });

  change(({ toggle }) => toggle(ana));
  expect(sent(ana, eva)).toMatchObject({ silence_users: [3], silence_all: false });

  change(({ toggleAll }) => toggleAll([ana, eva]));
  // The single tick had ended "all", so the press before ticks everybody again and this one
  // unticks them. Luis then comes in unticked although the server has him silenced.
  change(({ toggleAll }) => toggleAll([ana, eva]));
  change(({ include }) => include([luis]));
  expect(sent(ana, eva, luis)).toMatchObject({ silence_users: [], unsilence_all: true });
});
