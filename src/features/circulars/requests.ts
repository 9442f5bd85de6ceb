import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import { audienceParts, documentPart, receiverParts } from '@/core/publications/requests';
import { itemOf, pageOf, type Take } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id, PageEnvelope } from '@/core/server/http';
import { lookUp, request, when } from '@/core/server/request';
import type { ModuleInstance, UserProfile } from '@/core/session/types';
import type { LocalFile } from '@/platform/upload';

const { MAILSHOTS, MAILSHOTS_FOLDER_V2, MAILSHOTS_FOLDER_V3, MAILSHOTS_SHARE } = APIRoutes;

/** A circular as the lists hold it. */
export interface Mailshot {
  id: Id;
  title?: string;
  /** An HTML fragment. */
  body?: string;
  date?: string | null;
  created_date?: string;
  created_by?: { id: Id };
  viewed?: boolean;
  highlighted?: boolean;
  /** Its address outside the app. */
  url?: string | null;
  /** The path or the address of its only attachment. */
  document?: string | null;
  /** The folder in which it lies. */
  folder_note?: Id | null;
}

/** The groups that receive a circular, as its form sent them. */
type MailshotAudience = Omit<ReceiversForm, 'receivers'>;

/** A circular in full; the server leaves out what it does not know. */
export interface OpenMailshot extends Omit<Mailshot, 'viewed'>, Partial<MailshotAudience> {
  /** Who has opened it, and the last three of them. */
  viewed?: unknown[];
  viewed_last_3?: { name: string }[];
  /** Who has confirmed that he has read it. */
  read?: { id: Id }[];
  read_last_3?: { name: string }[];
  /** Its receivers are asked to confirm. */
  mark_as_read?: boolean;
  /** The attachment may be saved. */
  download_pdf?: boolean;
}

/** A folder of circulars, which can hold others. */
export interface MailshotFolder {
  id: Id;
  name: string;
  count_folder: number;
  count_circulars?: number;
  created_by?: { id: Id };
  parent_folder?: unknown[];
}

/** A page that was asked for; the answer need not say which one it is. */
const pageAsked =
  <Item extends object>(page: number): Take<PageEnvelope<Item>> =>
  (answer) => {
    const found = pageOf<Item>(answer);
    return found && { ...found, pageCurrent: page };
  };

/** `instance` is the circulars module that the user is in; none is the school's only one. */
interface ListQuestion {
  page: number;
  search?: string;
  instance?: ModuleInstance;
}

const inInstance = (instance: ModuleInstance = null) =>
  instance === null ? '' : `&mailshot_instance=${instance}`;

const searched = ({ search, instance }: ListQuestion) =>
  (search === undefined ? '' : `&search=${encodeURIComponent(search)}`) + inInstance(instance);

/** The circulars of a module, or those that lie in one of its folders. */
export const getMailshots = request(
  'MAILSHOTS',
  (question: ListQuestion & { folder?: Id }, signal?: AbortSignal) => {
    const { page, folder, instance } = question;
    const narrowed =
      folder === undefined
        ? `${searched(question)}&paginated=true`
        : `&paginated=true&id=${folder}${inInstance(instance)}`;
    return {
      get: `${MAILSHOTS}?page=${page}${narrowed}`,
      take: pageAsked<Mailshot>(page),
      context: { folder },
      signal,
    };
  },
);

/** The folders that lie in no other one; without an instance and a search those of every module. */
export const getMailshotFolders = (question: ListQuestion, signal?: AbortSignal) =>
  lookUp(`${MAILSHOTS_FOLDER_V2}?page=${question.page}${searched(question)}`, {
    take: pageAsked<MailshotFolder>(question.page),
    signal,
  });

/** The folders that lie in another one. */
export const getSubfolders = (
  { page, folder }: { page: number; folder: Id },
  signal?: AbortSignal,
) =>
  lookUp(`${MAILSHOTS_FOLDER_V3}?page=${page}&paginated=true&id=${folder}`, {
    take: pageAsked<MailshotFolder>(page),
    signal,
  });

export const getMailshotFolder = (id: Id) =>
  lookUp(`${MAILSHOTS_FOLDER_V2}${id}/`, { as: 'user', take: itemOf<MailshotFolder> });

