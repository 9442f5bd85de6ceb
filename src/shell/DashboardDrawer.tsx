import { createDrawerNavigator } from '@react-navigation/drawer';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { SchoolBuildConfig } from '@/core/server/config';
import { isMember } from '@/core/session/permissions';
import { ThemeColors } from '@/core/themeColors';
import { useWindowSize } from '@/platform/window';

import { drawerRoutes } from './drawerRoutes';
import { SideDrawer } from './menu/SideDrawer';
import { createStack } from './stack';

const { Navigator, Screen } = createDrawerNavigator();

const stacks = drawerRoutes.map(({ name, routes }) => ({ name, Stack: createStack(routes) }));

/** How much of the home stays in view beside the list menu; the grid menu covers the whole screen. */
const STRIP = SchoolBuildConfig.school.typeOfMenu === '3' ? 0 : 80;

const OPTIONS = {
  headerShown: false,
  lazy: true,
  drawerPosition: 'right',
  drawerType: 'front',
  overlayAccessibilityLabel: 'Cerrar el menú',
} as const;

/** The features' stacks, with the side menu that opens from the right. */
export function DashboardDrawer() {
  const { width } = useWindowSize();
  // The side menu is the members' own.
  const swipeEnabled = useSelector(isMember);
  const drawerStyle = [styles.drawer, { width: width - STRIP }];
  return (
    <Navigator
      backBehavior="none"
      screenOptions={{ ...OPTIONS, drawerStyle, swipeEnabled }}
      drawerContent={() => <SideDrawer />}
    >
      {stacks.map(({ name, Stack }) => (
        <Screen key={name} name={name} component={Stack} />
      ))}
    </Navigator>
  );
}

const styles = StyleSheet.create({
  drawer: {
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    backgroundColor: ThemeColors.white,
  },
});
