import { newAccount } from '../people/people.ts';
import type { School } from '../school.ts';

import { receiversOf } from './audience.ts';
import { isFuture, moment } from './days.ts';
import { count, interacted, keyOf } from './interactions.ts';
import { type Ask, Denial, keep, page } from './table.ts';
import { matches } from './text.ts';

/** What the items of the boards have in common. */
export interface Publication {
  id: number;
  title: string;
  description: string;
  /** An HTML fragment; addresses on this server begin with "/". */
  body: string;
  /** The board that it belongs to; none is the school's only one. */
  instance: number | null;
  headquarters: number[];
  created_by: number;
  created_date: string;
  /** When it appears, if not at once. */
  publication_date: string;
  /** The ids of those it is meant for; everybody when null. */
  audience: number[] | null;
  /** Everybody has opened it long ago. */
  seen: boolean;
}

/** How the app names what a board holds. */
interface Board {
  /** The path before an item's id. */
  path: string;
  /** What interactions with an item call it. */
  receiver: string;
  /** The model of its badge. */
  counter: string;
}

const closings = [
  'Si tienes preguntas, escribe a la secretaría o acércate de 7:00 a. m. a 3:00 p. m.',
  'Gracias a las familias que acompañan cada actividad del colegio.',
  'Pronto compartiremos las fotos y los detalles por este medio.',
];

export const bodyOf = (description: string, index: number) =>
  `<p>${description}</p><p>${closings[index % closings.length]}</p>`;

const visitor = newAccount({ headquarters: [], grants: [], counters: [] }, 0, '', '', '', null, []);

/** Answers a board's readers without a session too: they see what is meant for everybody. */
export const openToVisitors =
  (answer: (ask: Ask) => unknown) =>
  ({ user = visitor, ...ask }: Ask<Ask['user'] | undefined>) =>
    answer({ ...ask, user });

export const allows = ({ user, headquarter: place }: Ask, codename: string) =>
  user.profile.member.some(
    ({ headquarters, roles }) =>
      headquarters.id === place?.id &&
      roles.some(({ permissions }) => permissions.some((one) => one.codename === codename)),
  );

export const isRector = (ask: Ask) => allows(ask, 'can_be_rector');

const isOwn = ({ user }: Ask, item: Publication) => item.created_by === user.profile.id;

export const mayEdit = (ask: Ask, item: Publication, codename: string) =>
  isOwn(ask, item) || allows(ask, codename);

/** Refuses what the app offers only to some users. */
export function insist(allowed: boolean) {
  if (!allowed) throw new Denial(403, 'No tienes permiso para realizar esta acción.');
}

/** What the user sees of a board; authors and rectors also see what is not out yet. */
export const visible = <Item extends Publication>(
  ask: Ask,
  items: Item[],
  isOut: (item: Item) => boolean = () => true,
) =>
  items.filter(
    (item) =>
      (ask.user === visitor || item.headquarters.some((id) => id === ask.headquarter?.id)) &&
      (isOwn(ask, item) ||
        isRector(ask) ||
        (isOut(item) &&
          !isFuture(item.publication_date) &&
          (item.audience?.includes(ask.user.profile.id) ?? true))),
  );

/** One page, or the first few, of what is asked for by board and search text. */
export function listed<Item extends Publication>(
  items: Item[],
  { query }: Ask,
  instance: string | undefined,
  sent: (item: Item) => unknown,
) {
  const wanted = items
    .filter((item) => !Number(instance) || item.instance === Number(instance))
    .filter(({ title, description }) => matches(`${title} ${description}`, query.search_text));
  const { results, ...rest } = page(wanted, query, Number(query.limit ?? 10));
  return { status: 'success', data: { ...rest, results: results.map(sent) } };
}

const dateOf = ({ publication_date, created_date }: Publication) =>
  publication_date || created_date;

export const newestFirst = (one: Publication, other: Publication) =>
  Date.parse(dateOf(other)) - Date.parse(dateOf(one));

