import type { LocalFile } from '@/platform/upload';

import type { ReceiversForm } from '../audience';
import { flagOf, idOf, itemOf, listOf, pageOf, recordWith } from '../server/answers';
import { APIRoutes } from '../server/config';
import { fileName, uploadOf } from '../server/files';
import type { FormParts, Id } from '../server/http';
import { isUnsure, lookUp, type Outcome, request, success } from '../server/request';
import type { Operation } from '../store/actionTypes';
import { sameId } from '../store/lists';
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

/** What the school says of a like: the item itself does, or else the list of those who like it. */
const likedBy = (me: unknown) => (answer: unknown) => {
  const likers = listOf<{ user?: { id?: Id } | null }>(answer)?.map(({ user }) => user?.id);
  if (likers?.some((one) => sameId(one, me))) return true;
  if (likers) return likers.includes(undefined) ? undefined : false;
  const { liked } = itemOf<PublicationItem>(answer) ?? {};
  return liked === undefined ? undefined : Boolean(liked);
};

/**
 * Likes an item, or takes the like back; `named` is where question and answer name the item, and `at`
 * says of a like what the school has. Each request does the contrary of the former one: after one whose
 * answer was lost the school is asked first, and nothing is sent where it has what the user wants.
 */
export function likeRequest(
  operation: Operation,
  path: string,
  named: string,
  at = (id: Id) => `${path}${id}/`,
) {
  const [underway, lost] = [new Set<string>(), new Set<string>()];
  const send = request(operation, (id: Id, liked: boolean) => ({
    post: `${path}${id}/like/`,
    json: { [named]: id },
    take: recordWith<Record<string, Id>>({ [named]: idOf }),
    context: { liked },
  }));
  return (id: Id, wanted: boolean): Step<Promise<Outcome<Record<string, Id>>>> =>
    async (dispatch, getState) => {
      const key = `${getState().user.token} ${id}`;
      const done = success({ [named]: id });
      const isDone = async () => {
        if (!lost.has(key)) return false;
        const take = likedBy(getState().user.profile.id);
        const { data: liked } = await dispatch(lookUp(at(id), { take }));
        if (liked === undefined) return false;
        lost.delete(key);
        // All copies of the item show what the school has.
        dispatch({ type: `${operation}_REQUEST_SUCCESS`, data: done, liked });
        return liked === wanted;
      };
      // Until the heart follows, another press means the same.
      if (underway.has(key)) return { status: 'late' };
      underway.add(key);
      let answer: Outcome<Record<string, Id>> = done;
      if (!(await isDone())) {
        answer = await dispatch(send(id, wanted));
        if (isUnsure(answer)) lost.add(key);
        else lost.delete(key);
        if (await isDone()) answer = done;
      }
      underway.delete(key);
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
