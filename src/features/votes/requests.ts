import { RouteNames } from '@/core/navigation/routeNames';
import { itemOf, listOf, pageOf, recordOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';

const { VOTES } = APIRoutes;

/** An election. */
export interface Vote {
  id: Id;
  title?: string;
  number_candidates?: number;
  /** When one can vote, and until when others than its author see the results. */
  vote_available_since: string;
  vote_available_until: string;
  vote_result_until: string;
  /** The user has voted. */
  filled?: boolean;
  im_voter?: boolean;
  /** Its results need a permission of their own. */
  special_permission?: boolean;
  created_by?: { id: Id } | null;
  /** How many candidates a voter may choose, or has to. */
  vote_number: number;
  vote_number_required?: boolean;
}

export interface Candidate {
  id: Id;
  /** The member of the school who stands; others have a name and a picture of their own. */
  user?: {
    first_name?: string;
    last_name?: string;
    profile?: { avatar?: string | null } | null;
  } | null;
  first_name?: string;
  last_name?: string | null;
  avatar?: string | null;
  /** The votes received, among the results only. */
  total?: number;
}

interface CandidateAnswer {
  data: { results: Candidate[] };
  number_pages: number;
  /** All votes of the election, among the results only. */
  total?: number;
}

const candidateAnswer = recordWith<CandidateAnswer>({
  data: recordWith({ results: listOf<Candidate> }),
});

/** One page of an election's candidates. */
export interface CandidatePage {
  page: number;
  number_pages: number;
  candidates: Candidate[];
  total: number;
}

const candidatesAt = (end: string) => (vote: Id, page: number, search: string) =>
  lookUp(`${VOTES}${end}/?vote_id=${vote}&page=${page}&search_text=${encodeURIComponent(search)}`, {
    as: 'user',
    take: (answer): CandidatePage | undefined => {
      const { data, number_pages = 1, total = 0 } = candidateAnswer(answer) ?? {};
      return data && { page, number_pages, candidates: data.results, total };
    },
  });

export const getCandidates = candidatesAt('candidates');
export const getCandidateResults = candidatesAt('candidates_results');

export const getVotes = (page: number, signal?: AbortSignal) =>
  lookUp(`${VOTES}?page=${page}`, { take: pageOf<Vote>, signal });

export const getVote = (id: Id) => lookUp(`${VOTES}${id}/`, { take: itemOf<Vote> });

export const getVotingTerms = () =>
  lookUp(`${VOTES}terms_and_conditions/`, { as: 'user', take: recordOf<{ terms?: string }> });

/** Who votes, as the form says it. */
export interface Voter {
  first_name: string;
  last_name: string;
  identification: string;
  email: string;
}

export interface Ballot extends Voter {
  vote: Id;
  /** A guest votes, through the user who is signed in. */
  invited: boolean;
  candidates: Id[];
}

export const postVote = (ballot: Ballot) =>
  lookUp(`${VOTES}register_vote/`, {
    json: ballot,
    changes: RouteNames.VOTES,
    // The user can have voted on another device.
    contended: true,
  });
