/** The browser brings its own gestures. */
export { View as GestureRoot } from 'react-native';
