import { clearAppCache } from '@/platform/appCache';
import { push } from '@/platform/push';

import { APIRoutes } from '../config';
import { TimedApiClient } from '../http';
import { goToWelcome } from '../navigation';
import { SocketClient } from '../socket';
import { deleteDataSession } from '../storage';
import type { Step } from '../store';

import { postLogout } from './requests';

async function subscriptionId() {
  try {
    return await push.subscriptionId();
  } catch {
    return null;
  }
}

/** Ends the session here and, when the device gets notifications, on the server too. */
export const closeSession = (): Step<Promise<void>> => async (dispatch) => {
  push.requireConsent(false);
  const ostoken = await subscriptionId();
  if (ostoken) await dispatch(postLogout({ ostoken }));
  clearAppCache().catch(() => {});
  await dispatch(deleteDataSession());
  goToWelcome();
  SocketClient.close();
};

/** Logs out when the server says that the session has ended elsewhere. */
export const checkSession = (): Step<Promise<void>> => async (dispatch, getState) => {
  const { user, school } = getState();
  if (!school.check_user_session || !user.token) return;
  const answer = await TimedApiClient.get<{ message?: string }>(
    `${APIRoutes.PROFILE}?verify=true`,
    user.token,
  );
  const stillHere = getState().user.token === user.token;
  if (answer.data?.message === 'logout' && stillHere) await dispatch(closeSession());
};
