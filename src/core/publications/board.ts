import type { Id, PageEnvelope } from '../server/http';
import type { SuccessAction } from '../server/request';
import { sameInstance } from '../session/instances';
import type { ModuleInstance } from '../session/types';
import { emptyList, type PagedList, sameId, withNewer, withPage } from '../store/lists';

import type { SearchedPlace } from './types';

interface WithPlace {
  location_selected: SearchedPlace;
}

export interface Board<Item> extends PagedList<Item>, WithPlace {}

export const noPlace: WithPlace = { location_selected: { search: '', data: {} } };

export const emptyBoard: Board<never> = { ...emptyList, ...noPlace };

export const pageLoaded = <Item, State extends PagedList<Item>>(
  state: State,
  { data }: SuccessAction<PageEnvelope<Item>>,
) => withPage(state, data.data);

export const itemCreated = <Item, State extends PagedList<Item>>(
  state: State,
  { data }: SuccessAction<Item>,
): State => ({ ...state, data: [data.data, ...state.data] });

export const itemUpdated = <Item extends { id: Id }, State extends PagedList<Item>>(
  state: State,
  { data }: SuccessAction<Item>,
): State => ({ ...state, data: withNewer(state.data, data.data) });

/** A deletion is answered without a word about the item: the action names it. */
export const itemDeleted = <Item extends { id: Id }, State extends PagedList<Item>>(
  state: State,
  { id }: { id: Id },
): State => ({ ...state, data: state.data.filter((item) => !sameId(item.id, id)) });

export const placeChosen = <State extends WithPlace>(
  state: State,
  { selected, search }: { selected: SearchedPlace['data']; search: string },
): State => ({ ...state, location_selected: { search, data: selected } });

/** The items of a module that exists several times. */
export interface InstanceBoard {
  /** The instance that the items belong to. */
  instance: ModuleInstance;
  /** How often a menu has opened the module: each time its screens begin anew. */
  openings: number;
}

/** `initial` is the slice without any items; another instance begins with that. */
export const instanceChosen =
  <State extends InstanceBoard>(initial: State) =>
  (state: State, { value }: { value: ModuleInstance }): State =>
    sameInstance(value, state.instance)
      ? state
      : { ...initial, openings: state.openings, instance: value };
