/*
 * Handles the guests of an event: listing them, inviting more, taking a user's reply and
 * registering those who arrive. The event itself holds the state: audience or invited says who is
 * asked, answers who replied, and assisted who came. holderOf and invite are also used by the
 * other event routes.
 */
import { profileOf } from '../../tools/accounts.ts';
import { receiversOf } from '../../tools/audience.ts';
import { reachablePerson } from '../../tools/content.ts';
import { allows, insist, mayEdit } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  Denial,
  form,
  found,
  headquarter,
  json,
  page,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import type { SchoolEvent } from './seed.ts';

const base = '/es/api/v2/events/';

/** Whom a code read at the door belongs to. */
export function holderOf({ school }: Ask, code: string) {
  // Reads the digits after "qr-", so "qr-117" gives 117. Text without that pattern gives NaN,
  // which equals no id, and ends in the denial below.
  const id = Number(/qr-(\d+)/.exec(code)?.[1]);
  const profile = profileOf(school, id);
  if (!profile) throw new Denial(400, 'invalid_code');
  return profile;
}

const eventOf = ({ school, params }: Ask) => found(school.events, params.id);
const isHost = ({ user }: Ask, event: SchoolEvent) => event.created_by === user.profile.id;

function guestsOf(ask: Ask) {
  const { search_text, only_invited } = ask.query;
  const { audience, invited = [], answers, assisted } = eventOf(ask);
  const others = only_invited ? [] : answers.keys();
  // People on the guest list come first, then those who replied without being on it; the Set keeps
  // a person from appearing twice. A status of false covers both a refusal and silence, and
  // status_answered tells them apart.
  return [...new Set([...(audience ?? invited), ...others])]
    .map((id) => ({
      user: reachablePerson(ask, id),
      status: answers.get(id) ?? false,
      status_answered: answers.has(id),
      assisted: assisted.has(id),
    }))
    .filter(({ user }) => matches(`${user.first_name} ${user.last_name}`, search_text));
}

/** Invites more people; those who were invited before stay so, and so does everybody. */
export function invite(event: SchoolEvent, people: number[]) {
  // A null audience means that the event is for everybody. Writing the new names there would close
  // it to the rest, so they go to invited instead. Adding [2, 3] to [1, 2] gives [1, 2, 3].
  const list = event.audience ? 'audience' : 'invited';
  event[list] = [...new Set([...(event[list] ?? []), ...people])];
}

export const guestAnswers: Answers = {
  [`GET ${base}:id/guest/?page?&paginated?&search_text?&only_invited?`]: headquarter((ask) =>
    ask.query.paginated ? { data: page(guestsOf(ask), ask.query) } : guestsOf(ask),
  ),
  [`POST ${base}:id/guest/`]: headquarter(
    json('users', 'groups', 'globals', 'routes_transport', 'groups_free_asociation'),
    (ask) => {
      const event = eventOf(ask);
      insist(mayEdit(ask, event, 'edit_events_all'));
      const { json: sent } = ask;
      const invited = receiversOf(ask, {
        users: sent.users as unknown[],
        globals: String(sent.globals),
        groups: String(sent.groups),
        routes: String(sent.routes_transport),
        free: String(sent.groups_free_asociation),
      });
      invite(event, invited);
      return { status: 'success' };
    },
  ),
  [`PUT ${base}:id/guest/`]: headquarter(json('status'), (ask) => {
    // A new reply replaces the earlier one. Anything other than a literal true is stored as a
    // refusal.
    eventOf(ask).answers.set(ask.user.profile.id, ask.json.status === true);
    return { status: 'success' };
  }),
  [`POST ${base}register_attendence/`]: headquarter(form('event_id', 'data'), (ask) => {
    const event = found(ask.school.events, ask.form.text('event_id'));
    // Needs both: having created the event and holding the permission.
    insist(isHost(ask, event) && allows(ask, 'can_register_attendence'));
    const { id } = holderOf(ask, ask.form.text('data'));
    // Being the holder of a valid code is not enough; the person must be on the guest list. An
    // event for everybody with nobody invited admits no one here. As assisted is a Set, reading a
    // code twice changes nothing.
    if (!(event.audience ?? event.invited)?.includes(id)) throw new Denial(400, 'user_not_found');
    event.assisted.add(id);
    return { status: 'success' };
  }),
};
