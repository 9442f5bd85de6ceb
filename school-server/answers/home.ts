/*
 * Answers the start screen's requests from the school's menus, news, offers and coffee shop menus.
 * The recents take ready lists from the neighbouring modules, cut them short, label each item with
 * its model and merge them into one list. Module names are worked out from the menu alone. Joining
 * and leaving free groups changes the signed-in user's own record, and the public groups list
 * reads the same interests back.
 */
import {
  type Answers,
  type Ask,
  headquarter,
  json,
  page,
  token,
  visitorOrToken,
} from '../table.ts';

import { menusOf, sentMenu } from './coffeeshops.ts';
import { newsOf, sentNews } from './news.ts';
import { offersOf, sentOffer } from './offers.ts';

/** The names of a module: those of its menu item, else of its entry in a sub-menu. */
function moduleNames({ school, query: { key_module: key, instance } }: Ask<unknown>) {
  // Items can share a route and differ by instance. The query holds text, so the instance is
  // compared as text; an absent or unknown one falls back to the first item of the route.
  const items = school.menus.filter(({ route }) => route === key);
  const item = items.find((one) => String(one.instance) === instance) ?? items[0];
  const entry = school.menus
    .flatMap(({ sub_menus }) => sub_menus)
    .find(({ route }) => route === key);
  const name_plural = item?.title ?? entry?.title ?? key ?? '';
  // Without a singular title, a final "s" after a plain vowel is dropped: "Noticias" gives
  // "Noticia", which then takes "La", while "Evento" takes "El".
  const name_singular = item?.singular_title ?? name_plural.replace(/(?<=[aeiou])s$/, '');
  const complement_title = /(a|ión|dad)$/.test(name_singular) ? 'La' : 'El';
  return { key, name_plural, name_singular, complement_title };
}

/** The latest publications of every kind, mixed by their dates. */
const recents = (ask: Ask) =>
  [
    ...newsOf(ask)
      .slice(0, 4)
      .map((item) => ({ ...sentNews(ask)(item), model: 'news' })),
    ...offersOf(ask)
      .slice(0, 2)
      .map((item) => ({ ...sentOffer(ask)(item), model: 'workoffer' })),
    ...menusOf(ask)
      .slice(0, 2)
      .map((item) => ({ ...sentMenu(ask)(item), model: 'coffeeshop' })),
  ].sort((one, other) => Date.parse(other.created_date) - Date.parse(one.created_date));

export const home: Answers = {
  'GET /es/api/v1/headquarters/:headquarter/recents/': headquarter((ask) => ({
    status: 'success',
    data: recents(ask),
  })),
  'GET /es/api/v1/structure/names-module/?key_module&instance?': visitorOrToken((ask) => ({
    status: 'success',
    data: moduleNames(ask),
  })),
  'GET /es/api/v1/structure/slides/': headquarter(({ origin }) => ({
    status: 'success',
    data: ['news', 'events', 'coffeshop', 'gallery'].map((key, index) => ({
      id: index + 1,
      key,
      image: `${origin}/media/scenes/${key}.svg`,
    })),
  })),
  'GET /es/api/v1/headquarters/public_groups/?page': token(({ school, user, query }) => ({
    data: page(
      school.freeGroups.map(({ pk, name }) => ({
        id: pk,
        name,
        inside: user.interests.includes(pk),
      })),
      query,
    ),
  })),
  'POST /es/api/v1/headquarters/public_groups/': token(
    json('groups', 'update_last_login'),
    ({ user, json: body }) => {
      for (const { id, selected } of body.groups as { id: number; selected: boolean }[]) {
        // Removing the id before adding it back keeps it from standing there twice: [3, 5] with 5
        // selected again stays [3, 5]. Groups that the request leaves out keep their state.
        user.interests = user.interests.filter((one) => one !== id);
        if (selected) user.interests.push(id);
      }
      if (!body.update_last_login) return { status: 'success' };
      user.profile.last_login = new Date().toISOString();
      return { status: 'success', last_login: user.profile.last_login };
    },
  ),
};
