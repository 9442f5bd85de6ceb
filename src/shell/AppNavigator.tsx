/*
 * Puts the root stack into the navigation container and ties it to the Redux store, the session
 * and the device. Navigation changes flow from the container into the store; the back button, the
 * app's return to the front and the `signInWanted` announcement lead to handlers and session
 * actions. It needs a store `Provider` above it.
 */
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';

import { useAnnouncement } from '@/core/announcements';
import { describeDrawer, rootNavigation } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { NAVIGATION_CHANGED } from '@/core/navigation/slice';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { homeRoutes } from '@/features/home/routes';
import { onAppState } from '@/platform/appState';
import { onHardwareBack } from '@/platform/hardwareBack';

import { drawerRoutes } from './drawerRoutes';
import { handleBackButton } from './handleBackButton';
import { PushNotificationHandler } from './push/PushNotificationHandler';
import { rootRoutes } from './rootRoutes';
import { fetchScreen } from './screenOf';
import { createStack } from './stack';

const RootStack = createStack(rootRoutes);

// Runs as the module loads, so the drawer is described before `AppNavigator` first renders.
describeDrawer(drawerRoutes);

/** The home's code comes while the school's server still answers what leads there. */
const fetchHome = () =>
  Promise.all([rootRoutes[RouteNames.DASHBOARD]!, homeRoutes[RouteNames.HOME]!].map(fetchScreen));

/** Holds the app's screens together for the whole run. */
export function AppNavigator() {
  const { dispatch } = useStore<CoreState>();
  const { checkSession, signInAgain } = useActions();

  useEffect(() => onHardwareBack(handleBackButton), []);
  useAnnouncement('signInWanted', () => void signInAgain());
  useEffect(() => onAppState((state) => state === 'active' && void checkSession()), [checkSession]);

  const isLogged = useSelector(({ user }: CoreState) => user.logged);
  useEffect(() => {
    // The effect runs on mount too, so a session that is already logged in fetches at once. A
    // failure is dropped, as nothing here waits for the code.
    if (isLogged) fetchHome().catch(() => {});
  }, [isLogged]);

  const copyState = (state?: NavigationState) => dispatch({ type: NAVIGATION_CHANGED, state });

  return (
    <NavigationContainer
      ref={rootNavigation}
      onStateChange={copyState}
      documentTitle={{ enabled: false }}
    >
      <PushNotificationHandler>
        <RootStack />
      </PushNotificationHandler>
    </NavigationContainer>
  );
}
