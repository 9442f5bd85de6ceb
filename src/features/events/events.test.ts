/*
 * Runs the event requests against prepared answers and checks what the slices then hold and what
 * was sent. `answering` hands out its answers in the order of the requests and returns the list of
 * those requests, so the order of dispatches in a test matters. Most tests begin with `opened`,
 * which puts two events in the list and one of them in the detail.
 */
import { getGuest } from '@/core/common/requests';
import { postInteractionSocial } from '@/core/notifications/requests';
import { postInteractionSocialEvents } from '@/core/publications/reactions';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import {
  deleteEvents,
  type EventRecord,
  getEvents,
  getEventsDetail,
  postEventsCreate,
  postEventsSendGuest,
  postRegisterAttendence,
  putEventsCreate,
  putEventsSendGuest,
} from './requests';
import { events, events_guest } from './slice';

/** The events 1 and 2 in the list, and event 2 opened. */
async function opened() {
  const store = withSlice(events);
  // The first number of `page` is the page, the others are the ids on it. The list takes the first
  // answer and the detail the second.
  answering(page(1, 1, 2), { body: { id: 2 } });
  await store.dispatch(getEvents());
  await store.dispatch(getEventsDetail(2));
  return store;
}

test('the list holds the pages of the filter that was chosen last', async () => {
  const store = await opened();
  // Event 3 answers the request without a filter, event 4 the one for the week. The last answer
  // has no page in it and must leave the list as it was.
  const asked = answering(page(1, 3), page(1, 4), page(2, 5), { body: {} });
  // Both are under way together, so the answer for the abandoned filter arrives after `week` was
  // chosen and must not get into the list.
  await Promise.all([store.dispatch(getEvents(1)), store.dispatch(getEvents(1, 'week'))]);
  await store.dispatch(getEvents(2, 'week'));
  await store.dispatch(getEvents(3, 'week'));
  expect(store.slice()).toMatchObject({ data: [{ id: 4 }, { id: 5 }], filter: 'week' });
  expect(asked.map(({ address }) => address.split('/events/')[1])).toEqual([
    '?page=1',
    '?page=1&filter=week',
    '?page=2&filter=week',
    '?page=3&filter=week',
  ]);
});

test('an event stays open when it could not be loaded again', async () => {
  const store = await opened();
  answering({ status: 500, body: {} });
  expect(await store.dispatch(getEventsDetail(2))).toMatchObject({ status: 'fail' });
  expect(store.slice().event).toEqual({ id: 2 });
});

// The last two rows expect no mark: neither another kind of view nor a view of a news item with
// the same id may touch the event.
test.each([
  ['a bookmark', postInteractionSocialEvents(2, 'HIGHLIGHTED'), { highlighted: true }],
  ['a view', postInteractionSocial(2, true, 'VIEWED', 'event'), { viewed: true }],
  ['the view of a menu item', postInteractionSocial(2, true, 'VIEWED_MENU', 'event'), {}],
  ['the view of a news item', postInteractionSocial(2, true, 'VIEWED', 'news'), {}],
])('the list and the open event follow %s', async (_, step, marks) => {
  const store = await opened();
  answering({ body: { value: true } });
  await store.dispatch(step as never);
  // Event 2 is the second in the list, and its copy there must match the open one.
  expect([store.slice().data[1], store.slice().event]).toEqual(Array(2).fill({ id: 2, ...marks }));
});

// Only the 204 takes event 2 out; after a refusal or a status of 0 both events stay.
test.each([
  [204, undefined, [1]],
  [403, {}, [1, 2]],
  [0, undefined, [1, 2]],
])('the list after a deletion that ends with %s', async (status, body, left) => {
  const store = await opened();
  answering({ status, body });
  await store.dispatch(deleteEvents(2));
  expect(store.slice().data.map(({ id }) => id)).toEqual(left);
});

const groups = {
  groups: 'G',
  globals: 'L',
  routes_transport: 'R',
  groups_free_asociation: 'F',
};

