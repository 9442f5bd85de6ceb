import {
  LogLevel,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
} from 'react-native-onesignal';

/** The additional data that the school's server gives a notification. */
export type PushPayload = Record<string, unknown>;

/** The client of the push service. */
export const push = {
  /** Sets the client up, once; `onOpened` gets the notifications that the user opens. */
  start(applicationId: string, onOpened: (payload: PushPayload) => void) {
    OneSignal.setConsentRequired(true);
    OneSignal.setConsentGiven(true);
    OneSignal.initialize(applicationId);
    OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.Debug.setAlertLevel(LogLevel.None);
    void this.askPermission();
    OneSignal.Notifications.addEventListener(
      'foregroundWillDisplay',
      (event: NotificationWillDisplayEvent) => event.getNotification().display(),
    );
    OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      onOpened({ ...notification.additionalData }),
    );
  },

  async askPermission() {
    const allowed = await OneSignal.Notifications.requestPermission(true);
    console.info(`Notifications allowed: ${allowed}`);
  },

  /** Takes the app's notifications out of the device's list. */
  clearShown: () => OneSignal.Notifications.clearAll(),

  requireConsent: (required: boolean) => OneSignal.setConsentRequired(required),

  /** The id under which the push service knows this device; null when it has none. */
  subscriptionId: (): Promise<string | null> => OneSignal.User.pushSubscription.getIdAsync(),
};
