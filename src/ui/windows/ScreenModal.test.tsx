/*
 * Mounts a modal inside one screen of a real two-screen navigator and checks that it follows the
 * focus of that screen. The shared `rootNavigation` ref ties the container to `navigateTo` and
 * `navigateToBack`, so the tests move about without touching the rendered tree. The second test
 * uses the same navigator to check when a pending confirmation still reaches the mocked dialog.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { confirm } from '@/core/alerts';
import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';
import { dialog } from '@/platform/dialog';

import { ScreenModal } from './ScreenModal';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const { Navigator, Screen } = createNativeStackNavigator();
const Question = () => (
  <ScreenModal label="Pregunta">
    <Text>¿Eliminar?</Text>
  </ScreenModal>
);
const Notification = () => <Text>Menú de hoy</Text>;

const open = () =>
  render(
    <NavigationContainer ref={rootNavigation}>
      <Navigator>
        <Screen name="Question" component={Question} />
        <Screen name="Notification" component={Notification} />
      </Navigator>
    </NavigationContainer>,
  );

test('a window does not lie over another screen, and is back with its own', async () => {
  open();
  expect(screen.getByText('¿Eliminar?')).toBeTruthy();
  await act(async () => navigateTo('Notification'));
  expect(screen.queryByText('¿Eliminar?')).toBeNull();
  await act(async () => navigateToBack());
  expect(screen.getByText('¿Eliminar?')).toBeTruthy();
});

test('what a menu asks is not asked on another screen', async () => {
  jest.useFakeTimers();
  open();
  const ask = async (screenThen: string) => {
    void confirm('Media', '¿Eliminar?', () => {});
    navigateTo(screenThen);
    await act(() => jest.advanceTimersByTimeAsync(500));
  };
  // The screen changes while the question is pending, so it is dropped. On the second call
  // Notification is already shown, the navigation changes nothing, and the dialog opens once.
  await ask('Notification');
  expect(dialog).not.toHaveBeenCalled();
  await ask('Notification');
  expect(dialog).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
