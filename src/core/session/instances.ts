import { RouteNames } from '../routeNames';

import type { UserState } from './slice';
import type { ModuleInstance } from './types';

/** No instance arrives in several forms. */
export const instanceOrNone = (instance?: ModuleInstance) =>
  instance && instance !== '0' && instance !== 'null' ? instance : null;

/** The instance of a module that the user is in; undefined for a module that exists once. */
export function currentInstance(user: UserState, module: string) {
  const instances: Record<string, ModuleInstance> = {
    [RouteNames.NEWS]: user.news_instance,
    [RouteNames.COFFEESHOPS]: user.coffeeshop_instance,
    [RouteNames.WORKOFFERS]: user.work_offer_instance,
    [RouteNames.MAILSHOTS]: user.mailshot_instance,
    [RouteNames.RESERVATIONS]: user.reservations_instance,
  };
  return module in instances ? instanceOrNone(instances[module]) : undefined;
}