const isViewed = (ask: Ask, { receiver }: Board, { id, seen }: Publication) =>
  seen || interacted(ask, 'VIEWED', receiver, id);

/** An item as this user gets it, without what only the school knows. */
export function personal<Item extends Publication>(ask: Ask, board: Board, item: Item) {
  const { audience, headquarters, seen, ...rest } = item;
  const likes = ask.school.likes.get(`${board.path}${item.id}/`) ?? [];
  return {
    ...rest,
    body: absoluteBody(ask, item.body),
    url: `https://colegio.example/publicaciones/${item.id}`,
    viewed: isViewed(ask, board, item),
    liked: likes.includes(ask.user.profile.id),
    highlighted: interacted(ask, 'HIGHLIGHTED', board.receiver, item.id),
  };
}

/** The address in full, for fields that the app uses as they come. */
export const absolute = ({ origin }: Pick<Ask, 'origin'>, path: string) =>
  path.startsWith('/') ? origin + path : path;

export const absoluteBody = ({ origin }: Pick<Ask, 'origin'>, body: string) =>
  body.replace(/(src|href)="\//g, `$1="${origin}/`);

/** Lowers a board's badge when the user opens one of its items for the first time. */
export const countsOpened =
  (board: Board, itemsOf: (school: School) => Publication[]) => (ask: Ask, id: string) => {
    const item = itemsOf(ask.school).find((one) => String(one.id) === id);
    if (item && !isViewed(ask, board, item)) {
      count(ask.user.counters, board.counter, -1, item.instance);
    }
  };

/** A choice from a form, where the text "null" stands for none. */
export const choice = (text: string) => Number(text) || null;

/** What the forms of all boards can change. */
export const entered = ({ form: sent }: Ask) => ({
  title: sent.text('title'),
  description: sent.text('description'),
  body: sent.text('body'),
  publication_date: moment(sent.text('publication_date')),
});

/** The paths of the files that came with the form. */
export function kept<Name extends string>({ school, form: sent }: Ask, ...names: Name[]) {
  const files: Partial<Record<Name, string>> = {};
  for (const name of names) {
    const upload = sent.file(name);
    if (upload) files[name] = keep(school, upload);
  }
  return files;
}

export const audienceParts = ['globals', 'groups', 'routes', 'groups_free_asociation'];
export const outletParts = ['post_on_facebook', 'post_on_twitter', 'sent_notification'];

/** The people that the form chooses; null when it makes no choice. */
export function audienceOf(
  ask: Ask,
  users: unknown[] = ask.form.all('receiver'),
  parts = audienceParts,
) {
  const { form: sent } = ask;
  const [globals = '', groups = '', routes = '', free = ''] = parts.map((name) => sent.text(name));
  const hasChoice = [globals, groups, routes, free].some(
    (text) => Object.values(JSON.parse(text || '[]')).flat().length,
  );
  if (!users.length && !hasChoice) return null;
  return receiversOf(ask, { users, globals, groups, routes, free });
}

/** What a new item of any board starts with. */
export const drafted = (ask: Ask, id: number, instance: string) => ({
  ...entered(ask),
  id,
  instance: choice(instance),
  headquarters: ask.headquarter ? [ask.headquarter.id] : [],
  created_by: ask.user.profile.id,
  created_date: new Date().toISOString(),
  audience: audienceOf(ask),
  seen: false,
});

/** Marks a new item as known to its author and counts it for everybody else it is meant for. */
export function announce(ask: Ask, board: Board, item: Publication, isOut = true) {
  ask.school.interactions.add(keyOf(ask.user, 'VIEWED', board.receiver, item.id));
  if (!isOut || isFuture(item.publication_date)) return;
  const readers = item.audience ?? receiversOf(ask, { all: true });
  for (const { profile, counters } of ask.school.accounts) {
    if (readers.includes(profile.id)) count(counters, board.counter, 1, item.instance);
  }
}
