import { useEffect, useEffectEvent } from 'react';
import { Keyboard, Platform } from 'react-native';

const PAUSE = 300;

/**
 * Android gives a field of several lines its new place only when its text changes. So the opening
 * keyboard adds a blank, which goes again unless the user has written on.
 */
export function useKeyboardBlank(text: string, setText: (text: string) => void) {
  const add = useEffectEvent(() => {
    setText(`${text} `);
    return text;
  });
  const takeBack = useEffectEvent((before: string) => {
    if (text === `${before} `) setText(before);
  });
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    let timer: ReturnType<typeof setTimeout>;
    const keyboard = Keyboard.addListener('keyboardDidShow', () => {
      const before = add();
      timer = setTimeout(() => takeBack(before), PAUSE);
    });
    return () => {
      clearTimeout(timer);
      keyboard.remove();
    };
  }, []);
}
