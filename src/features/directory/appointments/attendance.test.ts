/*
 * Checks the three decisions taken from an appointment's attendees: which page comes next, how it
 * stands in the agenda and what the user may do. Each case builds a small appointment from tuples
 * of part, user and status, seen by user 1. The year puts it ahead (2999) or behind (2020), so the
 * real clock can be used.
 */
import { choicesIn, nextPage, standing } from './attendance';
import type { Appointment } from './requests';

const [ME, OTHER] = [1, 2];

type Part = 'host' | 'invited' | 'other';
/**
 * Leaving out the status gives a null last_status: somebody who was never asked.
 */
type Person = [part: Part, user: number, status?: number];

/** An appointment with these people; it ends far ahead, unless it has ended long ago. */
const appointment = (people: Person[], year = 2999): Appointment => ({
  id: 7,
  date: `${year}-03-04`,
  init_time: '08:00',
  end_time: '09:00',
  host: people.find(([part]) => part === 'host')?.[1],
  appointment_dates: [],
  attendees: people.map(([part, user, status], id) => ({
    id,
    user,
    [part]: true,
    last_status: status === undefined ? null : { status },
  })),
});

/**
 * Repeated here because attendance.ts exports only the confirmed one of these three; the numbers
 * must stay equal to those there.
 */
const [PROPOSED, PENDING, CONFIRMED] = [1, 2, 3];
const mine = (host: number, invited: number): Person[] => [
  ['host', ME, host],
  ['invited', OTHER, invited],
];
const asked = (host: number, invited: number): Person[] => [
  ['host', OTHER, host],
  ['invited', ME, invited],
];
/**
 * The user was added later to an appointment on which host and invited have already agreed.
 */
const joined = (status?: number): Person[] => [
  ['host', OTHER, CONFIRMED],
  ['invited', 3, CONFIRMED],
  ['other', ME, status],
];

// The invited one's status is looked at first: while it is pending, the host waits and everybody
// else gets the confirm page. Otherwise only a host who is pending himself has to confirm.
test.each<[string, Person[], string]>([
  ['the host waits for the answer', mine(PENDING, PENDING), 'DirectoryAppointmentDetail'],
  ['the host is asked back', mine(PENDING, PROPOSED), 'DirectoryAppointmentConfirm'],
  ['the host has an answer', mine(PROPOSED, CONFIRMED), 'DirectoryAppointmentAbstract'],
  ['the invited one is asked', asked(PROPOSED, PENDING), 'DirectoryAppointmentConfirm'],
  ['the invited one has answered', asked(PENDING, PROPOSED), 'DirectoryAppointmentAbstract'],
])('the agenda leads to what is next: %s', (_, people, page) => {
  expect(nextPage(appointment(people), ME)).toBe(page);
});

// Somebody added later is judged by his own answer, so a pending one is unsettled although the
// others confirmed. Without any answer on record he counts as settled and awaited even in 2020,
// because that case returns before the time is checked.
test.each<[string, Person[], number, ReturnType<typeof standing>]>([
  ['confirmed', asked(PROPOSED, CONFIRMED), 2999, { settled: true, awaited: true }],
  ['over', asked(PROPOSED, CONFIRMED), 2020, { settled: true, awaited: false }],
  ['still open', asked(PROPOSED, PENDING), 2999, { settled: false, awaited: false }],
  ['open for whoever joins', joined(PENDING), 2999, { settled: false, awaited: false }],
  ['never asked of whoever joins', joined(), 2020, { settled: true, awaited: true }],
  ['without anybody invited', [['host', ME, CONFIRMED]], 2999, undefined],
])('how an appointment stands: %s', (_, people, year, state) => {
  expect(standing(appointment(people, year), ME)).toEqual(state);
});

// A host who is still at "proposed" counts as agreeing once the invited one confirms, hence the
// full set in the first case. A host's confirmation alone allows meeting and cancelling, but not
// adding people. The onlooker has no attendee entry and so cannot cancel.
test.each<[string, Person[], number, string]>([
  ['all agree', mine(PROPOSED, CONFIRMED), 2999, 'addsPeople meets cancels'],
  ['the host agrees', asked(CONFIRMED, PENDING), 2999, 'meets cancels'],
  ['nobody has agreed', mine(PROPOSED, PENDING), 2999, ''],
  ['it is over', mine(CONFIRMED, CONFIRMED), 2020, ''],
  ['the user joins', joined(PENDING), 2999, 'addsPeople answers'],
  ['the user has joined', joined(CONFIRMED), 2999, 'addsPeople'],
  ['the user only looks on', joined().slice(0, 2), 2999, 'addsPeople meets'],
])('what the user can do when %s', (_, people, year, choices) => {
  // Entries keep the order of the returned object, so the expected words must be listed in that
  // order too.
  const may = Object.entries(choicesIn(appointment(people, year), ME));
  expect(may.flatMap(([choice, can]) => (can ? choice : [])).join(' ')).toBe(choices);
});
