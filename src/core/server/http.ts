import { appendFile, type LocalFile } from '@/platform/upload';

import { APIRoutes } from './config';
import { fetchWithProgress, type OnProgress } from './progress';

export type Id = number | string;

type Token = string | null;
type Headquarter = Id | null;
type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** The parts of a multipart form, in the order in which they are sent. */
export type FormParts = readonly (readonly [name: string, value: unknown])[];

/** A body that travels as a multipart form; any other body travels as JSON. */
export class Multipart {
  constructor(readonly parts: FormParts) {}
}

/** Why a request failed; `response` is there when the server answered. */
export interface RequestFailure {
  message: string;
  response?: { status: number; data: unknown };
}

/** The school has answered, and said no. */
export const isRefusal = ({ response }: RequestFailure) =>
  response !== undefined && response.status >= 400 && response.status < 500;

/** What the time-limited client resolves with; it never rejects. */
export type TimedResult<Body = unknown> =
  | { isError: false; data: Body; status: number; headers: Headers }
  | { isError: true; isCancel: boolean; error: RequestFailure; data?: undefined };

/** One page of a server list. */
export interface PageEnvelope<Item> {
  links?: { next: string | null; previous: string | null };
  count: number;
  results: Item[];
  pageCurrent: number;
  hasNextPage: boolean;
}

const CANCELLED = 'Cancel new request';
export const TIME_LIMIT = 30_000;

/** Only the headers say who asks: a cookie could still belong to a session that has ended. */
const NO_COOKIES = { credentials: 'omit' } as const;

function headersFor(body: unknown, token?: Token, headquarter?: Headquarter) {
  const headers: Record<string, string> = { Accept: 'application/json', dataType: 'json' };
  // The platform writes a form's Content-Type itself, with the boundary.
  if (!(body instanceof Multipart)) headers['Content-Type'] = 'application/json';
  if (token) headers.Authorization = `JWT ${token}`;
  if (headquarter) headers.HEADQUARTER = String(headquarter);
  return headers;
}

export const isFile = (value: unknown): value is LocalFile =>
  typeof value === 'object' && value !== null && 'uri' in value;

async function toFormData(parts: FormParts) {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (isFile(value)) await appendFile(form, name, value);
    else form.append(name, String(value ?? ''));
  }
  return form;
}

function encoded(body: unknown) {
  if (body instanceof Multipart) return toFormData(body.parts);
  return body == null ? undefined : JSON.stringify(body);
}

/** An address as it may be written to the console: queries can hold keys and names. */
const withoutQuery = (address: string) => address.split('?')[0];

function logFailure(method: Method, address: string, reason: unknown) {
  console.warn(`${method} ${withoutQuery(address)} failed: ${reason}`);
}

/**
 * An answer as the app takes it. Servers write null for what they do not know; in a record that means
 * the same as a missing member. The key stays, so that the member replaces the one that was held.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  const isList = Array.isArray(answer);
  const members = answer as Record<string, unknown>;
  for (const [name, value] of Object.entries(members))
    if (value !== null) withoutNulls(value);
    else if (!isList) members[name] = undefined;
  return answer;
}

/** The server has answered, but not with what tells that it is done. */
export class Refusal {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {}
}

/**
 * Rejects with a refusal, or with the platform's failure when no answer came. An answer without a body
 * is an empty text.
 */
async function sendPlain(
  method: Method,
  address: string,
  headers: Record<string, string>,
  body: unknown,
  signal?: AbortSignal,
  onProgress?: OnProgress,
): Promise<unknown> {
  console.info(`${method} => ${withoutQuery(address)}`);
  const sent = { method, headers, body: await encoded(body), signal };
  const response = onProgress
    ? await fetchWithProgress(address, sent, onProgress)
    : await fetch(address, { ...NO_COOKIES, ...sent });
  if (response.status === 204 && !(body instanceof Multipart)) return 204;
  const text = await response.text();
  let answer: unknown = text;
  try {
    if (text) answer = withoutNulls(JSON.parse(text));
  } catch (reason) {
    throw new Refusal(response.status, reason);
  }
  if (!response.ok) throw new Refusal(response.status, answer);
  return answer;
}

