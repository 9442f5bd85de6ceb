/*
 * Serves the school's news: the list, single items, categories, the pages shown in a web view, and
 * the writing, changing and deleting of items. Reading goes through `newsOf`, which keeps to what
 * the user may see, and `sentNews`, which shapes an item for that user. Writing goes through
 * `written`, shared by new items and updates, after a check of the user's rights. `board` ties
 * these steps to the path and badge of the news.
 */
import type { Banner, BadgeCounter } from '../../people/people.ts';
import { type Permissions, staff } from '../../people/permissions.ts';
import { contentAnswers, likesOf } from '../../tools/content.ts';
import { isFuture } from '../../tools/days.ts';
import {
  absolute,
  absoluteBody,
  allows,
  announce,
  audienceParts,
  choice,
  countsOpened,
  drafted,
  entered,
  insist,
  kept,
  listed,
  mayEdit,
  newestFirst,
  outletParts,
  personal,
  type Publication,
  visible,
} from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  file,
  form,
  found,
  headquarter,
  json,
  remove,
  visitorOrToken,
} from '../../tools/table.ts';
import { escaped } from '../../tools/text.ts';
import { textLooks } from '../../tools/webPage.ts';

import type { NewsItem } from './seed.ts';

export { conversations, seed } from './seed.ts';

const base = '/es/api/v1/news/';
/**
 * Passed to the shared publication helpers, so that badges, announcements and personal details
 * refer to the same board.
 */
const board = { path: base, receiver: 'news', counter: 'news' };

export const counters: BadgeCounter[] = [{ model: 'news', instance: 1, dcount: 3 }];

export const banners: Banner[] = [
  { screen: 'news', instance: 1, image: '/media/banners/news.svg' },
];

/**
 * `add_news` is required for a new item, and `edit_news_all` is the right that updates and
 * deletions hand to `mayEdit`.
 */
export const permissions: Permissions = {
  add_news: staff,
  can_add_pdf_in_news: staff,
  can_share_outside_news: staff,
  edit_news_all: ['rector'],
  share_new: [...staff, 'parent'],
};

export const liked = { news: base };

/**
 * Takes the request first and the item second, so that the list can use the inner function for
 * each item. `programmed` is worked out on sending and turns false by itself once the date has
 * passed.
 */
const sentNews = (ask: Ask) => (item: NewsItem) => ({
  ...personal(ask, board, item),
  programmed: isFuture(item.publication_date),
  document2: absolute(ask, item.document2),
  video_embebed: absolute(ask, item.video_embebed),
});

/** The news that the user sees, the pinned ones first. */
const newsOf = (ask: Ask) =>
  visible(ask, ask.school.news).sort(
    (one, other) => Number(other.featured) - Number(one.featured) || newestFirst(one, other),
  );

export const opened = { news: countsOpened(board, ({ news }) => news) };

export const timeline = (ask: Ask) =>
  newsOf(ask).map((item) => ({ ...sentNews(ask)(item), model: 'news' }));

/**
 * The form sends switches as text, and anything but 'true' counts as off. `tags` has to be a JSON
 * array, as in '["deporte"]'; text that is not JSON throws here, before an item is stored or
 * changed.
 */
const written = (ask: Ask) => {
  const { form: sent } = ask;
  const isOn = (name: string) => sent.text(name) === 'true';
  return {
    ...entered(ask),
    tags: JSON.parse(sent.text('tags')) as string[],
    quote: sent.text('quote'),
    category_id: choice(sent.text('category_id')),
    post_on_facebook: isOn('post_on_facebook'),
    post_on_twitter: isOn('post_on_twitter'),
    sent_notification: isOn('sent_notification'),
    private: isOn('private'),
    featured: isOn('featured'),
    ...kept(ask, 'document2', 'cover_image', 'thumbnail'),
  };
};

/**
 * The fields that a new item and an update have in common. A name added here is asked for by both
 * forms, but is stored only if `written` or one of its helpers reads it.
 */
const texts = [
  'title',
  'tags',
  'description',
  'quote',
  'category_id',
  'publication_date',
  'body',
  'published',
  ...outletParts,
  'private',
  ...audienceParts,
  'featured',
];

