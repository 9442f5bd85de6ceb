import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Payload } from '@/core/navigation/targets';
import type { NotificationRecord } from '@/core/notifications/requests';
import { dataOf, itemOf, listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp, request, when } from '@/core/server/request';
import type { ModuleInstance } from '@/core/session/types';
import { serializeToGetParams } from '@/core/text';
import type { LocalFile } from '@/platform/upload';

const { NOTIFICATIONS } = APIRoutes;

interface Sender {
  id?: Id;
  username?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
}

/** What the notification opens; one that leads to a social network has its name. */
export type TargetRecord = Payload & { name?: string };

/** A notification in full. */
export interface OpenNotification extends NotificationRecord {
  /** When it was sent; the server leaves out one of the two. */
  date?: string | null;
  created_date?: string | null;
  created_by?: Id | { id: Id };
  created_by_info?: Sender | null;
  /** An attachment, and its kind, such as "PDF". */
  file?: string | null;
  extension?: string | null;
  extra_parameters?: TargetRecord | null;
  /** The sender can be answered by chat. */
  validate_send_message?: boolean;
}

export const getNotification = (id: Id) =>
  lookUp(`${NOTIFICATIONS}${id}/`, { as: 'user', take: itemOf<OpenNotification> });

/** A notification as its author has written it; the target that it opens is a JSON text. */
export interface NotificationForm extends ReceiversForm {
  /** Empty when it is scheduled. */
  publication_date: string;
  /** The moments at which it is sent, each time anew; none when it is sent at once. */
  publication_dates: string[];
  title: string;
  body: string;
  /** Empty for the usual one. */
  sound: string;
  extra_parameters: string;
  extra_parameters_json: boolean;
  all_destiners: boolean;
  /** The receivers may answer by chat. */
  send_message_check: boolean;
  file?: LocalFile;
}

export const postNotificationsCreate = request(
  'NOTIFICATIONS_CREATE',
  (form: NotificationForm, signal?: AbortSignal) => ({
    post: NOTIFICATIONS,
    changes: RouteNames.NOTIFICATIONS,
    signal,
    form: [
      ['globals', form.globals],
      ...form.receivers.map((user) => ['receivers', user] as const),
      ['publication_date', form.publication_date],
      ...form.publication_dates.map((date) => ['publication_dates', date] as const),
      ['title', form.title],
      ['body', form.body],
      ['sound', form.sound],
      ['groups', form.groups],
      ['routes', form.routes_transport],
      ['groups_free_asociation', form.groups_free_asociation],
      ['extra_parameters', form.extra_parameters],
      ['extra_parameters_json', form.extra_parameters_json],
      ['all_destiners', form.all_destiners],
      ['validate_send_message', form.send_message_check],
      ...when(form.file, ['file', form.file]),
    ],
    timed: true,
  }),
);

/** A value that a target needs beside its route. */
export interface NotificationTargetField {
  key: string;
  label: string;
  placeholder?: string;
  type?: string;
  value?: string;
}

/** Something that a notification can open. */
export interface NotificationTarget {
  name: string;
  route: string;
  instance?: ModuleInstance;
  /** The kind of content of which one item is chosen; "None" when there is nothing to choose. */
  content_type_name?: string | null;
  /** 0 for a screen of the app; any other number stands for a page of a social network. */
  social_link: number;
  data_aditional?: NotificationTargetField[];
  /** Where the addresses of that network begin. */
  url?: string | null;
}

export const getNotificationRoutes = (signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}routes/`, { take: dataOf(listOf<NotificationTarget>), signal });

export interface TargetContent {
  pk: Id;
  name: string;
}

interface ContentQuery {
  word: string;
  content_type: string;
  route: string;
  instance: Id;
}

export const getNotificationRoutesSearch = (query: ContentQuery, signal?: AbortSignal) =>
  lookUp(`${NOTIFICATIONS}routes/search/?${serializeToGetParams({ ...query })}`, {
    take: dataOf(listOf<TargetContent>),
    signal,
  });
