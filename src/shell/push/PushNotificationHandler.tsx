/*
 * Receives opened push notifications, marks them as seen and navigates to their subject. The push
 * callback and the dashboard's announcement meet in three refs: whether the dashboard runs, the
 * payload to open, and those still to be marked. Opening goes over the blank screen to the route's
 * handler, with the notification's own page as fallback.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Platform, View } from 'react-native';
import { useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { emit, useAnnouncement } from '@/core/announcements';
import { AppConstants } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { type Payload, targetOf } from '@/core/navigation/targets';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { deviceModel } from '@/platform/device';
import { push } from '@/platform/push';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

import { payloadOf } from './payloadOf';
import { pushRoutes } from './pushRoutes';

const HOP = 100;

/**
 * Keys must match deviceModel's text exactly; other models get 0. A negative margin pulls the
 * content up.
 */
const TOP_MARGINS: Record<string, number> = {
  iPhone: 31,
  'iPhone 12': 25,
  'iPhone 13': 25,
  'iPhone 12 Pro': 20,
  'iPhone 13 Pro': 20,
  'iPhone 12 Pro Max': 20,
  'iPhone 13 Pro Max': 20,
  'iPhone 11': -4,
  'iPhone 11 Pro': -8,
  'iPhone 11 Pro Max': -8,
};

const marginTop = Platform.OS === 'ios' ? (TOP_MARGINS[deviceModel() ?? ''] ?? 0) : 0;

const openNotification = ({ notification_id }: Payload) =>
  navigateTo(RouteNames.NOTIFICATIONS_DETAIL, {
    notification_id,
    pdf: true,
    social: true,
  });

/**
 * Marks opened notifications as seen and opens what they are about. One that comes before the
 * dashboard runs waits for it; a newer one takes its place. The server takes the mark from a
 * signed-in user only, so it can have to wait as well.
 */
export function PushNotificationHandler({ children }: { children: ReactNode }) {
  const actions = useActions();
  const { getState } = useStore<CoreState>();
  // Refs, because these values change between renders and nothing drawn depends on them.
  const dashboardRuns = useRef(false);
  const waiting = useRef<Payload | null>(null);
  const unseen = useRef<Payload[]>([]);

  const open = (payload: Payload) => {
    const { user, menu_availables } = getState();
    const { route } = payload;
    if (!user.logged) return;
    // Without a route there is nothing to look up, so the blank screen is skipped.
    if (!route) {
      openNotification(payload);
      return;
    }
    navigateTo(RouteNames.WHITE_SCREEN);
    // The wait gives the blank screen time to appear before the target opens over it.
    setTimeout(() => {
      const opener = {
        actions,
        menu: menu_availables,
        ownId: user.profile.id,
        onGone: showAlert,
      };
      const pushRoute = targetOf(pushRoutes, payload);
      // The blank screen has no way out, so something is always opened.
      if (!pushRoute || pushRoute(payload, opener) === false) openNotification(payload);
    }, HOP);
  };

  const markSeen = async ({ notification_id }: Payload) => {
    if (!notification_id) return;
    // Awaited so that the counters are reloaded after the request and not alongside it.
    await actions.postInteractionSocial(notification_id, true, 'VIEWED', 'notification');
    emit('notificationCountReload');
  };

  // The effect below starts push once; an effect event still sees the values of the latest render.
  const onOpened = useEffectEvent((payload: Payload) => {
    if (getState().user.logged) void markSeen(payload);
    else unseen.current.push(payload);
    if (dashboardRuns.current) open(payload);
    else waiting.current = payload;
  });
  useEffect(() => {
    push.start(AppConstants.OS_APP_ID, (payload) => onOpened(payloadOf(payload)));
  }, []);

  useAnnouncement('dashboardIsRunning', (runs) => {
    dashboardRuns.current = runs;
    if (!runs) return;
    // splice(0) empties the list while returning it, so a repeated "true" does not mark a
    // notification twice.
    if (getState().user.logged) unseen.current.splice(0).forEach(markSeen);
    const payload = waiting.current;
    // Cleared before opening, so a later announcement finds nothing left to open.
    waiting.current = null;
    if (payload) open(payload);
  });

  return <View style={[GlobalStyles.container, { marginTop }]}>{children}</View>;
}
