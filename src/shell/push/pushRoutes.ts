/*
 * Maps the key of a notification to a function that opens the matching screen from the payload's
 * ids. The table starts from the shared targets, and the keys after that spread replace entries of
 * the same name or add new ones. Small builders such as onlyItem and celebration make the similar
 * routes, while awards, complaints and coffeeshops have their own steps. Where a route also sets a
 * selection, a tab or an instance, it does so through the opener's actions before it navigates. A
 * route that returns nothing counts as opened; only an explicit false says otherwise.
 */
import { openLink } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { navigateInModule, navigateTo, type Params } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import {
  albumMedia,
  backTo,
  backToFirst,
  type Choose,
  inCoffeeshop,
  inInstance,
  inMailshots,
  inOffers,
  isNumber,
  isPresent,
  itemOr,
  mailshotFolder,
  offers,
  type Opener,
  openList,
  opens,
  type Payload,
  renewList,
  targets,
} from '@/core/navigation/targets';
import type { MenuItem } from '@/core/school/types';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { instanceNumber } from '@/core/session/instances';

/**
 * The menu serves to look up the title of the awards page. Without ownId, award skips the
 * student's own awards and goes on to the directory's award page.
 */
interface PushOpener extends Opener {
  menu: MenuItem[];
  ownId?: Id;
}

/** Opens what the notification is about; false when it names nothing to open. */
type PushRoute = (payload: Payload, opener: PushOpener) => void | false;

const { can_be_parent, can_be_student } = AppConstants.PERMISSIONS_GLOBAL;

/**
 * Parameters for a way back to the notification itself, for screens that have no list of their own
 * to return to.
 */
const toNotification = ({ notification_id }: Payload) =>
  backTo(R.NOTIFICATIONS_DETAIL, { notification_id });

/**
 * Builds a route that has no fallback page: without an id it returns false before anything is
 * renewed or opened. With a list, as for vote, an id of 5 first renews R.VOTES for 5 and then
 * opens R.VOTES_REGISTER_VOTE with vote_id 5.
 */
const onlyItem =
  (route: string, paramsOf: (payload: Payload) => Params, list?: string): PushRoute =>
  (payload) => {
    if (!isPresent(payload.id)) return false;
    if (list) renewList(list, payload.id);
    navigateTo(route, paramsOf(payload));
  };

const inReservations: Choose = (actions, instance) => actions.setReservationsInstance(instance);

const status = onlyItem(R.HOME_DETAIL, ({ id }) => ({
  pk: id,
  ...backTo(R.HOME_STATE),
}));

/**
 * The way back is spread last, so its keys win over those in own. Comments and likes share a
 * screen per kind of celebration; the likes add my_detail, which marks the user's own one.
 */
const celebration = (route: string, own?: Params) =>
  itemOr(R.ANNIVERSARY, ({ id }) => navigateTo(route, { id, ...own, ...backTo(R.ANNIVERSARY) }));
const anniversary = celebration(R.ANNIVERSARY_DETAIL_ANNIVERSARY);
const ownAnniversary = celebration(R.ANNIVERSARY_DETAIL_ANNIVERSARY, { my_detail: true });
const birthday = celebration(R.ANNIVERSARY_DETAIL);
const ownBirthday = celebration(R.ANNIVERSARY_DETAIL, { my_detail: true });

/**
 * Gives undefined when the menu has no awards entry, so the award page then opens without a title
 * from here.
 */
const awardsTitle = ({ menu }: PushOpener) => menu.find(({ route }) => route === R.AWARDS)?.title;

const award: PushRoute = ({ id, id_student }, opener) => {
  const { actions, ownId } = opener;
  if (!isPresent(id)) return false;
  const isParent = actions.userHasPermission(can_be_parent);
  actions.awardsOpenSelected(id);
  // Sets the tab and the profile before navigating, and makes that student's profile the way back.
  // For student 12 the award opens with a way back to R.PROFILE_DETAIL with user_id 12.
  const openStudent = (tab: string, student: Id) => {
    actions.activeTabAward(tab);
    actions.selectedProfilePublic(student);
    navigateTo(R.AWARDS_DETAIL, { id, ...backTo(R.PROFILE_DETAIL, { user_id: student }) });
  };
  // A student named in the payload takes precedence over the user's own id. A parent gets the tab
  // 'Childs', everyone else 'Awards'.
  if (isPresent(id_student)) return openStudent(isParent ? 'Childs' : 'Awards', id_student);
  if (actions.userHasPermission(can_be_student) && ownId) openStudent('Awards', ownId);
  actions.activeTabAward('Awards');
  navigateTo(R.DIRECTORY_AWARD, {
    title: awardsTitle(opener),
    award_id: id,
    ...backTo(R.PROFILE, { set_notification: true }),
  });
};

const grantedAward = (id: Id, opener: PushOpener) => {
  // The way back leads to the awards of the own profile.
  opener.actions.activeTabAward('Awards');
  navigateTo(R.DIRECTORY_AWARD, {
    title: awardsTitle(opener),
    award_id: id,
    set_to_comments: false,
    ...backToFirst(R.PROFILE),
  });
};

