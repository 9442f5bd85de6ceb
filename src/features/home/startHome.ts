import { showAlert } from '@/core/alerts';
import { getPublicGroups } from '@/core/common/requests';
import { navigateTo } from '@/core/navigation';
import { selectInstance } from '@/core/navigation/openings';
import { RouteNames } from '@/core/navigation/routeNames';
import { postInteractionSocial } from '@/core/notifications/requests';
import { menuLayout } from '@/core/school/menu';
import { getLayoutMenus } from '@/core/school/requests';
import { withoutNulls } from '@/core/server/http';
import { SocketClient } from '@/core/server/socket';
import { instanceNumber } from '@/core/session/instances';
import { closeSession } from '@/core/session/logout';
import { getProfile } from '@/core/session/requests';
import type { Step } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';

import { getSlideHome } from './requests';

/** Lets a new user choose interests first, where the school offers any. */
export const offerInterests =
  (signal: AbortSignal): Step<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().user.profile.last_login) return;
    const answer = await dispatch(getPublicGroups(1, signal));
    if (answer.data?.results.length) navigateTo(RouteNames.HOME_ASSOCIATE_GROUPS);
  };

/** Goes on to the module that the school wants its users to meet first, if it is not the home. */
export const openFirstModule = (): Step<void> => (dispatch, getState) => {
  const { menu_availables, menu_home_availables, school } = getState();
  const menus = [...menu_availables, ...menu_home_availables];
  // Without any menu, the sign-in was interrupted before they came; the home loads them.
  const leavesOutHome = menus.length && menus.every(({ route }) => route !== RouteNames.HOME);
  if (leavesOutHome) navigateTo(RouteNames.PROFILE);

  const first = school.home_menu?.[0]?.menu;
  if (!first) return;
  dispatch(selectInstance(first.route, instanceNumber(first.instance)));
  navigateTo(first.route, { isHome: true });
};

/** Brings the user, the menus and the slides up to date. A user without a headquarter has to go. */
export const refreshHome = (): Step<Promise<void>> => async (dispatch, getState) => {
  const profile = await dispatch(getProfile());
  if (profile.status === 'late') return;
  void dispatch(getLayoutMenus());
  if (menuLayout(getState()) === '2') void dispatch(getSlideHome());
  // Only the server knows that: a stored profile may have been damaged.
  if (profile.status !== 'success' || profile.data.member?.length !== 0) return;
  await dispatch(closeSession());
  showAlert(
    LoginStrings.LOGIN_ALERT_TITLE,
    'Tu usuario no pertenece a ninguna sede. Comunícate con tu colegio para poder ingresar.',
  );
};

/** The id of the chat message that a frame of the school's socket brings. */
function messageIn(frame: string) {
  try {
    const { type, data } = withoutNulls(JSON.parse(frame));
    return type === 'WS_INCOMMING_MESSAGE' ? data?.id : undefined;
  } catch {
    return undefined;
  }
}

/** Connects to the live chat and tells the senders that their messages have arrived. */
export const receiveMessages =
  (onReceived: () => void): Step<void> =>
  (dispatch, getState) => {
    const { school, user } = getState();
    SocketClient.init(school.id, user.profile.id, user.token);
    SocketClient.onMessage(async ({ data }) => {
      const id = messageIn(data);
      if (id == null) return;
      await dispatch(postInteractionSocial(id, true, 'RECEIVED', 'messagechat'));
      onReceived();
    });
  };
