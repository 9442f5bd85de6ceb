import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import {
  audienceParts,
  pickedPart,
  publicationOf,
  publicationsOf,
  sharingParts,
} from '@/core/publications/requests';
import type { Author, FormMedia, PublicationItem, PublishOptions } from '@/core/publications/types';
import { pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { FormParts, Id } from '@/core/server/http';
import { lookUp, request } from '@/core/server/request';

const { EVENTS } = APIRoutes;

/** A person with an address to write to. */
export type Invited = Author & { email?: string };

export interface EventItem extends PublicationItem {
  /** The first and the last day, as "YYYY-MM-DD". */
  date?: string;
  end_date?: string;
  start_time?: string;
  end_time?: string;
  location?: string;
  /** Decimal degrees. */
  latitude?: string;
  longitude?: string;
  color?: string;
  cover_image?: string;
  tags?: string[];
  /** Still waits for its moment to appear. */
  programmed?: boolean;
  post_on_facebook?: boolean;
  post_on_twitter?: boolean;
  sent_notification?: boolean;
  private?: boolean;
  created_by?: Id;
  /** The host. */
  created_by_info?: Invited;
  /** People were invited, and are asked whether they will attend. */
  event_have_receivers?: boolean;
  /** What the user has answered; nothing before that. */
  will_attend?: boolean | null;
  /** The user has added it to the device's calendar. */
  event_added_to_google_calendar?: boolean;
  /** Who will attend. */
  receiver?: { user: Pick<Invited, 'first_name' | 'last_name'> }[];
  receiver_count?: number;
  /** The host's link is there for the host only. */
  zoom_info?: { start_url?: string; join_url?: string; password?: string } | null;
  teams_info?: { joinUrl?: string } | null;
  google_calendar_info?: { uri?: string } | null;
}

export interface EventGuest {
  user?: Invited;
  /** Will attend; also false as long as there is no answer. */
  status: boolean;
  status_answered?: boolean;
  /** Was seen at the door. */
  assisted?: boolean;
}

/** Which events the server gives out; all that are still to end when empty. */
export type EventFilter = '' | 'today' | 'week' | 'terminated';

export const getEvents = request('EVENTS', (page = 1, filter: EventFilter = '') => ({
  get: `${EVENTS}?page=${page}${filter && `&filter=${filter}`}`,
  take: publicationsOf<EventItem>,
  context: { filter },
  latest: true,
}));

/** A page of the events that are still to end, for those who only look something up. */
export const getPlannedEvents = (page: number, signal?: AbortSignal) =>
  lookUp(`${EVENTS}?page=${page}`, { take: publicationsOf<EventItem>, signal });

export const getEventsDetail = request('EVENTS_DETAIL', (id: Id) => ({
  get: `${EVENTS}${id}/?new_attend=true`,
  timed: true,
  take: publicationOf<EventItem>,
  latest: true,
}));

export const deleteEvents = request('EVENTS_DELETE', (id: Id) => ({
  delete: `${EVENTS}${id}/`,
  changes: RouteNames.EVENTS,
  timed: true,
  json: {},
  context: { id },
}));

/** Invites more people. */
export const postEventsSendGuest = request(
  'EVENTS_SEND_GUESTS',
  (id: Id, { receivers: users, ...groups }: ReceiversForm) => ({
    post: `${EVENTS}${id}/guest/`,
    json: { users, ...groups },
  }),
);

/** The user's answer to an invitation. */
export const putEventsSendGuest = request(
  'EVENTS_WILL_ATTEND',
  (id: Id, status = true, signal?: AbortSignal) => ({
    put: `${EVENTS}${id}/guest/`,
    json: { status },
    context: { id, will_attend: status },
    signal,
  }),
);

/** A page of the guests whose names hold a text; only the host also gets those who came uninvited. */
export const getInvited = (id: Id, page: number, search: string, isHost: boolean) =>
  lookUp(
    `${EVENTS}${id}/guest/?page=${page}&paginated=true&search_text=${encodeURIComponent(search)}` +
      (isHost ? '' : '&only_invited=true'),
    { take: pageOf<EventGuest> },
  );

/** Tells the server whose code was read at the door; it refuses who was not invited. */
export const postRegisterAttendence = request(
  'EVENTS_REGISTER_ATTENDENCE',
  (event_id: Id, data: string) => ({
    post: `${EVENTS}register_attendence/`,
    form: [
      ['event_id', event_id],
      ['data', data],
    ],
  }),
);

/** Tells the server that the event stands in the device's calendar. */
export const confirmInvitationEvent = (event: Id) =>
  lookUp('/es/api/v1/events/google-calendar/crud/', {
    form: [
      ['added_to_google_calendar', true],
      ['event', event],
    ],
    repeatable: true,
  });

/** Asks the server to tell the user when an online event begins. */
export const assistToEvent = (event_id: Id) =>
  lookUp(`${EVENTS}assist/`, { form: [['event_id', event_id]] });

/** Has the server renew its access to Microsoft Teams. */
export const refreshTeamsToken = () =>
  lookUp(`${EVENTS}refresh_token_teams/`, { json: {}, repeatable: true, as: 'user' });

/** An event as its author has written it. */
export interface EventRecord extends PublishOptions {
  title: string;
  date: string;
  end_date: string;
  start_time: string;
  end_time: string;
  location: string;
  latitude: string;
  longitude: string;
  /** As "#70c1b3". */
  color: string;
  tags: string[];
  body: string;
  cover_image: FormMedia | null;
  cover_image_add: boolean;
  /** The meetings that the server is to arrange. */
  zoom_meeting: boolean;
  password_zoom: boolean;
  meet_google: boolean;
  meet_teams: boolean;
}

const planParts = (form: EventRecord): FormParts => [
  ['title', form.title],
  ['description', ''],
  ['date', form.date],
  ['end_date', form.end_date],
  ['start_time', form.start_time],
  ['end_time', form.end_time],
  ['location', form.location],
  ['latitude', form.latitude],
  ['longitude', form.longitude],
];

const contentParts = (form: EventRecord): FormParts => [
  ['tags', JSON.stringify(form.tags)],
  ['body', form.body],
  ['published', form.published],
  ...sharingParts(form),
  ['publication_date', form.publication_date],
];

const coverPart = (form: EventRecord) =>
  pickedPart('cover_image', form.cover_image, form.cover_image_add);

export const postEventsCreate = request(
  'EVENTS_NEW',
  (form: EventRecord, signal?: AbortSignal) => ({
    post: EVENTS,
    changes: RouteNames.EVENTS,
    signal,
    form: [
      ...planParts(form),
      ['color', form.color],
      ...contentParts(form),
      ['receivers', JSON.stringify(form.receivers)],
      ...audienceParts(form),
      ['zoom_meeting', form.zoom_meeting],
      ['password_zoom', form.password_zoom],
      ['meet_google', form.meet_google],
      ['meet_teams', form.meet_teams],
      ...coverPart(form),
    ],
    take: publicationOf<EventItem>,
  }),
);

/**
 * Leaves the invited users and the meetings as they are: `postEventsSendGuest` invites more. An event
 * `isNew` whose creation had not been confirmed before.
 */
export const putEventsCreate = request(
  'EVENTS_UPDATE',
  (id: Id, form: EventRecord, signal?: AbortSignal, isNew = false) => ({
    put: `${EVENTS}${id}/`,
    changes: RouteNames.EVENTS,
    context: { isNew },
    signal,
    form: [
      ...planParts(form),
      ...contentParts(form),
      ['color', form.color],
      ...audienceParts(form),
      ...coverPart(form),
    ],
    take: publicationOf<EventItem>,
  }),
);
