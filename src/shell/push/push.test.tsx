/*
 * Follows a notification from the push callback to the screens it opens, written down as a list of
 * texts. The mocks for navigation, dialogs and outside links, the wrapped dispatch and the served
 * requests append to the shared steps in the order things happen. start mounts the handler and
 * returns triggers that empty the steps, fire an event and let fake time pass, so an expectation
 * sees the outcome of the latest event alone. Requests that mark a notification are kept apart in
 * seen.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { emit, listen } from '@/core/announcements';
import { navigateTo } from '@/core/navigation';
import { success } from '@/core/server/request';
import { serving, signedIn, testStore } from '@/core/testing';
import { dialog } from '@/platform/dialog';
import { openOutside } from '@/platform/links';
import { push } from '@/platform/push';

import { PushNotificationHandler } from './PushNotificationHandler';

// jest moves this call above the imports, so the factory creates its own mock function and does
// not rely on variables of this module.
jest.mock('@/core/navigation', () => {
  const open = jest.fn();
  return {
    navigateTo: open,
    navigateToFirst: (stack: string) => open(stack),
    // Reduced to two plain navigations: navigateInModule('A', 'B', { id: 5 }) is recorded as 'A'
    // and then 'B {"id":5}'.
    navigateInModule: (module: string, ...opened: unknown[]) => {
      open(module);
      open(...opened);
    },
  };
});
jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
jest.mock('@/platform/links', () => ({ openOutside: jest.fn() }));
// The fake start does nothing by itself; the tests take the handler's callback out of its recorded
// call.
jest.mock('@/platform/push', () => ({ push: { start: jest.fn() } }));

/** What happens, in order: choices in the store, requests, alerts, screens and their ways back. */
let steps: string[] = [];
/**
 * Set while a way back is being run, so that its steps can be told from the way there.
 */
let arrow = '';

/**
 * Empty details leave the bare name: 'News', but 'EventsDetail {"event_id":7}' with a parameter.
 * JSON turns an undefined inside an array into null, so an action without an instance reads
 * 'SET_NEWS_INSTANCE [null]'.
 */
const step = (name: string, details: object = {}) =>
  steps.push(arrow + name + (Object.keys(details).length ? ` ${JSON.stringify(details)}` : ''));

jest.mocked(dialog).mockImplementation((title, message) => void step(`${title}: ${message}`));
// push returns the new length of the list, which is at least 1, so the mock answers true: the
// address counts as opened.
jest.mocked(openOutside).mockImplementation(async (address) => Boolean(step(address)));
jest.mocked(navigateTo).mockImplementation((route, params = {}) => {
  // Taken out before recording. JSON would drop the function but the key would still be counted,
  // and a route with no other parameter would read 'Name {}'.
  const { toBack, ...rest } = params;
  step(route, rest);
  if (!toBack) return;
  arrow = '← ';
  // Runs the way back at once instead of waiting for a press, so its steps stand directly after
  // the screen they belong to.
  (toBack as () => void)();
  arrow = '';
});

/**
 * A signed-in user with one permission, which decides how an award opens. The id 9 shows up where
 * the user's own profile is chosen, and the title 'Logros' of the single menu entry is the title
 * the award screens are expected to carry.
 */
function someone(codename: string) {
  const store = signedIn();
  const profile = { id: 9, user_permissions: [{ codename }] };
  store.dispatch({ type: 'PROFILE_REQUEST_SUCCESS', data: success(profile) });
  const menu = [{ id: 1, route: 'Awards', title: 'Logros' }];
  store.dispatch({ type: 'PROFILE_MENU_REQUEST_SUCCESS', data: success(menu) });
  return store;
}

/**
 * The default is evaluated per call, so tests do not share a store.
 */
