/*
 * Serves the calendar of events: lists by period, single events, creation, editing and removal,
 * and merges in the routes for comments, guests and invitations. Stored events live in
 * school.events, and sentEvent turns one into what a given user receives. Lists pass through
 * eventsOf, which applies visibility, period and order, before they are paged and converted.
 * Creating and editing read the form through written, so a field added there reaches both.
 */
import type { Banner, BadgeCounter } from '../../people/people.ts';
import { everybody, type Permissions, staff } from '../../people/permissions.ts';
import { contentAnswers, reachablePerson } from '../../tools/content.ts';
import { day, isFuture, moment, weekAround } from '../../tools/days.ts';
import { interacted, keyOf } from '../../tools/interactions.ts';
import {
  allows,
  announce,
  audienceOf,
  audienceParts,
  countsOpened,
  drafted,
  entered,
  insist,
  kept,
  mayEdit,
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
  json,
  nextId,
  page,
  remove,
  token,
} from '../../tools/table.ts';

import { guestAnswers, invite } from './guests.ts';
import { invitationAnswers } from './invitations.ts';
import { meet, type SchoolEvent, teams, zoom } from './seed.ts';

export { conversations, seed } from './seed.ts';

const base = '/es/api/v2/events/';
/**
 * Tells the shared publication tools which path and names belong to events; reading, announcing
 * and counting all get this same object.
 */
const board = { path: base, receiver: 'event', counter: 'event' };

/**
 * Equal to the number of seeded events marked as not seen, so the two should change together.
 */
export const counters: BadgeCounter[] = [{ model: 'event', instance: null, dcount: 2 }];

export const banners: Banner[] = [{ screen: 'events', image: '/media/banners/calendar.svg' }];

/**
 * Names checked by the routes here and in the guest routes. Editing the events of others is
 * narrower than adding one: it takes the rector.
 */
export const permissions: Permissions = {
  add_event: staff,
  can_add_events_teams: staff,
  can_create_google_meet: staff,
  can_register_attendence: staff,
  can_share_outside_event: staff,
  edit_events_all: ['rector'],
  share_event: staff,
  show_event_comments: everybody,
};

/**
 * How many attendees are sent with their details; receiver_count still gives the full number.
 */
const namedGuests = 3;

/**
 * Takes the request first and returns a converter, so the result can go straight to map.
 */
function sentEvent(ask: Ask) {
  return (event: SchoolEvent) => {
    // These two are a Map and a Set, which JSON would write as empty objects, so they are taken
    // out and sent as derived fields.
    const { answers, assisted, ...item } = personal(ask, board, event);
    // Keeps those who said yes, in the order of the Map. For the viewer, will_attend has three
    // states: true, false, and null without a reply.
    const attending = [...answers].filter(([, attends]) => attends).map(([id]) => id);
    // Decides who gets start_url. For anyone else it is overwritten with undefined, and JSON
    // leaves such keys out.
    const isHost = event.created_by === ask.user.profile.id;
    return {
      ...item,
      programmed: isFuture(event.publication_date),
      publication_date: event.publication_date || null,
      created_by_info: reachablePerson(ask, event.created_by),
      event_have_receivers: event.audience !== null,
      will_attend: answers.get(ask.user.profile.id) ?? null,
      event_added_to_google_calendar: interacted(ask, 'CALENDAR', 'event', event.id),
      receiver: attending.slice(0, namedGuests).map((id) => ({ user: reachablePerson(ask, id) })),
      receiver_count: attending.length,
      zoom_info: event.zoom_info && {
        ...event.zoom_info,
        ...(!isHost && { start_url: undefined }),
      },
    };
  };
}

/**
 * Cuts "23:59:00" down to "23:59" before the date is built.
 */
const endOf = ({ end_date, end_time }: SchoolEvent) =>
  Date.parse(moment(`${end_date} ${end_time.slice(0, 5)}`));

/**
 * In milliseconds. An event that ends at 23:59 is over at 00:00, not while that last minute is
 * still running.
 */
const MINUTE = 60_000;

/** An event lasts until its last minute is over. */
const isOver = (event: SchoolEvent) => endOf(event) + MINUTE <= Date.now();

/** What each view of the list holds; without one it is all that is not over. */
const filters: Record<string, (event: SchoolEvent) => boolean> = {
  // Dates as "YYYY-MM-DD" compare correctly as text. An event that began yesterday and ends in two
  // days counts as today's.
  today: ({ date, end_date }) => date <= day() && day() <= end_date,
  // Holds events that overlap the week, even in part: in a week from the 10th to the 16th, one
  // from the 15th to the 17th is included, as 15 <= 16 and 10 <= 17.
  week: ({ date, end_date }) =>
    date <= day(weekAround().last) && day(weekAround().first) <= end_date,
  terminated: isOver,
};

/** The events that the user sees, the next one first; those that are over begin with the latest. */
function eventsOf(ask: Ask, filter = '') {
  // An unknown filter name also falls back to the events that are not over.
  const kept = filters[filter] ?? ((event: SchoolEvent) => !isOver(event));
  const events = visible(ask, ask.school.events)
    .filter(kept)
    .sort((one, other) =>
      `${one.date} ${one.start_time}`.localeCompare(`${other.date} ${other.start_time}`),
    );
  // Reverses the new array made by filter, so the order of school.events is kept.
  return filter === 'terminated' ? events.reverse() : events;
}

export const opened = { event: countsOpened(board, ({ events }) => events) };

