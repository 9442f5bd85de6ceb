import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigateTo, rootNavigation } from '@/core/navigation';

import { useWayBack } from './useWayBack';

const { Navigator, Screen } = createNativeStackNavigator();

test('what was deleted while the user went on is not found again', async () => {
  let leave = () => {};
  const Photo = () => {
    leave = useWayBack();
    return null;
  };
  render(
    <NavigationContainer ref={rootNavigation}>
      <Navigator>
        <Screen name="Album" component={() => null} />
        <Screen name="Photo" component={Photo} />
        <Screen name="Comments" component={() => null} />
      </Navigator>
    </NavigationContainer>,
  );
  const shown = () => rootNavigation.getRootState()!.routes.map(({ name }) => name);

  await act(async () => navigateTo('Photo'));
  await act(async () => navigateTo('Comments'));
  await act(async () => leave());
  expect(shown()).toEqual(['Album', 'Comments']);
  // A second call finds nothing to close.
  await act(async () => leave());
  expect(shown()).toEqual(['Album', 'Comments']);
});
