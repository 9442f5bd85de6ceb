import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import { pickedPart } from '@/core/publications/requests';
import type { FormMedia } from '@/core/publications/types';
import { idOf, itemOf, listOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { request } from '@/core/server/request';

const { POLLS } = APIRoutes;

export interface Poll {
  id: Id;
  name?: string;
  /** The user has answered it. */
  user_answered?: boolean;
  /** It was sent to the user. */
  need_to_answer?: boolean;
  /** The user has written it. */
  is_owner?: boolean;
  /** Until when it takes answers, as a local moment; without one it stays open. */
  reception_date?: string | null;
  viewed?: boolean;
}

export interface PollOption {
  id: Id;
  title: string;
  user_answered?: boolean;
}

export interface PollQuestion {
  id: Id;
  body?: string;
  /** "Open" takes a text; every other kind takes one of the answers. */
  question_type: string;
  answers?: PollOption[];
}

/** A poll with what its list leaves out. */
export interface OpenPoll extends Poll {
  image?: string | null;
  questions: PollQuestion[];
}

export interface PollAnswer {
  question: Id;
  type: string;
  answer: string | Id;
}

export const getPolls = request('POLLS', (signal?: AbortSignal) => ({
  get: POLLS,
  take: listOf<Poll>,
  latest: true,
  signal,
}));

export const getPollsDetail = request('POLLS_QUESTIONS', (id: Id) => ({
  get: `${POLLS}${id}/`,
  take: recordWith<OpenPoll>({ id: idOf, questions: listOf }),
  latest: true,
}));

export const postPollsQuestion = request(
  'POLLS_QUESTIONS_SAVE',
  (poll_id: Id, answers: PollAnswer[], signal?: AbortSignal) => ({
    post: `${POLLS}${poll_id}/answer-survey/`,
    changes: RouteNames.POLLS,
    // The user can have answered on another device.
    contended: true,
    json: { answers },
    context: { poll_id },
    signal,
  }),
);

/** A poll as its author has written it. */
export interface PollForm extends ReceiversForm {
  name: string;
  questions: { body: string; answers: { title: string }[]; question_type: string }[];
  /** "1" for a draft, "2" for a published poll. */
  status: string;
  /** As "YYYY-MM-DDTHH:mm:ss". */
  reception_date: string;
  body: string;
  cover_image: FormMedia | null;
}

export const postPollsCreate = request(
  'POLLS_QUESTIONS_CREATE',
  (form: PollForm, signal?: AbortSignal) => ({
    post: POLLS,
    changes: RouteNames.POLLS,
    form: [
      ['name', form.name],
      ['questions', JSON.stringify(form.questions)],
      ['groups', form.groups],
      ['globals', form.globals],
      ['routes', form.routes_transport],
      ['receivers', JSON.stringify(form.receivers)],
      ['groups_free_asociation', form.groups_free_asociation],
      ['status', form.status],
      ['reception_date', form.reception_date],
      ['body', form.body],
      ...pickedPart('image', form.cover_image, true),
    ],
    take: itemOf<Poll>,
    signal,
  }),
);

/** No screen calls it yet. */
export const deletePoll = request('POLLS_DELETE', (poll_id: Id) => ({
  delete: `${POLLS}${poll_id}/`,
  changes: RouteNames.POLLS,
  take: (response) => (response === 204 ? { response, poll_id } : undefined),
}));
