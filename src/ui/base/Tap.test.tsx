/*
 * Drives Tap's responder handlers by hand, to let a form start being sent between the finger's
 * touch and its release.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Standstill } from './Standstill';
import { Tap } from './Tap';

/**
 * Stands in for the event of a real touch, with empty functions for what the handlers may call on
 * it.
 */
const touch = {
  nativeEvent: { pageX: 0, pageY: 0, timestamp: 0 },
  currentTarget: { measure: () => {} },
  persist: () => {},
  preventDefault: () => {},
};

test.each([
  [false, 1],
  [true, 0],
])('with its form being sent (%s) a finger that lay on it presses %i times', (isSent, times) => {
  const press = jest.fn();
  const form = (standsStill: boolean) => (
    <Standstill value={standsStill}>
      <Tap label="Alergias" onPress={press} />
    </Standstill>
  );
  // Starts out not sent in both cases, or the touch itself would be refused.
  render(form(false));
  act(() => screen.getByLabelText('Alergias').props.onResponderGrant(touch));
  screen.rerender(form(isSent));
  act(() => screen.getByLabelText('Alergias').props.onResponderRelease(touch));
  expect(press).toHaveBeenCalledTimes(times);
});