/** A publication's video or body as a page of its own, which tells its height as its title. */
function rendered(ask: Ask<unknown>) {
  const { id, type = '' } = ask.query;
  // This and the voting terms are answered before the lookup, so they need no id.
  if (type === 'bot') return documentOf('<h1>Hola, soy Nilby.</h1><p>¿En qué te puedo ayudar?</p>');
  if (type === 'term_condition_votes') return documentOf(ask.school.votingPolicy);
  const { coffeeshops, events, news, offers, polls, resources } = ask.school;
  // Resources have no body, so their description is put in its place. A type not listed here, such
  // as 'video', is looked up among news and offers.
  const boards: Record<string, Pick<Publication, 'id' | 'body'>[]> = {
    coffeshop: coffeeshops,
    event: events,
    polls,
    reservation: resources.map((resource) => ({ id: resource.id, body: resource.description })),
  };
  const item = found(boards[type] ?? [...news, ...offers], id);
  // Not every publication has this field; without it the address is ''. It is escaped below
  // because it goes inside a quoted attribute, where a quotation mark would end the value.
  const video = 'video_embebed' in item ? absolute(ask, String(item.video_embebed)) : '';
  const content =
    type === 'video'
      ? `<iframe src="${escaped(video)}" width="100%" height="200" allowfullscreen title="Video"></iframe>`
      : absoluteBody(ask, item.body);
  return documentOf(content);
}

/**
 * The height is told at once and again after loading, because pictures that arrive late make the
 * page taller.
 */
const documentOf = (content: string) =>
  file(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="es"><meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>${textLooks}body{margin:0}iframe{border:0}</style><body>${content}
<script>const tell=()=>{document.title=document.body.scrollHeight};tell();addEventListener('load',tell)</script></body></html>`,
  );

export const answers: Answers = {
  ...contentAnswers(base, { like: 'new', commentsAlone: true }),
  [`GET ${base}?page?&limit?&news_instance?&search_text?`]: headquarter((ask) =>
    listed(newsOf(ask), ask, ask.query.news_instance, sentNews(ask)),
  ),
  [`GET ${base}category/`]: headquarter(({ school }) => school.newsCategories),
  [`GET ${base}render_news/?id?&type`]: visitorOrToken(rendered),
  [`GET ${base}:id/?user_likes?`]: headquarter((ask) => ({
    ...sentNews(ask)(found(newsOf(ask), ask.params.id)),
    ...(ask.query.user_likes && { user_likes: likesOf(ask.school, `${base}${ask.params.id}/`) }),
  })),
  [`POST ${base}`]: headquarter(
    form(
      'receiver*',
      ...texts,
      'news_instance',
      'document2@?',
      'cover_image@?',
      'file@?',
      'video_embebed',
      'thumbnail@?',
    ),
    (ask) => {
      // The right is checked before an id is drawn and anything is stored.
      insist(allows(ask, 'add_news'));
      const { school, form: sent } = ask;
      // The order of the spreads matters: the empty file fields come first, so that what `written`
      // and `kept` return for them wins. A video sent as the text 'null' is stored as '', while an
      // address that merely contains that word stays as it is.
      const item: NewsItem = {
        ...drafted(ask, school.nextNewsId++, sent.text('news_instance')),
        cover_image: '',
        thumbnail: '',
        document2: '',
        file: '',
        video_embebed: sent.text('video_embebed').replace(/^null$/, ''),
        comment_news: true,
        ...written(ask),
        ...kept(ask, 'file'),
      };
      // Goes to the front of the list and is in place before it is announced.
      school.news.unshift(item);
      announce(ask, board, item);
      return created(sentNews(ask)(item));
    },
  ),
  // An update leaves the audience, the board and the video as they are.
  [`PUT ${base}:id/`]: headquarter(
    form(...texts, 'document2@?', 'cover_image@?', 'thumbnail@?'),
    (ask) => {
      // Looks through all the school's news and not just those in `newsOf`; `mayEdit` then
      // decides. `Object.assign` changes the stored item itself, so its id and the fields that
      // `written` does not return are kept.
      const item = found(ask.school.news, ask.params.id);
      insist(mayEdit(ask, item, 'edit_news_all'));
      return sentNews(ask)(Object.assign(item, written(ask)));
    },
  ),
  [`DELETE ${base}:id/`]: headquarter(json(), (ask) => {
    // The rights are checked on the item found, and the removal follows after that.
    insist(mayEdit(ask, found(ask.school.news, ask.params.id), 'edit_news_all'));
    return remove(ask.school.news, ask.params.id);
  }),
};
