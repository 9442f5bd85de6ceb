/*
 * Checks the rules for votes at a frozen clock, along with shares, page numbers and a candidate's
 * name. The times one second before and after NOW probe the edges, and vote() builds an open
 * election in which each case alters the fields it is about.
 */
import { nameOf } from './components/CandidateFace';
import type { Vote } from './requests';
import { awaitsVote, ballotLabel, pagesAround, shareOf, showsResults } from './rules';

const NOW = '2026-03-04T10:00:00-05:00';
const before = '2026-03-04T09:59:59-05:00';
const after = '2026-03-04T10:00:01-05:00';

// Jest wants its hooks to return undefined or a promise; void drops the object that useFakeTimers
// returns.
beforeEach(() => void jest.useFakeTimers({ now: new Date(NOW) }));
afterEach(() => void jest.useRealTimers());

const vote = (more: Partial<Vote>): Vote => ({
  id: 1,
  vote_available_since: before,
  vote_available_until: after,
  vote_result_until: after,
  im_voter: true,
  vote_number: 1,
  created_by: { id: 7 },
  ...more,
});

// The label own is for a user without the permission for guests, holder for one with it. At
// exactly NOW a vote is open at both ends, since isBefore and isAfter are strict.
test.each<[string, Partial<Vote>, own: string | undefined, holder: string | undefined]>([
  ['open', {}, 'Ir a Votar', 'Ir a Votar'],
  ['open and voted in', { filled: true }, undefined, 'Invitado'],
  ['for others', { im_voter: false }, undefined, undefined],
  ['in its first moment', { vote_available_since: NOW }, 'Ir a Votar', 'Ir a Votar'],
  ['in its last moment', { vote_available_until: NOW }, 'Ir a Votar', 'Ir a Votar'],
  ['still to open', { vote_available_since: after }, undefined, undefined],
  ['closed', { vote_available_until: before }, undefined, undefined],
])('a vote that is %s', (_, more, own, holder) => {
  expect([ballotLabel(vote(more), false), ballotLabel(vote(more), true)]).toEqual([own, holder]);
});

test('results are open after the vote, and to its author for ever', () => {
  // User 7 is the author set in vote(), user 8 is somebody else.
  const seen = (more: Partial<Vote>) => [7, 8].map((id) => showsResults(vote(more), id));
  expect(seen({})).toEqual([false, false]);
  expect(seen({ vote_available_until: before })).toEqual([true, true]);
  expect(seen({ vote_available_until: before, vote_result_until: before })).toEqual([true, false]);
  // Without a user id nobody counts as the author, so the end of the results applies.
  expect(showsResults(vote({ vote_available_until: before, vote_result_until: before }))).toBe(
    false,
  );
});

test('the list marks what can still be voted in', () => {
  // Each map also passes an index, which vote and awaitsVote ignore.
  expect(
    [{}, { filled: true }, { vote_available_until: before }].map(vote).map(awaitsVote),
  ).toEqual([true, false, false]);
});

// Zero votes in all would mean a division by zero, so that case gives a plain '0%' without
// decimals.
test.each([
  [1, 20, '5.00%'],
  [1, 40, '2.50%'],
  [0, 5, '0.00%'],
  [0, 0, '0%'],
])('%i of %i votes are %s', (votes, all, share) => expect(shareOf(votes, all)).toBe(share));

// From page 5 of 10 the pages 3 to 7 lie within a distance of two, and 1 and 10 join as the ends.
test.each([
  [5, 10, [1, 3, 4, 5, 6, 7, 10]],
  [1, 7, [1, 2, 3, 7]],
  [7, 7, [1, 5, 6, 7]],
  [1, 1, [1]],
  [1, 0, []],
])('from page %i of %i', (page, last, pages) => expect(pagesAround(page, last)).toEqual(pages));

test('a candidate without a last name, such as the blank vote', () => {
  expect(nameOf({ id: 1, first_name: 'Voto en blanco', last_name: null })).toBe('Voto en blanco');
});