/**
 * Marks every item with its model, so that events can be told from other kinds of entries.
 */
export const timeline = (ask: Ask) =>
  eventsOf(ask).map((item) => ({ ...sentEvent(ask)(item), model: 'event' }));

const plan = [
  'title',
  'description',
  'date',
  'end_date',
  'start_time',
  'end_time',
  'location',
  'latitude',
  'longitude',
];
/**
 * With plan, the fields that both the create and the edit form declare; the fields for meetings
 * and receivers are added just on creation.
 */
const content = ['tags', 'body', 'published', ...outletParts, 'publication_date'];

function written(ask: Ask) {
  // A switch is on only when its text is exactly "true". The cover is spread last, so in a new
  // event whatever kept returns for it replaces the empty cover_image set before.
  const { form: sent } = ask;
  const isOn = (name: string) => sent.text(name) === 'true';
  return {
    ...entered(ask),
    date: sent.text('date'),
    end_date: sent.text('end_date'),
    start_time: sent.text('start_time'),
    end_time: sent.text('end_time'),
    location: sent.text('location'),
    latitude: sent.text('latitude'),
    longitude: sent.text('longitude'),
    color: sent.text('color'),
    tags: JSON.parse(sent.text('tags')) as string[],
    post_on_facebook: isOn('post_on_facebook'),
    post_on_twitter: isOn('post_on_twitter'),
    sent_notification: isOn('sent_notification'),
    ...kept(ask, 'cover_image'),
  };
}

/** The meetings that the form asks for. */
function meetings({ form: sent }: Ask) {
  const isOn = (name: string) => sent.text(name) === 'true';
  // The password is split off and put back only when the form asks for one. Editing doesn't call
  // this function, so an event keeps the meetings it was created with.
  const { password, ...open } = zoom;
  return {
    zoom_info: isOn('zoom_meeting')
      ? { ...open, ...(isOn('password_zoom') && { password }) }
      : null,
    google_calendar_info: isOn('meet_google') ? meet : null,
    teams_info: isOn('meet_teams') ? teams : null,
  };
}

export const answers: Answers = {
  ...contentAnswers(base, { like: 'event' }),
  ...guestAnswers,
  ...invitationAnswers,
  [`GET ${base}?page&filter?`]: headquarter((ask) => {
    // Paging comes before conversion, so people and replies are looked up just for the events on
    // the page.
    const { results, ...rest } = page(eventsOf(ask, ask.query.filter), ask.query);
    return { status: 'success', data: { ...rest, results: results.map(sentEvent(ask)) } };
  }),
  [`GET ${base}events-school/`]: headquarter(({ school }) => school.schoolCalendar),
  [`GET ${base}:id/?new_attend?&user_likes?`]: headquarter((ask) =>
    sentEvent(ask)(found(visible(ask, ask.school.events), ask.params.id)),
  ),
  [`POST ${base}`]: headquarter(
    form(
      ...plan,
      'color',
      ...content,
      'receivers',
      ...audienceParts,
      'zoom_meeting',
      'password_zoom',
      'meet_google',
      'meet_teams',
      'cover_image@?',
    ),
    (ask) => {
      // Checked before an id is taken or anything is stored.
      insist(allows(ask, 'add_event'));
      const { school, form: sent } = ask;
      // Later spreads override earlier ones: the draft gives the defaults, and the fields of the
      // form come last.
      const event: SchoolEvent = {
        ...drafted(ask, nextId(school.events), ''),
        audience: audienceOf(ask, JSON.parse(sent.text('receivers')) as unknown[]),
        private: false,
        cover_image: '',
        answers: new Map(),
        assisted: new Set(),
        ...meetings(ask),
        ...written(ask),
      };
      school.events.push(event);
      announce(ask, board, event);
      return created(sentEvent(ask)(event));
    },
  ),
  [`PUT ${base}:id/`]: headquarter(
    form(...plan, ...content, 'color', ...audienceParts, 'cover_image@?'),
    (ask) => {
      const event = found(ask.school.events, ask.params.id);
      insist(mayEdit(ask, event, 'edit_events_all'));
      // Editing can add people but not take them away. When the form yields no audience, nothing
      // is added, and an event for everybody stays so.
      invite(event, audienceOf(ask) ?? []);
      // Changes the stored object itself, so its replies and arrivals survive the edit.
      return sentEvent(ask)(Object.assign(event, written(ask)));
    },
  ),
  [`DELETE ${base}:id/`]: headquarter(json(), (ask) => {
    // The event is looked up first because the right to remove it depends on the event.
    insist(mayEdit(ask, found(ask.school.events, ask.params.id), 'edit_events_all'));
    return remove(ask.school.events, ask.params.id);
  }),
  'POST /es/api/v1/events/google-calendar/crud/': headquarter(
    form('added_to_google_calendar', 'event'),
    ({ school, user, form: sent }) => {
      const { id } = found(school.events, sent.text('event'));
      // This mark is what sentEvent reads for event_added_to_google_calendar, for this user alone.
      school.interactions.add(keyOf(user, 'CALENDAR', 'event', id));
      return { status: 'success' };
    },
  ),
  [`POST ${base}assist/`]: headquarter(form('event_id'), ({ school, form: sent }) => {
    found(school.events, sent.text('event_id'));
    return { status: 'success' };
  }),
  [`POST ${base}refresh_token_teams/`]: token(json(), () => ({ status: 'success' })),
};
