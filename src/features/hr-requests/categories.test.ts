/*
 * Checks that groupsOf gathers categories by type, drops repeats and hides those the user has no
 * claim to, and that isWithin counts both ends of its window as outside.
 */
import { today } from '@/core/dates';

import { groupsOf, isWithin } from './categories';
import { CATEGORY_KINDS } from './types';

const category = (id: number, type: number, fix_id = 0) => ({
  id,
  fix_id,
  name: `${id}`,
  type: { id: type, name: `${type}` },
});

test('categories come by type, once each, and only those that the user may ask for', () => {
  const { FAMILY_DAY, HOLIDAYS, FIVE_YEARS } = CATEGORY_KINDS;
  const categories = [
    category(1, 7),
    category(2, 2, HOLIDAYS),
    category(3, 2, FAMILY_DAY),
    category(4, 5, FIVE_YEARS),
    category(1, 7),
    category(5, 2),
  ];
  // A row is the type id followed by its category ids: [2, 3, 5] is type 2 with categories 3 and
  // 5.
  const shown = (claims: Partial<Parameters<typeof groupsOf>[1]>) =>
    groupsOf(categories, { family_day: false, holidays: false, five_year: false, ...claims }).map(
      ({ id, list }) => [id, ...list.map((one) => one.id)],
    );
  // Takes the current month, so that the month of admission matches whenever the test runs.
  const thisMonth = `2015-${today().slice(5, 7)}-01`;
  expect(shown({})).toEqual([
    [2, 5],
    [7, 1],
  ]);
  // Without an admission date, five_year alone does not bring in category 4.
  expect(shown({ holidays: true, five_year: true, date_admission: null })).toEqual([
    [2, 2, 5],
    [7, 1],
  ]);
  expect(
    shown({ family_day: true, five_year: true, date_admission: `${thisMonth}T00:00:00Z` }),
  ).toEqual([
    [2, 3, 5],
    [5, 4],
    [7, 1],
  ]);
});

test.each([
  ['08:00', false],
  ['08:01', true],
  ['17:00', false],
])('at %s requests are taken: %s', (now, taken) => {
  expect(isWithin({ start: '08:00:00', end: '17:00:00' }, now)).toBe(taken);
});
