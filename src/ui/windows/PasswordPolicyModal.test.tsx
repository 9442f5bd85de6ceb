/*
 * Renders the password window on a signed-in store with scripted server answers, fills in the
 * three fields and reads the outcome from the mocked dialog. The table covers refusals by their
 * text and by the number of requests made before them, which shows how far the checks went. The
 * last test covers a change that succeeds, including how the request is written and when the
 * window may go.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { answering, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';

import { PasswordPolicyModal } from './PasswordPolicyModal';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const shown = jest.mocked(dialog);

/** Fills the form, presses the button and gives the alert's text. */
async function update(school: number, passwords: string[]) {
  const store = signedIn();
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: 3, school: { id: school } } },
  });
  const dismiss = jest.fn();
  render(
    <Provider store={store as never}>
      <PasswordPolicyModal is_visible dismiss={dismiss} />
    </Provider>,
  );
  // In the order of `passwords`: current, new, repeated. The anchors matter, since the captions
  // share words: "Escribe la contraseña actual" must not match the second pattern.
  const labels = [/actual$/, /^Escribe la nueva/, /^Confirma/];
  passwords.forEach((text, index) => {
    fireEvent.changeText(screen.getByLabelText(labels[index]!), text);
  });
  fireEvent.press(screen.getByText('Actualizar Contraseña'));
  // The handler can wait for several requests first, so the alert does not come in the same turn
  // as the press.
  await waitFor(() => expect(shown).toHaveBeenCalled());
  const [title, message, buttons] = shown.mock.lastCall!;
  return { title, message, dismiss, close: () => act(() => buttons[0]?.onPress?.()) };
}

// Without this, a call left over from an earlier test would satisfy the wait in `update` at once.
beforeEach(() => shown.mockClear());

const yes = { body: { status: true } };
const no = { body: { status: 0, message: 'No cumple.' } };

// School 129 goes straight to the checks of the form, while 35 and 168 pass the company rules
// first. That is why the last row counts two requests although its new passwords differ: the
// comparison comes after both answers.
test.each([
  [129, ['', '', ''], [], 'Debes escribir la contraseña actual', 0],
  [129, ['a', 'b', 'c'], [], 'Nueva contraseña y confirmar contraseña debe ser iguales', 0],
  [129, ['a', 'b', 'b'], [no], 'No cumple.', 1],
  [35, ['', '', ''], [], 'Por favor llenar todos lo campos', 0],
  [168, ['a', 'b#', 'b#'], [], 'Los caracteres # ; + ( ) no pueden ir en la contraseña', 0],
  [168, ['a', 'b', 'b'], [no], 'No cumple.', 1],
  [168, ['a', 'b', 'b'], [yes, no], 'La contraseña no puede ser similar a las anteriores 5', 2],
  [168, ['a', 'b', 'c'], [yes, yes], 'Nueva contraseña y confirmar contraseña debe ser iguales', 2],
])('school %i refuses %j after the answers %j', async (school, form, answers, text, requests) => {
  const asked = answering(...answers);
  const { message, dismiss } = await update(school, form);
  expect(message).toBe(text);
  expect(asked).toHaveLength(requests);
  expect(dismiss).not.toHaveBeenCalled();
});

test('the window goes once the user has read that the password is changed', async () => {
  const asked = answering({ body: { status: 1 } });
  const { title, dismiss, close } = await update(129, ['vieja&1', 'nueva+#2', 'nueva+#2']);
  expect(title).toBe('Actualización de contraseña');
  // The characters `&`, `+` and `#` have a meaning of their own in an address. Unencoded, the old
  // password would end at "vieja" and the rest would be read as something else.
  expect(asked[0]?.address).toContain('?password_old=vieja%261&new_password=nueva%2B%232');
  // The 3 is the id of the headquarters that `update` put into the store.
  expect(asked[0]?.headers.HEADQUARTER).toBe('3');
  expect(dismiss).not.toHaveBeenCalled();
  // Closing hangs on the first button of the alert, not on the server's answer.
  await close();
  expect(dismiss).toHaveBeenCalledTimes(1);
});
