import type { InteractionParams } from '../notifications/requests';
import type { Id } from '../server/http';
import type { SuccessAction } from '../server/request';
import { withItem } from '../store/lists';

import type { PublicationItem } from './types';

type Marks = Pick<PublicationItem, 'viewed' | 'liked' | 'highlighted'>;

/** Changes an item wherever a slice holds it, such as in its list and as the one that is open. */
export type ChangeItem<State> = (
  state: State,
  id: unknown,
  change: Marks | ((item: Marks) => Marks),
) => State;

/** For a slice that holds its items only in its list. */
export const changeListed = <State extends { data: (Marks & { id: Id })[] }>(
  state: State,
  id: unknown,
  change: Marks | ((item: Marks) => Marks),
): State => ({ ...state, data: withItem(state.data, id, change) });

const MARKS = { LIKE: 'liked', HIGHLIGHTED: 'highlighted', VIEWED: 'viewed' } as const;

export type Mark = keyof typeof MARKS;

interface Interacted extends SuccessAction<{ value: boolean }> {
  params: { interaction: Mark; receiver: string; receiver_id: Id };
}

/** For items whose likes and views come by the same way as the bookmarks. */
export const marked =
  <State>(receiver: string, changeItem: ChangeItem<State>) =>
  (state: State, { data, params }: Interacted) =>
    params.receiver === receiver
      ? changeItem(state, params.receiver_id, { [MARKS[params.interaction]]: data.data.value })
      : state;

export const bookmarked =
  <State>(receiver: string, changeItem: ChangeItem<State>) =>
  (state: State, { data, params }: Interacted) =>
    params.receiver === receiver && params.interaction === 'HIGHLIGHTED'
      ? changeItem(state, params.receiver_id, { highlighted: data.data.value })
      : state;

/** `answered` is where the answer names the item; `liked` is whether the user likes it since. */
export const likeMarked =
  <State>(answered: string, changeItem: ChangeItem<State>) =>
  (state: State, { data, liked }: SuccessAction<Record<string, unknown>, { liked: boolean }>) =>
    changeItem(state, data.data[answered], { liked });

interface Seen extends SuccessAction<{ data: { value: boolean } }> {
  params: InteractionParams;
}

/** A menu that was viewed carries the menu item's id, which may be that of a publication too. */
export const seen =
  <State>(receiver: string, changeItem: ChangeItem<State>) =>
  (state: State, { data, params }: Seen) =>
    params.receiver === receiver && params.interaction === 'VIEWED'
      ? changeItem(state, params.receiver_id, { viewed: data.data.data.value })
      : state;
