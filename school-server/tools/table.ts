import { randomUUID } from 'node:crypto';

import type { Account, Headquarter } from '../people/people.ts';
import type { School } from '../school.ts';

import type { Feature } from './feature.ts';

/** A request that the real school's server would refuse too; the message names the mistake. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body: unknown = { message, detail: message },
  ) {
    super(message);
  }
}

/** The school's own "no" to a request that was made correctly. */
export class Denial extends Refusal {}

/** An answer other than 200 with a JSON body. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

export const deleted = new Reply(204);
export const created = (body: unknown) => new Reply(201, body);
/** A picture never changes under its address, so that apps may keep it. */
export const file = (type: string, content: string | Buffer) =>
  new Reply(200, content, {
    'Content-Type': type,
    ...(type.startsWith('image/') && { 'Cache-Control': 'max-age=86400' }),
  });

export interface UploadedFile {
  filename: string;
  type: string;
  size: number;
  content: Buffer;
}

export interface Part {
  name: string;
  value?: string;
  file?: UploadedFile;
}

/** The parts of a multipart form by name. */
export class Form {
  constructor(readonly parts: readonly Part[]) {}

  text(name: string) {
    return this.parts.find((part) => part.name === name)?.value ?? '';
  }

  all(name: string) {
    return this.parts.filter((part) => part.name === name).map((part) => part.value ?? '');
  }

  file(name: string) {
    return this.parts.find((part) => part.name === name)?.file;
  }
}

/** Everything that an answer can depend on. */
export interface Ask<User = Account> {
  school: School;
  user: User;
  headquarter: Headquarter | undefined;
  params: Record<string, string>;
  query: Record<string, string>;
  json: Record<string, unknown>;
  form: Form;
  /** The address under which this server was asked, for fields that hold absolute addresses. */
  origin: string;
  /** Sends a frame to every connection that these users have open. */
  send(userIds: readonly number[], frame: unknown): void;
  /** Tells the devices that watch this place of the realtime database that it has changed. */
  change(place: string): void;
  /** All of them, for answers that gather from each. */
  features: readonly Feature[];
}

type Need = 'no' | 'maybe' | 'yes';
type Handler<User> = (ask: Ask<User>) => unknown;

export interface BodyRule {
  kind: 'json' | 'form' | 'urlencoded';
  check: (body: Pick<Ask, 'json' | 'form'>) => unknown;
}

export interface Answer {
  token: Need;
  headquarter: Need;
  body?: BodyRule;
  answer(ask: Ask<Account | undefined>): unknown;
}

/**
 * What one feature is asked, each line "METHOD /path/?query": a query name that ends in "?" may be
 * absent. Paths take `:name` parameters.
 */
export type Answers = Record<string, Answer>;

const asked =
  <User>(token: Need, headquarter: Need) =>
  (...[first, second]: [Handler<User>] | [BodyRule, Handler<User>]): Answer => {
    const [body, handler] = typeof first === 'function' ? [undefined, first] : [first, second];
    // The server has checked the token before it calls, so the user is there where one is needed.
    return { token, headquarter, body, answer: handler as Answer['answer'] };
  };

/** Asked without a session; session headers would go to the wrong hands and are refused. */
export const anyone = asked<undefined>('no', 'no');
/** Asked with or without a session. */
export const visitor = asked<Account | undefined>('maybe', 'maybe');
/** Asked without a session, or with the token alone. */
export const visitorOrToken = asked<Account | undefined>('maybe', 'no');
/** Asked without a session, or by a member as `headquarter` is. */
export const visitorOrMember = asked<Account | undefined>('maybe', 'yes');
/** Asked with the token alone. */
export const token = asked<Account>('yes', 'no');
/** Asked with the token, before or after a headquarter is selected. */
export const tokenAnywhere = asked<Account>('yes', 'maybe');
/** Asked with the token and the selected headquarter. */
export const headquarter = asked<Account>('yes', 'yes');

