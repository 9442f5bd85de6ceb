import { emit } from '../announcements';
import { sessionOf, type Session } from '../session/slice';
import type { Operation } from '../store/actionTypes';
import type { CoreState, Step } from '../store/store';
import { GLOBAL_STRS } from '../strings';

import { confirmation, type Take, takeFrom } from './answers';
import {
  ApiClient,
  type FormParts,
  isFile,
  Multipart,
  type RequestFailure,
  TIME_LIMIT,
  TimedApiClient,
  type TimedResult,
} from './http';
import type { OnProgress } from './progress';

export interface SuccessEnvelope<Data> {
  status: 'success';
  data: Data;
}

export interface FailureEnvelope<Reason = unknown> {
  status: 'fail';
  msg: string;
  error: Reason;
  data?: undefined;
}

/** How an operation ended, as the store and the caller see it. */
export type ResultEnvelope<Data, Reason = unknown> =
  SuccessEnvelope<Data> | FailureEnvelope<Reason>;

/**
 * What request creators and look-ups resolve with: "late" is an answer that nobody waits for any
 * more.
 */
export type Outcome<Data = unknown, Reason = unknown> =
  ResultEnvelope<Data, Reason> | { status: 'late'; data?: undefined };

export const success = <Data>(data: Data): SuccessEnvelope<Data> => ({ status: 'success', data });

export const failure = <Reason>(error: Reason): FailureEnvelope<Reason> => ({
  status: 'fail',
  msg: GLOBAL_STRS.SERVER_ERROR,
  error,
});

/** The action that slices receive when an operation succeeded. */
export type SuccessAction<Data, Context = unknown> = {
  type: string;
  data: SuccessEnvelope<Data>;
} & Context;

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
type Path = string | ((session: Session) => string);

type Target = { [M in Method]: { [K in M]: Path } & { [K in Exclude<Method, M>]?: never } }[Method];

/** Whose headers a request carries: a member's are the token and the headquarter. */
type Sender = 'member' | 'user' | 'anyone';

/** What a request asks for. */
export type Asked<Data> = Target & {
  json?: unknown;
  form?: FormParts;
  /** Goes by the time-limited client; an answer without a body confirms too. */
  timed?: boolean;
  /** A member, unless it says otherwise. */
  as?: Sender;
  /**
   * What is asked for, and so what the success holds; without it the answer only confirms. The
   * answer to a deletion is the number 204, unless `take` knows another one.
   */
  take?: Take<Data>;
  /** Further members of the actions, such as the screen that asked. */
  context?: Record<string, unknown>;
  /**
   * Only the answer to the newest request of this kind counts: for pages, searches and filters. A
   * name sets requests apart that do not replace each other.
   */
  latest?: true | string;
  /** The board, by its route, on which its success changes something: lists and the home hear of it. */
  changes?: string;
  /** Breaks the request off; its answer then counts as late. */
  signal?: AbortSignal;
  /** Told how far a form is that brings files; not for a timed request. */
  onProgress?: OnProgress;
};

/** Parts of a form that are sent only in some cases. */
export const when = (wanted: unknown, ...parts: FormParts): FormParts => (wanted ? parts : []);

const headersOf = ({ token, headquarter }: Session, as: Sender) => ({
  token: as === 'anyone' ? null : token,
  headquarter: as === 'member' ? headquarter : null,
});

interface Answer {
  ok: boolean;
  body: unknown;
}

/** Sends the request and tells whether the server did what was asked. */
async function sendOnce(asked: Asked<unknown>, session: Session): Promise<Answer> {
  const method = (['get', 'post', 'put', 'patch', 'delete'] as const).find((key) => asked[key])!;
  const target = asked[method]!;
  const path = typeof target === 'string' ? target : target(session);
  const { json, form, timed, signal, onProgress, as = 'member' } = asked;
  const { token, headquarter } = headersOf(session, as);

  if (timed) {
    const body = form ? new Multipart(form) : json;
    const result =
      method === 'get'
        ? await TimedApiClient.get(path, token, headquarter, signal)
        : await TimedApiClient[method](path, body, token, headquarter, signal);
    if (result.isError) return { ok: false, body: result };
    return method === 'delete'
      ? { ok: result.status === 204, body: result.status }
      : { ok: true, body: result.data };
  }
  const sendForm = {
    post: ApiClient.postForm,
    put: ApiClient.putForm,
    patch: ApiClient.patchForm,
  }[method as 'post' | 'put' | 'patch'];
  try {
    const body = form
      ? await sendForm(path, form, token, headquarter, signal, onProgress)
      : method === 'get'
        ? await ApiClient.get(path, token, headquarter, signal)
        : await ApiClient[method as 'post'](path, json, token, headquarter, signal);
    return { ok: method !== 'delete' || body === 204 || Boolean(asked.take), body };
  } catch (error) {
    return { ok: false, body: error };
  }
}

/** A request that nobody can break off must not keep the user waiting for ever; files take their time. */
async function send(asked: Asked<unknown>, session: Session) {
  if (asked.timed || asked.signal || asked.form?.some(([, value]) => isFile(value)))
    return sendOnce(asked, session);
  const breaker = new AbortController();
  const timer = setTimeout(() => breaker.abort(), TIME_LIMIT);
  const answer = await sendOnce({ ...asked, signal: breaker.signal }, session);
  clearTimeout(timer);
  return answer;
}

