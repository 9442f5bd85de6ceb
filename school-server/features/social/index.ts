/*
 * Records what a user does with an item and lists who liked one. The features supply the
 * differences: their `opened`, `received` and `liked` entries are looked up by the kind of
 * receiver. Both answers build the key of an item's likes alike, from the feature's base, the id
 * and a slash.
 */
import { toggleLike } from '../../tools/content.ts';
import { directoryPerson } from '../../tools/directory.ts';
import { keyOf } from '../../tools/interactions.ts';
import {
  type Answers,
  type Ask,
  form,
  headquarter,
  page,
  Refusal,
  token,
} from '../../tools/table.ts';

/**
 * Once recorded these stay, while other interactions are taken back when they are sent again.
 */
const lasting = ['VIEWED', 'VIEWED_MENU', 'RECEIVED', 'READ'];

function interact(ask: Ask) {
  const { school, user, form: sent } = ask;
  const [interaction, receiver, id] = ['interaction', 'receiver', 'receiver_id'].map((name) =>
    sent.text(name),
  ) as [string, string, string];
  // A circular that was opened brings the value first, and counts by itself.
  const counted =
    sent.parts.slice(1).some(({ name }) => name === 'value') &&
    !['event', 'userbadges'].includes(receiver);
  // The part must be there exactly when the interaction counts. A value after the first part with
  // receiver "news" needs it; the same form for "event", or one that starts with the value, must
  // come without it.
  if (counted !== sent.parts.some(({ name }) => name === 'update_notification')) {
    throw new Refusal(400, `Part "update_notification" must ${counted ? '' : 'not '}be there`);
  }
  if (interaction === 'VIEWED_MENU') {
    const item = school.menus.find((menu) => String(menu.id) === id);
    // An unknown menu id leaves `item` undefined, so no counter matches and nothing is reset.
    const counter = user.counters.find(
      ({ model, instance }) => item && model === item.counter && instance === item.instance,
    );
    if (counter) Object.assign(counter, { dcount: 0, seen: new Date().toISOString() });
  }
  if (interaction === 'VIEWED') {
    ask.features.forEach(({ opened }) => opened?.[receiver]?.(ask, id));
  }
  if (interaction === 'RECEIVED') {
    ask.features.forEach(({ received }) => received?.[receiver]?.(ask, id));
  }
  // Where no feature names a base for the receiver, a LIKE is recorded below but no list of likers
  // changes.
  const likedItems = ask.features.map(({ liked }) => liked?.[receiver]).find(Boolean);
  if (interaction === 'LIKE' && likedItems) toggleLike(ask, `${likedItems}${id}/`);
  const key = keyOf(user, interaction, receiver, id);
  // A first LIKE gives true and adds the key; a second finds it, gives false and removes it.
  // VIEWED gives true both times.
  const value = lasting.includes(interaction) || !school.interactions.has(key);
  if (value) school.interactions.add(key);
  else school.interactions.delete(key);
  return { status: 'success', value };
}

export const answers: Answers = {
  'POST /es/api/v1/social/': headquarter(
    form(
      'value?',
      'interaction?',
      'receiver',
      'receiver_id',
      'interaction?',
      'value?',
      'update_notification?',
    ),
    interact,
  ),
  'GET /es/api/v1/others_likes/?page&type&id': token((ask) => {
    const { school, features, query } = ask;
    const base = features.map(({ liked }) => liked?.[query.type ?? '']).find(Boolean);
    if (!base) throw new Refusal(400, `Unknown type "${query.type}"`);
    const people = school.likes.get(`${base}${query.id}/`) ?? [];
    const { results, ...rest } = page(people, query);
    return { data: { ...rest, results: results.map((id) => directoryPerson(ask, id)) } };
  }),
};
