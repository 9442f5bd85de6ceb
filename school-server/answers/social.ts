import { counterOfRoute } from '../seed/menus.ts';
import type { BadgeCounter } from '../seed/people.ts';
import { type Answers, type Ask, form, headquarter, Refusal } from '../table.ts';

const lasting = ['VIEWED', 'VIEWED_MENU', 'RECEIVED', 'READ'];

const keyOf = (user: Ask['user'], interaction: string, receiver: string, id: unknown) =>
  [user.profile.id, interaction, receiver, id].join(' ');

/** Whether the user has liked, highlighted or seen an item through a social interaction. */
export const interacted = (
  { school, user }: Pick<Ask, 'school' | 'user'>,
  interaction: string,
  receiver: string,
  id: number | string,
) => school.interactions.has(keyOf(user, interaction, receiver, id));

/** Raises or lowers one badge counter. */
export function count(
  counters: BadgeCounter[],
  model: string,
  change: number,
  instance: number | null = null,
) {
  const counter = counters.find((one) => one.model === model && one.instance === instance);
  if (counter) counter.dcount = Math.max(0, counter.dcount + change);
}

function interact({ school, user, form: sent }: Ask) {
  const [interaction, receiver, id] = ['interaction', 'receiver', 'receiver_id'].map((name) =>
    sent.text(name),
  ) as [string, string, string];
  const counted = sent.parts.some(({ name }) => name === 'value') && receiver !== 'event';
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
    if (opened && !opened.viewed) count(user.counters, 'notification', -1);
    if (opened) opened.viewed = true;
  }
  const key = keyOf(user, interaction, receiver, id);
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
};
