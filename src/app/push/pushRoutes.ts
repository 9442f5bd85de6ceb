/*
 * Turns a notification's key and payload into a move to one screen or more. `pushRoutes` finds a
 * function by key; it gets the payload and an `Opener`, and a result of `false` means that nothing
 * was opened. The small builders above it make these functions at load time, so they hold no
 * notification data of their own. What a screen needs travels either in the navigation params or
 * through `actions`, and `inInstance` sets a module's instance before the inner route runs. Ids
 * pass through `isPresent`, where a route has to tell a named item from none.
 */
import type { BoundActions, ActionCreators } from '@/core/actions';
import { pictureOf } from '@/core/addresses';
import { openLink, showAlert } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import type { Id } from '@/core/http';
import { navigateTo, type Params } from '@/core/navigation';
import { RouteNames as R } from '@/core/routeNames';
import type { MenuItem } from '@/core/school/types';
import type { ModuleInstance } from '@/core/session/types';

/** What the school's server tells about a notification. */
export interface Payload {
  route?: string;
  notification_id?: Id;
  /**
   * What it identifies depends on the key: a poll, an award, an album, or for `gallery.media` the
   * picture inside `album_id`. It can come as text, and '0' counts as absent.
   */
  id?: Id;
  /**
   * Read by `inInstance` alone; when absent, the module's instance is set to null.
   */
  instance?: ModuleInstance;
  comment?: unknown;
  title?: string;
  user_receiver?: unknown;
  grade?: string;
  album_id?: Id;
  media_url?: string;
  /**
   * Opened outside the app by the `url` route, but handed to the documents screen by
   * `SGSST.document`.
   */
  url?: string;
  /**
   * Read by the two award routes, where it decides whose awards are shown.
   */
  id_student?: Id;
  group_id?: Id;
}

/**
 * What a route may use besides the payload: actions that change the app's state, the menu for the
 * title of the awards screen, and the user's own id.
 */
export interface Opener {
  actions: BoundActions<typeof ActionCreators>;
  menu: MenuItem[];
  ownId?: Id;
}

/** Opens what the notification is about; false when it names nothing to open. */
type PushRoute = (payload: Payload, opener: Opener) => void | false;

const { can_be_parent, can_be_student } = AppConstants.PERMISSIONS_GLOBAL;

/**
 * Counts null, undefined, '', 0 and '0' as absent: both 0 and '0' give false, while 7 and '7' give
 * true.
 */
const isPresent = <Value>(value: Value): value is NonNullable<Value> =>
  Boolean(value) && value !== '0';

/**
 * A missing value passes, because undefined becomes 0, so callers test `isPresent` first. '12'
 * gives true and 'abc', which becomes NaN, gives false.
 */
const isNumber = (value: unknown) => Number.isFinite(Number(value ?? 0));

/** A way back that differs from the screen below. */
const backTo = (route: string, params?: Params): Params => ({
  functionToBack: true,
  // Wrapped in a function so that building the params does not navigate yet.
  toBack: () => navigateTo(route, params),
});

/**
 * Leads back to the notification itself instead of a feature's list.
 */
const toNotification = ({ notification_id }: Payload) =>
  backTo(R.NOTIFICATIONS_DETAIL, { notification_id });

const opens =
  (route: string): PushRoute =>
  () =>
    navigateTo(route);

/** Opens the item, or the feature's list when the notification does not say which one. */
const itemOr =
  (list: string, route: string, field: string): PushRoute =>
  ({ id }) =>
    isPresent(id) ? navigateTo(route, { [field]: id }) : navigateTo(list);

/**
 * Calls `paramsOf` only once the id is known to be present, so the builders given to it need no
 * check. Without an id there is no list to fall back on and the result is `false`.
 */
const onlyItem =
  (route: string, paramsOf: (payload: Payload) => Params): PushRoute =>
  (payload) =>
    isPresent(payload.id) ? navigateTo(route, paramsOf(payload)) : false;

/**
 * Returns nothing rather than `false`, so a vanished item still counts as opened: the user gets
 * the message and the list. The move does not depend on the alert's button, as no `onPress` is
 * given.
 */
const gone = (title: string, message: string, list: string) => {
  showAlert(title, message);
  navigateTo(list);
};

type Choose = (actions: Opener['actions'], instance: ModuleInstance) => void;

