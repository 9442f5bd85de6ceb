/*
 * Checks when a choice counts as an audience, with and without regard to the kinds of members, and
 * when a user is outside the attention hours.
 */
import {
  type Audience,
  hasReceivers,
  hasReceiversOfSomeKind,
  missedHours,
  nobody,
} from './audience';

const club = { pk: 1, name: 'Coro', groups: ['students'] };
const bus = { pk: 2, name: 'Ruta 4' };
const fixed = { id: 3, teachers: false, students: false, parents: false };
/**
 * Has no kind flags of its own at the top level; `selected_type_user` alone makes it count.
 */
const free = { id: 3, name: '4A', selected_type_user: { selected: true } };

/**
 * The flag is what `hasReceiversOfSomeKind` should give; `hasReceivers` is true for each row.
 */
const choices: [name: string, choice: Partial<Audience>, ofSomeKind: boolean][] = [
  ['a user', { users: [{ id: 1 }] }, true],
  ['a role', { roles: [{ name: 'Padres' }] }, true],
  ['a route', { routes: [{ item: bus, kinds: { parents: false } }] }, false],
  ['a route with parents', { routes: [{ item: bus, kinds: { parents: true } }] }, true],
  ['a free group', { freeGroups: [{ item: club, kinds: {} }] }, false],
  ['a free group with students', { freeGroups: [{ item: club, kinds: { students: true } }] }, true],
  ['a group with kinds of its own', { groups: [free] }, true],
  ['a group without a kind', { groups: [fixed] }, false],
  ['a group with teachers', { groups: [{ ...fixed, teachers: true }] }, true],
];

test.each(choices)('%s makes an audience', (_, choice, ofSomeKind) => {
  expect(hasReceivers({ ...nobody, ...choice })).toBe(true);
  expect(hasReceiversOfSomeKind({ ...nobody, ...choice })).toBe(ofSomeKind);
});

test('nobody is no audience', () => {
  expect([hasReceivers(nobody), hasReceiversOfSomeKind(nobody)]).toEqual([false, false]);
});

test.each([
  ['07:59', true],
  ['12:00', false],
  ['13:00', true],
  ['14:00', false],
])('at %s a user is outside his hours: %s', (now, isOutside) => {
  // Times come with and without seconds. `missedHours` cuts them to "HH:mm", so '12:00:00' becomes
  // '12:00' and noon still lies inside.
  const scheduleAttention = [
    { time_start: '08:00', time_end: '12:00:00' },
    { time_start: '14:00:00', time_end: '18:00' },
  ];
  // Outside, both ranges come back; inside one of them, none. A user without hours misses nothing.
  expect(missedHours({ profile: { scheduleAttention } }, now)).toHaveLength(isOutside ? 2 : 0);
  expect(missedHours({ profile: { scheduleAttention: [] } }, now)).toEqual([]);
});
