/*
 * Answers requests about the school's votes: the list, one vote, its candidates, the results, and
 * the casting of a ballot. The state they share is school.votes, where each vote holds its own
 * candidates and ballots. Registering only adds a ballot; totals and whether a member has voted
 * are worked out from the ballots at each request, so there is no stored total to keep in step.
 */
import type { Account, BadgeCounter } from '../../people/people.ts';
import type { Permissions } from '../../people/permissions.ts';
import { personOf } from '../../tools/content.ts';
import { absolute, allows } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  Denial,
  found,
  headquarter,
  json,
  page,
  token,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import { type Candidate, policy, terms, type Vote, votes } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'Votes', instance: null, dcount: 0 }];

export const permissions: Permissions = {
  can_view_results_votes: ['rector'],
  can_view_results_votes_special: ['rector'],
  can_vote_invitate: ['rector'],
};

export const seed = (everybody: Account[]) => ({
  votes: votes(everybody),
  /** What voters agree to, as a page. */
  votingPolicy: policy,
});

const base = '/es/api/v1/votes/';

/**
 * Ballots that a member cast for guests do not count here, so someone who has only voted for
 * guests can still vote.
 */
const hasVoted = ({ ballots }: Vote, id: number) =>
  ballots.some(({ by, invited }) => by === id && !invited);

/**
 * Ballots and candidates are overwritten with undefined because the spread copies them, and JSON
 * leaves undefined values out.
 */
const sent = ({ school, user }: Ask, vote: Vote) => ({
  ...vote,
  ballots: undefined,
  candidates: undefined,
  created_by: personOf(school, vote.created_by),
  number_candidates: vote.candidates.length,
  filled: hasVoted(vote, user.profile.id),
  im_voter: true,
});

/**
 * Adds the votes from before the app to the ballots that name the candidate: 41 earlier ones and
 * two ballots give 43. A ballot that names the same candidate twice still adds one.
 */
const countOf = ({ ballots }: Vote, { id, votes: earlier }: Candidate) =>
  earlier + ballots.filter(({ candidates }) => candidates.includes(id)).length;

function shownPerson(ask: Ask, id: number) {
  const { profile, ...person } = personOf(ask.school, id);
  return { ...person, profile: { avatar: absolute(ask, profile.avatar) } };
}

/**
 * Candidates get their person before the filter runs, because a member of the school has empty
 * names of their own and can only be searched by the names in user. The page count follows the
 * search: 12 matches make 3 pages, none make 0.
 */
function candidatePage(ask: Ask, vote: Vote, withTotals: boolean) {
  const SIZE = 5;
  const wanted = vote.candidates
    .map((candidate) => ({
      ...candidate,
      votes: undefined,
      user: candidate.user === null ? undefined : shownPerson(ask, candidate.user),
      total: withTotals ? countOf(vote, candidate) : undefined,
    }))
    .filter(({ user, ...own }) => {
      const { first_name, last_name } = user ?? own;
      return matches(`${first_name} ${last_name}`, ask.query.search_text);
    });
  return { data: page(wanted, ask.query, SIZE), number_pages: Math.ceil(wanted.length / SIZE) };
}

function register(ask: Ask) {
  const { json: given, school, user } = ask;
  const vote = found(school.votes, given.vote);
  const invited = given.invited === true;
  const identification = String(given.identification);
  const candidates = (given.candidates as unknown[]).map((id) => found(vote.candidates, id).id);
  // Both ends of the period count as open. A date that cannot be parsed gives NaN, which fails the
  // comparison and so keeps the vote closed.
  const isOpen =
    Date.parse(vote.vote_available_since) <= Date.now() &&
    Date.now() <= Date.parse(vote.vote_available_until);
  if (!isOpen) throw new Denial(400, 'La votación no está abierta.');
  if (invited && !allows(ask, 'can_vote_invitate')) throw new Denial(403, 'No puedes hacerlo.');
  // A guest is known by the identification, compared with that of every ballot in this vote, and a
  // member by the profile id. This check and those above come before the push, so a refused vote
  // leaves no ballot behind.
  const isSecond = invited
    ? vote.ballots.some((ballot) => ballot.identification === identification)
    : hasVoted(vote, user.profile.id);
  if (isSecond) throw new Denial(400, 'Esta persona ya votó.');
  vote.ballots.push({ by: user.profile.id, invited, identification, candidates });
  return created({ status: 'success' });
}

export const answers: Answers = {
  [`GET ${base}?page`]: headquarter((ask) => ({
    data: page(
      ask.school.votes.map((vote) => sent(ask, vote)),
      ask.query,
    ),
  })),
  [`GET ${base}:id/`]: headquarter((ask) => sent(ask, found(ask.school.votes, ask.params.id))),
  [`GET ${base}terms_and_conditions/`]: token(() => ({ terms })),
  [`GET ${base}candidates/?vote_id&page&search_text`]: token((ask) =>
    candidatePage(ask, found(ask.school.votes, ask.query.vote_id), false),
  ),
  [`GET ${base}candidates_results/?vote_id&page&search_text`]: token((ask) => {
    const vote = found(ask.school.votes, ask.query.vote_id);
    // Sums over all candidates, not just those on the page or matching the search, so that shares
    // are taken of the whole vote. It counts choices: a ballot for two candidates adds 2.
    const total = vote.candidates.reduce((sum, one) => sum + countOf(vote, one), 0);
    return { ...candidatePage(ask, vote, true), total };
  }),
  [`POST ${base}register_vote/`]: headquarter(
    json('vote', 'first_name', 'last_name', 'identification', 'email', 'invited', 'candidates'),
    register,
  ),
};
