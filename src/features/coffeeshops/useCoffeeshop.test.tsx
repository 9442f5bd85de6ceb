/*
 * Checks that a detail isn't misled by the store's single open menu. Menu 1 is shown inside a real
 * navigator, menu 2 is loaded into the same store while another screen is in front, and on the way
 * back the detail must show menu 1 again. The fake server makes each title from the id in the
 * address, so the text on screen tells which menu was asked for.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';
import { coreReducers, type Dispatch } from '@/core/store/store';
import { serving } from '@/core/testing';

import { getCoffeeshopsDetail } from './requests';
import { coffeeshops } from './slice';
import { useCoffeeshop } from './useCoffeeshop';

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;
const Detail = () => <Text>{useCoffeeshop(1, 'Cafetería').menu.title}</Text>;

test('a detail that comes back into sight shows its own menu again', async () => {
  const asked = serving(({ address }) => {
    // The address ends with a slash, so the last part is empty and the id comes just before it:
    // "coffeeshops/2/" splits into "coffeeshops", "2" and "".
    const id = address.split('/').at(-2);
    return { body: { id, title: `Menú ${id}` } };
  });
  const store = configureStore({
    reducer: { ...coreReducers, coffeeshops } as never,
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  render(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigation}>
        <Stack.Navigator>
          <Stack.Screen name="CoffeeshopsDetail" component={Detail} />
          <Stack.Screen name="Elsewhere" component={Elsewhere} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await screen.findByText('Menú 1');

  await act(async () => navigateTo('Elsewhere'));
  // Does what a second detail would do: it puts menu 2 in the place where menu 1 was.
  await act(() => (store.dispatch as Dispatch)(getCoffeeshopsDetail(2)));
  expect(screen.queryByText(/^Menú/)).toBeNull();
  await act(async () => navigateToBack());
  await screen.findByText('Menú 1');
  // One request for menu 1 at the start, one for menu 2, and one for menu 1 on coming back.
  expect(asked.filter(({ method }) => method === 'GET')).toHaveLength(3);
});
