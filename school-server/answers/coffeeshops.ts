/*
 * Answers the requests for canteen menus: listing, reading, creating and changing them. The routes
 * share `written`, which turns a sent form into fields, and `sentMenu`, which turns a stored menu
 * into what the asking user receives. Reading goes through the menus visible to that user, while a
 * change looks in the whole store and then checks the permission.
 */
import { contentAnswers, personOf } from '../content.ts';
import {
  absolute,
  allows,
  announce,
  audienceParts,
  drafted,
  entered,
  insist,
  itemPaths,
  kept,
  listed,
  outletParts,
  personal,
  visible,
} from '../publications.ts';
import type { Menu } from '../seed/coffeeshops.ts';
import { type Answers, type Ask, created, form, found, headquarter, nextId } from '../table.ts';

const base = itemPaths.coffeeshop;

/**
 * Takes the request first and the menu second, so `sentMenu(ask)` can be handed to `listed` as the
 * function for each entry.
 */
export const sentMenu = (ask: Ask) => (menu: Menu) => ({
  ...personal(ask, 'coffeeshop', menu),
  created_by: personOf(ask.school, menu.created_by),
  image: absolute(ask, menu.image),
  document: absolute(ask, menu.document),
});

/** The menus that the user sees, those that last longest first. */
export const menusOf = (ask: Ask) =>
  visible(ask, ask.school.coffeeshops).sort(
    (one, other) =>
      other.date_end.localeCompare(one.date_end) || other.date.localeCompare(one.date),
  );

/**
 * Shared by creating and changing, so both read the dates and files from the form in the same way.
 */
const written = (ask: Ask) => ({
  ...entered(ask),
  date: ask.form.text('date'),
  date_end: ask.form.text('date_end'),
  ...kept(ask, 'image', 'document'),
});

const texts = ['date', 'date_end', 'title', 'snack', 'lunch', 'description', 'body', 'published'];
const files = ['image@?', 'document@?'];
/**
 * Marks form fields as ones that may be missing: `title` becomes `title?`.
 */
const optional = (names: string[]) => names.map((name) => `${name}?`);

/**
 * The common answers are spread in first, so a route below with the same key would replace them.
 */
export const coffeeshops: Answers = {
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
      // Checked before anything is built, so a refused user leaves no trace in the store.
      insist(allows(ask, 'add_coffeeshop'));
      const { school, form: sent } = ask;
      // The order matters: the empty values fill every field of a menu, and `written` comes last
      // to put what was sent over them.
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
      // New menus go to the front of the store, and only then is the menu announced.
      school.coffeeshops.unshift(menu);
      announce(ask, 'coffeeshop', 'coffeeshops', menu);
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
      // Changes the stored menu in place, so fields that `written` does not return keep their
      // values.
      return sentMenu(ask)(Object.assign(menu, written(ask)));
    },
  ),
};
