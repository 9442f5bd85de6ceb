import { AppState } from 'react-native';

/** Calls the listener each time the app changes between "active" and the background. */
export function onAppState(listener: (state: string) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
