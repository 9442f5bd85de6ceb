/*
 * Runs `useBackToBoard` in a real native stack, mounted on `rootNavigation` so that the app's own
 * navigation helpers drive it. The test keeps the closing function of `Publish` and calls it when
 * the page is covered, already gone, and on top.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';

import { useBackToBoard } from './useBackToBoard';

const { Navigator, Screen } = createNativeStackNavigator();

test('a form that ends late closes itself, and nothing that the user has opened since', async () => {
  // Refreshed whenever `Publish` renders, so the test can call it from outside the component, as
  // late work would.
  let close = () => {};
  const Publish = () => {
    close = useBackToBoard();
    return null;
  };
  // `Board` comes first and is therefore the stack's initial screen.
  const screens = { Board: () => null, Form: () => null, Publish, Detail: () => null };
  render(
    <NavigationContainer ref={rootNavigation}>
      <Navigator>
        {Object.entries(screens).map(([name, component]) => (
          <Screen key={name} name={name} component={component} />
        ))}
      </Navigator>
    </NavigationContainer>,
  );
  const open = (...routes: string[]) =>
    act(async () => routes.forEach((route) => void navigateTo(route)));
  const shown = () => rootNavigation.getRootState()!.routes.map(({ name }) => name);

  await open('Form', 'Publish', 'Detail');
  await act(async () => close());
  // Up to `Publish` the stack holds three screens; the first stays, so 3 - 1 = 2 are removed from
  // beneath `Detail`.
  expect(shown()).toEqual(['Board', 'Detail']);
  // It has gone already.
  await act(async () => close());
  expect(shown()).toEqual(['Board', 'Detail']);

  // Leaves `Detail`, so the next round starts from `Board` alone.
  await act(async () => void navigateToBack());
  await open('Form', 'Publish');
  await act(async () => close());
  expect(shown()).toEqual(['Board']);
});
