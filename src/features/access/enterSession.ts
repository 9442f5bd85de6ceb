import { SchoolBuildConfig } from '@/core/config';
import { navigateToDashoard } from '@/core/navigation';
import { getNotificationsCount } from '@/core/notifications/requests';
import { getMenu } from '@/core/school/requests';
import { changePrimaryHeadquarter, getProfile, postTokenOSDevice } from '@/core/session/requests';
import type { Step } from '@/core/store';
import { LoginStrings } from '@/core/strings';
import { push } from '@/platform/push';

import {
  acceptPolicy,
  acceptTerms,
  recordLastLogin,
  validateFirstLogin,
  validateWebPassword,
} from './requests';

/** Registers the device for notifications, when the push service knows it. */
export const registerDevice = (): Step<Promise<void>> => async (dispatch) => {
  push.requireConsent(true);
  const subscription = await push.subscriptionId().catch(() => null);
  if (subscription) await dispatch(postTokenOSDevice(subscription));
};

/**
 * Takes a user whose credentials the server has just accepted to the dashboard. Gives back the
 * message that tells why it could not be opened.
 */
export const enterSession =
  (username: string): Step<Promise<string | null>> =>
  async (dispatch) => {
    const { active_change_password, active_web_pass } = SchoolBuildConfig.school;
    const loading = dispatch(getProfile());
    void dispatch(acceptTerms(username));
    void dispatch(acceptPolicy(username));
    if (active_change_password) void dispatch(validateFirstLogin(username));
    if (active_web_pass) void dispatch(validateWebPassword(username));

    const profile = await loading;
    if (profile.status !== 'success') return LoginStrings.LOGIN_ALERT_FAIL;
    dispatch(changePrimaryHeadquarter(profile.data.member?.[0]));
    void dispatch(recordLastLogin());

    const menu = await dispatch(getMenu());
    if (menu.status !== 'success') return 'No se ha podido cargar el menú';
    void dispatch(getNotificationsCount());
    await dispatch(registerDevice());
    navigateToDashoard();
    return null;
  };
