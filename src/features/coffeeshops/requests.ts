import { RouteNames } from '@/core/navigation/routeNames';
import {
  audienceParts,
  documentPart,
  pickedPart,
  publicationOf,
  publicationsOf,
  receiverParts,
  sharingParts,
} from '@/core/publications/requests';
import type { Author, FormMedia, PublicationItem, PublishOptions } from '@/core/publications/types';
import { APIRoutes } from '@/core/server/config';
import type { FormParts, Id, PageEnvelope } from '@/core/server/http';
import { type Outcome, request } from '@/core/server/request';
import type { ModuleInstance } from '@/core/session/types';
import type { Step } from '@/core/store/store';
import type { LocalFile } from '@/platform/upload';

const { COFFEESHOPS } = APIRoutes;

/** What a coffee shop serves over some days. */
export interface Coffeeshop extends PublicationItem {
  /** The first day, as "YYYY-MM-DD". */
  date?: string;
  /** The last day. */
  date_end?: string;
  image?: string | null;
  document?: string | null;
  phone?: string | null;
  whatsapp?: string | null;
  /** The text with which a WhatsApp chat begins. */
  msg_whatsapp?: string | null;
  url_coffeshop?: string | null;
  /** Marks the menu's days in the calendar. */
  color?: string | null;
  created_by?: Author;
}

interface BoardQuestion {
  page: number;
  instance: ModuleInstance;
}

const instanceQuery = (instance: ModuleInstance) =>
  instance ? `coffeeshop_instance=${instance}&` : '';

/** A page of one board, as its list shows it. */
export const getCoffeeshopsBoard = request('COFFEESHOPS', ({ page, instance }: BoardQuestion) => ({
  get: `${COFFEESHOPS}?${instanceQuery(instance)}paginated=true&page=${page}`,
  timed: true,
  take: publicationsOf<Coffeeshop>,
  latest: true,
}));

const getPage = request(
  'COFFEESHOPS',
  (instance: ModuleInstance, paginated: boolean, page: number) => ({
    get: `${COFFEESHOPS}?${instanceQuery(instance)}${paginated ? 'paginated=true&' : ''}page=${page}`,
    take: publicationsOf<Coffeeshop>,
  }),
);

/** A page of the board that the user chose last. */
export const getCoffeeshops =
  (paginated = false, page = 1): Step<Promise<Outcome<PageEnvelope<Coffeeshop>>>> =>
  (dispatch, getState) =>
    dispatch(getPage(getState().user.coffeeshop_instance, paginated, page));

export const getCoffeeshopsDetail = request('COFFEESHOPS_DETAIL', (id: Id) => ({
  get: `${COFFEESHOPS}${id}/`,
  take: publicationOf<Coffeeshop>,
  latest: true,
}));

/** What can be edited of a menu. */
export interface CoffeeshopContent extends Pick<PublishOptions, 'published' | 'publication_date'> {
  date: string;
  date_end: string;
  title: string;
  snack: string;
  lunch: string;
  description: string;
  body: string;
  image: FormMedia | null;
  image_add: boolean;
  document: LocalFile | null;
  document_add: boolean;
}

/** A new menu as its author has written it. */
export type CoffeeshopRecord = CoffeeshopContent & PublishOptions;

const textParts = (form: CoffeeshopContent): FormParts => [
  ['date', form.date],
  ['date_end', form.date_end],
  ['title', form.title],
  ['snack', form.snack],
  ['lunch', form.lunch],
  ['description', form.description],
  ['body', form.body],
  ['published', form.published],
];

const fileParts = (form: CoffeeshopContent): FormParts => [
  ...pickedPart('image', form.image, form.image_add),
  ...documentPart(form.document, form.document_add),
];

export const postCoffeeshopsCreate = request(
  'COFFEESHOPS_NEW',
  (form: CoffeeshopRecord, coffeeshop_instance: ModuleInstance, signal?: AbortSignal) => ({
    post: COFFEESHOPS,
    changes: RouteNames.COFFEESHOPS,
    signal,
    form: [
      ...receiverParts(form.receivers),
      ...textParts(form),
      ...sharingParts(form),
      ['publication_date', form.publication_date],
      ...audienceParts(form),
      ['coffeeshop_instance', String(coffeeshop_instance)],
      ...fileParts(form),
    ],
    take: publicationOf<Coffeeshop>,
  }),
);

/** Leaves the menu's audience, its board and where it is shared as they are. */
export const putCoffeeshopsEdit = request(
  'COFFEESHOPS_UPDATE',
  (id: Id, form: CoffeeshopContent, signal?: AbortSignal) => ({
    put: `${COFFEESHOPS}${id}/`,
    changes: RouteNames.COFFEESHOPS,
    signal,
    form: [...textParts(form), ['publication_date', form.publication_date], ...fileParts(form)],
    take: publicationOf<Coffeeshop>,
  }),
);
