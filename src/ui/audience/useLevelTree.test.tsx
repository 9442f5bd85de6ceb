import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { type LevelTreeOptions, useLevelTree } from './useLevelTree';

const group = { id: 31, name: '4A', types_of_users: ['Estudiantes', 'Padres'] };
const PATH = [11, 21, 31];

/** Opens the tree down to its one group. */
async function openTree(options: LevelTreeOptions) {
  serving(({ address }) => {
    const [item] = [
      address.includes('/groups/') && group,
      address.includes('/grade/') && { id: 21, name: 'Cuarto' },
      { id: 11, name: 'Primaria' },
    ].filter(Boolean);
    const data = { results: [item], count: 1, pageCurrent: 1, hasNextPage: false };
    return { body: { status: 'success', data } };
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={signedIn() as never}>{children}</Provider>
  );
  const { result } = renderHook(() => useLevelTree(options), { wrapper });
  const toggle = (kind: string) => act(async () => result.current.toggleKind(PATH, kind));
  await act(async () => result.current.loadLevels());
  await act(async () => result.current.toggleBranch([11]));
  expect(result.current.groups).toEqual([]);
  await act(async () => result.current.toggleBranch([11, 21]));
  return { result, toggle };
}

test('a group chosen before is back once its grade is open', async () => {
  const inputData = [{ group: '31', roles: [{ name: 'Padres' }] }];
  const { result, toggle } = await openTree({ inputData });
  const chosen = { ...group, selected_type_user: { selected: true, Padres: true } };
  expect(result.current.groups).toEqual([chosen]);
  await toggle('selected');
  expect(result.current.groups).toEqual([]);
  await toggle('selected');
  expect(result.current.groups).toEqual([chosen]);
});

test('without kinds of its own a group has teachers, students and parents', async () => {
  const { result, toggle } = await openTree({ free_roles: false });
  await toggle('selected');
  await toggle('students');
  expect(result.current.groups).toEqual([
    { id: 31, teachers: false, students: true, parents: false },
  ]);
});