function start(store = someone('can_be_teacher')) {
  const { dispatch } = store;
  // Replaced after someone has filled the store, so the setup leaves no steps, and before
  // rendering, so the handler's actions do.
  store.dispatch = ((action: { type?: string }) => {
    const { type, ...choice } = action;
    // The values without their keys make the text: an action with the single value 3 ends in '
    // [3]'. Something dispatched without a type, such as a function, is passed on unrecorded.
    if (type) step(type, Object.values(choice));
    return dispatch(action as never);
  }) as typeof dispatch;
  const seen: unknown[] = [];
  serving(({ method, address, parts }) => {
    // Marking runs beside the opening of a screen. Kept out of the steps, it cannot disturb their
    // expected order.
    if (address.endsWith('/social/')) seen.push(Object.fromEntries(parts).receiver_id);
    else step(`${method} ${address.replace(/.*v1/, '')}`);
    // Marking and other requests get the same answer.
    return { body: { value: true } };
  });
  render(
    <Provider store={store as never}>
      <PushNotificationHandler>{null}</PushNotificationHandler>
    </Provider>,
  );
  // Wrapped in act so that React finishes the updates the event causes before the test looks at
  // the steps.
  const after = (event: () => void) =>
    act(async () => {
      // A new array per event: what an earlier dashboard or open call recorded is gone by the time
      // of the expectation.
      steps = [];
      event();
      // 2000 ms is well beyond the handler's hop of 100 ms, and the async form lets pending
      // promises go on between timers.
      await jest.advanceTimersByTimeAsync(2000);
    });
  // Must come after render, because the handler calls push.start from its mount effect. lastCall
  // picks this mount's call even if earlier tests left theirs on the mock; its first argument, the
  // app's id, is skipped.
  const [, onOpened] = jest.mocked(push.start).mock.lastCall!;
  return {
    seen,
    // Hands over a copy, so the rows of a table stay as they were written.
    open: (payload: object) => after(() => onOpened({ ...payload })),
    dashboard: (runs: boolean) => after(() => emit('dashboardIsRunning', runs)),
  };
}

// The handler opens screens from a timer; with fake ones the tests advance the clock themselves.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The notification's own page as openNotification asks for it. It serves both for payloads without
 * a route and for routes that have nothing to open.
 */
const ownDetail = 'NotificationsDetail {"notification_id":42,"pdf":true,"social":true}';

