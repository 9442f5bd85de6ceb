import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';

import { ScreenModal } from './ScreenModal';

const { Navigator, Screen } = createNativeStackNavigator();
const Question = () => (
  <ScreenModal>
    <Text>¿Eliminar?</Text>
  </ScreenModal>
);
const Notification = () => <Text>Menú de hoy</Text>;

test('a window does not lie over another screen, and is back with its own', async () => {
  render(
    <NavigationContainer ref={rootNavigation}>
      <Navigator>
        <Screen name="Question" component={Question} />
        <Screen name="Notification" component={Notification} />
      </Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('¿Eliminar?')).toBeTruthy();
  await act(async () => navigateTo('Notification'));
  expect(screen.queryByText('¿Eliminar?')).toBeNull();
  await act(async () => navigateToBack());
  expect(screen.getByText('¿Eliminar?')).toBeTruthy();
});
