import { Alert, AppState } from 'react-native';

import { onAppState } from './appState';
import { isAsked, type Question } from './question';
import { takeTurn } from './windowQueue';

/** Android drops an alert that comes while the app has no window; it would never be answered. */
function whenInFront(show: () => void) {
  if (AppState.currentState !== 'background') return show();
  const end = onAppState(() => {
    end();
    show();
  });
}

/** Those that wait or stand there, by the step that takes them back. */
const dialogs = new Map<() => void, Question>();

/**
 * Leaves no question of a session that ends. A phone closes none by itself: what stands there already
 * can only be put away.
 */
export const closeDialogs = () => [...dialogs.keys()].forEach((takeBack) => takeBack());

/**
 * A question over the whole app, one at a time: only its buttons, shown in their order, close it. What
 * waits for an answer already is not asked again.
 */
export function dialog(...question: Question) {
  if (isAsked(question, dialogs.values())) return;
  const [title, message, buttons] = question;
  let isShown = false;
  let isOver = false;
  const end = () => {
    dialogs.delete(takeBack);
    leave();
  };
  const takeBack = () => {
    isOver = true;
    if (!isShown) end();
  };
  dialogs.set(takeBack, question);

  const answers = buttons.map(({ text, onPress }) => ({
    text,
    onPress: () => {
      end();
      if (!isOver) onPress?.();
    },
  }));
  const open = () =>
    whenInFront(() => {
      if (isOver) return;
      isShown = true;
      Alert.alert(title, message, answers, { cancelable: false, onDismiss: end });
    });
  const leave = takeTurn({ isAlert: true, open });
}
