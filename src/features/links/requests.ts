import type { ReceiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import { confirmation, itemOf, pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { request } from '@/core/server/request';
import type { Session } from '@/core/session/slice';

/** An address of the web that the school recommends. */
export interface LinkRecord {
  id: Id;
  name?: string;
  link?: string;
  description?: string;
  /** The page opens outside the app. */
  open_link_app?: boolean;
}

/** A link as its author has written it. */
export interface LinkForm extends Omit<ReceiversForm, 'groups'> {
  name: string;
  link: string;
  description: string;
}

const linksAt =
  (end: string) =>
  ({ headquarter }: Session) =>
    `${APIRoutes.HEADQUARTERS}${headquarter}/links/${end}`;

export const getLinks = request('LINKS', (page: number, search: string, signal?: AbortSignal) => ({
  get: linksAt(`?page=${page}${search && `&search_text=${encodeURIComponent(search)}`}`),
  timed: true,
  take: pageOf<LinkRecord>,
  latest: true,
  signal,
}));

export const postLinks = request('LINKS_CREATE', (form: LinkForm, signal?: AbortSignal) => ({
  post: linksAt(''),
  changes: RouteNames.LINKS,
  json: form,
  timed: true,
  take: itemOf<LinkRecord>,
  signal,
}));

export const putLinks = request('LINKS_UPDATE', (id: Id, form: LinkForm, signal?: AbortSignal) => ({
  put: linksAt(`${id}/`),
  changes: RouteNames.LINKS,
  json: form,
  timed: true,
  take: itemOf<LinkRecord>,
  signal,
}));

export const deleteLinks = request('LINKS_DELETE', (id: Id) => ({
  delete: linksAt(`${id}/`),
  changes: RouteNames.LINKS,
  json: {},
  // Some schools' servers answer with what they have deleted, or with an empty record.
  take: confirmation,
  context: { id },
}));
