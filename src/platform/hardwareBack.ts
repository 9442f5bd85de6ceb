import { BackHandler } from 'react-native';

/** A listener that answers true has dealt with the press; the newest one is asked first. */
export function onHardwareBack(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** For the window on top. Android sends the button to it by itself. */
export const onWindowBack = (_listener: () => unknown) => () => {};

export const exitApp = () => BackHandler.exitApp();
