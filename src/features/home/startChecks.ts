import { hasCorporateEmail } from '@/core/school/corporate';
import { getPopUps } from '@/core/school/requests';
import { SchoolBuildConfig, type SchoolRecord } from '@/core/server/config';
import type { Outcome } from '@/core/server/request';
import { validateFirstLogin } from '@/core/session/password';
import type { MembershipSchool } from '@/core/session/types';
import type { Step } from '@/core/store/store';

import {
  hasAcceptedPolicy,
  hasAcceptedTerms,
  hasChangedWebPassword,
  mustChangePassword,
} from './requests';

/** What may stand between a user and the home. */
export type Prompt = 'terms' | 'policy' | 'password' | 'popup' | 'signInAgain';

type Check = (signal: AbortSignal) => Step<Promise<boolean>>;
type Verdict = Outcome<{ status?: boolean | number }>;

// An answer that did not come says neither.
const isYes = ({ data }: Verdict) => Number(data?.status) === 1;
const isNo = ({ data }: Verdict) => Boolean(data && !data.status);

const password: Check = (signal) => async (dispatch, getState) => {
  const { username = '', email } = getState().user.profile;
  await dispatch(validateFirstLogin(username));
  // The company's own accounts have no password here.
  return isYes(await dispatch(mustChangePassword(signal))) && !hasCorporateEmail(email ?? '');
};

const popup: Check = () => async (dispatch) => (await dispatch(getPopUps())).status !== 'late';

/** Both the build and the school decide whether a check is made. */
const CHECKS: [Prompt, keyof SchoolRecord, keyof MembershipSchool, Check][] = [
  [
    'terms',
    'active_term',
    'terms_conditions',
    (signal) => async (dispatch) => isNo(await dispatch(hasAcceptedTerms(signal))),
  ],
  [
    'policy',
    'active_policy',
    'policy_conditions',
    (signal) => async (dispatch) => isNo(await dispatch(hasAcceptedPolicy(signal))),
  ],
  ['password', 'active_change_password', 'edit_password_with_first_login', password],
  ['popup', 'active_PopUp', 'popups', popup],
  [
    'signInAgain',
    'active_web_pass',
    'reset_password',
    (signal) => async (dispatch) => isYes(await dispatch(hasChangedWebPassword(signal))),
  ],
];

/** Makes the checks that apply to the user, and tells of each prompt that falls due. */
export const runStartChecks =
  (onDue: (prompt: Prompt) => void, signal: AbortSignal): Step<void> =>
  (dispatch, getState) => {
    const school = getState().user.member?.headquarters?.school;
    for (const [prompt, buildSwitch, schoolFlag, check] of CHECKS) {
      if (!SchoolBuildConfig.school[buildSwitch] || !school?.[schoolFlag]) continue;
      void dispatch(check(signal)).then((isDue) => isDue && !signal.aborted && onDue(prompt));
    }
  };
