/** Waits until what is under way now, such as the drawing of a screen, has ended. */
export const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));
