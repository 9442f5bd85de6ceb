/*
 * Keeps the multiple choices in progress in one list and passes each change on to the feature
 * concerned. A step first updates the list, then reads the entry back and dispatches it with the
 * key as action type.
 */
import type { Id } from '../server/http';

import { ActionTypes } from './actionTypes';
import { buildReducer } from './reducer';
import type { Step } from './store';

/** A multiple choice in progress. Its key is also the action type that hands a copy to a feature. */
interface Selection {
  screen: string;
  selected: Id[];
  selecting: boolean;
}

const find = (selections: Selection[], key: string) =>
  selections.find(({ screen }) => screen === key);

const changed = (
  selections: Selection[],
  key: string,
  change: (now: Selection) => Partial<Selection>,
) => selections.map((entry) => (entry.screen === key ? { ...entry, ...change(entry) } : entry));

/**
 * Gives a new list: 2 toggled in `[1, 2]` leaves `[1]`, and toggled again it comes back at the
 * end.
 */
export const toggled = (ids: Id[], id: Id) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

export const selector = buildReducer<Selection[]>([], {
  // A known key is emptied in place and a new one appended, so no key occurs twice.
  [ActionTypes.SELECTED_CONFIG]: (state, { screen, selecting }: Selection) =>
    find(state, screen)
      ? changed(state, screen, () => ({ selecting, selected: [] }))
      : [...state, { screen, selected: [], selecting }],
  [ActionTypes.SELECTED_SELECTED]: (state, { screen, id }: { screen: string; id: Id }) =>
    changed(state, screen, ({ selected }) => ({ selected: toggled(selected, id) })),
});

/** Starts or ends a selection; either way nothing is selected afterwards. */
export const configSelector =
  (key: string, selecting: boolean): Step<void> =>
  (dispatch, getState) => {
    dispatch({ type: ActionTypes.SELECTED_CONFIG, screen: key, selecting });
    // Read only after the first dispatch, so the feature receives the emptied entry.
    dispatch({ type: key, selector: find(getState().selector, key), selecting });
  };

export const toggleSelected =
  (key: string, id: Id): Step<void> =>
  (dispatch, getState) => {
    dispatch({ type: ActionTypes.SELECTED_SELECTED, screen: key, id });
    const entry = find(getState().selector, key);
    // A key that was never configured has no entry: the toggle changes nothing and the feature
    // hears nothing.
    if (entry) dispatch({ type: key, selector: entry });
  };

export const getitemAllSelected =
  (key: string): Step<Id[]> =>
  (_, getState) =>
    find(getState().selector, key)?.selected ?? [];

export const getitemSelected =
  (key: string, id: Id): Step<boolean> =>
  (dispatch) =>
    dispatch(getitemAllSelected(key)).includes(id);
