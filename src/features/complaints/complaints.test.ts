/*
 * Drives the complaints slice with canned answers and checks what stays in the store, then checks
 * which texts count as a name of the user. `answering` lines up the server's answers and the
 * requests dispatched afterwards use them in that order, so the two must match.
 */
import { complaintsSelected } from '@/core/navigation/openings';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import { isNameOf } from './isNameOf';
import { getComplaints, getComplaintsComments, getComplaintsDetail } from './requests';
import { complaints } from './slice';

test('a page that comes after the list has begun anew leaves no gap', async () => {
  const store = withSlice(complaints);
  answering(page(1, 1), page(2, 2), page(1, 1), page(3, 3), page(2, 2));
  const seen = [];
  // Page 3 comes while just page 1 is held, so it is dropped and the page number stays 1; page 2
  // then joins as [1, 2].
  for (const number of [1, 2, 1, 3, 2]) {
    await store.dispatch(getComplaints(number));
    const { data, pagination } = store.slice();
    seen.push([data.map(({ id }) => id), pagination.page]);
  }
  expect(seen).toEqual([
    [[1], 1],
    [[1, 2], 2],
    [[1], 1],
    [[1], 1],
    [[1, 2], 2],
  ]);
});

test('an empty answer is no complaint; the one before goes with the choice of another', async () => {
  const store = withSlice(complaints);
  const status_choices = { id: 1 };
  answering(
    { body: { status_choices } },
    { body: { data: { results: [{ id: 7 }] } } },
    { body: {} },
    { body: {} },
  );
  store.dispatch(complaintsSelected(4));
  await store.dispatch(getComplaintsDetail(4));
  await store.dispatch(getComplaintsComments(4));
  const open = { selected: 4, complaint: { status_choices }, comments: [{ id: 7 }] };
  expect(store.slice()).toMatchObject(open);
  // '4' and 4 are the same complaint, so the detail and the comments stay; 5 is another one and
  // empties both.
  store.dispatch(complaintsSelected('4'));
  expect(store.slice()).toMatchObject({ ...open, selected: '4' });
  store.dispatch(complaintsSelected(5));
  expect((await store.dispatch(getComplaintsDetail(5))).status).toBe('fail');
  expect((await store.dispatch(getComplaintsComments(5))).status).toBe('fail');
  expect(store.slice()).toMatchObject({ complaint: {}, comments: [] });
});

test('the comments of one complaint neither appear under another nor take their place', async () => {
  const store = withSlice(complaints);
  answering(...[5, 4].map((id) => ({ body: { data: { results: [{ id }] } } })));
  store.dispatch(complaintsSelected(5));
  // Both requests are under way together; the answer for 4 arrives while 5 is selected and must be
  // left out.
  await Promise.all([5, 4].map((id) => store.dispatch(getComplaintsComments(id))));
  expect(store.slice().comments).toEqual([{ id: 5 }]);
});

test.each([
  ['ana', true],
  ['ana@escuela.example', true],
  ['1020', true],
  ['01020', true],
  ['Ana', false],
  ['ana ', false],
  ['', false],
])('the name %j belongs to the user: %s', (text, belongs) => {
  // The number is compared as a number, so '01020' counts as 1020, while strings must match to the
  // letter: 'Ana' and 'ana ' fail.
  const profile = { username: 'ana', identification_id: 1020, email: 'ana@escuela.example' };
  expect(isNameOf(text, profile as never)).toBe(belongs);
});
