/*
 * Checks that a failed acceptance of the terms opens one dialog with the right buttons and does
 * not dismiss the window.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';

import { TermsAcceptanceModal } from './TermsAcceptanceModal';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
jest.mock('@/ui/base/HtmlDocument', () => ({}));
// Renders the children directly, so that the button can be found without the real window around
// it.
jest.mock('@/ui/windows/MandatoryWindow', () => ({
  MandatoryWindow: ({ children }: { children: ReactNode }) => children,
}));

// The second row gives no error status, yet its body says `status: false` and has to count as a
// failure too. Only a 401 adds the way to sign in.
test.each([
  [{ status: 500 }, ['Cerrar']],
  [{ body: { status: false } }, ['Cerrar']],
  [{ status: 401 }, ['Cerrar', 'Iniciar sesión']],
])('an acceptance that is answered with %j is told of, with the ways %j', async (answer, ways) => {
  // The mock is shared by all rows, and earlier calls would spoil the count below.
  jest.mocked(dialog).mockClear();
  serving(({ address }) => (address.includes('accept_terms') ? answer : {}));
  const dismiss = jest.fn();
  render(
    <Provider store={signedIn() as never}>
      <TermsAcceptanceModal is_visible dismiss={dismiss} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Acepto Terminos y condiciones'));
  await waitFor(() => expect(dialog).toHaveBeenCalledTimes(1));
  // The dialog's third argument is its list of buttons.
  expect(jest.mocked(dialog).mock.lastCall![2].map(({ text }) => text)).toEqual(ways);
  expect(dismiss).not.toHaveBeenCalled();
});