/** A module with instances: the notification's own is chosen first. */
const inInstance =
  (choose: Choose, open: PushRoute): PushRoute =>
  (payload, opener) => {
    // An absent instance is passed on as null instead of being skipped, so the choice left by an
    // earlier visit does not decide what this notification shows.
    choose(opener.actions, isPresent(payload.instance) ? payload.instance : null);
    // Hands on the inner result, so a `false` from it still reaches the caller, though the
    // instance has been set by then.
    return open(payload, opener);
  };

const inNews: Choose = (actions, instance) => actions.setNewsInstance(instance);
const inOffers: Choose = (actions, instance) => actions.setWorkOffersInstance(instance);
const inCoffeeshop: Choose = (actions, instance) => actions.setCoffeeshopInstance(instance);
const inMailshots: Choose = (actions, instance) => actions.setMailshotsInstance(instance);
/**
 * This action gets a number, so '7' becomes 7. Null is kept apart because `Number(null)` would
 * give 0, which is not the same as no instance.
 */
const inReservations: Choose = (actions, instance) =>
  actions.setReservationsInstance(instance === null ? null : Number(instance));

const poll: PushRoute = ({ id }, { actions }) => {
  if (!isPresent(id))
    return gone('Encuestas', 'Esta encuesta ya no se encuentra disponible', R.POLLS);
  // The detail screen gets no params, so the poll must be selected before the move.
  actions.pollsSelected(id);
  navigateTo(R.POLLS_DETAIL);
};

const status = onlyItem(R.HOME_DETAIL, ({ id }) => ({
  pk: id,
  my_perfil: true,
  ...backTo(R.HOME_STATE),
}));

/**
 * `own` is spread before the way back, so it can add params such as `my_detail` but cannot replace
 * the return to the anniversaries.
 */
const celebration = (route: string, own?: Params) =>
  onlyItem(route, ({ id }) => ({ id, ...own, ...backTo(R.ANNIVERSARY) }));
const anniversary = celebration(R.ANNIVERSARY_DETAIL_ANNIVERSARY);
const ownAnniversary = celebration(R.ANNIVERSARY_DETAIL_ANNIVERSARY, { my_detail: true });
const birthday = celebration(R.ANNIVERSARY_DETAIL);
const ownBirthday = celebration(R.ANNIVERSARY_DETAIL, { my_detail: true });

/**
 * Takes the title from the school's own menu; undefined when the menu has no awards entry.
 */
const awardsTitle = ({ menu }: Opener) => menu.find(({ route }) => route === R.AWARDS)?.title;

/**
 * Selects the award first, then opens a student's awards when the notification names the student.
 * Without an award id nothing is selected and the result is `false`.
 */
const award: PushRoute = ({ id, id_student }, opener) => {
  const { actions, ownId } = opener;
  if (!isPresent(id)) return false;
  const isParent = actions.userHasPermission(can_be_parent);
  actions.awardsOpenSelected(id);
  // Sets the tab and the profile before navigating, because the params only carry flags and not
  // the student's id.
  const openStudent = (tab: string, student: Id) => {
    actions.activeTabAward(tab);
    actions.selectedProfilePublic(student);
    navigateTo(R.AWARDS_DETAIL, { from_notification: true, student: true });
  };
  // A named student goes before the user's own id. For a parent the tab is 'Childs', for anyone
  // else 'Awards'.
  if (isPresent(id_student)) return openStudent(isParent ? 'Childs' : 'Awards', id_student);
  if (actions.userHasPermission(can_be_student) && ownId) openStudent('Awards', ownId);
  actions.activeTabAward('Awards');
  navigateTo(R.DIRECTORY_AWARD, {
    title: awardsTitle(opener),
    award_id: id,
    ...backTo(R.PROFILE, { set_notification: true }),
  });
};

/**
 * Passes the award in the params alone and leaves the selected award and tab in the state
 * untouched.
 */
const grantedAward = (id: Id, opener: Opener) =>
  navigateTo(R.DIRECTORY_AWARD, {
    title: awardsTitle(opener),
    award_id: id,
    set_to_comments: false,
    ...backTo(R.PROFILE),
  });

/**
 * The order of the tests matters: a numeric id wins even when a student is named. So '12' opens
 * award 12 through `grantedAward`, while 'abc' with a student goes on to the second test.
 */
const awardDetail: PushRoute = ({ id, id_student }, opener) => {
  const { actions } = opener;
  if (isPresent(id) && isNumber(id)) return grantedAward(Number(id), opener);
  if (isPresent(id) && isPresent(id_student)) {
    actions.awardsOpenSelected(id_student);
    return navigateTo(R.PROFILE_DETAIL);
  }
  actions.awardsOpenSelected(id);
  actions.activeTabAward(true);
  navigateTo(R.PROFILE);
};

