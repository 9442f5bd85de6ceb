/*
 * Serves the menus of the coffee shops and declares their counters, banner and permissions. Reads
 * go through `menusOf`, which keeps what the user may see and sorts by last day and then first
 * day, both descending; `sentMenu` then adds what is personal to the user. Creating and updating
 * share `written`, and both answer with the same shape as a read. The general content handlers for
 * this path are spread in first, so a handler below with the same key would replace one of them.
 */
import type { Banner, BadgeCounter } from '../../people/people.ts';
import { everybody, type Permissions, staff } from '../../people/permissions.ts';
import { contentAnswers, personOf } from '../../tools/content.ts';
import {
  absolute,
  allows,
  announce,
  audienceParts,
  countsOpened,
  drafted,
  entered,
  insist,
  kept,
  listed,
  outletParts,
  personal,
  visible,
} from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  nextId,
} from '../../tools/table.ts';

import type { Menu } from './seed.ts';

export { conversations, seed } from './seed.ts';

const base = '/es/api/v2/coffee-shops/';
/**
 * `personal`, `announce` and `countsOpened` all receive this one description, so what is
 * announced, counted and shown to a user stays under the same names.
 */
const board = { path: base, receiver: 'coffeeshop', counter: 'coffeeshops' };

/**
 * Instances 1 and 2 are counted apart, and they match the two `instance` values that the seeded
 * menus use.
 */
export const counters: BadgeCounter[] = [
  { model: 'coffeeshops', instance: 1, dcount: 1 },
  { model: 'coffeeshops', instance: 2, dcount: 0 },
];

export const banners: Banner[] = [
  { screen: 'coffeeshot', instance: 1, image: '/media/banners/coffee-shop.svg' },
];

export const permissions: Permissions = {
  add_coffeeshop: ['rector'],
  can_share_outside_coffeeshop: staff,
  change_coffeeshop: ['rector'],
  share_coffeeshop: [...staff, 'parent'],
  show_coffeshop_comments: everybody,
};

export const liked = { coffeshops: base };

/**
 * The absolute addresses are set after the spread so that they replace the stored paths. The
 * stored menu keeps its own, because a new object is built.
 */
const sentMenu = (ask: Ask) => (menu: Menu) => ({
  ...personal(ask, board, menu),
  created_by: personOf(ask.school, menu.created_by),
  image: absolute(ask, menu.image),
  document: absolute(ask, menu.document),
});

/** The menus that the user sees, those that last longest first. */
const menusOf = (ask: Ask) =>
  visible(ask, ask.school.coffeeshops).sort(
    (one, other) =>
      other.date_end.localeCompare(one.date_end) || other.date.localeCompare(one.date),
  );

export const opened = { coffeeshop: countsOpened(board, ({ coffeeshops }) => coffeeshops) };

/**
 * The `model` tag is added to each row so that menus can be told apart once mixed with other kinds
 * of items.
 */
export const timeline = (ask: Ask) =>
  menusOf(ask).map((item) => ({ ...sentMenu(ask)(item), model: 'coffeeshop' }));

/**
 * Takes the two days as the form sends them. They are compared as text when sorting, which follows
 * the calendar only in the form "YYYY-MM-DD".
 */
const written = (ask: Ask) => ({
  ...entered(ask),
  date: ask.form.text('date'),
  date_end: ask.form.text('date_end'),
  ...kept(ask, 'image', 'document'),
});

/**
 * Both forms demand these fields, so a name added here is asked for when creating and when
 * editing.
 */
const texts = ['date', 'date_end', 'title', 'snack', 'lunch', 'description', 'body', 'published'];
const files = ['image@?', 'document@?'];
/**
 * Turns `['body']` into `['body?']`, which lets the edit form reuse the lists of the creation form
 * without demanding their fields.
 */
const optional = (names: string[]) => names.map((name) => `${name}?`);

export const answers: Answers = {
  ...contentAnswers(base, { like: 'coffeeshop' }),
  [`GET ${base}?page&paginated?&coffeeshop_instance?`]: headquarter((ask) =>
    listed(menusOf(ask), ask, ask.query.coffeeshop_instance, sentMenu(ask)),
  ),
  [`GET ${base}:id/`]: headquarter((ask) => sentMenu(ask)(found(menusOf(ask), ask.params.id))),
  [`POST ${base}`]: headquarter(
    form(
      'receiver*',
      ...texts,
      ...outletParts,
      'publication_date',
      ...audienceParts,
      'coffeeshop_instance',
      ...files,
    ),
    (ask) => {
      // The permission is checked before an id is taken or the list is touched, so a refused
      // request leaves no trace in it.
      insist(allows(ask, 'add_coffeeshop'));
      const { school, form: sent } = ask;
      // The defaults give each field of `Menu` a value, and `written` comes last so that what was
      // sent replaces them. Moved above the defaults, its image and document would be wiped by the
      // empty strings.
      const menu: Menu = {
        ...drafted(ask, nextId(school.coffeeshops), sent.text('coffeeshop_instance')),
        image: '',
        document: '',
        snack: '',
        lunch: '',
        phone: '',
        whatsapp: '',
        msg_whatsapp: '',
        url_coffeshop: '',
        color: null,
        ...written(ask),
      };
      school.coffeeshops.unshift(menu);
      announce(ask, board, menu);
      return created(sentMenu(ask)(menu));
    },
  ),
  // The edit form knows nothing of the audience nor of where else the menu was posted.
  [`PUT ${base}:id/`]: headquarter(
    form(
      ...texts,
      ...optional(outletParts),
      'publication_date',
      ...optional(audienceParts),
      ...files,
    ),
    (ask) => {
      const menu = found(ask.school.coffeeshops, ask.params.id);
      insist(allows(ask, 'change_coffeeshop'));
      // Assigns into the stored menu, so its id and its place in the list stay the same and fields
      // that `written` does not bring keep their values.
      return sentMenu(ask)(Object.assign(menu, written(ask)));
    },
  ),
};
