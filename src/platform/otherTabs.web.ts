const channel = new BroadcastChannel('other-tabs');

/** Reaches the app in the browser's other tabs; they belong to the same session. */
export const otherTabs = {
  tell: (message: unknown) => channel.postMessage(message),
  hear: (listener: (message: never) => void) =>
    channel.addEventListener('message', ({ data }) => listener(data as never)),
};
