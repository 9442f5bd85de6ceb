/*
 * Builds the ordered list of stacks that make up the dashboard, giving a stack its name and a
 * table that leads from route names to screens. The features supply the tables; this list takes
 * them whole, merges several by object spread, or picks named routes out of one with someOf. The
 * detail tables of news, coffeeshops, mailshots and events, and the album table, go into both the
 * home and the favorites stack, so a change to one of them reaches both. Order counts twice: among
 * the stacks for the drawer, and among the keys of a merged table for the stack's first screen.
 */
import { type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import { zundaRoutes } from '@/features/academic/routes';
import { attendancesRoutes } from '@/features/attendance/routes';
import { awardsRoutes } from '@/features/awards/routes';
import { anniversaryRoutes } from '@/features/celebrations/routes';
import { chatsRoutes, messageMediaRoutes } from '@/features/chats/routes';
import { mailshotDetailRoutes, mailshotsRoutes } from '@/features/circulars/routes';
import { coffeeshopDetailRoutes, coffeeshopsRoutes } from '@/features/coffeeshops/routes';
import { complaintsRoutes } from '@/features/complaints/routes';
import { contentsRoutes } from '@/features/contents/routes';
import { dailyReportsRoutes } from '@/features/daily-reports/routes';
import { directoryRoutes } from '@/features/directory/routes';
import { eventInvitationsRoutes } from '@/features/event-invitations/routes';
import { eventDetailRoutes, eventsRoutes, favoriteEventRoutes } from '@/features/events/routes';
import {
  studentPermissionAdminRoutes,
  studentPermissionParentRoutes,
} from '@/features/exit-permissions/routes';
import { favoritesRoutes } from '@/features/favorites/routes';
import { formsRoutes } from '@/features/forms/routes';
import {
  albumRoutes,
  galleryRoutes,
  mediaListRoutes,
  reportVideoRoutes,
} from '@/features/gallery/routes';
import { healthReportRoutes } from '@/features/health/routes';
import { homeRoutes } from '@/features/home/routes';
import { permissionsRoutes } from '@/features/hr-requests/routes';
import { linksRoutes } from '@/features/links/routes';
import { locationsRoutes } from '@/features/locations/routes';
import { messengerRoutes } from '@/features/messenger/routes';
import { newsDetailRoutes, newsRoutes } from '@/features/news/routes';
import { notesRoutes } from '@/features/notes/routes';
import { notificationsRoutes } from '@/features/notifications/routes';
import { paymentsRoutes } from '@/features/payments/routes';
import { peopleRoutes } from '@/features/people/routes';
import { pollsRoutes } from '@/features/polls/routes';
import { profileRoutes } from '@/features/profile/routes';
import { reservationsRoutes } from '@/features/reservations/routes';
import { sgsstRoutes } from '@/features/safety/routes';
import { scheduleRoutes } from '@/features/schedule/routes';
import { loginStoreRoutes, storeRoutes } from '@/features/shop/routes';
import { statusesRoutes } from '@/features/statuses/routes';
import { transportAdminRoutes, transportRoutes } from '@/features/transport/routes';
import { verifyProfileRoutes } from '@/features/verify-profile/routes';
import { votesRoutes } from '@/features/votes/routes';
import { workCertificateRoutes } from '@/features/work-certificate/routes';
import { workEnvironmentRoutes } from '@/features/work-environment/routes';
import { workOfferDetailRoutes, workOffersRoutes } from '@/features/work-offers/routes';
import { yearbookRoutes } from '@/features/yearbook/routes';

/** A stack of the dashboard; it begins with the first of its routes. */
interface DrawerStackRoutes {
  /**
   * Name of the stack itself, apart from the names of the routes inside it. The two may be equal:
   * the blank screen's stack and its single route both use R.WHITE_SCREEN. Code elsewhere in the
   * shell navigates by these names, so use the RouteNames constant and not a literal.
   */
  name: string;
  /**
   * Key order matters here, because the first key decides where the stack begins. A spread keeps
   * string keys in the order they were added, and a repeated key keeps its first place but takes
   * the later value: { a: 1, ...{ b: 2, a: 3 } } gives a: 3, then b: 2. That is why a merge starts
   * with the feature's own table; with newsDetailRoutes ahead of homeRoutes, the home stack would
   * begin with a news screen. An entry copied under a second name, as in the favorites stack, uses
   * "!", which quiets the compiler but does not check at run time that the key exists.
   */
  routes: RouteTable;
}

/**
 * A stop on the way to another screen. The side menu and the push handler navigate here first and
 * open the real target from a timer shortly after. Having a stack of its own lets them reach it
 * from wherever the user is. The screen offers no way out, so code that navigates here must follow
 * up with a second navigation.
 */
const whiteScreenRoutes: RouteTable = {
  // The require sits inside the function, so the screen's module is loaded when the route asks for
  // it and not while this table is built. A static import would run that code at startup. The
  // module system keeps a loaded module, so later calls return the same component.
  [R.WHITE_SCREEN]: () => require('./screens/WhiteScreen').WhiteScreen,
};

/** The dashboard's stacks in the drawer's order; the first one is the home stack. */
export const drawerRoutes: DrawerStackRoutes[] = [
  {
    name: R.HOME,
    routes: {
      ...homeRoutes,
      ...newsDetailRoutes,
      ...workOfferDetailRoutes,
      ...coffeeshopDetailRoutes,
      ...mailshotDetailRoutes,
      ...eventDetailRoutes,
      ...albumRoutes,
      ...statusesRoutes,
      ...someOf(peopleRoutes, R.HOME_DIRECTORY_AWARD, R.HOME_DIRECTORY_OTHERS_LIKE),
    },
  },
  {
    name: R.PROFILE,
    routes: { ...profileRoutes, ...someOf(peopleRoutes, R.PROFILE_DIRECTORY_AWARD) },
  },
  {
    name: R.MESSAGES,
    routes: { ...messengerRoutes, ...messageMediaRoutes },
  },
  { name: R.EVENTS, routes: eventsRoutes },
  { name: R.EVENTS_INVITATION, routes: eventInvitationsRoutes },
  { name: R.NEWS, routes: newsRoutes },
  {
    name: R.GALLERY,
    routes: galleryRoutes,
  },
  { name: R.NOTES, routes: notesRoutes },
  { name: R.NOTIFICATIONS, routes: notificationsRoutes },
  { name: R.AWARDS, routes: awardsRoutes },
  { name: R.MAILSHOTS, routes: mailshotsRoutes },
  { name: R.ATTENDANCES_GROUPS, routes: attendancesRoutes },
  { name: R.WORKOFFERS, routes: workOffersRoutes },
  { name: R.POLLS, routes: pollsRoutes },
  { name: R.COMPLAINTS, routes: complaintsRoutes },
  { name: R.CONTENTS, routes: contentsRoutes },
  { name: R.YEARBOOK, routes: { ...yearbookRoutes, ...mediaListRoutes } },
  { name: R.COFFEESHOPS, routes: coffeeshopsRoutes },
  { name: R.TRANSPORT, routes: transportRoutes },
  { name: R.TRANSPORT_ADMIN, routes: transportAdminRoutes },
  { name: R.STUDENT_PERMISSION_PARENT, routes: studentPermissionParentRoutes },
  { name: R.STUDENT_PERMISSION_ADMIN, routes: studentPermissionAdminRoutes },
  { name: R.LINKS, routes: linksRoutes },
  {
    name: R.FAVORITES,
    routes: {
      ...favoritesRoutes,
      ...newsDetailRoutes,
      ...coffeeshopDetailRoutes,
      ...mailshotDetailRoutes,
      [R.FAVORITES_MAILSHOTS_DETAIL]: mailshotsRoutes[R.MAILSHOTS_DETAIL]!,
      ...eventDetailRoutes,
      ...favoriteEventRoutes,
      [R.FAVORITES_NOTES_DETAIL]: notesRoutes[R.NOTES_DETAIL]!,
      ...albumRoutes,
      ...mediaListRoutes,
    },
  },
  { name: R.LOCATION, routes: locationsRoutes },
  { name: R.SCHEDULE, routes: scheduleRoutes },
  { name: R.VERIFY_PROFILE, routes: verifyProfileRoutes },
  {
    name: R.DAILY_REPORTS,
    routes: { ...dailyReportsRoutes, ...reportVideoRoutes },
  },
  { name: R.CHATS, routes: chatsRoutes },
  { name: R.ZUNDA, routes: zundaRoutes },
  { name: R.COVID_REPORT, routes: healthReportRoutes },
  {
    name: R.DIRECTORY,
    routes: {
      ...directoryRoutes,
      ...peopleRoutes,
    },
  },
  { name: R.WORK_ENVIROEMNT, routes: workEnvironmentRoutes },
  { name: R.PAYMENT_METHODS, routes: paymentsRoutes },
  { name: R.VOTES, routes: votesRoutes },
  { name: R.RESERVATIONS, routes: reservationsRoutes },
  { name: R.PERMISSIONS, routes: permissionsRoutes },
  { name: R.REPORTS_SGSST, routes: sgsstRoutes },
  { name: R.POLLS_FORMS, routes: formsRoutes },
  { name: R.ANNIVERSARY, routes: anniversaryRoutes },
  { name: R.LOGIN_STORE, routes: loginStoreRoutes },
  { name: R.STORE_HOME, routes: storeRoutes },
  { name: R.CERTIFICATES, routes: workCertificateRoutes },
  { name: R.WHITE_SCREEN, routes: whiteScreenRoutes },
];