/** What a notification opens, by the key that the school's server gives it. */
export const pushRoutes: Record<string, PushRoute> = {
  'message.chat': ({ id, title, user_receiver }, { actions }) => {
    navigateTo(R.MESSAGES_CHAT, { message: { id, title, user_receiver } });
    // The chat opens even without an id; only loading its messages needs one. The load is not
    // awaited.
    if (isPresent(id)) void actions.getMessagesResponse(id);
  },
  'transport.parent.notices': opens(R.TRANSPORT),
  'transport.admin.routes': ({ id, title }) =>
    navigateTo(R.TRANSPORT_ADMIN_STUDENTS, { route: { id, name: title } }),
  'permissions.parent': opens(R.STUDENT_PERMISSION_PARENT),
  'permissions.admin': opens(R.STUDENT_PERMISSION_ADMIN_PERMISSIONS),
  'permissions.admin.group': ({ id, title, grade }) =>
    navigateTo(R.STUDENT_PERMISSION_ADMIN_PERMISSIONS, {
      group: { id, name: title, grade: { name: grade } },
    }),
  news: inInstance(inNews, opens(R.NEWS)),
  'news.detail': inInstance(inNews, ({ id, comment }) =>
    isPresent(id)
      ? navigateTo(R.NEWS_DETAIL, { new_id: id, comment, ...backTo(R.NEWS) })
      : gone('Noticias', 'Esta noticia ya no se encuentra disponible', R.NEWS),
  ),
  workoffers: inInstance(inOffers, opens(R.WORKOFFERS)),
  'workoffers.detail': inInstance(inOffers, ({ id, comment }) =>
    isPresent(id)
      ? navigateTo(R.WORKOFFERS_DETAIL, { id, comment, ...backTo(R.WORKOFFERS) })
      : gone('Clasificados', 'Este clasificado ya no se encuentra disponible', R.WORKOFFERS),
  ),
  events: opens(R.EVENTS),
  'events.detail': ({ id, comment }) =>
    isPresent(id)
      ? navigateTo(R.EVENTS_DETAIL, { event_id: id, comment, ...backTo(R.EVENTS) })
      : navigateTo(R.EVENTS),
  gallery: opens(R.GALLERY),
  'gallery.album': ({ id, comment }) =>
    isPresent(id)
      ? navigateTo(R.GALLERY_ALBUM_INTERNAL, { id, comment, ...backTo(R.GALLERY) })
      : gone('Galerías', 'Esta galería ya no se encuentra disponible', R.GALLERY),
  'gallery.media': ({ id, album_id, comment }) =>
    navigateTo(R.GALLERY_ALBUM_INTERNAL, {
      id: album_id,
      media_id: id,
      ...(isPresent(comment) && { comment_media: comment }),
    }),
  gallery_flag: onlyItem(R.GALLERY_OLD_PREVIEW, (payload) => ({
    document: pictureOf(payload.media_url),
    ...toNotification(payload),
  })),
  coffeeshops: inInstance(inCoffeeshop, opens(R.COFFEESHOPS)),
  'coffeeshops.detail': inInstance(inCoffeeshop, ({ id, comment }) => {
    if (!isPresent(id))
      return gone('Cafeterías', 'Esta cafetería ya no se encuentra disponible', R.COFFEESHOPS);
    navigateTo(R.COFFEESHOPS);
    const params = { id, comment, ...backTo(R.COFFEESHOPS) };
    // The list is asked for first and the detail from a timer, so the two moves fall into separate
    // turns of the event loop.
    setTimeout(() => navigateTo(R.COFFEESHOPS_DETAIL, params), 1);
  }),
  mailshot: inInstance(inMailshots, ({ id }) =>
    isPresent(id)
      ? navigateTo(R.MAILSHOTS_DETAIL, { id, ...backTo(R.MAILSHOTS) })
      : navigateTo(R.MAILSHOTS),
  ),
  'mailshot.folder': inInstance(inMailshots, ({ id }) =>
    isPresent(id) && isNumber(id)
      ? navigateTo(R.MAILSHOTS_FOLDER_DETAIL, { id, ...backTo(R.MAILSHOTS) })
      : navigateTo(R.MAILSHOTS),
  ),
  polls: poll,
  'polls.detail': poll,
  url: ({ notification_id, url = '' }) => {
    navigateTo(R.NOTIFICATIONS_DETAIL, { notification_id });
    // Gives the notification's detail a second on screen before leaving for the link. `openLink`
    // shows its own alert when the address cannot be opened.
    setTimeout(() => openLink(url), 1000);
  },
  yearbook: ({ id }, { actions }) => {
    if (!isPresent(id))
      return gone('Anuarios', 'Este anuario ya no se encuentra disponible', R.YEARBOOK);
    // `String` lets an id that is already a number pass through `parseInt`, so both 12 and '12'
    // select 12.
    actions.yearbookSelected(Number.parseInt(String(id), 10));
    navigateTo(R.YEARBOOK_DETAIL);
  },
  Awards: award,
  'awards.detail': awardDetail,
  'complaint.detail': ({ id }, { actions }) => {
    // Runs before the check, so the action is also called when the notification names no
    // complaint.
    actions.complaintsSelected(id);
    if (!isPresent(id)) return navigateTo(R.COMPLAINTS);
    navigateTo(R.COMPLAINTS_DETAIL, { complaint_id: id, ...backTo(R.COMPLAINTS) });
  },
  'daily_reports.detail': ({ id }) =>
    navigateTo(R.DAILY_REPORTS_SHOW_REPORT, { report_id: id, push: true, show_calendar: false }),
  'chats.detail': ({ group_id }) =>
    navigateTo(R.CHATS_DETAIL, { group_id, show_fake_message: true }),
  polls_covid: opens(R.COVID_REPORT),
  // Both tests are needed, since `isNumber` alone lets a missing id through. An id such as 'abc'
  // leads to the general screen.
  working_environment: ({ id }) =>
    isPresent(id) && isNumber(id)
      ? navigateTo(R.WORK_ENVIROEMNT_FILL, { work_environment_id: id })
      : navigateTo(R.WORK_ENVIROEMNT),
  vote: onlyItem(R.VOTES_REGISTER_VOTE, ({ id }) => ({ vote_id: id })),
  directory: opens(R.DIRECTORY),
  'directory.detail': itemOr(R.DIRECTORY, R.DIRECTORY_DETAIL, 'user_id'),
  awards_directory: ({ id }, opener) =>
    isPresent(id) ? grantedAward(id, opener) : navigateTo(R.DIRECTORY),
  'directory.confirm_appointment': itemOr(
    R.DIRECTORY_APPOINTMENT_LIST,
    R.DIRECTORY_APPOINTMENT_CONFIRM,
    'appointment_id',
  ),
  'directory.detail_appointment': itemOr(
    R.DIRECTORY_APPOINTMENT_LIST,
    R.DIRECTORY_APPOINTMENT_ABSTRACT,
    'appointment_id',
  ),
  payments: itemOr(R.PAYMENT_METHODS, R.PAYMENT_METHODS_DETAIL, 'invoice_id'),
  'request_and_novelty.my_request': ({ id }) =>
    navigateTo(R.PERMISSIONS_MY_REQUEST, { request_and_novelty_id: id }),
  'request_and_novelty.my_request.approved': onlyItem(R.PERMISSIONS_APPROVED, ({ id }) => ({ id })),
  'reservation.my_reservation': inInstance(inReservations, ({ id }, { actions }) => {
    if (!isPresent(id)) return false;
    // Starts the request before the move and does not wait for it; the detail screen gets no
    // params.
    void actions.getMyReservation(id);
    navigateTo(R.RESERVATIONS_DETAIL_MY_RESERVATION);
  }),
  Reports_SGSST: ({ id }) =>
    navigateTo(R.REPORTS_SGSST_DETAIL_MY_REQUEST, {
      pk: id,
      ...backTo(R.REPORTS_SGSST_MY_REQUEST),
    }),
  // Needs no id: it opens the module's main screen, with a way back to this notification.
  SGSST: (payload) => navigateTo(R.REPORTS_SGSST, toNotification(payload)),
  'SGSST.document': ({ id, url }) =>
    isPresent(id) && isNumber(id)
      ? navigateTo(R.DOCUMENTS, {
          notification: true,
          pk: Number(id),
          url,
          ...backTo(R.NOTIFICATIONS),
        })
      : false,
  PollsForms: ({ id }) => navigateTo(R.POLLS_FORMS_DETAIL, { pk: id }),
  status_comment: status,
  status_comment_response: status,
  status_like: status,
  aniversary_comment: anniversary,
  aniversary_comment_response: anniversary,
  aniversary_like_month: ownAnniversary,
  aniversary_like_current: ownAnniversary,
  birth_date_comment: birthday,
  birth_date_comment_response: birthday,
  birth_date_current_like: ownBirthday,
  birth_date_month_like: ownBirthday,
  locations: opens(R.LOCATION),
};
