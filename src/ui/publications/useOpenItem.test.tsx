/*
 * Mounts a detail that uses the hook in a real stack navigator and checks what becomes of the item
 * when the answer of its load comes late, fails or carries another id. The tests hold back or fix
 * that answer, move between the screens, and then look at the current route and at how often the
 * load ran.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';
import { failure, type Outcome, success } from '@/core/server/request';
import { serving, signedIn } from '@/core/testing';

import { useOpenItem } from './useOpenItem';

const Stack = createNativeStackNavigator();

/**
 * The load comes from outside the component, so it stays the same function on each render; the
 * hook builds its loader from it, and a new one would start another load. Board is the first
 * screen and therefore what a closed detail falls back to.
 */
function openDetail(held: { id?: number }, load: () => Promise<Outcome<{ id: number }>>) {
  const Detail = () => {
    useOpenItem({ id: 1, held, load, receiver: 'news', name_plural: 'Noticias' });
    return <Text>Detail</Text>;
  };
  const screens = { Board: () => <Text>Board</Text>, Detail, Elsewhere: () => <Text>Away</Text> };
  render(
    <Provider store={signedIn() as never}>
      <NavigationContainer ref={rootNavigation}>
        <Stack.Navigator>
          {Object.entries(screens).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return act(async () => navigateTo('Detail'));
}

test.each<[string, Outcome<{ id: number }>, string, number]>([
  ['failed is closed', failure('gone'), 'Board', 1],
  ['was overtaken by another one is asked for again', { status: 'late' }, 'Detail', 2],
])('an item that %s once the user is back from elsewhere', async (_, outcome, shown, times) => {
  serving(() => ({}));
  // Keeps the resolver of each load, so its length is also the number of loads. In the second case
  // the repeated load stays open, which leaves the detail on screen.
  const answers: ((answer: Outcome<{ id: number }>) => void)[] = [];
  await openDetail({}, () => new Promise((resolve) => answers.push(resolve)));
  await act(async () => navigateTo('Elsewhere'));
  // The outcome arrives while the detail is out of focus; the user must still be on the other
  // screen afterwards.
  await act(async () => answers[0]!(outcome));
  expect(screen.getByText('Away')).toBeTruthy();

  await act(async () => navigateToBack());
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: shown });
  expect(answers).toHaveLength(times);
});

test('an answer with another id is taken, and not asked for again and again', async () => {
  serving(() => ({}));
  // The detail asks for 1, while the answer and the held item both say 2. Comparing the held id
  // with the asked one would never match.
  const load = jest.fn(async () => success({ id: 2 }));
  await openDetail({ id: 2 }, load);
  expect(load).toHaveBeenCalledTimes(1);
});
