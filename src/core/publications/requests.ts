import type { LocalFile } from '@/platform/upload';

import type { ReceiversForm } from '../audience';
import { flagOf, idOf, itemOf, listOf, pageOf, recordWith } from '../server/answers';
import { APIRoutes } from '../server/config';
import { fileName, uploadOf } from '../server/files';
import type { FormParts, Id } from '../server/http';
import { isUnsure, lookUp, type Outcome, request, success } from '../server/request';
import type { Operation } from '../store/actionTypes';
import type { Step } from '../store/store';

import type { Mark } from './marks';
import type { FormMedia, Outlets, PublicationItem } from './types';

const { NEWS, SOCIAL_INTERACTION } = APIRoutes;

export interface NewsCategory {
  id: Id;
  name: string;
}

export const getNewsCategories = request('NEWS_CATEGORIES', () => ({
  get: `${NEWS}category/`,
  take: listOf<NewsCategory>,
}));

/** The server can write an empty text for what an item does not have. */
const withoutGaps = <Item extends object>(item: Item) =>
  Object.fromEntries(
    Object.entries(item).filter(([, value]) => value !== undefined && value !== ''),
  ) as Item;

export const publicationOf = <Item extends PublicationItem>(answer: unknown) => {
  const item = itemOf<Item>(answer);
  return item && withoutGaps(item);
};

export const publicationsOf = <Item extends PublicationItem>(answer: unknown) => {
  const page = pageOf<Item>(answer);
  return page && { ...page, results: page.results.map(withoutGaps) };
};

/**
 * Likes an item, or takes the like back; `named` is where question and answer name the item. `liked`
 * is what the user wants, for an item of which the store can hold older copies.
 */
export function likeRequest(operation: Operation, path: string, named: string) {
  const send = request(operation, (id: Id, liked?: boolean) => ({
    post: `${path}${id}/like/`,
    json: { [named]: id },
    take: recordWith<Record<string, Id>>({ [named]: idOf }),
    context: { liked },
  }));
  return (id: Id, wanted?: boolean): Step<Promise<Outcome<Record<string, Id>>>> =>
    async (dispatch) => {
      const answer = await dispatch(send(id, wanted));
      if (!isUnsure(answer)) return answer;
      // The next press would do the contrary of what the heart shows, if it did not show what is there.
      const { data } = await dispatch(lookUp(`${path}${id}/`, { take: itemOf<PublicationItem> }));
      const liked = Boolean(data?.liked);
      if (data)
        dispatch({ type: `${operation}_REQUEST_SUCCESS`, data: success({ [named]: id }), liked });
      return answer;
    };
}

/**
 * Sets or removes a mark of the user's on an item; the answer tells which of the two it was. `usual`
 * is what the server calls the items, unless the call names others.
 */
export const interactionRequest = (operation: Operation, usual: string) =>
  request(operation, (receiver_id: Id, interaction: Mark = 'LIKE', receiver = usual) => ({
    post: SOCIAL_INTERACTION,
    form: [
      ['interaction', interaction],
      ['receiver', receiver],
      ['receiver_id', receiver_id],
    ],
    take: recordWith<{ value: boolean }>({ value: flagOf }),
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

export const sharingParts = (form: Outlets): FormParts => [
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