/** Whether the user who asked has signed out or changed headquarter meanwhile. */
export function hasLeft(asked: Session, now: Session, as: Sender = 'member') {
  if (as === 'anyone') return false;
  return (
    asked.token !== now.token ||
    (as === 'member' && String(asked.headquarter) !== String(now.headquarter))
  );
}

/**
 * Makes the creator of a server operation: it announces the request, sends it with the session's
 * headers and dispatches its success or its failure. The promise settles after that and holds the
 * same outcome.
 */
export function request<Args extends unknown[], Data = unknown>(
  operation: Operation,
  ask: (...args: Args) => Asked<Data>,
) {
  const newest = new Map<unknown, symbol>();
  return (...args: Args): Step<Promise<Outcome<Data>>> =>
    async (dispatch, getState) => {
      const session = sessionOf(getState());
      const asked = ask(...args);
      const { take = confirmation as Take<Data>, context, latest } = asked;
      const mark = Symbol();
      newest.set(latest, mark);
      dispatch({ type: `${operation}_REQUEST`, ...context });

      const { ok, body } = await send(asked, session);

      const isLate = asked.signal?.aborted || (latest && newest.get(latest) !== mark);
      if (isLate || hasLeft(session, sessionOf(getState()), asked.as)) return { status: 'late' };

      const data = ok ? takeFrom(body, take) : undefined;
      if (data === undefined) {
        const envelope = failure(body);
        dispatch({ type: `${operation}_REQUEST_FAILURE`, status: envelope, ...context });
        return envelope;
      }
      const envelope = success(data);
      dispatch({ type: `${operation}_REQUEST_SUCCESS`, data: envelope, ...context });
      if (asked.changes) emit('boardChanged', asked.changes);
      return envelope;
    };
}

/**
 * Gives the answer to the user who asked. Whoever signs in next on this device hears nothing of it:
 * after a sign-out the promise never settles, as the screens that wait for it have gone.
 */
async function forWhoAsked<Answer>(asking: Promise<Answer>, getState: () => CoreState) {
  const { token } = sessionOf(getState());
  const answer = await asking;
  const hasSignedOut = token && token !== sessionOf(getState()).token;
  return hasSignedOut ? new Promise<never>(() => {}) : answer;
}

/**
 * The outcome of a request that went by the time-limited client; an answer that is not what was
 * asked for is a failure.
 */
export function taken<Data>(answer: TimedResult, take: Take<Data>): Outcome<Data, RequestFailure> {
  if (answer.isError) return answer.isCancel ? { status: 'late' } : failure(answer.error);
  const data = takeFrom(answer.data, take);
  if (data !== undefined) return success(data);
  const response = { status: answer.status, data: answer.data };
  return failure({ message: 'unexpected answer', response });
}

interface Question {
  /** With a body the question is posted, else it is a GET. */
  json?: unknown;
  form?: FormParts;
  /** The body takes the place of what the server has. */
  replaces?: boolean;
  /** The only status that confirms, where another one tells of no success. */
  confirmedBy?: number;
  /** As in `Asked`. */
  changes?: string;
  signal?: AbortSignal;
  as?: Exclude<Sender, 'anyone'>;
}

/**
 * Asks something that only the caller keeps: the store hears nothing of it. `take` is what is asked
 * for; without it the answer only confirms.
 */
export function lookUp<Data>(
  path: string,
  question: Question & { take: Take<Data> },
): Step<Promise<Outcome<Data, RequestFailure>>>;
export function lookUp(
  path: string,
  question?: Question,
): Step<Promise<Outcome<unknown, RequestFailure>>>;
export function lookUp(
  path: string,
  {
    take = confirmation,
    json,
    form,
    replaces,
    confirmedBy,
    changes,
    signal,
    as = 'member',
  }: Question & { take?: Take<unknown> } = {},
): Step<Promise<Outcome<unknown, RequestFailure>>> {
  return async (_, getState) => {
    const { token, headquarter } = headersOf(sessionOf(getState()), as);
    const body = form ? new Multipart(form) : json;
    const asking =
      body === undefined
        ? TimedApiClient.get(path, token, headquarter, signal)
        : TimedApiClient[replaces ? 'put' : 'post'](path, body, token, headquarter, signal);
    const result = await forWhoAsked(asking, getState);
    const isOther = confirmedBy && !result.isError && result.status !== confirmedBy;
    const answer = taken(result, isOther ? () => undefined : take);
    if (changes && answer.status === 'success') emit('boardChanged', changes);
    return answer;
  };
}

/**
 * Deletes something that only the caller keeps; tells whether the server did it. The answer is the
 * status 204, unless `take` knows another one.
 */
export const deleteAt =
  (
    path: string,
    {
      json,
      changes,
      as = 'member',
      take,
    }: Pick<Question, 'json' | 'changes' | 'as'> & { take?: Take<unknown> } = {},
  ): Step<Promise<boolean>> =>
  async (_, getState) => {
    const { token, headquarter } = headersOf(sessionOf(getState()), as);
    const asking = TimedApiClient.delete(path, json, token, headquarter);
    const answer = await forWhoAsked(asking, getState);
    const isDone = !answer.isError && (answer.status === 204 || take?.(answer.data) !== undefined);
    if (changes && isDone) emit('boardChanged', changes);
    return isDone;
  };
