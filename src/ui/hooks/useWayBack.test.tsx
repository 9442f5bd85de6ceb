/*
 * Checks where the user ends up when a screen closes itself late. The screens hand their leave
 * function out to the test, which calls it after further navigation, as a slow server answer
 * would. The assertions read the routes of a real native stack.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigateTo, rootNavigation, useParams } from '@/core/navigation';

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
  // Photo lies under Comments and is not focused, so it is taken out from below: Album, Photo,
  // Comments becomes Album, Comments.
  await act(async () => leave());
  expect(shown()).toEqual(['Album', 'Comments']);
  // A second call finds nothing to close.
  await act(async () => leave());
  expect(shown()).toEqual(['Album', 'Comments']);
});

test('what is answered late does not close another record in the same screen', async () => {
  // Keeps the function of each record by its id, so that the one of `a` can still be called when
  // `b` has taken its place.
  const leaving = new Map<string, () => void>();
  const Record = ({ id }: { id: string }) => {
    leaving.set(id, useWayBack());
    return null;
  };
  const Detail = () => {
    const { id } = useParams('Detail' as never) as { id: string };
    // The key makes React mount a new Record when the id changes. Without it one instance would
    // serve both records, and the late call for `a` would close `b`.
    return <Record key={id} id={id} />;
  };
  render(
    <NavigationContainer ref={rootNavigation}>
      <Navigator>
        <Screen name="List" component={() => null} />
        <Screen name="Detail" component={Detail} />
      </Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigateTo('Detail', { id: 'a' }));
  await act(async () => navigateTo('Detail', { id: 'b' }));
  await act(async () => leaving.get('a')!());
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'Detail', params: { id: 'b' } });
  await act(async () => leaving.get('b')!());
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'List' });
});