/** Refuses a record without exactly these members; one that ends in "?" may be absent. */
export function checkNames(what: string, names: string[], record: Record<string, unknown>) {
  const allowed = names.map((name) => name.replace('?', ''));
  const extra = Object.keys(record).find((name) => !allowed.includes(name));
  if (extra !== undefined) throw new Refusal(400, `Unknown ${what} "${extra}"`);
  const missing = names.find((name) => !name.endsWith('?') && !(name in record));
  if (missing) throw new Refusal(400, `Missing ${what} "${missing}"`);
}

/** A JSON record with the members that `checkNames` wants. Without names, any record will do. */
export const json = (...names: string[]): BodyRule => ({
  kind: 'json',
  check: ({ json: record }) => names.length && checkNames('member', names, record),
});

/** A form as a browser's page sends it; the handler finds its members in `json`. */
export const urlencoded = (...names: string[]): BodyRule => ({
  ...json(...names),
  kind: 'urlencoded',
});

/**
 * A multipart form with these parts in this order. "name?" may be absent, "name*" may come any
 * number of times, and "name@" is a file.
 */
export function form(...names: string[]): BodyRule {
  const rules = names.map((rule) => ({
    name: rule.replace(/[@?*]+$/, ''),
    isFile: /@[?*]?$/.test(rule),
    optional: /[?*]$/.test(rule),
    repeated: rule.endsWith('*'),
  }));
  return {
    kind: 'form',
    check({ form: { parts } }) {
      let next = 0;
      for (const part of parts) {
        const place = rules.findIndex((rule, index) => index >= next && rule.name === part.name);
        if (place < 0) {
          const known = rules.some((rule) => rule.name === part.name);
          throw new Refusal(400, `${known ? 'Misplaced' : 'Unknown'} part "${part.name}"`);
        }
        const skipped = rules.slice(next, place).find((rule) => !rule.optional);
        if (skipped) throw new Refusal(400, `Expected part "${skipped.name}", got "${part.name}"`);
        const rule = rules[place];
        if (rule?.isFile !== Boolean(part.file)) {
          throw new Refusal(400, `Part "${part.name}" must ${rule?.isFile ? '' : 'not '}be a file`);
        }
        next = rule.repeated ? place : place + 1;
      }
      const missing = rules.slice(next).find((rule) => !rule.optional);
      if (missing) throw new Refusal(400, `Missing part "${missing.name}"`);
    },
  };
}

/** The record with this id, as a number or as text. */
export function found<Item extends { id: number | string }>(
  items: readonly Item[],
  id: unknown,
): Item {
  const item = items.find((candidate) => String(candidate.id) === String(id));
  if (!item) throw new Refusal(404, `No record with id ${id}`);
  return item;
}

/** The id of the list's next record. */
export const nextId = (items: readonly { id: number }[]) =>
  Math.max(0, ...items.map(({ id }) => id)) + 1;

export function remove<Item extends { id: number | string }>(items: Item[], id: unknown) {
  items.splice(items.indexOf(found(items, id)), 1);
  return deleted;
}

/** One page of a list, as the query's `page` and `page_size` ask for it. */
export function page<Item>(
  items: readonly Item[],
  query: Record<string, string>,
  size = Number(query.page_size ?? 10),
) {
  const current = Number(query.page ?? 1);
  const last = Math.max(1, Math.ceil(items.length / size));
  if (!(current >= 1 && current <= last)) throw new Refusal(404, `No page ${query.page}`);
  return {
    links: {
      next: current < last ? `?page=${current + 1}` : null,
      previous: current > 1 ? `?page=${current - 1}` : null,
    },
    count: items.length,
    results: items.slice((current - 1) * size, current * size),
    pageCurrent: current,
    hasNextPage: current < last,
  };
}

/** Keeps an uploaded file and gives its path. */
export function keep(school: School, upload: UploadedFile) {
  const extension = /\.\w+$/.exec(upload.filename)?.[0] ?? '';
  const path = `/media/uploads/${randomUUID()}${extension}`;
  school.uploads.set(path, upload);
  return path;
}
