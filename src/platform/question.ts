export interface DialogButton {
  text: string;
  onPress?: () => void;
}

export type Question = [title: string, message: string, buttons: DialogButton[]];

const isSame = ([title, message, buttons]: Question, [sameTitle, sameMessage, others]: Question) =>
  title === sameTitle &&
  message === sameMessage &&
  buttons.length === others.length &&
  buttons.every(
    ({ text, onPress }, place) =>
      text === others[place]!.text && onPress === others[place]!.onPress,
  );

/** Whether the same is asked already, with the same steps behind its buttons. */
export const isAsked = (question: Question, others: Iterable<Question>) =>
  [...others].some((other) => isSame(question, other));