const plainJson =
  (method: Method) =>
  async (
    path: string,
    body?: unknown,
    token?: Token,
    headquarter?: Headquarter,
    signal?: AbortSignal,
  ) => {
    const address = APIRoutes.ROOT + path;
    try {
      return await sendPlain(method, address, headersFor(body, token, headquarter), body, signal);
    } catch (reason) {
      logFailure(method, address, reason instanceof Error ? reason.message : 'refused');
      throw reason;
    }
  };

const plainForm =
  (method: Method) =>
  async (
    path: string,
    parts: FormParts,
    token?: Token,
    headquarter?: Headquarter,
    signal?: AbortSignal,
    onProgress?: OnProgress,
  ) => {
    const form = new Multipart(parts);
    const headers = headersFor(form, token, headquarter);
    return sendPlain(method, APIRoutes.ROOT + path, headers, form, signal, onProgress);
  };

const getPlain = plainJson('GET');

/**
 * The plain client: no time limit. It rejects with a refusal, or with the platform's failure when no
 * answer came.
 */
export const ApiClient = {
  get: (path: string, token?: Token, headquarter?: Headquarter, signal?: AbortSignal) =>
    getPlain(path, undefined, token, headquarter, signal),
  post: plainJson('POST'),
  put: plainJson('PUT'),
  delete: plainJson('DELETE'),
  postForm: plainForm('POST'),
  putForm: plainForm('PUT'),
  patchForm: plainForm('PATCH'),
  xhrOri: (address: string, body: unknown, method: Method, headers: Record<string, string> = {}) =>
    sendPlain(method, address, headers, body),
};

function parsed(text: string): unknown {
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    return text;
  }
}

/** Works with a signal of its own, which the given one and the time limit both break off. */
export async function breakable<Result>(
  { signal, timeLimit }: { signal?: AbortSignal; timeLimit?: number },
  work: (signal: AbortSignal) => Promise<Result>,
) {
  const breaker = new AbortController();
  const stop = () => breaker.abort();
  const timer = timeLimit ? setTimeout(stop, timeLimit) : undefined;
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  try {
    return await work(breaker.signal);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  }
}

interface TimedOptions {
  headers: Record<string, string>;
  body?: unknown;
  signal?: AbortSignal;
  timeLimit?: number;
}

async function sendTimed(
  method: Method,
  address: string,
  { headers, body, ...limits }: TimedOptions,
): Promise<TimedResult> {
  try {
    return await breakable(limits, async (signal): Promise<TimedResult> => {
      const init = { method, headers, body: await encoded(body), signal };
      const response = await fetch(address, { ...NO_COOKIES, ...init });
      const { status, ok, headers: answered } = response;
      const data = parsed(await response.text());
      console.info(`${method} ${withoutQuery(address)} => ${status}`);
      if (ok) return { isError: false, data, status, headers: answered };
      return failed({ message: `status ${status}`, response: { status, data } });
    });
  } catch (reason) {
    if (limits.signal?.aborted) return { ...failed({ message: CANCELLED }), isCancel: true };
    const message = reason instanceof Error ? reason.message : 'failed';
    logFailure(method, address, message);
    return failed({ message });
  }
}

const failed = (error: RequestFailure) => ({ isError: true, isCancel: false, error }) as const;

const timed =
  (method: Method) =>
  (path: string, body?: unknown, token?: Token, headquarter?: Headquarter, signal?: AbortSignal) =>
    sendTimed(method, APIRoutes.ROOT + path, {
      headers: headersFor(body, token, headquarter),
      body,
      signal,
      timeLimit: TIME_LIMIT,
    });

const getTimed = timed('GET');

/**
 * The time-limited client: it never rejects. "isCancel" marks a request that its caller broke off
 * himself. Screens get its answers as outcomes, by `lookUp` or `taken`.
 */
export const TimedApiClient = {
  get: (path: string, token?: Token, headquarter?: Headquarter, signal?: AbortSignal) =>
    getTimed(path, undefined, token, headquarter, signal),
  post: timed('POST'),
  put: timed('PUT'),
  patch: timed('PATCH'),
  delete: timed('DELETE'),
  /** Any address; give the session's headers to the school's server only. */
  getOri: (address: string, signal?: AbortSignal) =>
    sendTimed('GET', address, { headers: { Accept: 'application/json' }, signal }),
  /** The same for a JSON body, without a time limit. */
  postOri: (address: string, body: unknown) =>
    sendTimed('POST', address, {
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body,
    }),
};
