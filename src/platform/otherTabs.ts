/** A phone shows the app only once. */
export const otherTabs = {
  tell: (_message: unknown) => {},
  hear: (_listener: (message: never) => void) => {},
};
