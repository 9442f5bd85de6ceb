/*
 * Runs the news list in a real navigator with its slice and a faked server, while `settle` moves
 * the fake clock. The mocked card is a text of id and liked state, such as `2 false`, so that rows
 * can be counted by their text and a press on one is a like.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text as MockText } from 'react-native';
import { Provider } from 'react-redux';

import { selectInstance } from '@/core/navigation/openings';
import { serving } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import { NewsListScreen } from './screens/NewsListScreen';
import { news } from './slice';

/**
 * Notes the id at each render of a card. Jest lifts `jest.mock` above the imports and lets its
 * factory use outer variables only if their names begin with `mock`.
 */
const mockDrawn = jest.fn();
jest.mock('@/ui/cards/CardNew', () => ({
  CardNew: ({ id, liked = false, like }: { id: number; liked?: boolean; like: () => void }) => {
    mockDrawn(id);
    return <MockText onPress={like}>{`${id} ${liked}`}</MockText>;
  },
}));

const { Navigator, Screen } = createNativeStackNavigator();
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open() {
  const store = withSlice(news, 'news');
  render(
    <Provider store={store as never}>
      <NavigationContainer>
        <Navigator>
          <Screen name="News" component={NewsListScreen} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  return store;
}

test('an item that moved to the next page meanwhile is still shown once', async () => {
  // Item 2 comes on both pages, 1 and 2 first, then 2 and 3, so three rows are right and not four.
  serving(({ address }) => (address.includes('page=2') ? page(2, 2, 3) : page(1, 1, 2)));
  await open();
  fireEvent.press(screen.getByText('Cargar más'));
  await settle();
  expect(screen.getAllByText(/false/)).toHaveLength(3);
});

test('a board that a menu opens again keeps its items until the newer ones are there', async () => {
  let answer: (fresh: ReturnType<typeof page>) => void = () => {};
  serving(() => page(1, 1));
  const store = await open();
  // The reload hangs until `answer` is called, which leaves time to look at the list in between.
  serving(() => new Promise((resolve) => (answer = resolve)));
  await act(async () => void store.dispatch(selectInstance('News', null)));
  expect(screen.getByText('1 false')).toBeTruthy();
  expect(screen.queryByLabelText('Cargando')).toBeNull();
  answer(page(1, 2, 1));
  await settle();
  expect(screen.getAllByText(/false/)).toHaveLength(2);
});

test('another board begins without the items of the one before', async () => {
  serving(() => page(1, 1));
  const store = await open();
  // This load never ends, so the screen stays in the state where the old items must be gone.
  serving(() => new Promise(() => {}));
  await act(async () => void store.dispatch(selectInstance('News', 5)));
  expect(screen.queryByText('1 false')).toBeNull();
  expect(screen.getByLabelText('Cargando')).toBeTruthy();
});

test('a like draws its own card again and no other one; a refused like draws none', async () => {
  // Read anew at each request, so setting it later changes the next answer.
  let status = 200;
  serving(({ method }) => (method === 'GET' ? page(1, 1, 2, 3) : { status, body: { new: 2 } }));
  await open();
  // Forgets the renders of the opening; from here on only card 2 may be drawn.
  mockDrawn.mockClear();
  fireEvent.press(screen.getByText('2 false'));
  await settle();
  expect(mockDrawn.mock.calls).toEqual([[2]]);

  // The count stays at one render, so the card does not even change briefly before the refusal
  // arrives.
  status = 500;
  fireEvent.press(screen.getByText('2 true'));
  await settle();
  expect(mockDrawn.mock.calls).toEqual([[2]]);
});
