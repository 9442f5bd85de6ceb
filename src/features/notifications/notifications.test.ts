/*
 * Covers the notification list in the store, the JSON text written for a target, and the rules for
 * when a notification may be sent. The list test runs real requests against answers that are
 * queued beforehand, so its steps depend on their order. The table tests feed plain values to
 * finished and problemOf, and the last one drives the useDates hook.
 */
import { act, renderHook } from '@testing-library/react-native';

import { nobody } from '@/core/audience';
import { dayjs } from '@/core/dates';
import {
  deleteNotification,
  getNotifications,
  postInteractionSocial,
  toggleNotificationSelected,
  toggleNotificationSelecting,
} from '@/core/notifications/requests';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import { choiceOf, finished, noEntries, noTarget } from './notificationForm';
import type { NotificationTarget } from './requests';
import { notifications } from './slice';
import { problemOf, useDates } from './useDates';

test('the list follows what the user sees, ticks and deletes', async () => {
  const store = withSlice(notifications);
  // Used up in this order: page 1 with the ids 1 and 2, page 2 with the id 3, then one answer for
  // each of the two interactions.
  answering(page(1, 1, 2), page(2, 3), { body: { value: true } }, { body: { value: true } });
  await store.dispatch(getNotifications());
  await store.dispatch(getNotifications(2));
  await store.dispatch(postInteractionSocial(2, true, 'VIEWED', 'notification'));
  // A menu item can have the number of a notification.
  await store.dispatch(postInteractionSocial(3, true, 'VIEWED_MENU', 'notification'));
  // The second page is added behind the first. Only VIEWED marks an entry; VIEWED_MENU with the
  // number 3 leaves notification 3 untouched.
  expect(store.slice().data).toEqual([{ id: 1 }, { id: 2, viewed: true }, { id: 3 }]);

  store.dispatch(toggleNotificationSelecting(true));
  // The second 1 unticks it again, so 2 and 3 remain selected.
  for (const id of [1, 2, 3, 1]) store.dispatch(toggleNotificationSelected(id));
  // The refused deletion of 2 must leave it both in the list and selected, while the successful
  // one of 3 must take it out of both.
  answering({ status: 403, body: {} }, { status: 204 });
  await store.dispatch(deleteNotification(2));
  await store.dispatch(deleteNotification(3));
  expect(store.slice()).toMatchObject({ data: [{ id: 1 }, { id: 2 }], selected: [2] });
  store.dispatch(toggleNotificationSelecting(false));
  expect(store.slice().selected).toEqual([]);
});

/**
 * By default a screen of the app without content to pick; each row overrides only what it is
 * about.
 */
const target = (more: Partial<NotificationTarget>): NotificationTarget => ({
  name: 'Destino',
  route: 'ruta',
  instance: 2,
  social_link: 0,
  ...more,
});
/**
 * The first field brings an old value, which must not end up in the record of a target that was
 * just chosen.
 */
const fields = [
  { key: 'url', label: 'Dirección', value: 'vieja' },
  { key: 'title', label: 'Título' },
];

test.each([
  ['nothing', noTarget, {}],
  [
    'a content without its item',
    choiceOf(target({ content_type_name: 'news' })),
    { route: 'ruta', instance: 2 },
  ],
  [
    'an item',
    { ...choiceOf(target({ content_type_name: 'news' })), content: { pk: 7, name: 'Feria' } },
    { id: 7, route: 'ruta', instance: 2 },
  ],
  [
    'values of which none is filled in',
    choiceOf(target({ content_type_name: 'None', data_aditional: fields })),
    { route: 'ruta' },
  ],
  [
    'a social network',
    choiceOf(target({ social_link: 3, url: 'https://red.example/' })),
    { route: 'ruta', url: 'https://red.example/' },
  ],
])('the target of a notification that opens %s', (_, choice, expected) => {
  // Parsed before comparing, so the order of the keys in the text does not matter. The audience
  // has no part in this text, hence nobody.
  expect(JSON.parse(finished(noEntries, choice, nobody).extra_parameters)).toEqual(expected);
});

const TOO_FAR = 'Puedes programar notificaciones máximo 30 días';
const OVER = 'La fecha de publicación tiene que se mayor a la fecha y hora actual';

// The numbers are hours from now. The limit lies between 719 hours, which pass, and 720 hours,
// which are exactly 30 days and too far. One bad date is enough to refuse the whole list, and a
// date that is too far ahead counts even when sending at once.
test.each([
  ['at once', true, [0], undefined],
  ['at once, with a hidden date too far ahead', true, [30 * 24], TOO_FAR],
  ['never', false, [], 'Agregar mìnimo una fecha para publicar'],
  ['now', false, [0], OVER],
  ['tomorrow and yesterday', false, [24, -24], OVER],
  ['after almost 30 days', false, [30 * 24 - 1], undefined],
  ['after 30 days', false, [24, 30 * 24], TOO_FAR],
])('a notification that is sent %s', (_, atOnce, hours, expected) => {
  // Stops the clock, so the test and problemOf read the same moment. Otherwise the rows for 0 and
  // 720 hours would hang on the milliseconds between them.
  jest.useFakeTimers({ now: new Date('2026-03-04T10:00:00Z') });
  const dates = hours.map((hour) => dayjs().add(hour, 'hour'));
  expect(problemOf(atOnce, dates)).toBe(expected);
  jest.useRealTimers();
});

test('a time that was chosen for the calendar does not hold back what is sent at once', () => {
  const { result } = renderHook(useDates);
  const later = dayjs().add(3, 'hour');
  act(() => result.current.setTime(later.toDate()));
  const { publication_date } = result.current.values();
  // The hook starts out as sending at once, so the time set three hours ahead must not appear as
  // the publication date.
  expect(dayjs(publication_date).isAfter(dayjs())).toBe(false);
});
