import { createDrawerNavigator } from '@react-navigation/drawer';

import { SchoolBuildConfig } from '@/core/config';
import { ThemeColors } from '@/core/themeColors';
import { windowSize } from '@/platform/window';

import { drawerRoutes } from './drawerRoutes';
import { SideDrawer } from './menu/SideDrawer';
import { createStack } from './stack';

const { Navigator, Screen } = createDrawerNavigator();

const stacks = drawerRoutes.map(({ name, routes }) => ({ name, Stack: createStack(routes) }));

// The grid menu covers the whole screen; the list leaves a strip of it.
const { width } = windowSize();
const coversAll = SchoolBuildConfig.school.typeOfMenu === '3';

const OPTIONS = {
  headerShown: false,
  lazy: true,
  drawerPosition: 'right',
  drawerType: 'front',
  overlayAccessibilityLabel: 'Cerrar el menú',
  drawerStyle: {
    width: coversAll ? width : width - 80,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    backgroundColor: ThemeColors.white,
  },
} as const;

/** The features' stacks, with the side menu that opens from the right. */
export function DashboardDrawer() {
  return (
    <Navigator backBehavior="none" screenOptions={OPTIONS} drawerContent={() => <SideDrawer />}>
      {stacks.map(({ name, Stack }) => (
        <Screen key={name} name={name} component={Stack} />
      ))}
    </Navigator>
  );
}
