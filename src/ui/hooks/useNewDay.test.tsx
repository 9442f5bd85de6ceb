/*
 * Moves a fake clock past midnight to see when `useNewDay` begins a page anew. A list and a form,
 * which may finish, share one stack, so that each can be in front, covered or in the background.
 * The clock must be set before the screens mount, because the hook notes the day on its first
 * render.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';

import { useNewDay } from './useNewDay';

const { Navigator, Screen } = createNativeStackNavigator();

const HOUR = 3_600_000;

/** Opens a list and a form a minute before midnight, one over the other. */
async function openBeforeMidnight() {
  jest.useFakeTimers({ now: new Date('2030-03-05T23:59:00') });
  // Spied on before the render, so that `setState` can reach the listeners that the screens add.
  const appState = jest.spyOn(AppState, 'addEventListener');
  const begun = { list: jest.fn(), form: jest.fn() };
  const List = () => {
    useNewDay(begun.list);
    return null;
  };
  const Form = () => {
    useNewDay(begun.form, { mayFinish: true });
    return null;
  };
  await render(
    <NavigationContainer ref={rootNavigation}>
      <Navigator>
        <Screen name="List" component={List} />
        <Screen name="Form" component={Form} />
      </Navigator>
    </NavigationContainer>,
  );
  return {
    ...begun,
    pass: (time: number) => act(async () => void jest.advanceTimersByTime(time)),
    setState: (state: 'active' | 'background') =>
      act(async () => appState.mock.calls.forEach(([, listener]) => listener(state))),
  };
}

afterEach(() => jest.useRealTimers());

test('a page that stays in view begins anew soon after midnight, once', async () => {
  const { list, pass } = await openBeforeMidnight();
  await pass(30_000);
  expect(list).not.toHaveBeenCalled();
  // The check runs every minute: the first one after midnight begins the page, and the later ones
  // find the same day.
  await pass(2 * HOUR);
  expect(list).toHaveBeenCalledTimes(1);
});

test('a page that nobody sees waits until somebody does', async () => {
  const { list, form, pass, setState } = await openBeforeMidnight();
  await setState('background');
  const timers = jest.getTimerCount();
  await pass(8 * HOUR);
  expect(list).not.toHaveBeenCalled();
  await setState('active');
  expect(list).toHaveBeenCalledTimes(1);
  // Coming back starts one interval, not a second beside an older one.
  expect(jest.getTimerCount()).toBe(timers + 1);

  await act(async () => void navigateTo('Form'));
  await pass(24 * HOUR);
  expect(form).toHaveBeenCalledTimes(1);
  // The covered list has no timer, so a whole day passes without a call until it has the focus
  // again.
  expect(list).toHaveBeenCalledTimes(1);
  await act(async () => void navigateToBack());
  expect(list).toHaveBeenCalledTimes(2);
});

test('whoever writes at midnight may finish, but nothing stays until the morning', async () => {
  const { form, pass, setState } = await openBeforeMidnight();
  await act(async () => void navigateTo('Form'));
  // It is 00:29, and an hour earlier was still the day on which the form was opened.
  await pass(HOUR / 2);
  expect(form).not.toHaveBeenCalled();
  await pass(HOUR);
  expect(form).toHaveBeenCalledTimes(1);
  // It is 00:29 of the next night, so the hour of grace holds again; coming back to the app does
  // not count as having stayed and ends it.
  await pass(23 * HOUR);
  await setState('active');
  expect(form).toHaveBeenCalledTimes(2);
});
