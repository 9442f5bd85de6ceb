import { navigateToDashoard } from '@/core/navigation';
import { getNotificationsCount } from '@/core/notifications/requests';
import { acceptPolicy, acceptTerms } from '@/core/school/legal';
import { getMenu, getSchools } from '@/core/school/requests';
import { SchoolBuildConfig } from '@/core/server/config';
import { validateFirstLogin } from '@/core/session/password';
import {
  changePrimaryHeadquarter,
  getProfile,
  postTokenOSDevice,
  recordLastLogin,
} from '@/core/session/requests';
import type { Step } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { push } from '@/platform/push';

import { validateWebPassword } from './requests';

/** A step on the way to the dashboard; it gives back the message that tells why it failed. */
type EntryStep = Step<Promise<string | null>>;

/** Loads who the user is, at the first of the user's headquarters. */
const loadProfile = (): EntryStep => async (dispatch) => {
  const profile = await dispatch(getProfile());
  if (profile.status !== 'success') return LoginStrings.ERROR_MSG;
  dispatch(changePrimaryHeadquarter(profile.data.member?.[0]));
  return null;
};

/** Loads what the headquarter has of its own: the menu and the school's settings. */
const loadHeadquarter = (): EntryStep => async (dispatch) => {
  const [menu, settings] = await Promise.all([
    dispatch(getMenu()),
    dispatch(getSchools(SchoolBuildConfig.school.id)),
  ]);
  if (menu.status !== 'success') return 'No se ha podido cargar el menú';
  return settings.status === 'success' ? null : 'No se ha podido cargar la configuración';
};

/** Registers the device for notifications, when the push service knows it, and opens the dashboard. */
const openDashboard = (): Step<Promise<void>> => async (dispatch) => {
  push.requireConsent(true);
  const subscription = await push.subscriptionId().catch(() => null);
  if (subscription) await dispatch(postTokenOSDevice(subscription));
  navigateToDashoard();
};

/**
 * Takes a user whose credentials the server has just accepted to the dashboard. A privacy policy that
 * was not accepted is left to the home, which asks for it.
 */
export const enterSession =
  (username: string, withPolicy: boolean): EntryStep =>
  async (dispatch) => {
    const { active_change_password, active_web_pass } = SchoolBuildConfig.school;
    const loading = dispatch(loadProfile());
    void dispatch(acceptTerms(username));
    if (withPolicy) void dispatch(acceptPolicy(username));
    if (active_change_password) void dispatch(validateFirstLogin(username));
    if (active_web_pass) void dispatch(validateWebPassword(username));

    const refused = await loading;
    if (refused) return refused;
    void dispatch(recordLastLogin());
    const missing = await dispatch(loadHeadquarter());
    if (missing) return missing;
    void dispatch(getNotificationsCount());
    await dispatch(openDashboard());
    return null;
  };

/** Opens the dashboard for a user who has a session and a headquarter. */
export const resumeSession = (): EntryStep => async (dispatch) => {
  const missing = await dispatch(loadHeadquarter());
  if (!missing) await dispatch(openDashboard());
  return missing;
};

/** Takes a user who has just registered and signed in to the dashboard. */
export const enterNewAccount =
  (username: string, withPolicy: boolean): EntryStep =>
  async (dispatch) => {
    const loading = dispatch(loadProfile());
    if (withPolicy) void dispatch(acceptPolicy(username));
    return (await loading) ?? dispatch(resumeSession());
  };
