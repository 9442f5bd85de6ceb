import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { RouteTable } from '@/core/navigation';

import { screenOf } from './screenOf';

/** Screens draw their own header, and only their own controls lead back. */
const OPTIONS = { headerShown: false, gestureEnabled: false } as const;

/** A navigator that begins with the table's first route. */
export function createStack(routes: RouteTable): ComponentType {
  const { Navigator, Screen } = createNativeStackNavigator();
  const screens = Object.entries(routes).map(([name, load]) => ({
    name,
    component: screenOf(load),
  }));
  return function Stack() {
    return (
      <Navigator screenOptions={OPTIONS}>
        {screens.map((screen) => (
          <Screen key={screen.name} {...screen} />
        ))}
      </Navigator>
    );
  };
}
