import { begun_comments, comments, commons, groups, likes, students } from '../common/slice';
import { navigationData } from '../navigation/slice';
import { notifications_count } from '../notifications/slice';
import {
  menu_availables,
  menu_home_availables,
  menu_tab_availables,
  school,
} from '../school/slice';
import { google_geocoder } from '../server/geocoder';
import { user, user_public } from '../session/slice';

import { FS, singleFetchStatuses } from './fetchStatus';
import type { Reducer } from './reducer';
import { selector } from './selector';

/** The slices that every feature may read. */
export const coreReducers = {
  navigationData,
  user,
  user_public,
  FS,
  ...singleFetchStatuses,
  menu_availables,
  menu_tab_availables,
  menu_home_availables,
  selector,
  groups,
  students,
  commons,
  comments,
  begun_comments,
  likes,
  google_geocoder,
  school,
  notifications_count,
};

type StateOf<Reducers> = {
  [Slice in keyof Reducers]: Reducers[Slice] extends Reducer<infer S> ? S : never;
};

export type CoreState = StateOf<typeof coreReducers>;

export interface Dispatch {
  <Result>(step: Step<Result>): Result;
  <Action extends { type: string }>(action: Action): Action;
}

/** The app's store, for those who follow its changes. */
export interface Store {
  getState(): unknown;
  subscribe(listener: () => void): void;
  dispatch: Dispatch;
}

/** An action that the store runs: it can wait, read the state and dispatch others. */
export type Step<Result> = (dispatch: Dispatch, getState: () => CoreState) => Result;
