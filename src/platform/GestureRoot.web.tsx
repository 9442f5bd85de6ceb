/** The browser brings its own gestures. */
export { View as GestureRoot } from 'react-native';

const TICKED_BY_SPACE = '[role=checkbox], [role=menuitem], [role=radio], [role=switch], [role=tab]';

// react-native-web lets the space bar press buttons only.
document.addEventListener('keydown', (event) => {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(TICKED_BY_SPACE)) return;
  event.preventDefault();
  if (!repeat) target.click();
});
