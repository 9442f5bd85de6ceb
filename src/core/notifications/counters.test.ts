/*
 * Drives the badge count and `postInteractionSocial` through a signed-in store with prepared
 * answers. The list that `answering` returns holds the requests sent, so a test can tell a refused
 * count from one that went out; the counters are read from the store.
 */
import { changePrimaryHeadquarter } from '../session/requests';
import { answering, signedIn } from '../testing';

import { getNotificationsCount, postInteractionSocial } from './requests';

const counter = (model: string, instance: number | undefined, dcount: number) => ({
  model,
  instance,
  dcount,
});
const counted = (...data: unknown[]) => ({ body: { status: 'success', data } });

const both = [counter('news', 3, 5), counter('event', undefined, 2)];

test.each([
  ['one counter replaces its own', [counter('news', 3, 0)], [counter('news', 3, 0), both[1]]],
  ['an unknown counter is not added', [counter('albums', undefined, 4)], both],
  ['no counter changes nothing', [], both],
  ['several replace the list', [both[1], both[1]], [both[1], both[1]]],
])('%s', async (_, answer, expected) => {
  const store = signedIn();
  answering(counted(...both), counted(...answer));
  await store.dispatch(getNotificationsCount());
  // One counter is asked for, yet the length of the answer decides: a single counter goes over its
  // match, two or more replace the list.
  await store.dispatch(getNotificationsCount('news', 3));
  expect(store.getState().notifications_count.data).toEqual(expected);
});

test('while a count is unanswered, or for ten seconds after a failed one, none is asked', async () => {
  const store = signedIn();
  // The date stands still until `setSystemTime` moves it; `setTimeout` stays real, so code that
  // awaits it goes on by itself.
  jest.useFakeTimers({ now: new Date('2026-03-04T10:00:00Z'), doNotFake: ['setTimeout'] });
  const asked = answering({ status: 500, body: {} }, counted(...both), counted(...both));
  await store.dispatch(getNotificationsCount());
  expect(await store.dispatch(getNotificationsCount())).toMatchObject({ error: 'didi' });
  expect(asked).toHaveLength(1);

  // Exactly ten seconds are enough, as the check is a strict `<`. The success then clears the held
  // time, so the next call goes out at once: 1 + 2 requests.
  jest.setSystemTime(new Date('2026-03-04T10:00:10Z'));
  await store.dispatch(getNotificationsCount());
  await store.dispatch(getNotificationsCount());
  expect(asked).toHaveLength(3);
  jest.useRealTimers();
});

test('at another headquarter the counters are asked at once', async () => {
  const store = signedIn(3);
  // Two counters, so that this answer replaces the list; the same one twice, to tell it from the
  // first answer, which belongs to the former headquarter.
  const asked = answering(counted(...both), counted(both[1]!, both[1]!));
  const late = store.dispatch(getNotificationsCount());
  store.dispatch(changePrimaryHeadquarter({ headquarters: { id: 4 } }));
  await Promise.all([late, store.dispatch(getNotificationsCount())]);
  expect(asked).toHaveLength(2);
  expect(store.getState().notifications_count.data).toEqual([both[1], both[1]]);
});

test('an interaction asks to update the notification, except for events', async () => {
  const store = signedIn();
  const asked = answering({ body: { value: true } }, { body: { value: true } });
  await store.dispatch(postInteractionSocial(12, true, undefined, 'news'));
  await store.dispatch(postInteractionSocial(12, true, 'VIEWED_MENU', 'event'));
  expect(asked[0]!.parts).toEqual([
    ['interaction', 'VIEWED'],
    ['receiver', 'news'],
    ['receiver_id', '12'],
    ['value', 'true'],
    ['update_notification', 'true'],
  ]);
  expect(asked[1]!.parts).toHaveLength(4);
});
