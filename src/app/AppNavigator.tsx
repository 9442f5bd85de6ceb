/*
 * Builds the root of the app's navigation: the access screens, the dashboard and the pending
 * routes share one stack. While the module loads, that stack is created and the drawer's feature
 * and route names are handed to describeDrawer. Once mounted, AppNavigator listens for the back
 * button and the app's state, and dispatches navigation changes to the store.
 */
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useActions } from '@/core/actions';
import { describeDrawer, rootNavigation, type RouteTable } from '@/core/navigation';
import { NAVIGATION_CHANGED } from '@/core/navigation/slices';
import { RouteNames } from '@/core/routeNames';
import { accessRoutes } from '@/features/access/routes';
import { onAppState } from '@/platform/appState';
import { onHardwareBack } from '@/platform/hardwareBack';

import { drawerRoutes } from './drawerRoutes';
import { handleBackButton } from './handleBackButton';
import { pending } from './pending';
import { PushNotificationHandler } from './push/PushNotificationHandler';
import { createStack } from './stack';

const rootRoutes: RouteTable = {
  ...accessRoutes,
  // The require sits inside the function, so this table does not load the dashboard's module by
  // itself; calling the function does.
  [RouteNames.DASHBOARD]: () => require('./DashboardDrawer').DashboardDrawer,
  ...pending(
    RouteNames.QR,
    RouteNames.TERMS_AND_CONDITIONS,
    RouteNames.DISABLE_USER,
    RouteNames.DISABLE_USER_CONFIRM,
    RouteNames.ACCOUNT_CREATED,
    RouteNames.FORGOTPASSWORD,
    RouteNames.REGISTER,
    RouteNames.EXTERNAL_LINK,
    RouteNames.EXTERNAL_LINK_BLANK,
    RouteNames.MEDIA_PREVIEW,
    RouteNames.INTROSLIDER,
  ),
};

const RootStack = createStack(rootRoutes);

describeDrawer(drawerRoutes.map(({ name, routes }) => ({ name, routes: Object.keys(routes) })));

/** Holds the app's screens together for the whole run. */
export function AppNavigator() {
  const dispatch = useDispatch();
  const { checkSession } = useActions();

  useEffect(() => onHardwareBack(handleBackButton), []);
  // Checks the session whenever the app is reported active; void drops the result, so nothing here
  // waits for it.
  useEffect(() => onAppState((state) => state === 'active' && void checkSession()), [checkSession]);

  // The container owns the navigation state; the store only receives this copy.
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
