import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { accessQrPicture } from '@/core/session/accessQr';
import { useActions } from '@/core/store/actions';
import { keepPicture } from '@/ui/base/CachedImage';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';

export const COUNTER = 'accounts';

const SETTLING = 500;

/**
 * Brings up to date what the own profile shows, and gives the step that marks it as seen. The access
 * QR is fetched on the way: at the school's door there may be no connection.
 */
export function useProfileStart() {
  const { set_notification } = useParams(RouteNames.PROFILE);
  const { getQRProfile, getNotificationsCount, getLayoutMenus, checkSession } = useActions();
  const viewMenu = useMenuViewed({
    route: RouteNames.PROFILE,
    receiver: 'badge',
    counter: COUNTER,
  });

  useEffect(() => {
    void getQRProfile();
    void getNotificationsCount(COUNTER);
    void getLayoutMenus();
    void checkSession();
  }, [getQRProfile, getNotificationsCount, getLayoutMenus, checkSession]);

  useEffect(() => {
    // Also when the user has gone on: the news was what had opened the profile.
    if (set_notification) setTimeout(viewMenu, SETTLING);
  }, [set_notification, viewMenu]);

  const accessQr = useSelector(accessQrPicture);
  useEffect(() => {
    if (accessQr) keepPicture(accessQr);
  }, [accessQr]);

  return viewMenu;
}