// A row holds a route, its payload and the steps expected after the blank screen, which the test
// adds itself. Ids written as text are there on purpose: '7' has to arrive as the number 7, while
// 'abc' and 'x' cannot be parsed, stay text and lead to a list or a fallback. The number 42 in
// some rows is the notification_id the test puts into the payload. 'constructor' is a name that
// plain objects inherit, so its row makes sure a lookup does not mistake it for a known route.
test.each<[route: string, payload: object, ...steps: string[]]>([
  [
    'message.chat',
    { id: 5, title: 'Salida', user_receiver: 8 },
    'MessagesChat {"message":{"id":5,"title":"Salida","user_receiver":8}}',
    'GET /messenger/5/',
  ],
  ['transport.parent.notices', {}, 'Transport'],
  [
    'transport.admin.routes',
    { id: 5, title: 'Ruta 2' },
    'TransportAdminRoutesStudents {"route":{"id":5,"name":"Ruta 2"}}',
  ],
  ['permissions.parent', {}, 'StudentPermissionParent'],
  ['permissions.admin', {}, 'StudentPermissionAdminGroups'],
  [
    'permissions.admin.group',
    { id: 5, title: '5A', grade: 'Quinto' },
    'StudentPermissionAdminGroupsPermissions {"group":{"id":5,"name":"5A","grade":{"name":"Quinto"}}}',
  ],
  ['news', { instance: 3 }, 'SET_NEWS_INSTANCE [3]', 'News'],
  [
    'news.detail',
    { id: 7, instance: '3', comment: 15 },
    'SET_NEWS_INSTANCE [3]',
    'NewsDetail {"new_id":7,"comment":15}',
    '← News',
  ],
  [
    'news.detail',
    { id: 0 },
    'SET_NEWS_INSTANCE [null]',
    'Noticias: Esta noticia ya no se encuentra disponible',
    'News',
  ],
  [
    'workoffers.detail',
    { id: 7, instance: 2, comment: 1 },
    'SET_WORK_OFFER_INSTANCE [2]',
    'WorkOffersDetail {"id":7,"comment":1}',
    '← WorkOffers',
  ],
  [
    'workoffers.detail',
    {},
    'SET_WORK_OFFER_INSTANCE [null]',
    'Clasificados: Este clasificado ya no se encuentra disponible',
    'WorkOffers',
  ],
  ['events.detail', { id: 7, comment: 1 }, 'EventsDetail {"event_id":7,"comment":1}', '← Events'],
  [
    'workoffers.detail',
    { id: '7', comment: '{"comment_id":3}' },
    'SET_WORK_OFFER_INSTANCE [null]',
    'WorkOffersDetail {"id":7,"comment":{"comment_id":3}}',
    '← WorkOffers',
  ],
  ['events.detail', {}, 'Events'],
  ['gallery.album', { id: 7 }, 'GalleryAlbumInternal {"id":7}', '← Gallery'],
  ['gallery.album', {}, 'Galerías: Esta galería ya no se encuentra disponible', 'Gallery'],
  [
    'gallery.media',
    { id: 7, album_id: 2, comment: 4 },
    'GalleryAlbumInternal {"id":2,"media_id":7,"comment_media":4}',
  ],
  ['gallery.media', {}, 'Galerías: Esta galería ya no se encuentra disponible', 'Gallery'],
  [
    'gallery_flag',
    { id: 7, media_url: 'https://fotos.example/1.jpg' },
    'GalleryOldPreview {"document":{"uri":"https://fotos.example/1.jpg"}}',
    '← NotificationsDetail {"notification_id":42}',
  ],
  [
    'coffeeshops.detail',
    { id: 5, instance: 2 },
    'SET_COFFEESHOP_INSTANCE [2]',
    'Coffeeshops',
    'CoffeeshopsDetail {"id":5}',
  ],
  [
    'coffeeshops.detail',
    {},
    'SET_COFFEESHOP_INSTANCE [null]',
    'Cafeterías: Esta cafetería ya no se encuentra disponible',
    'Coffeeshops',
  ],
  [
    'mailshot',
    { id: 7 },
    'SET_MAILSHOT_INSTANCE [null]',
    'MailshotsDetail {"id":7}',
    '← Mailshots',
  ],
  [
    'mailshot.folder',
    { id: 12, instance: 1 },
    'SET_MAILSHOT_INSTANCE [1]',
    'MailshotsFolderDetail {"id":12}',
    '← Mailshots',
  ],
  ['mailshot.folder', { id: 'abc' }, 'SET_MAILSHOT_INSTANCE [null]', 'Mailshots'],
  ['polls.detail', { id: 7 }, 'POLLS_SELECTED [7]', 'PollsDetail {"poll_id":7}'],
  ['polls', {}, 'Encuestas: Esta encuesta ya no se encuentra disponible', 'Polls'],
  [
    'url',
    { url: 'https://aviso.example' },
    'NotificationsDetail {"notification_id":42}',
    'https://aviso.example',
  ],
  ['yearbook', { id: '7' }, 'YEARBOOK_SELECTED [7]', 'YearBookDetail {"id":7}'],
  ['yearbook', {}, 'Anuarios: Este anuario ya no se encuentra disponible', 'YearBook'],
  [
    'awards.detail',
    { id: '7' },
    'PROFILE_ESTUDENT_AWARDS ["Awards"]',
    'DirectoryAward {"title":"Logros","award_id":7,"set_to_comments":false}',
    '← Profile',
  ],
  [
    'awards.detail',
    { id: 'x', id_student: 5 },
    'AWARDS_OPEN [5]',
    'PROFILE_PUBLIC_SELECTED [5]',
    'ProfileDetail {"user_id":5}',
  ],
  ['awards.detail', {}, 'AWARDS_OPEN [null]', 'PROFILE_ESTUDENT_AWARDS [true]', 'Profile'],
  [
    'complaint.detail',
    { id: 7 },
    'COMPLAINTS_SELECTED [7]',
    'ComplaintsDetail {"complaint_id":7}',
    '← Complaints',
  ],
  ['complaint.detail', {}, 'COMPLAINTS_SELECTED [null]', 'Complaints'],
  [
    'daily_reports.detail',
    { id: 7 },
    'DailyReportsShowReport {"report_id":7,"push":true,"show_calendar":false}',
  ],
  ['chats.detail', { group_id: 7 }, 'ChatsDetail {"group_id":7,"show_fake_message":true}'],
  ['polls_covid', {}, 'PollsCovid'],
  ['working_environment', { id: 7 }, 'WorkEnvironmentFill {"work_environment_id":7}'],
  ['working_environment', { id: 'x' }, 'WorkEnvironment'],
  ['vote', { id: 7 }, 'VotesRegiterVote {"vote_id":7}'],
  ['directory.detail', { id: 7 }, 'DirectoryDetail {"user_id":7}'],
  ['directory.detail', {}, 'Directory'],
  [
    'awards_directory',
    { id: 7 },
    'PROFILE_ESTUDENT_AWARDS ["Awards"]',
    'DirectoryAward {"title":"Logros","award_id":7,"set_to_comments":false}',
    '← Profile',
  ],
  ['directory.confirm_appointment', { id: 7 }, 'DirectoryAppointmentConfirm {"appointment_id":7}'],
  ['directory.detail_appointment', { id: 7 }, 'DirectoryAppointmentAbstract {"appointment_id":7}'],
  ['directory.detail_appointment', {}, 'DirectoryAppointmentList'],
  ['payments', { id: 7 }, 'PaymentMethodsDetail {"invoice_id":7}'],
  ['payments', {}, 'PaymentMethods'],
  [
    'request_and_novelty.my_request',
    { id: 7 },
    'PermissionsMyRequest {"request_and_novelty_id":7}',
  ],
  ['request_and_novelty.my_request', {}, 'Permissions'],
  ['request_and_novelty.my_request.approved', { id: 7 }, 'PermissionsApproved {"id":7}'],
  [
    'reservation.my_reservation',
    { id: 7, instance: '2' },
    'SET_RESERVATION_INSTANCE [2]',
    'ReservationsDetailMyReservation {"reserved_id":7}',
  ],
  ['reservation.my_reservation', {}, 'SET_RESERVATION_INSTANCE [null]', 'Reservations'],
  ['Reports_SGSST', { id: 7 }, 'ReportsSGSSTDetailMyRequest {"pk":7}', '← ReportsSGSSTMyRequest'],
  ['SGSST', {}, 'Reports_SGSST', '← NotificationsDetail {"notification_id":42}'],
  [
    'SGSST.document',
    { id: '7', url: '/a.pdf' },
    'Documents {"notification":true,"pk":7,"url":"/a.pdf"}',
    '← Notifications',
  ],
  ['PollsForms', { id: 7 }, 'PollsFormsDtail {"pk":7}'],
  ['status_like', { id: 7 }, 'HomeDetail {"pk":7}', '← HomeState'],
  ['aniversary_comment', { id: 7 }, 'AnniversaryDetailAnniversary {"id":7}', '← Anniversary'],
  [
    'aniversary_like_month',
    { id: 7 },
    'AnniversaryDetailAnniversary {"id":7,"my_detail":true}',
    '← Anniversary',
  ],
  ['birth_date_comment', { id: 7 }, 'AnniversaryDetail {"id":7}', '← Anniversary'],
  [
    'birth_date_month_like',
    { id: 7 },
    'AnniversaryDetail {"id":7,"my_detail":true}',
    '← Anniversary',
  ],
  ['aniversary_comment', {}, 'Anniversary'],
  ['locations', {}, 'Location'],
  // What names nothing to open leads to the notification itself.
  ['vote', {}, ownDetail],
  ['SGSST.document', { id: 'x' }, ownDetail],
  ['constructor', { id: 7 }, ownDetail],
])('"%s" with %j opens its screen', async (route, payload, ...expected) => {
  const { open, dashboard } = start();
  // Comes first, or the payload would be kept waiting and no screen would open.
  await dashboard(true);
  // Clears the steps again, so nothing from the dashboard's start reaches the comparison.
  await open({ route, notification_id: 42, ...payload });
  // Compares the whole list, so an extra step or a changed order fails as well.
  expect(steps).toEqual(['WhiteScreen', ...expected]);
});

