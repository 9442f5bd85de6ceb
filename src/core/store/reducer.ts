import { ActionTypes } from './actionTypes';

export interface StoreAction {
  type: string;
  [member: string]: unknown;
}

/** Gives the slice's next value and never changes the present one. */
type Handler<State> = (state: State, action: never) => State;

export type Reducer<State> = (state: State | undefined, action: StoreAction) => State;

/**
 * Builds a slice from its initial value and a map of handlers by action type. On logout and at
 * another headquarter a slice returns to its initial value, so that nothing of one user or place is
 * left for the next.
 */
export function buildReducer<State>(
  initial: State,
  handlers: { [type: string]: Handler<State> },
  { keepOnLogout = false } = {},
): Reducer<State> {
  return (state = initial, action) => {
    const handler = handlers[action.type];
    if (handler) return handler(state, action as never);
    const isOver =
      action.type === ActionTypes.PROFILE_CHANGE_HEADQUARTER ||
      (action.type === ActionTypes.DELETE_DATA_SESSION && !keepOnLogout);
    return isOver ? initial : state;
  };
}
