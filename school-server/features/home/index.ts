/*
 * Answers what the home screen asks for: module names, recent publications, slides and the public
 * groups a user may choose. Publications come from whichever features offer a `timeline`. Chosen
 * groups live in the `interests` map that `seed` creates, keyed by profile id: the POST rewrites a
 * user's entry and the GET marks its groups as `inside`.
 */
import {
  type Answers,
  type Ask,
  headquarter,
  json,
  page,
  token,
  visitorOrToken,
} from '../../tools/table.ts';

/** The names of a module: those of its menu item, else of its entry in a sub-menu. */
function moduleNames({ school, query: { key_module: key, instance } }: Ask<unknown>) {
  const items = school.menus.filter(({ route }) => route === key);
  // Several items can share a route, and `instance` tells them apart. When it is absent or fits
  // none, the first item is taken.
  const item = items.find((one) => String(one.instance) === instance) ?? items[0];
  const entry = school.menus
    .flatMap(({ sub_menus }) => sub_menus)
    .find(({ route }) => route === key);
  const name_plural = item?.title ?? entry?.title ?? key ?? '';
  // Only an s after a plain vowel is dropped, and the article then follows the ending: 'Noticias'
  // gives 'Noticia' and 'La', 'Eventos' gives 'Evento' and 'El'.
  const name_singular = item?.singular_title ?? name_plural.replace(/(?<=[aeiou])s$/, '');
  const complement_title = /(a|ión|dad)$/.test(name_singular) ? 'La' : 'El';
  return { key, name_plural, name_singular, complement_title };
}

/**
 * The limit holds for each feature before mixing, so two features with five entries each give six.
 * The first three are taken as they stand, so a timeline must put its newest first.
 */
const RECENT = 3;

/** The latest publications of every kind, mixed by their dates. */
const recents = (ask: Ask) =>
  ask.features
    .flatMap((feature) => feature.timeline?.(ask).slice(0, RECENT) ?? [])
    .sort((one, other) => Date.parse(other.created_date) - Date.parse(one.created_date));

export const seed = () => ({
  /** The public groups that a user has chosen, by the user's id. */
  interests: new Map<number, number[]>(),
});

const interestsOf = ({ school, user }: Ask) => school.interests.get(user.profile.id) ?? [];

export const answers: Answers = {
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
  'GET /es/api/v1/headquarters/public_groups/?page': token((ask) => ({
    data: page(
      ask.school.freeGroups.map(({ pk, name }) => ({
        id: pk,
        name,
        inside: interestsOf(ask).includes(pk),
      })),
      ask.query,
    ),
  })),
  'POST /es/api/v1/headquarters/public_groups/': token(
    json('groups', 'update_last_login'),
    (ask) => {
      const { school, user, json: body } = ask;
      for (const { id, selected } of body.groups as { id: number; selected: boolean }[]) {
        // Taking the id out before adding it back prevents duplicates: [4, 7] with 4 selected
        // becomes [7, 4]. Groups that the body leaves out keep their state.
        const others = interestsOf(ask).filter((one) => one !== id);
        school.interests.set(user.profile.id, selected ? [...others, id] : others);
      }
      if (!body.update_last_login) return { status: 'success' };
      user.profile.last_login = new Date().toISOString();
      return { status: 'success', last_login: user.profile.last_login };
    },
  ),
};
