/*
 * Records what users do with items and lists the people who like one. An interaction first updates
 * the badge counters and notifications that depend on it, then enters or leaves the school's set
 * of interactions, whose state is the answer. The likes are read from a separate map, keyed by the
 * item's path.
 */
import { personOf } from '../content.ts';
import { count, keyOf } from '../interactions.ts';
import { countOpened, itemPaths } from '../publications.ts';
import { counterOfRoute } from '../seed/menus.ts';
import { type Answers, type Ask, form, headquarter, page, Refusal, token } from '../table.ts';

/**
 * These stay recorded when they are repeated; other interactions switch off again the second time.
 */
const lasting = ['VIEWED', 'VIEWED_MENU', 'RECEIVED', 'READ'];

function interact(ask: Ask) {
  const { school, user, form: sent } = ask;
  const [interaction, receiver, id] = ['interaction', 'receiver', 'receiver_id'].map((name) =>
    sent.text(name),
  ) as [string, string, string];
  const counted = sent.parts.some(({ name }) => name === 'value') && receiver !== 'event';
  // The two optional parts depend on each other: outside events they come together or not at all,
  // and for an event "update_notification" must be absent.
  if (counted !== sent.parts.some(({ name }) => name === 'update_notification')) {
    throw new Refusal(400, `Part "update_notification" must ${counted ? '' : 'not '}be there`);
  }
  if (interaction === 'VIEWED_MENU') {
    const item = school.menus.find((menu) => String(menu.id) === id);
    const counter = user.counters.find(
      ({ model, instance }) =>
        item && model === counterOfRoute[item.route] && instance === item.instance,
    );
    if (counter) counter.dcount = 0;
  }
  if (interaction === 'VIEWED' && receiver === 'notification') {
    const opened = school.notifications.find((one) => String(one.id) === id);
    // The badge falls only at the first opening, so this has to run before the notification is
    // marked as viewed.
    if (opened && !opened.viewed) count(user.counters, 'notification', -1);
    if (opened) opened.viewed = true;
  }
  if (interaction === 'VIEWED') countOpened(ask, receiver, id);
  const key = keyOf(user, interaction, receiver, id);
  // Decided before the set changes. For an interaction that is not lasting, the first request
  // gives true and adds the key, the second gives false and removes it.
  const value = lasting.includes(interaction) || !school.interactions.has(key);
  if (value) school.interactions.add(key);
  else school.interactions.delete(key);
  return { status: 'success', value };
}

export const social: Answers = {
  'POST /es/api/v1/social/': headquarter(
    form('interaction', 'receiver', 'receiver_id', 'value?', 'update_notification?'),
    interact,
  ),
  'GET /es/api/v1/others_likes/?page&type&id': token(({ school, query }) => {
    const base = { news: itemPaths.news, coffeshops: itemPaths.coffeeshop }[query.type ?? ''];
    if (!base) throw new Refusal(400, `Unknown type "${query.type}"`);
    const people = school.likes.get(`${base}${query.id}/`) ?? [];
    const { results, ...rest } = page(people, query);
    return { data: { ...rest, results: results.map((id) => personOf(school, id)) } };
  }),
};
