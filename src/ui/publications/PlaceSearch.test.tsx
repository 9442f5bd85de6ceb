/*
 * Checks what the search asks the geocoder and what it hands to the board, with prepared answers
 * and a small store. Each test opens the search with an earlier text, acts as the user would and
 * then reads the kept action.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { PlaceSearch } from './PlaceSearch';

const place = { formatted_address: 'Calle 1 # 2, Bogotá' };

/** Opens the search as it was left, and gives what the board then gets from it. */
async function open(last: string, ...answers: object[]) {
  const asked = answering(...answers.map((body) => ({ body })));
  // The slice keeps the whole follow-up action, and stays null as long as none was dispatched.
  const store = withSlice<unknown>((kept = null, action) =>
    action.type === 'NEWS_LOCATION' ? action : kept,
  );
  render(
    <Provider store={store as never}>
      <PlaceSearch last={last} followUp="NEWS_LOCATION" />
    </Provider>,
  );
  // Lets the search that begins on opening finish, so its answer is in the store before the test
  // goes on.
  await act(async () => {});
  return { asked, kept: store.slice };
}

test('a chosen place is kept with the text that found it', async () => {
  // The first answer belongs to the search for 'Calle' on opening, the second to the text typed
  // afterwards.
  const { asked, kept } = await open(
    'Calle',
    { status: 'ZERO_RESULTS', results: [] },
    { status: 'OK', results: [place] },
  );
  fireEvent.changeText(screen.getByLabelText('Añadir ubicación'), 'Calle 1 # 2');
  fireEvent.press(await screen.findByText(place.formatted_address));
  // The text must be encoded in the address: an unencoded # would cut off the rest of the query.
  expect(asked.map(({ address }) => address.split('&address=')[1])).toEqual([
    'Calle',
    'Calle%201%20%23%202',
  ]);
  expect(kept()).toMatchObject({ selected: place, search: 'Calle 1 # 2' });
});

test('leaving keeps a text without places, and nothing where places were found', async () => {
  const nowhere = await open('Nada', { status: 'ZERO_RESULTS', results: [] });
  fireEvent.press(screen.getByLabelText('Volver'));
  expect(nowhere.kept()).toMatchObject({ selected: {}, search: 'Nada' });
  screen.unmount();

  const found = await open('Calle', { status: 'OK', results: [place] });
  // Emptying the field hides the places but asks nothing, which is why only one request is counted
  // at the end.
  fireEvent.changeText(screen.getByLabelText('Añadir ubicación'), '');
  expect(screen.queryByText(place.formatted_address)).toBeNull();
  fireEvent.press(screen.getByLabelText('Volver'));
  expect(found.kept()).toBeNull();
  expect(found.asked).toHaveLength(1);
});
