import { isOnline, onceOnline } from '@/platform/connection';

import { emit } from '../announcements';
import { sessionOf, type Session } from '../session/slice';
import { ActionTypes, type Operation } from '../store/actionTypes';
import type { CoreState, Step } from '../store/store';
import { GLOBAL_STRS } from '../strings';

import { confirmation, type Take, takeFrom } from './answers';
import {
  ApiClient,
  breakable,
  type FormParts,
  type Id,
  isFile,
  Multipart,
  Refusal,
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

/**
 * What a failure means beyond a refusal: "unsure" is something to be saved that was sent and whose answer
 * never came, so that it can have been saved; "expired" tells that the server no longer knows the session.
 */
export type Cause = 'unsure' | 'expired';

export interface FailureEnvelope<Reason = unknown> {
  status: 'fail';
  msg: string;
  error: Reason;
  cause?: Cause;
  data?: undefined;
}

/** How an operation ended, as the store and the caller see it. */
export type ResultEnvelope<Data, Reason = unknown> =
  SuccessEnvelope<Data> | FailureEnvelope<Reason>;

/**
 * What request creators and look-ups resolve with: "late" is an answer that nobody waits for any
 * more. It is `overtaken` where the only reason is a newer request of its kind.
 */
export type Outcome<Data = unknown, Reason = unknown> =
  ResultEnvelope<Data, Reason> | { status: 'late'; overtaken?: true; data?: undefined };

export const success = <Data>(data: Data): SuccessEnvelope<Data> => ({ status: 'success', data });

export const failure = <Reason>(error: Reason, cause?: Cause): FailureEnvelope<Reason> => ({
  status: 'fail',
  msg: GLOBAL_STRS.SERVER_ERROR,
  error,
  cause,
});

/** Whether something can have been saved, as its answer never came. */
export const isUnsure = (outcome: Outcome) =>
  outcome.status === 'fail' && outcome.cause === 'unsure';

/** The signals that broke something off while it was being saved. */
const cut = new WeakSet<AbortSignal>();

/** Whether something can have been saved that this signal has broken off. */
export const hasCut = (signal: AbortSignal) => cut.has(signal);

/** The action that slices receive when an operation succeeded. */
export type SuccessAction<Data, Context = unknown> = {
  type: string;
  data: SuccessEnvelope<Data>;
} & Context;

/** The action that slices receive when it failed. Only `refused` means that the server has done nothing. */
export type FailureAction<Context = unknown> = {
  type: string;
  status: FailureEnvelope;
  refused: boolean;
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
  /** A post that can be sent again without harm, such as a search. */
  repeatable?: boolean;
  /**
   * The board, by its route, on which this changes something: lists and the home hear of it, unless
   * the server has refused.
   */
  changes?: string;
  /** Somebody else can have been first, so that a refusal tells of a change too. */
  contended?: boolean;
  /**
   * To which headquarter this belongs, where the user can have chosen another one since: it is sent in
   * that one's name, and the answer counts all the same.
   */
  headquarter?: Id | null;
  /** Breaks the request off; its answer then counts as late. */
  signal?: AbortSignal;
  /** Told how far a form is that brings files; not for a timed request. */
  onProgress?: OnProgress;
};

/** Parts of a form that are sent only in some cases. */
export const when = (wanted: unknown, ...parts: FormParts): FormParts => (wanted ? parts : []);

const sessionFor = ({ headquarter }: Pick<Question, 'headquarter'>, state: CoreState): Session => {
  const now = sessionOf(state);
  return headquarter === undefined ? now : { ...now, headquarter };
};

const headersOf = ({ token, headquarter }: Session, as: Sender) => ({
  token: as === 'anyone' ? null : token,
  headquarter: as === 'member' ? headquarter : null,
});

interface Answer {
  ok: boolean;
  /** Of the answer; none where it never came. */
  status?: number;
  body: unknown;
}

const methodOf = (asked: Target) =>
  (['get', 'post', 'put', 'patch', 'delete'] as const).find((key) => asked[key])!;

const DONE = 200;

/** Sends the request and tells whether the server did what was asked. */
async function sendOnce(asked: Asked<unknown>, session: Session): Promise<Answer> {
  const method = methodOf(asked);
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
    if (result.isError) return { ok: false, status: result.error.response?.status, body: result };
    const { status, data } = result;
    return method === 'delete' && !asked.take
      ? { ok: status === 204, status, body: status }
      : { ok: true, status, body: data };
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
    const ok = method !== 'delete' || body === 204 || Boolean(asked.take);
    return { ok, status: DONE, body };
  } catch (error) {
    return error instanceof Refusal
      ? { ok: false, status: error.status, body: error.body }
      : { ok: false, body: error };
  }
}

/**
 * Neither a list nor a request that nobody can break off may keep the user waiting for ever; files take
 * their time, and whoever sends a form can break it off himself.
 */
async function send(asked: Asked<unknown>, session: Session) {
  const { signal } = asked;
  const isForm = signal && methodOf(asked) !== 'get';
  if (asked.timed || isForm || asked.form?.some(([, value]) => isFile(value)))
    return sendOnce(asked, session);
  return breakable({ signal, timeLimit: TIME_LIMIT }, (own) =>
    sendOnce({ ...asked, signal: own }, session),
  );
}

/** Whether the user who asked has signed out or changed headquarter meanwhile. */
export function hasLeft(asked: Session, now: Session, as: Sender = 'member') {
  if (as === 'anyone') return false;
  return (
    asked.token !== now.token ||
    (as === 'member' && String(asked.headquarter) !== String(now.headquarter))
  );
}

/** Whether the server can have done what it was asked to do: only a refusal tells that it has not. */
const canBeDone = (status?: number) => status === undefined || status < 400 || status >= 500;

