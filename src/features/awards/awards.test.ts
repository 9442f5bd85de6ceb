/*
 * Tests the awards slice and its requests against prepared server answers, and the names and forms
 * that are made from chosen receivers. The answers are given out in the order in which the
 * requests are made, so the order of the dispatches matters in each test.
 */
import { nobody } from '@/core/audience';
import { awardsOpenSelected } from '@/core/navigation/openings';
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { granteeForm, granteeNames } from './grant';
import { getAwards, getAwardsDetail, postAwardsAssignStudent } from './requests';
import { awardOf, awards } from './slice';

const reading = { id: 1, name: 'Lectura' };
const sport = { id: 2, name: 'Deporte' };

test('an award that comes late does not stand for the one that is open now', async () => {
  const { dispatch, slice } = withSlice(awards);
  answering({ body: reading }, { body: sport });
  dispatch(awardsOpenSelected(1));
  // Not awaited yet, so that award 2 is opened while the answer for award 1 is still on its way.
  const asking = dispatch(getAwardsDetail(1));
  dispatch(awardsOpenSelected(2));
  await asking;
  expect(awardOf(2)({ awards: slice() })).toBeUndefined();
  await dispatch(getAwardsDetail(2));
  expect(awardOf(2)({ awards: slice() })).toEqual(sport);
});

// The second answer fails by its status, the third by its content: an empty object is not a list.
// Neither may replace the list that the first one brought.
test('a failed load leaves the awards that are there', async () => {
  const { dispatch, slice } = withSlice(awards);
  answering({ body: [reading] }, { status: 500, body: {} }, { body: {} });
  for (const status of ['success', 'fail', 'fail'])
    expect(await dispatch(getAwards())).toMatchObject({ status });
  expect(slice().data).toEqual([reading]);
});

// The request reads nothing from the answer's body, so 201 without one is a success too.
test.each([
  [{ status: 200, body: {} }, 'success'],
  [{ status: 201 }, 'success'],
  [{ status: 403, body: {} }, 'fail'],
  [{ status: 0 }, 'fail'],
])('a grant that is answered with %j is a %s', async (answer, status) => {
  answering(answer);
  const grant = postAwardsAssignStudent({ users: [8], badges: [1] });
  expect(await withSlice(awards).dispatch(grant)).toMatchObject({ status });
});

test('the page names exactly those who get the award', () => {
  const groups = {
    ...nobody,
    users: [],
    roles: [{ pk: 61, id: 61, name: 'Directivos' }],
    routes: [
      {
        item: { pk: 41, name: 'Ruta 4' },
        kinds: { students: false, parents: true, collaborator: false },
      },
    ],
  };
  // Only the kinds that are switched on are named after a route, here the parents. The dots follow
  // even a short text.
  expect(granteeNames(groups)).toBe('Directivos, Ruta 4/parents...');
  expect(granteeForm(groups, 'Gracias')).toEqual({
    globals: '[{"pk":61,"id":61,"name":"Directivos","check":true}]',
    groups: '{"groups":[]}',
    routes_transport: '{"routes":[{"id":41,"students":false,"parents":true,"collaborator":false}]}',
    groups_free_asociation: '{"groups_free_asociation":[]}',
  });

  // One person is enough to push the role and the route out of both the names and the form. The
  // message, absent from the form for groups above, now goes along.
  const withPerson = { ...groups, users: [{ id: 8, first_name: 'Ana', last_name: 'Ruiz' }] };
  expect(granteeNames(withPerson)).toBe('Ana Ruiz...');
  expect(granteeForm(withPerson, 'Gracias')).toEqual({ receivers: [8], body: 'Gracias' });
});
