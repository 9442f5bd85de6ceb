/*
 * Decides at start where the user goes, after loading the school's settings, which come first for
 * everybody. A member goes on to the dashboard, anyone else to the intro or the entrance. When the
 * settings fail to load, start gives false and the screen offers a retry and the way to the access
 * code.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';

import { navigateTo, navigateToDashoard } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { SchoolBuildConfig } from '@/core/server/config';
import { isMember } from '@/core/session/permissions';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { hideSplash } from '@/platform/splash';
import { wait } from '@/platform/wait';
import { BackgroundImage } from '@/ui/base/BackgroundImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useLoad } from '@/ui/hooks/useLoad';

import * as Entrance from '../entrance';

/**
 * Milliseconds a member waits on this screen before the dashboard opens.
 */
const PAUSE = 500;

/** Loads the school's settings and decides where the user goes. */
export function InitialScreen() {
  const { getState } = useStore<CoreState>();
  const { getSchools, recordLastLogin } = useActions();
  const { openIntroOrEntrance } = useActions(Entrance);

  // useCallback hands useLoad the same function from one render to the next as long as the actions
  // stay the same.
  const start = useCallback(async () => {
    const settings = await getSchools(SchoolBuildConfig.school.id);
    if (settings.status !== 'success') {
      // The splash would otherwise cover the error view and its retry.
      hideSplash();
      return false;
    }
    if (isMember(getState())) {
      // Not waited for, so a slow or failed record does not hold up the way to the dashboard.
      void recordLastLogin();
      await wait(PAUSE);
      // The session may have ended meanwhile.
      if (getState().user.logged) navigateToDashoard();
    } else {
      await openIntroOrEntrance();
    }
    return true;
  }, [getState, getSchools, recordLastLogin, openIntroOrEntrance]);

  const { loading, failed, reload } = useLoad(start);

  // The retry is withheld while a load is running, so a second one cannot be started beside it.
  return (
    <BackgroundImage img={require('@/assets/imgs/launcher_initial640x960.png')}>
      <View style={[GlobalStyles.container, GlobalStyles.y_center]}>
        <ConnectionErrorView
          show={failed}
          loading={loading}
          action={loading ? undefined : reload}
          showModalQR
          showQR={() => navigateTo(RouteNames.QR)}
        />
      </View>
    </BackgroundImage>
  );
}