// One route with three outcomes by permission. The parent's payload names student 5 and leads to
// that profile; the student's names nobody, so the own id 9 is used, and the way back leads on to
// a second award screen. The teacher goes straight to that award screen.
test.each([
  [
    'can_be_parent',
    { id: 3, id_student: 5 },
    'PROFILE_ESTUDENT_AWARDS ["Childs"]',
    'PROFILE_PUBLIC_SELECTED [5]',
    'AwardsDetail {"id":3}',
    '← ProfileDetail {"user_id":5}',
  ],
  [
    'can_be_student',
    { id: 3 },
    'PROFILE_ESTUDENT_AWARDS ["Awards"]',
    'PROFILE_PUBLIC_SELECTED [9]',
    'AwardsDetail {"id":3}',
    '← ProfileDetail {"user_id":9}',
    'PROFILE_ESTUDENT_AWARDS ["Awards"]',
    'DirectoryAward {"title":"Logros","award_id":3}',
    '← Profile {"set_notification":true}',
  ],
  [
    'can_be_teacher',
    { id: 3 },
    'PROFILE_ESTUDENT_AWARDS ["Awards"]',
    'DirectoryAward {"title":"Logros","award_id":3}',
    '← Profile {"set_notification":true}',
  ],
])('an award opens for a user who %s', async (codename, payload, ...expected) => {
  const { open, dashboard } = start(someone(codename));
  await dashboard(true);
  await open({ route: 'Awards', ...payload });
  // The blank screen and the choice of award 3 are common to the rows, so they stand here and not
  // in the table.
  expect(steps).toEqual(['WhiteScreen', 'AWARDS_OPEN [3]', ...expected]);
});