/** A folder as its author has written it. */
export interface FolderForm extends ReceiversForm {
  name: string;
  /** "YYYY-MM-DD HH:mm". */
  publication_date: string;
  mailshot_instance: ModuleInstance;
}

/** With the id of a folder the new one lies in it. */
export const postMailshotFolder = (
  { name, publication_date, mailshot_instance, ...form }: FolderForm,
  folder?: Id,
  signal?: AbortSignal,
) =>
  lookUp(MAILSHOTS_FOLDER_V2 + (folder === undefined ? '' : `?folder=${folder}`), {
    form: [
      ['name', name],
      ...receiverParts(form.receivers),
      ['description', ''],
      ['location', ''],
      ['publication_date', publication_date],
      ['published', true],
      ['globals_receiver', form.globals],
      ['groups', form.groups],
      ['routes_receiver', form.routes_transport],
      ['groups_free_asociation_receiver', form.groups_free_asociation],
      ...when(mailshot_instance, ['mailshot_instance', mailshot_instance]),
    ],
    changes: RouteNames.MAILSHOTS,
    signal,
  });

/** Files a circular. */
export const addToFolder = (folder: Id, mailshot: Id, signal?: AbortSignal) =>
  lookUp(`${MAILSHOTS_SHARE}added_folder_to_note/?folder=${folder}&note=${mailshot}`, {
    json: {},
    changes: RouteNames.MAILSHOTS,
    signal,
  });

export const getMailshotsDetail = (id: Id) =>
  lookUp(`${MAILSHOTS}${id}/`, { take: itemOf<OpenMailshot> });

/** Somebody who has opened a circular, or has confirmed that he has read it. */
export interface Receipt {
  interactor: Pick<UserProfile, 'first_name' | 'last_name' | 'username'> & {
    profile?: { avatar?: string | null; occupation?: string | null };
  };
}

export const getMailshotReceipts = (
  { id, type, page }: { id: Id; type: 'viewed' | 'read'; page: number },
  signal?: AbortSignal,
) =>
  lookUp(`${MAILSHOTS_SHARE}${type}/${id}/?page=${page}`, {
    as: 'user',
    take: pageAsked<Receipt>(page),
    signal,
  });

interface MailshotTexts {
  title: string;
  body: string;
  /** "YYYY-MM-DD HH:mm". */
  date: string;
}

const textParts = ({ title, body, date }: MailshotTexts) =>
  [
    ['title', title],
    ['body', body],
    ['date', date],
  ] as const;

/** A circular as its author has written it. */
export interface MailshotForm extends MailshotTexts, MailshotAudience {
  /** The folder that receives it. */
  folder_note?: Id;
  document: LocalFile | null;
  mailshot_instance: ModuleInstance;
}

export const postMailshotsNew = request(
  'MAILSHOTS_NEW',
  (form: MailshotForm, signal?: AbortSignal) => ({
    post: MAILSHOTS,
    changes: RouteNames.MAILSHOTS,
    signal,
    form: [
      ...textParts(form),
      ['folder_note', form.folder_note],
      ...documentPart(form.document, true),
      ...audienceParts(form),
      ...when(form.mailshot_instance, ['mailshot_instance', form.mailshot_instance]),
    ],
    take: itemOf<Mailshot>,
  }),
);

/** Leaves the audience as it is where the circular came without it. */
export const putMailshotsUpdate = request(
  'MAILSHOTS_UPDATE',
  (id: Id, form: MailshotTexts & Partial<MailshotAudience>, signal?: AbortSignal) => ({
    put: `${MAILSHOTS}${id}/`,
    changes: RouteNames.MAILSHOTS,
    signal,
    form: [
      ...textParts(form),
      ...audienceParts(form as MailshotAudience).filter(([, held]) => typeof held === 'string'),
    ],
    take: itemOf<Mailshot>,
  }),
);

export const deleteMailshots = request('MAILSHOTS_DELETE', (mailshots: Id[]) => ({
  delete: MAILSHOTS,
  changes: RouteNames.MAILSHOTS,
  json: { notes: mailshots },
  context: { mailshots },
}));
