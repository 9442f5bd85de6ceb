import { openLink } from '../alerts';
import { emit } from '../announcements';
import { AppConstants } from '../constants';
import type { ThreadParams } from '../publications/types';
import type { Id } from '../server/http';
import { instanceNumber, instanceOrNone } from '../session/instances';
import type { ModuleInstance } from '../session/types';
import type { BoundActions, ActionCreators } from '../store/actions';

import { RouteNames as R } from './routeNames';

import { navigateTo, navigateToFirst, type Given, type WayBack } from '.';

/** What the school's server names for the app to open: in a notification, or behind a pop-up. */
export interface Payload {
  route?: string;
  notification_id?: Id;
  id?: Id;
  instance?: ModuleInstance;
  comment?: ThreadParams['comment'];
  title?: string;
  user_receiver?: unknown;
  grade?: string;
  album_id?: Id;
  media_url?: string;
  url?: string;
  id_student?: Id;
  group_id?: Id;
}

export interface Opener {
  actions: BoundActions<typeof ActionCreators>;
  /** The way back, empty for the screen that the user is on; without it that is the item's own list. */
  back?: WayBack;
  /** Told about an item that is no longer there, before its list opens. */
  onGone?: (title: string, message: string) => void;
}

type Target = (payload: Payload, opener: Opener) => void;

export const isPresent = <Value>(value: Value): value is NonNullable<Value> =>
  Boolean(value) && value !== '0';

export const isNumber = (value: unknown): value is Id =>
  isPresent(value) && Number.isFinite(Number(value));

/** A way back that leads elsewhere than to the opener. */
export const backTo = <Route extends string>(route: Route, ...params: Given<Route>): WayBack => ({
  toBack: () => navigateTo(route, ...params),
});

/** A way back to a module's list, whatever the user left open over it. */
export const backToFirst = (route: string): WayBack => ({ toBack: () => navigateToFirst(route) });

/** Opens a module at its list, wherever the user left it, with what is new there. */
export function openList(route: string) {
  emit('moduleOpened', { route });
  navigateToFirst(route);
}

export const opens = (route: string) => () => openList(route);

/** The way back from a notification's item leads to its list, which must have the item by then. */
export const renewList = (route: string, record?: Id) => emit('moduleOpened', { route, record });

/** Opens the item, or the list that it belongs to when the payload does not say which one. */
export const itemOr =
  (
    list: string,
    open: (payload: Payload & { id: Id }, opener: Opener) => void,
    ...gone: [title: string, message: string] | []
  ): Target =>
  (payload, opener) => {
    const { id } = payload;
    if (isPresent(id)) {
      renewList(list, id);
      return open({ ...payload, id }, opener);
    }
    if (gone.length) opener.onGone?.(...gone);
    openList(list);
  };

/** Makes one instance of a module the current one. */
export type Choose = (actions: Opener['actions'], instance: ModuleInstance) => void;

/** A module with instances: the payload's own is chosen first. */
export const inInstance =
  <Result, Who extends Opener>(
    choose: Choose,
    open: (payload: Payload, opener: Who) => Result,
  ): ((payload: Payload, opener: Who) => Result) =>
  (payload, opener) => {
    choose(opener.actions, instanceNumber(payload.instance));
    return open(payload, opener);
  };

/** The same where a payload that names no instance changes nothing. */
const inNamedInstance =
  (choose: Choose, open: Target): Target =>
  (payload, opener) =>
    (instanceOrNone(payload.instance) ? inInstance(choose, open) : open)(payload, opener);

const inNews: Choose = (actions, instance) => actions.setNewsInstance(instance);
export const inCoffeeshop: Choose = (actions, instance) => actions.setCoffeeshopInstance(instance);

export const inOffers: Choose = (actions, instance) => actions.setWorkOffersInstance(instance);

/** What leads to the offers, on the board that is chosen. */
export const offers = {
  workoffers: opens(R.WORKOFFERS),
  'workoffers.detail': itemOr(
    R.WORKOFFERS,
    ({ id, comment }, { back = backToFirst(R.WORKOFFERS) }) =>
      navigateTo(R.WORKOFFERS_DETAIL, { id, comment, ...back }),
    'Clasificados',
    'Este clasificado ya no se encuentra disponible',
  ),
} satisfies Record<string, Target>;

export const inMailshots: Choose = (actions, instance) => actions.setMailshotsInstance(instance);

/** A circular or a folder; a payload can name its item in other ways than by a number. */
const inMailshotList = (open: (id: Id, back: WayBack) => void): Target => {
  const openItem = itemOr(R.MAILSHOTS, ({ id }, { back = backToFirst(R.MAILSHOTS) }) =>
    open(id, back),
  );
  return ({ id, ...payload }, opener) =>
    openItem({ ...payload, id: isNumber(id) ? id : undefined }, opener);
};

export const mailshotFolder = inMailshotList((id, back) =>
  navigateTo(R.MAILSHOTS_FOLDER_DETAIL, { id, ...back }),
);

