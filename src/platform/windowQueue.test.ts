/*
 * Drives `takeTurn` with named turns and follows in `shown` what is open, in order of opening.
 */
import { takeTurn, type Turn } from './windowQueue';

const shown: string[] = [];

/** Something that wants to be open; the answer closes it. */
function want(name: string, place: Omit<Turn, 'open'> = {}) {
  const turn: Turn = { ...place, open: () => shown.push(name) };
  const leave = takeTurn(turn);
  const close = (time?: number) => {
    if (shown.includes(name)) shown.splice(shown.indexOf(name), 1);
    leave(time);
  };
  return { turn, close };
}

test('one window at a time, and over it only its own and an alert', () => {
  jest.useFakeTimers();
  const password = want('password');
  const security = want('security');
  const explanation = want('explanation', { parent: password.turn });
  const alert = want('alert', { isAlert: true });
  const secondAlert = want('second alert', { isAlert: true });
  // `security` has no parent, so it waits until nothing is open; `explanation` fits because its
  // parent is on top.
  expect(shown).toEqual(['password', 'explanation', 'alert']);

  // The first alert is still on top, so this opens nothing.
  explanation.close();
  alert.close();
  expect(shown).toEqual(['password', 'second alert']);
  secondAlert.close();

  // A phone opens nothing while another window is on its way out.
  password.close(500);
  const popup = want('popup');
  expect(shown).toEqual([]);
  jest.advanceTimersByTime(500);
  expect(shown).toEqual(['security']);

  // `popup` is still waiting behind `security`, so closing it only takes it out of the queue.
  popup.close();
  security.close();
  expect(shown).toEqual([]);
});
