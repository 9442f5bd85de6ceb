import { clearAppCache } from '@/platform/appCache';
import { closeDialogs } from '@/platform/dialog';
import { push } from '@/platform/push';

import { goToWelcome } from '../navigation';
import { nextTurn } from '../nextTurn';
import { recordOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import { lookUp } from '../server/request';
import { SocketClient } from '../server/socket';
import { deleteDataSession } from '../store/storage';
import type { Dispatch, Step } from '../store/store';

import { postLogout } from './requests';

async function subscriptionId() {
  try {
    return await push.subscriptionId();
  } catch {
    return null;
  }
}

/** Forgets the user on this device and leads to the sign-in. */
export const endSession = (): Step<Promise<void>> => async (dispatch) => {
  push.clearShown();
  closeDialogs();
  // The screens must be gone when the user is: they would ask the server in nobody's name.
  goToWelcome();
  await nextTurn();
  // What still comes for the user would be written into the storage that is being cleared.
  SocketClient.close();
  clearAppCache().catch(() => {});
  await dispatch(deleteDataSession());
};

async function leave(dispatch: Dispatch) {
  push.requireConsent(false);
  const ostoken = await subscriptionId();
  if (ostoken) await dispatch(postLogout({ ostoken }));
  await dispatch(endSession());
}

let leaving: Promise<void> | undefined;

/**
 * Ends the session here and, when the device gets notifications, on the server too. Several checks
 * can ask for it at once; it is done once.
 */
export const closeSession = (): Step<Promise<void>> => (dispatch) =>
  (leaving ??= leave(dispatch).finally(() => (leaving = undefined)));

/** Logs out when the server says that the session has ended elsewhere. */
export const checkSession = (): Step<Promise<void>> => async (dispatch, getState) => {
  const { user, school } = getState();
  if (!school.check_user_session || !user.token) return;
  const answer = await dispatch(
    lookUp(`${APIRoutes.PROFILE}?verify=true`, {
      take: recordOf<{ message?: string }>,
      as: 'user',
    }),
  );
  const stillHere = getState().user.token === user.token;
  if (answer.data?.message === 'logout' && stillHere) await dispatch(closeSession());
};