/** What opens by the key that the school's server gives it. */
export const targets = {
  'message.chat': ({ id, title, user_receiver }, { actions }) => {
    renewList(R.MESSAGES, id);
    navigateTo(R.MESSAGES_CHAT, { message: { id, title, user_receiver } });
    if (isPresent(id)) void actions.getMessagesResponse(id);
  },
  'transport.parent.notices': opens(R.TRANSPORT),
  'transport.admin.routes': itemOr(R.TRANSPORT_ADMIN, ({ id, title }, { back }) =>
    navigateTo(R.TRANSPORT_ADMIN_STUDENTS, { route: { id, name: title }, ...back }),
  ),
  'permissions.parent': opens(R.STUDENT_PERMISSION_PARENT),
  'permissions.admin': opens(R.STUDENT_PERMISSION_ADMIN),
  'permissions.admin.group': ({ id, title, grade }) =>
    navigateTo(R.STUDENT_PERMISSION_ADMIN_PERMISSIONS, {
      group: { id, name: title, grade: { name: grade } },
    }),
  news: inInstance(inNews, opens(R.NEWS)),
  'news.detail': inInstance(
    inNews,
    itemOr(
      R.NEWS,
      ({ id, comment }, { back = backToFirst(R.NEWS) }) =>
        navigateTo(R.NEWS_DETAIL, { new_id: id, comment, ...back }),
      'Noticias',
      'Esta noticia ya no se encuentra disponible',
    ),
  ),
  workoffers: inNamedInstance(inOffers, offers.workoffers),
  'workoffers.detail': inNamedInstance(inOffers, offers['workoffers.detail']),
  events: opens(R.EVENTS),
  'events.detail': itemOr(R.EVENTS, ({ id, comment }, { back = backToFirst(R.EVENTS) }) =>
    navigateTo(R.EVENTS_DETAIL, { event_id: id, comment, ...back }),
  ),
  gallery: opens(R.GALLERY),
  'gallery.album': itemOr(
    R.GALLERY,
    ({ id, comment }, { back = backToFirst(R.GALLERY) }) =>
      navigateTo(R.GALLERY_ALBUM_INTERNAL, { id, comment, ...back }),
    'Galerías',
    'Esta galería ya no se encuentra disponible',
  ),
  mailshot: inMailshotList((id, back) => navigateTo(R.MAILSHOTS_DETAIL, { id, ...back })),
  polls: itemOr(
    R.POLLS,
    ({ id }, { actions, back }) => {
      actions.pollsSelected(id);
      navigateTo(R.POLLS_DETAIL, { poll_id: id, ...back });
    },
    'Encuestas',
    'Esta encuesta ya no se encuentra disponible',
  ),
  url: ({ url = '' }) => void openLink(url),
  coffeeshops: inInstance(inCoffeeshop, opens(R.COFFEESHOPS)),
  'coffeeshops.detail': inInstance(
    inCoffeeshop,
    itemOr(
      R.COFFEESHOPS,
      ({ id, comment }, { back = backToFirst(R.COFFEESHOPS) }) =>
        navigateTo(R.COFFEESHOPS_DETAIL, { id, comment, ...back }),
      'Cafeterías',
      'Esta cafetería ya no se encuentra disponible',
    ),
  ),
  yearbook: itemOr(
    R.YEARBOOK,
    ({ id: named }, { actions, back }) => {
      const id = Number.parseInt(String(named), 10);
      actions.yearbookSelected(id);
      navigateTo(R.YEARBOOK_DETAIL, { id, ...back });
    },
    'Anuarios',
    'Este anuario ya no se encuentra disponible',
  ),
  'awards.detail': ({ id, id_student }, { actions, back }) => {
    const isParent = actions.userHasPermission(AppConstants.PERMISSIONS_GLOBAL.can_be_parent);
    if (isParent && isPresent(id) && isPresent(id_student)) {
      actions.awardsOpenSelected(id_student);
      actions.selectedProfilePublic(id_student);
      return navigateTo(R.PROFILE_DETAIL, { user_id: id_student, ...back });
    }
    actions.awardsOpenSelected(id);
    actions.activeTabAward(true);
    openList(R.PROFILE);
  },
  // Only who confirms the password chooses the complaint: one that is open would show it before.
  'complaint.detail': ({ id }) => navigateTo(R.COMPLAINTS_VALIDATE, { complaint_id: id }),
  'daily_reports.detail': ({ id }) => navigateTo(R.DAILY_REPORTS_SHOW_REPORT, { report_id: id }),
  'chats.detail': ({ group_id }, { back }) =>
    navigateTo(R.CHATS_DETAIL, { group_id, show_fake_message: true, ...back }),
  Reports_SGSST: ({ id }, { back = backTo(R.REPORTS_SGSST_MY_REQUEST) }) => {
    renewList(R.REPORTS_SGSST_MY_REQUEST, id);
    navigateTo(R.REPORTS_SGSST_DETAIL_MY_REQUEST, { pk: id, ...back });
  },
} satisfies Record<string, Target>;

/** A photo or video, over its album. */
export const albumMedia: Target = (payload, opener) => {
  const { id, album_id, comment } = payload;
  if (!isPresent(album_id)) return targets['gallery.album']({}, opener);
  navigateTo(R.GALLERY_ALBUM_INTERNAL, {
    id: album_id,
    media_id: id,
    ...(isPresent(comment) && { comment_media: comment }),
  });
};

/** What the payload's key opens, by the given table; nothing for an unknown key. */
export const targetOf = <Found>(table: Record<string, Found>, { route }: Payload) =>
  route && Object.hasOwn(table, route) ? table[route] : undefined;
