import type { PushPayload } from './push';

/** In the browser an event on the window stands for a notification that the user opens. */
export const push = {
  start(_applicationId: string, onOpened: (payload: PushPayload) => void) {
    window.addEventListener('push-opened', (event) => onOpened((event as CustomEvent).detail));
  },
  askPermission: async () => {},
  clearShown: () => {},
  requireConsent: (_required: boolean) => {},
  subscriptionId: async (): Promise<string | null> => process.env.EXPO_PUBLIC_PUSH_ID || null,
};
