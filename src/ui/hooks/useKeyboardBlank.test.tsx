/*
 * Plays an opened keyboard on Android against a state that holds 'Hola' and checks the text once
 * the blank's 300 ms are over.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard, Platform } from 'react-native';

import { useKeyboardBlank } from './useKeyboardBlank';

test.each([
  ['takes its blank back', undefined, 'Hola'],
  ['leaves what was typed meanwhile', 'Hola a', 'Hola a'],
])('the opened keyboard %s', (_, typed, left) => {
  jest.useFakeTimers();
  // Comes before the hook mounts, whose effect listens on no other system.
  jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.spyOn(Keyboard, 'addListener');
  const { result } = renderHook(() => {
    const [text, setText] = useState('Hola');
    useKeyboardBlank(text, setText);
    return { text, setText };
  });
  act(() => listen.mock.lastCall![1]({} as never));
  expect(result.current.text).toBe('Hola ');
  if (typed) act(() => result.current.setText(typed));
  // The timer finds 'Hola ' and restores 'Hola', but leaves 'Hola a' alone.
  act(() => jest.advanceTimersByTime(300));
  expect(result.current.text).toBe(left);
});
