import { clearAppCache } from '@/platform/appCache';
import { closeDialogs } from '@/platform/dialog';
import { push } from '@/platform/push';
import { waitAtMost } from '@/platform/wait';

import { goToWelcome } from '../navigation';
import { nextTurn } from '../nextTurn';
import { recordOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import { lookUp } from '../server/request';
import { SocketClient } from '../server/socket';
import { deleteDataSession } from '../store/storage';
import type { Dispatch, Step } from '../store/store';

import { keepForReturn } from './outliveExpiry';
import { postLogout } from './requests';

async function subscriptionId() {
  try {
    return await push.subscriptionId();
  } catch {
    return null;
  }
}

interface Ending {
  /** The user has not chosen it, and is expected back. */
  forced?: boolean;
}

/** Forgets the user on this device and leads to the sign-in. */
export const endSession =
  ({ forced }: Ending = {}): Step<Promise<void>> =>
  async (dispatch, getState) => {
    if (forced) await keepForReturn(getState());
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

/** For how long a server that has ended the session itself may keep the user waiting, in milliseconds. */
const PATIENCE = 1000;

async function leave(dispatch: Dispatch, { forced }: Ending) {
  push.requireConsent(false);
  const ostoken = await subscriptionId();
  if (ostoken) {
    const telling = dispatch(postLogout({ ostoken }));
    await (forced ? waitAtMost(PATIENCE, telling) : telling);
  }
  await dispatch(endSession({ forced }));
}

let leaving: Promise<void> | undefined;

/** Several checks can ask for it at once; it is done once. */
const leaveOnce =
  (ending: Ending): Step<Promise<void>> =>
  (dispatch) =>
    (leaving ??= leave(dispatch, ending).finally(() => (leaving = undefined)));

/** Ends the session here and, when the device gets notifications, on the server too. */
export const closeSession = () => leaveOnce({});

/** The same for a session that is no longer valid: what must outlive it waits for the next sign-in. */
export const signInAgain = () => leaveOnce({ forced: true });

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
  if (answer.data?.message === 'logout' && stillHere) await dispatch(signInAgain());
};
