/*
 * Builds the requests for the board of work offers and turns the form of an offer into the parts
 * that are sent. Reading goes through a list and a detail request. Writing goes through a POST or
 * a PUT that share the same groups of parts, so a field added to a group reaches both. The slice
 * answers to the success of all four requests, which is how their results get into the store.
 */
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
import type { FormParts, Id } from '@/core/server/http';
import { request, when } from '@/core/server/request';
import { instanceOrNone } from '@/core/session/instances';
import type { ModuleInstance } from '@/core/session/types';
import { ActionTypes } from '@/core/store/actionTypes';
import type { LocalFile } from '@/platform/upload';

const { WORKOFFERS } = APIRoutes;

export interface WorkOffer extends PublicationItem {
  tags?: string[];
  category_id?: Id | null;
  cover_image?: string | null;
  /** A smaller picture for the card. */
  thumbnail?: string | null;
  created_by?: Author;
  /** Who answers messages about the offer, when it is not the author. */
  user_receiving_message?: { pk: Id; first_name?: string; last_name?: string } | null;
  /** 0 waits for its review, 2 was rejected. */
  status?: number;
  /**
   * Gallery pictures, apart from cover_image and thumbnail. They are sent by the requests in
   * pictures.ts and not with the form below.
   */
  media?: { id: Id; file: string }[];
  document?: string | null;
  /** Was written with the app, which can then edit it. */
  update_app?: boolean;
}

/** A page of the board; without an instance, of the school's default one. */
export const getWorkOffers = request(
  'WORKOFFERS',
  (page: number = 1, search: string = '', instance: ModuleInstance = null) => ({
    get:
      `${WORKOFFERS}?page=${page}` +
      (search && `&search_text=${encodeURIComponent(search)}`) +
      (instance === null ? '' : `&work_offer_instance=${instance}`),
    take: publicationsOf<WorkOffer>,
    latest: true,
  }),
);

export const getWorkOffersDetail = request('WORKOFFERS_DETAIL', (id: Id, signal?: AbortSignal) => ({
  get: `${WORKOFFERS}${id}/`,
  signal,
  take: publicationOf<WorkOffer>,
  latest: true,
}));

export const workoffersSelected = (workoffer_id: Id) => ({
  type: ActionTypes.WORKOFFERS_SELECTED,
  workoffer_id,
});

/** An offer as its author has written it. */
export interface WorkOfferRecord extends PublishOptions {
  title: string;
  tags: string[];
  description: string;
  body: string;
  category_id: Id | null;
  cover_image: FormMedia | null;
  cover_image_add: boolean;
  thumbnail: FormMedia | null;
  thumbnail_add: boolean;
  document: LocalFile | null;
  document_add: boolean;
  /**
   * Not asked for in the form: the publish screen fills it in from the session just before
   * sending.
   */
  work_offer_instance: ModuleInstance;
}

/**
 * A part is a name with a value, so a list has to become text first: the tags ['a', 'b'] travel as
 * '["a","b"]' under a single name.
 */
const textParts = (form: WorkOfferRecord): FormParts => [
  ...receiverParts(form.receivers),
  ['title', form.title],
  ['tags', JSON.stringify(form.tags)],
  ['description', form.description],
  ['category_id', String(form.category_id)],
  ['publication_date', form.publication_date],
  ['body', form.body],
  ['published', form.published],
  ...sharingParts(form),
];

/**
 * The instance part is spread in only when instanceOrNone lets it through; otherwise the form does
 * not mention an instance.
 */
const boardParts = (form: WorkOfferRecord): FormParts => [
  ...audienceParts(form),
  ...when(instanceOrNone(form.work_offer_instance), [
    'work_offer_instance',
    form.work_offer_instance,
  ]),
];

const fileParts = (form: WorkOfferRecord): FormParts => [
  ...pickedPart('cover_image', form.cover_image, form.cover_image_add),
  ...documentPart(form.document, form.document_add),
  ...pickedPart('thumbnail', form.thumbnail, form.thumbnail_add),
];

/**
 * The detail screen shows 'Editar' only where update_app is set, so both creating and updating
 * send this mark.
 */
const byApp = ['update_app', true] as const;

export const postWorkOffersCreate = request(
  'WORKOFFERS_NEW',
  (form: WorkOfferRecord, signal?: AbortSignal) => ({
    post: WORKOFFERS,
    changes: RouteNames.WORKOFFERS,
    signal,
    form: [...textParts(form), ...boardParts(form), byApp, ...fileParts(form)],
    take: publicationOf<WorkOffer>,
  }),
);

/**
 * Sends the whole form again, not just the fields that changed, since it uses the same groups of
 * parts as the POST.
 */
export const putWorkOffersCreate = request(
  'WORKOFFERS_UPDATE',
  (id: Id, form: WorkOfferRecord, signal?: AbortSignal) => ({
    put: `${WORKOFFERS}${id}/`,
    changes: RouteNames.WORKOFFERS,
    signal,
    form: [...textParts(form), byApp, ...boardParts(form), ...fileParts(form)],
    take: publicationOf<WorkOffer>,
  }),
);
