/*
 * Runs the guard around Tap on fake timers, so that the pauses between presses are exact.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Tap } from './Tap';
import { withPreventDoubleClick } from './withPreventDoubleClick';

test('a press soon after another one is dropped, and prolongs the pause', () => {
  jest.useFakeTimers();
  const Guarded = withPreventDoubleClick(Tap);
  const onPress = jest.fn();
  render(
    <Guarded onPress={onPress}>
      <Text>Enviar</Text>
    </Guarded>,
  );
  const pressedAfter = (pause: number) => {
    jest.advanceTimersByTime(pause);
    fireEvent.press(screen.getByText('Enviar'));
    return onPress.mock.calls.length;
  };
  // Presses fall at 0, 200, 400 and 700 ms. The third is dropped although 400 ms have passed since
  // the one that counted.
  expect([0, 200, 200, 300].map(pressedAfter)).toEqual([1, 1, 1, 2]);
  jest.useRealTimers();
});