const awardDetail: PushRoute = ({ id, id_student }, opener) => {
  const { actions } = opener;
  // The numeric test must come first: a numeric id opens the award even when id_student is present
  // too. The next branch therefore sees only ids that are present but not numeric, and there the
  // student's id is what gets selected.
  if (isNumber(id)) return grantedAward(Number(id), opener);
  if (isPresent(id) && isPresent(id_student)) {
    actions.awardsOpenSelected(id_student);
    actions.selectedProfilePublic(id_student);
    return navigateTo(R.PROFILE_DETAIL, { user_id: id_student });
  }
  actions.awardsOpenSelected(id);
  actions.activeTabAward(true);
  openList(R.PROFILE);
};

/** What a notification opens, by the key that the school's server gives it. */
export const pushRoutes: Record<string, PushRoute> = {
  ...targets,
  workoffers: inInstance(inOffers, offers.workoffers),
  'workoffers.detail': inInstance(inOffers, offers['workoffers.detail']),
  'gallery.media': albumMedia,
  gallery_flag: onlyItem(R.GALLERY_OLD_PREVIEW, (payload) => ({
    document: pictureOf(payload.media_url),
    ...toNotification(payload),
  })),
  mailshot: inInstance(inMailshots, targets.mailshot),
  'mailshot.folder': inInstance(inMailshots, mailshotFolder),
  'polls.detail': targets.polls,
  'coffeeshops.detail': (payload, opener) => {
    const { id, comment, instance } = payload;
    // The shared target handles a payload without an id. It is called through targets because this
    // key replaces the shared entry in the table; going through pushRoutes would call this same
    // function again.
    if (!isPresent(id)) return targets['coffeeshops.detail'](payload, opener);
    // Its way back is the plain one, to what lies below.
    inCoffeeshop(opener.actions, instanceNumber(instance));
    renewList(R.COFFEESHOPS, id);
    navigateInModule(R.COFFEESHOPS, R.COFFEESHOPS_DETAIL, { id, comment });
  },
  // The default keeps an undefined url from reaching openLink.
  url: ({ notification_id, url = '' }) => {
    navigateTo(R.NOTIFICATIONS_DETAIL, { notification_id });
    // The link follows one second after the notification's page was asked for, and nothing cancels
    // the timer if the user moves on in between.
    setTimeout(() => openLink(url), 1000);
  },
  Awards: award,
  'awards.detail': awardDetail,
  'complaint.detail': ({ id }, { actions }) => {
    // Runs before the check, so the action receives the id even when it is absent and only the
    // list opens.
    actions.complaintsSelected(id);
    if (!isPresent(id)) return openList(R.COMPLAINTS);
    renewList(R.COMPLAINTS, id);
    navigateTo(R.COMPLAINTS_DETAIL, { complaint_id: id, ...backTo(R.COMPLAINTS) });
  },
  'daily_reports.detail': ({ id }) =>
    navigateTo(R.DAILY_REPORTS_SHOW_REPORT, { report_id: id, push: true, show_calendar: false }),
  polls_covid: opens(R.COVID_REPORT),
  // Tests for a number, not just for presence: an id that is present but not numeric leads to the
  // list.
  working_environment: ({ id }) =>
    isNumber(id)
      ? navigateTo(R.WORK_ENVIROEMNT_FILL, { work_environment_id: id })
      : openList(R.WORK_ENVIROEMNT),
  vote: onlyItem(R.VOTES_REGISTER_VOTE, ({ id }) => ({ vote_id: id }), R.VOTES),
  directory: opens(R.DIRECTORY),
  'directory.detail': itemOr(R.DIRECTORY, ({ id }) =>
    navigateTo(R.DIRECTORY_DETAIL, { user_id: id }),
  ),
  // Unlike awardDetail, this accepts an id that is merely present and hands it on without
  // converting it to a number.
  awards_directory: ({ id }, opener) =>
    isPresent(id) ? grantedAward(id, opener) : openList(R.DIRECTORY),
  'directory.confirm_appointment': itemOr(R.DIRECTORY_APPOINTMENT_LIST, ({ id }) =>
    navigateTo(R.DIRECTORY_APPOINTMENT_CONFIRM, { appointment_id: id }),
  ),
  'directory.detail_appointment': itemOr(R.DIRECTORY_APPOINTMENT_LIST, ({ id }) =>
    navigateTo(R.DIRECTORY_APPOINTMENT_ABSTRACT, { appointment_id: id }),
  ),
  payments: itemOr(R.PAYMENT_METHODS, ({ id }) =>
    navigateTo(R.PAYMENT_METHODS_DETAIL, { invoice_id: id }),
  ),
  'request_and_novelty.my_request': itemOr(R.PERMISSIONS, ({ id }) =>
    navigateTo(R.PERMISSIONS_MY_REQUEST, { request_and_novelty_id: id }),
  ),
  'request_and_novelty.my_request.approved': onlyItem(R.PERMISSIONS_APPROVED, ({ id }) => ({ id })),
  'reservation.my_reservation': inInstance(
    inReservations,
    itemOr(R.RESERVATIONS, ({ id }) =>
      navigateTo(R.RESERVATIONS_DETAIL_MY_RESERVATION, { reserved_id: id }),
    ),
  ),
  // No id is needed here; the notification's own id serves only for the way back.
  SGSST: (payload) => navigateTo(R.REPORTS_SGSST, toNotification(payload)),
  'SGSST.document': ({ id, url }) =>
    isNumber(id)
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
