import type { Reducer } from '../store/reducer';
import type { Dispatch, Step } from '../store/store';

import { signedIn } from '.';

/** A signed-in user's store that has a feature's slice too; steps that read it need its name. */
export function withSlice<State>(reduce: Reducer<State>, name = 'slice') {
  const core = signedIn();
  let slice = reduce(undefined, { type: '' });
  const getState = () => ({ ...core.getState(), [name]: slice });
  const dispatch = ((made: Step<unknown> | { type: string }) => {
    if (typeof made === 'function') return made(dispatch, getState);
    slice = reduce(slice, made);
    return core.dispatch(made);
  }) as Dispatch;
  return { ...core, getState, dispatch, slice: () => slice };
}

/** The answer that holds a page of items, each of them only an id. */
export const page = (pageCurrent: number, ...ids: number[]) => ({
  body: { data: { results: ids.map((id) => ({ id })), pageCurrent, hasNextPage: true, count: 9 } },
});
