import { useEffect, useEffectEvent } from 'react';
import { Keyboard, Platform } from 'react-native';

const MOMENT = 300;

/**
 * Android draws a text field of several lines at its right height only once its text changes: when
 * the keyboard opens, a blank is added and then taken back, unless the user has typed meanwhile.
 */
export function useKeyboardBlank(text: string, change: (update: (now: string) => string) => void) {
  const addBlank = useEffectEvent(() => {
    const longer = `${text} `;
    change(() => longer);
    return setTimeout(() => change((now) => (now === longer ? text : now)), MOMENT);
  });
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    let pause: ReturnType<typeof setTimeout>;
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      pause = addBlank();
    });
    return () => {
      clearTimeout(pause);
      listener.remove();
    };
  }, []);
}
