import { receiversOf } from './answers/audience.ts';
import { isFuture, moment } from './days.ts';
import { count, interacted, keyOf } from './interactions.ts';
import { newAccount } from './seed/people.ts';
import type { Publication } from './seed/publications.ts';
import { type Ask, Denial, found, keep, page } from './table.ts';
import { matches } from './text.ts';

/** Under which path an item is liked and commented, by the receiver that interactions name. */
export const itemPaths = {
  news: '/es/api/v1/news/',
  coffeeshop: '/es/api/v2/coffee-shops/',
};
type Receiver = keyof typeof itemPaths;

/** The items that a receiver stands for, by the model of their badge counter. */
function boardsOf({ school }: Ask, receiver: string): Record<string, Publication[]> {
  if (receiver === 'news') return { news: school.news, workoffers: school.offers };
  return receiver === 'coffeeshop' ? { coffeeshops: school.coffeeshops } : {};
}

const visitor = newAccount(0, '', '', '', null, []);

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

const isViewed = (ask: Ask, receiver: string, { id, seen }: Publication) =>
  seen || interacted(ask, 'VIEWED', receiver, id);

/** An item as this user gets it, without what only the school knows. */
export function personal<Item extends Publication>(ask: Ask, receiver: Receiver, item: Item) {
  const { audience, headquarters, seen, ...rest } = item;
  const likes = ask.school.likes.get(`${itemPaths[receiver]}${item.id}/`) ?? [];
  return {
    ...rest,
    body: absoluteBody(ask, item.body),
    url: `https://colegio.example/publicaciones/${item.id}`,
    viewed: isViewed(ask, receiver, item),
    liked: likes.includes(ask.user.profile.id),
    highlighted: interacted(ask, 'HIGHLIGHTED', receiver, item.id),
  };
}

/** The address in full, for fields that the app uses as they come. */
export const absolute = ({ origin }: Pick<Ask, 'origin'>, path: string) =>
  path.startsWith('/') ? origin + path : path;

export const absoluteBody = ({ origin }: Pick<Ask, 'origin'>, body: string) =>
  body.replace(/(src|href)="\//g, `$1="${origin}/`);

/** Lowers the badge of an item's board when the user opens it for the first time. */
export function countOpened(ask: Ask, receiver: string, id: string) {
  for (const [model, items] of Object.entries(boardsOf(ask, receiver))) {
    const item = items.find((one) => String(one.id) === id);
    if (item && !isViewed(ask, receiver, item)) count(ask.user.counters, model, -1, item.instance);
  }
}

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
export function audienceOf(ask: Ask) {
  const { form: sent } = ask;
  const users = sent.all('receiver');
  const [globals = '', groups = '', routes = '', free = ''] = audienceParts.map((name) =>
    sent.text(name),
  );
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
export function announce(
  ask: Ask,
  receiver: Receiver,
  model: string,
  item: Publication,
  isOut = true,
) {
  ask.school.interactions.add(keyOf(ask.user, 'VIEWED', receiver, item.id));
  if (!isOut || isFuture(item.publication_date)) return;
  const readers = item.audience ?? receiversOf(ask, { all: true });
  for (const { profile, counters } of ask.school.accounts) {
    if (readers.includes(profile.id)) count(counters, model, 1, item.instance);
  }
}

export const newsRecord = ({ school }: Pick<Ask, 'school'>, id: unknown) =>
  found<Publication>([...school.news, ...school.offers], id);
