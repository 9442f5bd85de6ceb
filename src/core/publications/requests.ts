import type { LocalFile } from '@/platform/upload';

import type { ReceiversForm } from '../audience';
import { APIRoutes } from '../server/config';
import { fileName, uploadOf } from '../server/files';
import type { FormParts, Id, PageEnvelope } from '../server/http';
import { request } from '../server/request';
import type { Operation } from '../store/actionTypes';

import type { FormMedia, PublishOptions } from './types';

const { NEWS, SOCIAL_INTERACTION } = APIRoutes;

export interface NewsCategory {
  id: Id;
  name: string;
}

export const getNewsCategories = request('NEWS_CATEGORIES', () => ({
  get: `${NEWS}category/`,
  take: (answer: NewsCategory[]) => answer,
}));

/** The server writes null or an empty text for what an item does not have. */
export const withoutGaps = <Item extends object>(item: Item) =>
  Object.fromEntries(
    Object.entries(item).filter(([, value]) => value !== null && value !== ''),
  ) as Item;

/** An answer without a page is a failed one. */
export const pageOf = <Item extends object>({ data }: { data?: PageEnvelope<Item> }) =>
  data?.results && { ...data, results: data.results.map(withoutGaps) };

/** An answer that names no item is a failed one. */
export const itemOf = <Item extends { id: Id }>(item: Partial<Item>) =>
  item.id == null ? undefined : (withoutGaps(item) as Item);

/** Likes an item, or takes the like back; `named` is where question and answer name the item. */
export const likeRequest = <Named extends string>(
  operation: Operation,
  path: string,
  named: Named,
) =>
  request(operation, (id: Id) => ({
    post: `${path}${id}/like/`,
    json: { [named]: id },
    take: (answer: { [Name in Named]?: Id }) => (answer[named] == null ? undefined : answer),
  }));

/** For news and for classifieds, which the server keeps as news. */
export const likeNews = likeRequest('NEWS_LIKE', NEWS, 'new');

/** Sets or removes a mark of the user's on an item; the answer tells which of the two it was. */
export const interactionRequest = (operation: Operation, receiver: string) =>
  request(operation, (receiver_id: Id, interaction: 'LIKE' | 'HIGHLIGHTED' = 'LIKE') => ({
    post: SOCIAL_INTERACTION,
    form: [
      ['interaction', interaction],
      ['receiver', receiver],
      ['receiver_id', receiver_id],
    ],
    take: (answer: { value: boolean }) => answer,
    context: { params: { interaction, receiver, receiver_id } },
  }));

/** The audience as the forms of the boards carry it. */
export const audienceParts = (form: Omit<ReceiversForm, 'receivers'>): FormParts => [
  ['globals', form.globals],
  ['groups', form.groups],
  ['routes', form.routes_transport],
  ['groups_free_asociation', form.groups_free_asociation],
];

export const receiverParts = (receivers: Id[]): FormParts =>
  receivers.map((user) => ['receiver', user]);

export const sharingParts = (form: PublishOptions): FormParts => [
  ['post_on_facebook', form.post_on_facebook],
  ['post_on_twitter', form.post_on_twitter],
  ['sent_notification', form.sent_notification],
];

/** A picked picture or video, sent only when it is a new one. */
export const pickedPart = (name: string, file: FormMedia | null, added: boolean): FormParts =>
  file && added ? [[name, uploadOf(file.uri)]] : [];

/** A picked document; its address need not end like its name. */
export const documentPart = (document: LocalFile | null, added: boolean): FormParts =>
  document && added ? [['document', { ...document, name: fileName(document.name) }]] : [];
