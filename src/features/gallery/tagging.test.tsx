/*
 * Renders the tagging screen in a navigator with a store and lets a fake server take one tag and
 * refuse another. One person is put on the photo at three places, one label is taken away again,
 * and the rest is sent twice. The second try must carry only what was refused in the first.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { rootNavigation } from '@/core/navigation';
import { serving, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';

import { GalleryMediaTagScreen } from './screens/GalleryMediaTagScreen';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const Stack = createNativeStackNavigator();

const ana = { id: 8, first_name: 'Ana', last_name: 'Ruiz' };

/**
 * The press sets the place, then the person is picked. `findByLabelText` waits, since the people
 * come with an answer of the server.
 */
async function tagAna(x: number) {
  await act(async () =>
    fireEvent(screen.getByLabelText('Foto'), 'longPress', {
      nativeEvent: { locationX: x, locationY: 0 },
    }),
  );
  await act(async () => fireEvent.press(await screen.findByLabelText('Ana Ruiz')));
}

const finish = () => act(async () => fireEvent.press(screen.getByText('Hecho')));
const labels = () => screen.queryAllByLabelText('Quitar a Ana Ruiz');

test('a person whom the server refuses stays on the photo, and only he is sent again', async () => {
  let works = false;
  const asked = serving(({ address, parts }) => {
    if (address.includes('/users/'))
      return { body: { data: { results: [ana], pageCurrent: 1, hasNextPage: false, count: 1 } } };
    // Until `works` is set, only a tag whose first part holds 0 is taken. Of the labels put at 0,
    // 150 and 300, the one at 0 gets 201 and the others would get 500.
    return { status: works || Number(parts[0]![1]) === 0 ? 201 : 500, body: {} };
  });
  render(
    <Provider store={signedIn() as never}>
      <NavigationContainer ref={rootNavigation}>
        <Stack.Navigator>
          <Stack.Screen
            name="GalleryCreateMediaTag"
            component={GalleryMediaTagScreen}
            initialParams={{ edit: true, media: { id: 5, file: '/media/patio.jpg' } }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  for (const x of [0, 150, 300]) await tagAna(x);
  // Of three labels with one name the pressed one goes.
  fireEvent.press(labels()[1]!);
  expect(labels()).toHaveLength(2);

  const sent = () => asked.filter(({ address }) => address.endsWith('/galleries/media/5/tags/'));
  await finish();
  expect(jest.mocked(dialog).mock.lastCall?.[1]).toContain('Ha ocurrido un error');
  expect(labels()).toHaveLength(1);
  works = true;
  await finish();
  expect(jest.mocked(dialog).mock.lastCall?.[1]).toBe('Los usuarios fueron etiquetados con exito');
  const places = sent().map(({ parts }) => Number(parts[0]![1]));
  // Three requests in all: two from the first try and one from the second, which repeats the
  // refused place.
  expect(places).toEqual([0, places[1], places[1]]);
  expect(places[1]).toBeGreaterThan(0);
});
