/*
 * Runs `useLevelTree` against a fake server and a signed-in store, and checks what it reports as
 * chosen, unreached or failed. `openTree` does the shared work: it loads the levels, opens one
 * level and one grade, and returns a `toggle` for the single group found there. Each step is
 * wrapped in an asynchronous `act`, so that requests and state updates settle before the next one.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { type LevelTreeOptions, useLevelTree } from './useLevelTree';

const fourthGrade = { id: 31, name: '4A', types_of_users: ['Estudiantes', 'Padres'] };
/**
 * The ids of the level, the grade and the group that the fake server hands out, in that order.
 */
const PATH = [11, 21, 31];

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={signedIn() as never}>{children}</Provider>
);
const page = (item: unknown) => {
  const data = { results: [item], count: 1, pageCurrent: 1, hasNextPage: false };
  return { body: { status: 'success', data } };
};

/** Opens the tree down to its one group. */
async function openTree(options: LevelTreeOptions, group: object = fourthGrade) {
  serving(({ address }) => {
    // The first entry that is left after filtering wins, so the order counts: a request for groups
    // gets the group, one for grades the grade, and anything else the level.
    const [item] = [
      address.includes('/groups/') && group,
      address.includes('/grade/') && { id: 21, name: 'Cuarto' },
      { id: 11, name: 'Primaria' },
    ].filter(Boolean);
    return page(item);
  });
  const { result } = renderHook(() => useLevelTree(options), { wrapper });
  const toggle = (kind: string) => act(async () => result.current.toggleKind(PATH, kind));
  await act(async () => result.current.loadLevels());
  await act(async () => result.current.toggleBranch([11]));
  // The groups of a grade are unknown until it is opened, so even a choice saved before is not
  // reported yet.
  expect(result.current.groups).toEqual([]);
  await act(async () => result.current.toggleBranch([11, 21]));
  return { result, toggle };
}

test('a group chosen before is back once its grade is open', async () => {
  // The saved id is the text '31' while the server's is the number 31; the two must still match.
  const inputData = [{ group: '31', roles: [{ name: 'Padres' }] }];
  const { result, toggle } = await openTree({ inputData });
  const chosen = { ...fourthGrade, selected_type_user: { selected: true, Padres: true } };
  expect(result.current.groups).toEqual([chosen]);
  await toggle('selected');
  expect(result.current.groups).toEqual([]);
  // Ticking the group again brings back the earlier kinds too: `Padres` is still set in the
  // result.
  await toggle('selected');
  expect(result.current.groups).toEqual([chosen]);
});

test('without kinds of its own a group has teachers, students and parents', async () => {
  const { result, toggle } = await openTree({ free_roles: false });
  await toggle('selected');
  expect(result.current.unreached).toMatchObject({ name: '4A' });
  await toggle('students');
  expect(result.current.unreached).toBeUndefined();
  // With `free_roles: false` the kinds are flags on the group itself, and neither `types_of_users`
  // nor `selected_type_user` is part of the result.
  expect(result.current.groups).toEqual([
    { id: 31, teachers: false, students: true, parents: false },
  ]);
});

// The last column is the name expected in `unreached` once the group alone is ticked. Only a group
// that offers kinds is named, since there one of them still has to be picked; without any, the
// tick on the group is enough.
test.each([
  ['offers kinds', { types_of_users: ['Padres'] }, '4A'],
  ['has an empty list of kinds', { types_of_users: [] }, undefined],
  ['knows no kinds', {}, undefined],
])('a ticked group that %s reaches somebody, or is named', async (_, kinds, unreached) => {
  const { result, toggle } = await openTree({}, { id: 31, name: '4A', ...kinds });
  expect(result.current.unreached).toBeUndefined();
  await toggle('selected');
  expect(result.current.unreached?.name).toBe(unreached);
  await toggle('Padres');
  expect(result.current.unreached).toBeUndefined();
});

test('what could not be loaded is no empty level: it is asked for again', async () => {
  // The handler reads this on each request, so clearing it later lets the retry succeed without a
  // new server.
  let isDown = true;
  serving(({ address }) => {
    if (address.includes('/grade/') && isDown) return { status: 500, body: {} };
    return page({ id: 11, name: 'Primaria' });
  });
  const { result } = renderHook(() => useLevelTree(), { wrapper });
  await act(async () => result.current.loadLevels());
  await act(async () => result.current.toggleBranch([11]));
  expect(result.current.branch([11])).toMatchObject({ failed: true, children: [] });
  isDown = false;
  await act(async () => result.current.retry([11]));
  // The handler gives the same item for levels and grades, so the grade under level 11 also has
  // the id 11; what counts is that a child has arrived.
  expect(result.current.branch([11])).toMatchObject({ failed: false, children: [{ id: 11 }] });
});
