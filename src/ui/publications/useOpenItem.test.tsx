import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';
import { failure, type Outcome } from '@/core/server/request';
import { serving, signedIn } from '@/core/testing';

import { useOpenItem } from './useOpenItem';

const Stack = createNativeStackNavigator();

test.each<[string, Outcome<unknown>, string, number]>([
  ['failed is closed', failure('gone'), 'Board', 1],
  ['was overtaken by another one is asked for again', { status: 'late' }, 'Detail', 2],
])('an item that %s once the user is back from elsewhere', async (_, outcome, shown, times) => {
  serving(() => ({}));
  const answers: ((answer: Outcome<unknown>) => void)[] = [];
  const load = () => new Promise<Outcome<unknown>>((resolve) => answers.push(resolve));
  const Detail = () => {
    useOpenItem({ id: 1, held: {}, load, receiver: 'news', name_plural: 'Noticias' });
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
  await act(async () => navigateTo('Detail'));
  await act(async () => navigateTo('Elsewhere'));
  await act(async () => answers[0]!(outcome));
  expect(screen.getByText('Away')).toBeTruthy();

  await act(async () => navigateToBack());
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: shown });
  expect(answers).toHaveLength(times);
});
