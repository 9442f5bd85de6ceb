/** A phone shows the app only once. */
export const otherTabs = {
  tell: (_message: unknown) => {},
  hear: (_listener: (message: never) => void) => {},
  /** Does the work, unless another tab is at the work of this name: then it gives undefined. */
  alone: <Result>(_name: string, work: () => Promise<Result>): Promise<Result | undefined> =>
    work(),
  /** Waits until no tab is at the work of this name, as it has ended there or the tab has gone. */
  ended: async (_name: string) => {},
};
