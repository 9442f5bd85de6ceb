/*
 * Checks how later pages join the timeline items, how items and people's activity become keyed
 * rows, and how one activity entry becomes a tile with a sentence and an opening. The small
 * builders fill in only the fields a test needs, which is why they cast. Nothing is rendered and
 * no server is asked.
 */
import type { PageEnvelope } from '@/core/server/http';

import type { ActivityEntry, EntryOf, Kind } from './activity';
import { type Model, noItems, type TimelineItem, type TimelineItems, withPages } from './items';
import { type People, rowsOf } from './rows';
import { tileOf } from './tiles';

const item = (model: Model, id: number): TimelineItem => ({ id, model });
const page = (pageCurrent: number, hasNextPage: boolean, ...results: TimelineItem[]) =>
  ({ results, pageCurrent, hasNextPage }) as PageEnvelope<TimelineItem>;

test('later pages follow in the order of the kinds, and one that failed is asked for again', () => {
  // Event has no page here, as when its request failed. Its state stays at page 1 with more to
  // come, so the next round asks for page 2 again.
  const second = withPages(
    noItems,
    { news: page(2, false, item('news', 1)), album: page(2, true, item('album', 1)) },
    false,
  );
  expect(second.more).toEqual([item('news', 1), item('album', 1)]);
  expect(second.pages).toMatchObject({
    news: { page: 2, hasNext: false },
    event: { page: 1, hasNext: true },
    album: { page: 2, hasNext: true },
  });
  // With `anew` the earlier later items are dropped, so only event 9 remains. Album had reached
  // page 2 but brings nothing this time, and goes back to page 1.
  const anew = withPages(second, { event: page(2, false, item('event', 9)) }, true);
  expect(anew.more).toEqual([item('event', 9)]);
  expect(anew.pages.album).toEqual({ page: 1, hasNext: true });
});

const entry = (model: Kind, id: number) => ({ id, model }) as ActivityEntry;
const keysOf = (items: Partial<TimelineItems>, interaction2: ActivityEntry[], sees = true) => {
  const people: People = { birth_date: [], anniversary: [], interaction2 };
  return rowsOf({ ...noItems, ...items }, people, sees).map(({ key }) => key.trim());
};

test('what people did comes after every second card, and once where there is none', () => {
  // The first item has no id and gets no row, yet it holds its place: activity follows news 1 and
  // news 3, the second and fourth of the list. Likes 7 occurs twice in the feed, so its second row
  // ends in 1 to keep the keys distinct.
  const first = {
    ...noItems.first,
    news: [{ model: 'news' } as TimelineItem, item('news', 1), item('news', 2), item('news', 3)],
  };
  // The likes of news and of albums are numbered apart.
  const feed = [entry('likes', 7), entry('estados', 8), entry('save', 9), entry('likes', 7)];
  expect(keysOf({ first }, feed)).toEqual([
    'Cumpleaños',
    'Aniversario',
    'news 1',
    'news 1 likes 7',
    'news 1 likes 7 1',
    'news 2',
    'news 3',
    'news 3 likes 7',
    'news 3 likes 7 1',
    'estados 8',
  ]);
  expect(keysOf({}, feed, false)).toEqual(['Cumpleaños', 'Aniversario']);
  const more = [item('album', 1), item('news', 1), { id: 5, model: 'workoffer' } as never];
  // The slice skips both headings and one row before the later cards. These are followed by the
  // save, not by the likes, and the workoffer gets no row.
  expect(keysOf({ more }, feed).slice(3)).toEqual(['album 1', 'news 1', 'news 1 save 9']);
});

const ana = { first_name: 'Ana', last_name: 'Ríos' };
/**
 * The grant is 71 and the badge 5, so a mix-up of the two ids shows.
 */
const granted = {
  userbadge_id: 71,
  badge: { id: 5, name: 'Lectura' },
  created_badge: [{ created_by: { first_name: 'Eva', last_name: 'Sol' } }],
};

test.each<[string, EntryOf<Kind>, object | undefined]>([
  [
    'classifieds are told from news by the name of their menu',
    { id: 1, model: 'likes', new: { id: 4, instance: 2 }, menu: 'Ofertas' },
    { target: 'classified', id: 4, seen: 1, key: 'news_interaction_like', instance: 2 },
  ],
  [
    'shared news keep the present instance',
    { id: 1, model: 'share', new: { id: 4, instance: 2 }, menu: 'Noticias' },
    { target: 'news', id: 4, seen: 1, key: 'news_interaction_shares' },
  ],
  [
    'a share of nothing that the app knows',
    { id: 1, model: 'share', menu: 'Cafetería2' },
    undefined,
  ],
  [
    'a comment is reported under an id of its own',
    { id: 1, model: 'comment', event: { id: 4 }, pk: 33 },
    { target: 'event', id: 4, seen: 33, key: 'event_interaction_comment' },
  ],
  [
    'a saved circular',
    { id: 1, model: 'save', pk: [{ id: 4, model: 'mailshot' }] },
    { target: 'circular', id: 4, seen: 1, key: 'note_interaction_save' },
  ],
  [
    'a label that is none',
    { id: 1, model: 'save', pk: [{ id: 4, model: 'constructor' }] },
    undefined,
  ],
  [
    'an award is reported by its grant',
    { id: 1, model: 'badges', ...granted, userbadge_id: 71, user: ana },
    { target: 'badge', id: 71, seen: 71, key: 'user_badges', award: { userbadge_id: 71, id: 5 } },
  ],
  [
    'a comment on an award',
    { id: 1, model: 'comment_badges', comment_user: ana, pk: [granted] },
    { target: 'badge', id: 71, seen: 1, key: 'badges_interaction_comment', award: { id: 5 } },
  ],
])('what an entry opens: %s', (_, shown, opening) => {
  // The second argument is the menu name of the classifieds: an entry under "Ofertas" opens a
  // classified, one under "Noticias" opens news.
  const tile = tileOf(shown, 'Ofertas');
  if (opening) expect(tile?.opening).toMatchObject(opening);
  else expect(tile?.opening).toBeUndefined();
  // `toMatchObject` lets extra fields pass, so the presence of `instance` is compared separately.
  // The shared news must open without one, although its entry carries instance 2.
  expect(tile?.opening && 'instance' in tile.opening).toBe(opening && 'instance' in opening);
});

test('the granter of an award is the first who gave it', () => {
  // Only the object parts of the sentence hold names; the plain text between them is dropped.
  const names = (shown: EntryOf<'badges'>) =>
    tileOf(shown)?.sentence.flatMap((part) =>
      typeof part === 'object' ? Object.values(part) : [],
    );
  const award: EntryOf<'badges'> = {
    id: 1,
    model: 'badges',
    ...granted,
    created_by: ana,
    user: ana,
  };
  expect(names(award)).toEqual(['Eva Sol', 'Lectura', 'Ana Ríos']);
  // Without anyone in `created_badge`, the granter falls back to `created_by`.
  expect(names({ ...award, created_badge: [] })).toEqual(['Ana Ríos', 'Lectura', 'Ana Ríos']);
});
