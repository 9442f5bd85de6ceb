import { RouteNames } from '../navigation/routeNames';

import type { UserState } from './slice';
import type { ModuleInstance } from './types';

/** No instance arrives in several forms. */
export const instanceOrNone = (instance?: ModuleInstance) =>
  instance && instance !== '0' && instance !== 'null' ? instance : null;

export const sameInstance = (one?: ModuleInstance, other?: ModuleInstance) =>
  String(instanceOrNone(one)) === String(instanceOrNone(other));

/** The server's answers and notifications name instances by number or as text. */
export function instanceNumber(instance?: ModuleInstance) {
  const given = instanceOrNone(instance);
  return given === null ? null : Number(given);
}

/** The instance of a module as it was chosen; undefined for a module that exists once. */
export function storedInstance(user: UserState, module: string): ModuleInstance | undefined {
  const instances: Record<string, ModuleInstance> = {
    [RouteNames.NEWS]: user.news_instance,
    [RouteNames.COFFEESHOPS]: user.coffeeshop_instance,
    [RouteNames.WORKOFFERS]: user.work_offer_instance,
    [RouteNames.MAILSHOTS]: user.mailshot_instance,
    [RouteNames.RESERVATIONS]: user.reservations_instance,
  };
  return instances[module];
}

/** The instance of a module that the user is in; undefined for a module that exists once. */
export function currentInstance(user: UserState, module: string) {
  const stored = storedInstance(user, module);
  return stored === undefined ? undefined : instanceOrNone(stored);
}
