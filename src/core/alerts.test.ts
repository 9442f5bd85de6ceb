/*
 * Checks, against a mocked dialog, that an expired session offers a sign-in and announces
 * `signInWanted` only when that button is pressed.
 */
import { dialog } from '@/platform/dialog';

import { tellFailure } from './alerts';
import { listen } from './announcements';
import { failure } from './server/request';

jest.mock('@/platform/dialog');

test('who is no longer known to the school is led to the sign-in, but only when asked for', () => {
  const show = jest.mocked(dialog);
  const signIn = jest.fn();
  const end = listen('signInWanted', signIn);
  // Finds a button by its text in the latest dialog, whose third argument holds the buttons.
  const press = (text: string) =>
    show.mock.lastCall?.[2]?.find((button) => button.text === text)?.onPress?.();

  tellFailure(failure({}, 'expired'), 'Notas', 'No se ha podido guardar');
  expect(show.mock.lastCall?.[1]).toMatch(/^Tu sesión ha expirado/);
  press('Cerrar');
  expect(signIn).not.toHaveBeenCalled();

  tellFailure(failure({}, 'expired'), 'Notas');
  press('Iniciar sesión');
  expect(signIn).toHaveBeenCalledTimes(1);
  // Listeners outlive the test unless removed.
  end();
});
