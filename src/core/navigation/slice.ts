import { ActionTypes } from '../store/actionTypes';
import { buildReducer } from '../store/reducer';

export const NAVIGATION_CHANGED = 'NAVIGATION_CHANGED';

/** A copy of the navigation state for whoever reads the store; the navigator owns the state. */
export const navigationData = buildReducer<unknown>(null, {
  [NAVIGATION_CHANGED]: (_, { state }: { state: unknown }) => state,
  [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: (state) => state,
});