/** Has the lists load again; without a connection they wait until they can. */
function announce(
  { changes, contended }: Pick<Question, 'changes' | 'contended'>,
  status?: number,
) {
  if (!changes || !(contended || canBeDone(status))) return;
  const tell = () => emit('boardChanged', changes);
  if (status === undefined) void onceOnline(tell);
  else tell();
}

const UNKNOWN_SESSION = 401;

/** Notes whether the server still knows the session in whose name something was asked. */
const heard =
  ({ token }: Session, status?: number): Step<boolean> =>
  (dispatch, getState) => {
    const { user } = getState();
    if (!status || !token || token !== user.token) return false;
    const expired = status === UNKNOWN_SESSION;
    if (expired !== user.expired) dispatch({ type: ActionTypes.SESSION_EXPIRED, expired });
    return expired;
  };

/** A gateway before the school's server answers so when it has got no answer itself. */
const GATEWAY_FAILURES = [502, 504];

/** `sent` tells whether something to be saved can have left the device. */
function causeOf(status: number | undefined, sent: boolean, expired: boolean): Cause | undefined {
  if (expired) return 'expired';
  const isAnswered = status !== undefined && !GATEWAY_FAILURES.includes(status);
  return sent && !isAnswered ? 'unsure' : undefined;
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
      const asked = ask(...args);
      const session = sessionFor(asked, getState());
      const { take = confirmation as Take<Data>, context, latest, as } = asked;
      const mark = Symbol();
      newest.set(latest, mark);
      dispatch({ type: `${operation}_REQUEST`, ...context });

      const method = methodOf(asked);
      const saves = method !== 'get' && method !== 'delete' && !asked.repeatable;
      const sent = saves && isOnline();
      const { ok, status, body } = await send(asked, session);

      const isBrokenOff = asked.signal?.aborted;
      // It can have arrived before that.
      if (isBrokenOff && method !== 'get') announce(asked);
      if (isBrokenOff && saves) cut.add(asked.signal!);
      if (isBrokenOff || hasLeft(session, sessionFor(asked, getState()), as))
        return { status: 'late' };
      if (latest && newest.get(latest) !== mark) return { status: 'late', overtaken: true };

      const expired = as !== 'anyone' && dispatch(heard(session, status));
      const data = ok ? takeFrom(body, take) : undefined;
      if (data === undefined) {
        const envelope = failure(body, causeOf(status, await sent, expired));
        const refused = !canBeDone(status);
        dispatch({ type: `${operation}_REQUEST_FAILURE`, status: envelope, refused, ...context });
        if (method !== 'get') announce(asked, status);
        return envelope;
      }
      const envelope = success(data);
      dispatch({ type: `${operation}_REQUEST_SUCCESS`, data: envelope, ...context });
      announce(asked, status);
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

const statusOf = (result: TimedResult) =>
  result.isError ? result.error.response?.status : result.status;

interface Question {
  /** With a body the question is posted, else it is a GET. */
  json?: unknown;
  form?: FormParts;
  /** The body takes the place of what the server has. */
  replaces?: boolean;
  /** The only status that confirms, where another one tells of no success. */
  confirmedBy?: number;
  /** As in `Asked`. */
  repeatable?: boolean;
  /** It changes something although it is a GET: without an answer that can have happened. */
  acts?: boolean;
  changes?: string;
  contended?: boolean;
  headquarter?: Id | null;
  signal?: AbortSignal;
  as?: Exclude<Sender, 'anyone'>;
  /** Another system answers, which knows nothing of the session. */
  relayed?: boolean;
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
    repeatable,
    acts = false,
    changes,
    contended,
    headquarter: place,
    signal,
    as = 'member',
    relayed,
  }: Question & { take?: Take<unknown> } = {},
): Step<Promise<Outcome<unknown, RequestFailure>>> {
  return async (dispatch, getState) => {
    const session = sessionFor({ headquarter: place }, getState());
    const { token, headquarter } = headersOf(session, as);
    const body = form ? new Multipart(form) : json;
    const sent = (acts || body !== undefined) && !repeatable && isOnline();
    const asking =
      body === undefined
        ? TimedApiClient.get(path, token, headquarter, signal)
        : TimedApiClient[replaces ? 'put' : 'post'](path, body, token, headquarter, signal);
    const result = await forWhoAsked(asking, getState);
    const isOther = confirmedBy && !result.isError && result.status !== confirmedBy;
    const answer = taken(result, isOther ? () => undefined : take);
    const status = statusOf(result);
    const expired = !relayed && dispatch(heard(session, status));
    if (answer.status === 'success' || body !== undefined) announce({ changes, contended }, status);
    if (signal?.aborted && body !== undefined && !repeatable) cut.add(signal);
    if (answer.status !== 'fail') return answer;
    return { ...answer, cause: causeOf(status, await sent, expired) };
  };
}

/** Deletes something that only the caller keeps. Any answer confirms it that is not a page of HTML. */
export const deleteAt =
  (
    path: string,
    {
      json,
      changes,
      contended,
      as = 'member',
    }: Pick<Question, 'json' | 'changes' | 'contended' | 'as'> = {},
  ): Step<Promise<Outcome<null>>> =>
  async (dispatch, getState) => {
    const session = sessionOf(getState());
    const { token, headquarter } = headersOf(session, as);
    const asking = TimedApiClient.delete(path, json, token, headquarter);
    const answer = await forWhoAsked(asking, getState);
    const status = statusOf(answer);
    const expired = dispatch(heard(session, status));
    announce({ changes, contended }, status);
    const isDone = !answer.isError && confirmation(answer.data) !== undefined;
    return isDone ? success(null) : failure(answer, causeOf(status, false, expired));
  };
