/*
 * Renders a conversation row against a real Redux store and checks its texts, its response line
 * and how it is selected. The store holds the real selection reducer and a fixed `school` slice.
 * `show` returns the store, so that a test can read the selection and dispatch to it.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { messageSelectionHandlers, noMessageSelection } from '@/core/store/messageSelection';
import { buildReducer } from '@/core/store/reducer';

import { MessengerSingle } from './MessengerSingle';

const noPicture = { avatar: { uri: '' } };

function show(props: Parameters<typeof MessengerSingle>[0]) {
  const messages = buildReducer(noMessageSelection, messageSelectionHandlers);
  const school = () => ({ secondary_color: '#000' });
  // Only these two slices exist, so `as never` stands in for the full type of the reducers.
  const store = configureStore({ reducer: { messages, school } as never });
  render(
    <Provider store={store}>
      <MessengerSingle {...props} />
    </Provider>,
  );
  return store as unknown as {
    getState: () => { messages: object };
    dispatch: typeof store.dispatch;
  };
}

// The limit of 37 counts whole visible signs, not string units. Three emoji twelve times are 36
// signs and stay whole; 38 thumbs are cut to 37, and none is split from its skin tone.
test.each([
  ['a'.repeat(37), 'a'.repeat(37)],
  ['a'.repeat(38), `${'a'.repeat(37)}...`],
  ['👩‍👩‍👧👍🏽🇨🇴'.repeat(12), '👩‍👩‍👧👍🏽🇨🇴'.repeat(12)],
  ['👍🏽'.repeat(38), `${'👍🏽'.repeat(37)}...`],
])('the last message %#', (body, shown) => {
  show({ last_msg: { body } });
  expect(screen.getByText(shown)).toBeTruthy();
});

test('who, when, and what is new', () => {
  // Reckoned back from now, so that the row says "2 horas" whenever the test runs.
  const created_date = new Date(Date.now() - 2 * 3600_000).toISOString();
  show({
    ...noPicture,
    name: { first_name: 'ana', last_name: 'ruiz' },
    last_msg: { body: 'Hola', created_date },
    num_unread: 3,
  });
  for (const text of ['ana ruiz', 'AR', '2 horas', '3'])
    expect(screen.getByText(text)).toBeTruthy();

  // A name in one string gives no "AR", a date in words must not turn into "Invalid", and no
  // unread messages must not show "0".
  show({ ...noPicture, name: 'Ana Ruiz', last_msg: '', date: 'ayer' });
  expect(screen.queryByText(/AR|Invalid|0/)).toBeNull();
  // The date is there, but a group that was left shows no time.
  show({ last_msg: { created_date }, leave_the_group: true });
  expect(screen.queryByText('2 horas')).toBeNull();
});

// With `me`, a required response gives a line whether or not it has come; without `me`, only while
// it is missing.
test.each([
  [{ required_response: true, me: true }, 'Sin respuesta'],
  [{ required_response: true, me: true, has_response: true }, 'Con respuesta'],
  [{ required_response: true }, 'Pendiente de respuesta'],
  [{ required_response: true, has_response: true }, null],
  [{ me: true }, null],
])('the response line with %j', (props, line) => {
  show(props);
  if (line) expect(screen.getByText(new RegExp(line))).toBeTruthy();
  else expect(screen.queryByText(/respuesta/)).toBeNull();
});

test('a long press starts the choice, the tick box changes it', () => {
  const [onPress, ModalOption] = [jest.fn(), jest.fn()];
  const { dispatch, getState } = show({ id: 5, name: 'Grupo', onPress, ModalOption });
  fireEvent.press(screen.getByText('Grupo'));
  expect(onPress).toHaveBeenCalledWith(5);
  expect(screen.queryByRole('checkbox')).toBeNull();

  fireEvent(screen.getByText('Grupo'), 'longPress');
  expect(ModalOption).toHaveBeenCalledTimes(1);
  // The long press adds the id but does not switch `selecting` on; that takes the action
  // dispatched next.
  expect(getState().messages).toEqual({ selecting: false, selected: [5] });

  act(() => void dispatch({ type: 'MESSAGES_SELECTING', selecting: true }));
  // The press yields [5] and the next one [], so switching `selecting` on must have emptied the
  // earlier selection.
  fireEvent.press(screen.getByRole('checkbox'));
  expect(getState().messages).toEqual({ selecting: true, selected: [5] });
  fireEvent.press(screen.getByRole('checkbox'));
  expect(getState().messages).toEqual({ selecting: true, selected: [] });
});
