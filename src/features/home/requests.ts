import { dataOf, listOf, recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { lookUp, request } from '@/core/server/request';

import type { Slide } from './slice';

const { ACCOUNTS, SLIDE } = APIRoutes;

export const getSlideHome = request('HOME_SLIDE', () => ({
  get: SLIDE,
  timed: true,
  take: dataOf(listOf<Slide>),
}));

/** Asks whether something is in order with the account: 1 or true is a yes. */
const check = (path: string) => (signal: AbortSignal) =>
  lookUp(`${ACCOUNTS}${path}/`, { take: recordOf<{ status?: boolean | number }>, signal });

export const hasAcceptedTerms = check('validate_terms_conditions');
export const hasAcceptedPolicy = check('validate_policy_conditions');
export const mustChangePassword = check('modal_validate_password');
export const hasChangedWebPassword = check('validate_change_password_web');
