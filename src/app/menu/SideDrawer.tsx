/*
 * Turns the menu items in the store into entries with a badge and a handler, and hands the same
 * props to whichever layout the school uses. Tapping an entry runs open, which picks between a
 * sub-menu, an outside link, the in-app link screen and a feature module. The campus picker lives
 * beside the layout and is shown by the picking state. While mounted, the component also signals
 * that a dashboard is running.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { openLink } from '@/core/alerts';
import { badgeOf, type MenuBadgeTable } from '@/core/badges';
import { emit } from '@/core/events';
import { closeDrawer, navigateTo } from '@/core/navigation';
import { personalLink } from '@/core/personalLink';
import { RouteNames } from '@/core/routeNames';
import { inMenuOrder } from '@/core/school/menu';
import type { MenuItem } from '@/core/school/types';
import type { Membership } from '@/core/session/types';
import type { CoreState } from '@/core/store';
import { hideSplash } from '@/platform/splash';

import { CampusPicker } from './CampusPicker';
import { GridMenu } from './GridMenu';
import { ListMenu } from './ListMenu';
import { useIconBadge } from './useIconBadge';

const MenuBadges: MenuBadgeTable = {
  News: ['news', 'own'],
  Profile: ['accounts', 'none'],
  WorkOffers: ['workoffers', 'own'],
  Messages: ['message', 'none'],
  Events: ['event', 'none'],
  Notifications: ['notification', 'none'],
  StudentPermissionAdminGroups: ['permissions', 'none'],
  StudentPermissionParent: ['permissions', 'none'],
  Mailshots: ['mailshots', 'own'],
  Polls: ['polls', 'none'],
  Coffeeshops: ['coffeeshops', 'own'],
  Gallery: ['albums', 'none'],
  DailyReports: ['daily_reports', 'none'],
  Chats: ['chats_messages', 'none'],
  WorkEnvironment: ['work_environment', 'none'],
  Complaints: ['complaints_status', 'none'],
  PaymentMethods: ['payments', 'none'],
  PollsForms: ['pollsforms', 'none'],
};

export interface MenuEntry {
  item: MenuItem;
  badge: number;
  open: () => void;
}

/** What both layouts of the side menu draw. */
export interface SideMenuProps {
  entries: MenuEntry[];
  onRefresh: () => Promise<unknown>;
  /**
   * Left undefined unless the profile has more than one membership; the layouts then hide the
   * action.
   */
  onChangeCampus?: () => void;
  onLogout: () => void;
}

/**
 * Shared by all mounted dashboards: when the new one comes first the count goes 1, 2, 1, and false
 * is sent only at 0.
 */
let mounted = 0;

/**
 * Announces whether a dashboard runs. While the headquarter changes, the new menu can come before
 * the old one goes.
 */
function useDashboardSignal() {
  useEffect(() => {
    mounted += 1;
    emit('dashboardIsRunning', true);
    hideSplash();
    return () => {
      mounted -= 1;
      if (mounted === 0) emit('dashboardIsRunning', false);
    };
  }, []);
}

/** The panel that opens from the right over the dashboard. */
export function SideDrawer() {
  const menu = useSelector((state: CoreState) => state.menu_availables);
  const counters = useSelector((state: CoreState) => state.notifications_count.data);
  const profile = useSelector((state: CoreState) => state.user.profile);
  const menu_app = useSelector((state: CoreState) => state.school.menu_app);
  // Read once at mount, so a later change of menu_app does not swap the layout. A missing value
  // means '1', and a number 3 becomes '3'.
  const [typeOfMenu] = useState(() => String(menu_app || '1'));
  const [picking, setPicking] = useState(false);
  const { openModule, getNotificationsCount, changeHeadquarter, closeSession } = useActions();
  useDashboardSignal();
  useIconBadge();

  const isGrid = typeOfMenu === '3';

  const open = ({ route, sub_menus, instance, title, url_link = '', open_link_app }: MenuItem) => {
    // In the grid, any item with sub_menus opens them; in the list, its route must also be
    // SUB_MENU.
    const isSubMenu = isGrid || route === RouteNames.SUB_MENU;
    if (isSubMenu && sub_menus?.length) {
      const params = { submenu: sub_menus, name: route, instance, title };
      navigateTo(RouteNames.WHITE_SCREEN);
      // The timer puts SUB_MENU in a later turn than WHITE_SCREEN, so the two navigations stay
      // separate and in this order.
      setTimeout(() => navigateTo(RouteNames.SUB_MENU, params), 1);
      return;
    }
    // With open_link_app the address is passed through personalLink and opened by openLink;
    // without it, the EXTERNAL_LINK screen gets url_link as it is.
    if (route === RouteNames.EXTERNAL_LINK && open_link_app) {
      void openLink(personalLink(url_link, profile));
      return;
    }
    if (route === RouteNames.EXTERNAL_LINK) navigateTo(route, { url_link, instance, title });
    else openModule({ route, instance, fresh: true });
    closeDrawer();
  };

  // The picker is closed by changeHeadquarter's callback, not by the tap itself.
  const choose = (member: Membership) => changeHeadquarter(member, () => setPicking(false));

  const props: SideMenuProps = {
    entries: inMenuOrder(menu).map((item) => ({
      item,
      badge: badgeOf(MenuBadges, counters, item),
      open: () => open(item),
    })),
    onRefresh: () => getNotificationsCount(),
    onChangeCampus: (profile.member?.length ?? 0) > 1 ? () => setPicking(true) : undefined,
    onLogout: closeSession,
  };

  return (
    <>
      {isGrid && <GridMenu {...props} />}
      {(typeOfMenu === '1' || typeOfMenu === '2') && <ListMenu {...props} />}
      <CampusPicker visible={picking} onClose={() => setPicking(false)} onChoose={choose} />
    </>
  );
}
