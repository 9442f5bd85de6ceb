/*
 * Gathers the shared action creators into one table and, through a hook, gives components versions
 * that dispatch what they make. A feature may pass its own module, whose creators join the shared
 * ones and win where a name occurs in both. The bound set is kept for each pair of dispatch and
 * module, so later renders receive the same functions.
 */
import { useDispatch } from 'react-redux';

import * as CommonActions from '../common/requests';
import * as OpeningActions from '../navigation/openings';
import * as NotificationActions from '../notifications/requests';
import * as Reactions from '../publications/reactions';
import { getNewsCategories } from '../publications/requests';
import * as SchoolsActions from '../school/requests';
import { geocoderSearch, geocoderSelected, getGeocoderSearch } from '../server/geocoder';
import * as SearchActions from '../server/search';
import { changeHeadquarter } from '../session/changeHeadquarter';
import { checkSession, closeSession, endSession, signInAgain } from '../session/logout';
import { userHasPermission, userHasPermissionUser } from '../session/permissions';
import * as SessionActions from '../session/requests';

import { configSelector, getitemAllSelected, getitemSelected, toggleSelected } from './selector';
import { deleteDataSession, writeAuth } from './storage';
import type { Dispatch, Step } from './store';

/** The creators that every screen can use. */
export const ActionCreators = {
  ...SessionActions,
  changeHeadquarter,
  checkSession,
  closeSession,
  endSession,
  signInAgain,
  userHasPermission,
  userHasPermissionUser,
  writeAuth,
  deleteDataSession,
  ...NotificationActions,
  configSelector,
  toggleSelected,
  getitemSelected,
  getitemAllSelected,
  ...CommonActions,
  geocoderSearch,
  getGeocoderSearch,
  geocoderSelected,
  getNewsCategories,
  ...Reactions,
  ...SchoolsActions,
  ...SearchActions,
  ...OpeningActions,
};

/** A bound creator gives what the dispatch gives: the result of its step, or the action itself. */
type Bound<Creator> = Creator extends (...args: infer Args) => infer Made
  ? (...args: Args) => Made extends Step<infer Result> ? Result : Made
  : never;

/**
 * Drops exports that are not functions, as `bindActions` does at run time, so a module's constants
 * never look callable.
 */
export type BoundActions<Module> = {
  [Name in keyof Module as Module[Name] extends (...args: never) => unknown ? Name : never]: Bound<
    Module[Name]
  >;
};

function bindActions<Module extends object>(
  module: Module,
  dispatch: Dispatch,
): BoundActions<Module> {
  const creators = Object.entries(module).filter(([, creator]) => typeof creator === 'function');
  return Object.fromEntries(
    creators.map(([name, create]) => [name, (...args: unknown[]) => dispatch(create(...args))]),
  ) as BoundActions<Module>;
}

/**
 * Weak at both levels, so the cache alone keeps neither a dispatch nor a module alive.
 */
const bound = new WeakMap<Dispatch, WeakMap<object, object>>();
/**
 * One lasting object, because the cache goes by identity: a fresh `{}` at each call would miss it
 * and bind everything again. The same holds for a feature's module, which must not be built during
 * a render.
 */
const noCreators = {};

/**
 * The bound action creators: those of the core and, when a feature gives its own module, those too.
 * `const { getNews } = useActions(NewsActions)`
 */
export function useActions<Module extends object = typeof noCreators>(
  module: Module = noCreators as Module,
): BoundActions<typeof ActionCreators> & BoundActions<Module> {
  const dispatch = useDispatch<Dispatch>();
  const modules = bound.get(dispatch) ?? new WeakMap<object, object>();
  bound.set(dispatch, modules);
  // The core's creators are bound anew for each module, so the same creator reached through two
  // modules is two different functions.
  const actions = modules.get(module) ?? bindActions({ ...ActionCreators, ...module }, dispatch);
  modules.set(module, actions);
  return actions as never;
}