test.each([
  [
    'an invitation',
    postEventsSendGuest(7, { receivers: [4], ...groups }),
    { users: [4], ...groups },
  ],
  ['an answer', putEventsSendGuest(7), { status: true }],
  ['a refusal', putEventsSendGuest(7, false), { status: false }],
])('%s counts only when the server has taken it', async (_, step, body) => {
  const store = withSlice(events);
  // A 204 without a body and an answer with an empty one both count as taken; a 500 and a status
  // of 0 do not.
  const asked = answering({ status: 204 }, { body: {} }, { status: 500, body: {} }, { status: 0 });
  // The same step is dispatched once for each of the four answers.
  for (const status of ['success', 'success', 'fail', 'fail'])
    expect(await store.dispatch(step as never)).toMatchObject({ status });
  // The chosen `receivers` travel under the name `users`.
  expect(JSON.parse(String(asked[0]!.body))).toEqual(body);
});

test('who is at the door without an invitation is refused in the words of the server', async () => {
  const store = withSlice(events);
  answering({ status: 400, body: { message: 'user_not_found' } });
  expect(await store.dispatch(postRegisterAttendence(7, 'qr-101'))).toMatchObject({
    status: 'fail',
    error: { message: 'user_not_found' },
  });
});

test('the guests are those of the event that was asked for last', async () => {
  const store = withSlice(events_guest);
  const guest = { user: { id: 4 }, status: true };
  // The request for event 2 fails, and the list must then be empty: the guests of event 1 would
  // otherwise appear under event 2.
  answering({ body: [guest] }, { status: 500, body: {} });
  await store.dispatch(getGuest('Events', '/es/api/v2/events/1/guest/'));
  expect(store.slice().data).toEqual([guest]);
  await store.dispatch(getGuest('Events', '/es/api/v2/events/2/guest/'));
  expect(store.slice().data).toEqual([]);
});

/**
 * A picture is given while `cover_image_add` is false, and the parts expected below contain no
 * `cover_image`.
 */
const form: EventRecord = {
  title: 'Feria',
  date: '2030-01-02',
  end_date: '2030-01-03',
  start_time: '08:00',
  end_time: '09:00',
  location: 'Patio',
  latitude: '',
  longitude: '',
  color: '#70c1b3',
  tags: ['a', 'b'],
  body: 'Hola',
  published: true,
  post_on_facebook: true,
  post_on_twitter: false,
  sent_notification: false,
  publication_date: '',
  receivers: [7],
  ...groups,
  zoom_meeting: true,
  password_zoom: false,
  meet_google: false,
  meet_teams: false,
  cover_image: { uri: 'file:///a/new.jpg' },
  cover_image_add: false,
};

/**
 * The form has no description, yet an empty one is sent.
 */
const plan = [
  ['title', 'Feria'],
  ['description', ''],
  ['date', '2030-01-02'],
  ['end_date', '2030-01-03'],
  ['start_time', '08:00'],
  ['end_time', '09:00'],
  ['location', 'Patio'],
  ['latitude', ''],
  ['longitude', ''],
];
/**
 * Multipart fields are text, so the tags go as JSON and the booleans as words.
 */
const content = [
  ['tags', '["a","b"]'],
  ['body', 'Hola'],
  ['published', 'true'],
  ['post_on_facebook', 'true'],
  ['post_on_twitter', 'false'],
  ['sent_notification', 'false'],
  ['publication_date', ''],
];
/**
 * `routes_transport` of the form is sent as `routes`.
 */
const audience = [
  ['globals', 'L'],
  ['groups', 'G'],
  ['routes', 'R'],
  ['groups_free_asociation', 'F'],
];
/**
 * Kept apart because its place differs: before the content in a creation, after it in a change.
 */
const color = ['color', '#70c1b3'];

test('a new event stands first in the list, and a changed one in its place', async () => {
  const store = await opened();
  const asked = answering({ body: { id: 9 } }, { body: { id: 2, title: 'Feria' } });
  await store.dispatch(postEventsCreate(form));
  await store.dispatch(putEventsCreate(2, form));
  expect(store.slice().data).toEqual([{ id: 9 }, { id: 1 }, { id: 2, title: 'Feria' }]);
  expect(asked[0]!.parts).toEqual([
    ...plan,
    color,
    ...content,
    ['receivers', '[7]'],
    ...audience,
    ['zoom_meeting', 'true'],
    ['password_zoom', 'false'],
    ['meet_google', 'false'],
    ['meet_teams', 'false'],
  ]);
  // The comparison includes the order of the parts. A change sends neither the receivers nor the
  // meeting switches.
  expect(asked[1]!.parts).toEqual([...plan, ...content, color, ...audience]);
});