// Pairs a record's route with the name of the list it belongs to.
test.each([
  ['message.chat', 'Messages'],
  ['news.detail', 'News'],
  ['coffeeshops.detail', 'Coffeeshops'],
  ['complaint.detail', 'Complaints'],
  ['vote', 'Votes'],
])('the list below the record of "%s" hears of it', async (route, list) => {
  const { open, dashboard } = start();
  await dashboard(true);
  const heard = jest.fn();
  // Started after the dashboard is up, so what is heard comes from opening the notification.
  const end = listen('moduleOpened', heard);
  await open({ route, id: 7 });
  // Ends the listening before the expectation, so a failing row leaves no listener behind for the
  // next.
  end();
  // The announcement carries the list's name and the record's id, not the name of the screen that
  // was opened.
  expect(heard).toHaveBeenCalledWith({ route: list, record: 7 });
});

test('before the dashboard runs the newest notification waits; all are marked as seen', async () => {
  // A store without a signed-in user, so neither the opening nor the marking can happen yet.
  const store = testStore();
  const { open, dashboard, seen } = start(store);
  await open({ notification_id: 41 });
  await open({ notification_id: 42 });
  // Both notifications came in, yet no screen was opened and no request was sent.
  expect([steps, seen]).toEqual([[], []]);

  // The wrapped dispatch records this as a step too; the call to dashboard below clears it before
  // announcing.
  store.dispatch({ type: 'LOGIN_REQUEST_SUCCESS', data: success({ token: 'token' }) });
  await dashboard(true);
  // 42 replaced 41 as the one to open, but both are marked, in the order they came. The ids are
  // texts because they are read from the parts of the request. No 'WhiteScreen' comes first, since
  // a payload without a route goes directly to its own page.
  expect([steps, seen]).toEqual([[ownDetail], ['41', '42']]);
  // A second announcement, as when the menu is mounted anew, must not open the same notification
  // again.
  await dashboard(true);
  expect(steps).toEqual([]);
});
