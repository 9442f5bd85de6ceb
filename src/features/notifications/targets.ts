import { navigateTo, type Params } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import {
  albumMedia,
  backTo,
  inInstance,
  inMailshots,
  isNumber,
  isPresent,
  itemOr,
  mailshotFolder,
  type Opener,
  opens,
  type Payload,
  targetOf,
  targets,
} from '@/core/navigation/targets';
import { pictureOf } from '@/core/server/addresses';

type Target = (payload: Payload, opener: Opener) => void;

/** Its way back leads to its own list, not to the notification. */
const backToList =
  (open: Target): Target =>
  (payload, opener) =>
    open(payload, { ...opener, back: undefined });

const item =
  (route: string, paramsOf: (payload: Payload) => Params): Target =>
  (payload) =>
    navigateTo(route, paramsOf(payload));

const status = item(R.HOME_DETAIL, ({ id }) => ({ pk: id }));
const celebration = (route: string) => itemOr(R.ANNIVERSARY, ({ id }) => navigateTo(route, { id }));
const birthday = celebration(R.ANNIVERSARY_DETAIL);
const anniversary = celebration(R.ANNIVERSARY_DETAIL_ANNIVERSARY);

/**
 * What the button of a notification opens, by the key that the school's server gives it. A push
 * notification that is opened from outside goes by a table of its own, which knows other keys.
 */
const notificationTargets: Record<string, Target> = {
  ...targets,
  'news.detail': backToList(targets['news.detail']),
  'events.detail': backToList(targets['events.detail']),
  'gallery.media': albumMedia,
  gallery_flag: ({ id, media_url }) => {
    if (isPresent(id)) navigateTo(R.GALLERY_OLD_PREVIEW, { document: pictureOf(media_url) });
  },
  'mailshot.folder': inInstance(inMailshots, mailshotFolder),
  forms_notifications: item(R.POLLS_FORMS_DETAIL, ({ id }) => ({ pk: id })),
  awards_directory: item(R.DIRECTORY_AWARD, ({ id }) => ({
    award_notification: true,
    award_id_data: id,
  })),
  'complaint.detail': itemOr(R.COMPLAINTS, ({ id }, { actions }) => {
    actions.complaintsSelected(id);
    navigateTo(R.COMPLAINTS_DETAIL, { complaint_id: id, ...backTo(R.COMPLAINTS_LIST) });
  }),
  // The main screen of a module has no way back of its own.
  SGSST: () => navigateTo(R.REPORTS_SGSST, backTo(R.NOTIFICATIONS)),
  'SGSST.document': ({ id, url }) => {
    if (isNumber(id)) navigateTo(R.DOCUMENTS, { notification: true, pk: Number(id), url });
  },
  locations: opens(R.LOCATION),
  status_comment: status,
  status_comment_response: status,
  status_like: status,
  birth_date_current_like: birthday,
  birth_date_like_month: birthday,
  birth_date_month_like: birthday,
  birth_date_comment: birthday,
  birth_date_comment_response: birthday,
  aniversary_comment: anniversary,
  aniversary_like_month: anniversary,
  aniversary_like_current: anniversary,
  aniversary_comment_response: anniversary,
};

/** Opens what a notification is about; its screen leads back to the notification. */
export const openTarget = (target: Payload, actions: Opener['actions']) =>
  targetOf(notificationTargets, target)?.(target, { actions, back: {} });
