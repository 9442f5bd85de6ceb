import { dayjs } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';

import type { Vote } from './requests';

const isPast = (moment: string) => dayjs(moment).isBefore(dayjs());
const isAhead = (moment: string) => dayjs(moment).isAfter(dayjs());

/** What the button says that leads to the ballot; none when the user cannot vote now. */
export function ballotLabel(vote: Vote, votesForGuests: boolean) {
  const { im_voter, filled, vote_available_since, vote_available_until } = vote;
  if (!im_voter || isAhead(vote_available_since) || isPast(vote_available_until)) return undefined;
  if (!filled) return 'Ir a Votar';
  return votesForGuests ? 'Invitado' : undefined;
}

/** The user can still vote; the list marks it. */
export const awaitsVote = ({ filled, vote_available_until }: Vote) =>
  !filled && isAhead(vote_available_until);

/** Whether the results are open to somebody who may see results of this kind. */
export const showsResults = (vote: Vote, userId?: Id) =>
  isPast(vote.vote_available_until) &&
  (sameId(vote.created_by?.id, userId) || isAhead(vote.vote_result_until));

/** How many candidates have to be chosen at least. */
export const fewestChosen = ({ vote_number, vote_number_required }: Vote) =>
  vote_number_required ? vote_number : 1;

/** A candidate's part of all votes. */
export const shareOf = (votes: number, all: number) =>
  all > 0 ? (`${((votes / all) * 100).toFixed(2)}%` as const) : '0%';

const NEAR = 2;

/** The pages that can be turned to: the first, the last and those around the present one. */
export const pagesAround = (page: number, last: number) =>
  Array.from({ length: last }, (_, index) => index + 1).filter(
    (one) => one === 1 || one === last || Math.abs(one - page) <= NEAR,
  );
