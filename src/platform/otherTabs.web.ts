const channel = new BroadcastChannel('other-tabs');

/** Reaches the app in the browser's other tabs; they belong to the same session. */
export const otherTabs = {
  tell: (message: unknown) => channel.postMessage(message),
  hear: (listener: (message: never) => void) =>
    channel.addEventListener('message', ({ data }) => listener(data as never)),
  // The browser frees the name of a tab that was closed in the middle of it.
  alone: async <Result>(name: string, work: () => Promise<Result>): Promise<Result | undefined> =>
    await navigator.locks.request(name, { ifAvailable: true }, (lock) =>
      lock ? work() : undefined,
    ),
  ended: async (name: string) => navigator.locks.request(name, { mode: 'shared' }, () => {}),
};
