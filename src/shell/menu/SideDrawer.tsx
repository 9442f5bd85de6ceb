/*
 * Prepares the side menu and hands it to one of two layouts. The menu and counters in the store
 * become entries with a badge and an open action, and the layouts call back for refresh, campus
 * change and sign-out. While mounted it also announces that the dashboard runs, which the push
 * handler waits for, and keeps the icon's badge going. A closed panel stays mounted but is hidden
 * from readers and the keyboard.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { emit } from '@/core/announcements';
import { closeDrawer, navigateTo } from '@/core/navigation';
import { badgeOf, type MenuBadgeTable } from '@/core/navigation/badges';
import { RouteNames } from '@/core/navigation/routeNames';
import { inMenuOrder } from '@/core/school/menu';
import type { MenuItem } from '@/core/school/types';
import { isMember } from '@/core/session/permissions';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { hideSplash } from '@/platform/splash';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useBusy } from '@/ui/hooks/useBusy';
import { CampusPicker } from '@/ui/menu/CampusPicker';

import { GridMenu } from './GridMenu';
import { ListMenu } from './ListMenu';
import { useIconBadge } from './useIconBadge';

/**
 * Passed to badgeOf with the store's counters to find an item's number. Both student permission
 * entries name the same counter.
 */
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

interface MenuEntry {
  item: MenuItem;
  badge: number;
  /**
   * Already bound to its item, so a layout can hand it straight to onPress; the press event is
   * ignored.
   */
  open: () => void;
}

/** What both layouts of the side menu draw. */
export interface SideMenuProps {
  entries: MenuEntry[];
  onRefresh: () => Promise<unknown>;
  /**
   * Present for a user with more than one membership; the layouts show the campus button or row by
   * it.
   */
  onChangeCampus?: () => void;
  onLogout: () => void;
  /** The session is being closed, which waits for the server. */
  leaving: boolean;
}

/**
 * Shared by all mounted menus, hence outside the component. In a headquarter change it goes 1, 2,
 * 1: the old menu's cleanup finds 1 and stays silent. With a plain flag its late "false" would
 * follow the new menu's "true", and listeners would believe the dashboard had stopped.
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
  const memberships = useSelector((state: CoreState) => state.user.profile.member);
  const menu_app = useSelector((state: CoreState) => state.school.menu_app);
  // Read once at mount, so a school update does not swap the layout under the user. The number 3
  // and the text '3' both give '3'; 0, null and an empty value give '1'.
  const [typeOfMenu] = useState(() => String(menu_app || '1'));
  const [picking, setPicking] = useState(false);
  const { openModule, openMenuLink, getNotificationsCount, closeSession } = useActions();
  const [leaving, leave] = useBusy(closeSession);
  const isOpen = useDrawerStatus() === 'open';
  const panel = useRef<View>(null);
  useDashboardSignal();
  useIconBadge();

  // The closed menu lies beside the screen, where neither a reader nor the keyboard may find it.
  useEffect(() => {
    // Set on the view itself, since it is not passed as a prop. The effect also runs after the
    // first mount, so a menu that starts closed is inert from then on.
    if (panel.current) Object.assign(panel.current, { inert: !isOpen });
  }, [isOpen]);

  // The home is drawn first; the closed menu follows by itself. Visitors have none.
  const isDrawn = useDeferredValue(useSelector(isMember), false);
  const isGrid = typeOfMenu === '3';

  // Three ways out: a sub menu, an outside link, or a module of the app.
  const open = (item: MenuItem) => {
    const { route, sub_menus, instance, title, open_link_app } = item;
    const isSubMenu = isGrid || route === RouteNames.SUB_MENU;
    // The grid opens sub menus whatever the item's route is; the list asks for the SUB_MENU route.
    // An empty sub_menus falls through to openModule.
    if (isSubMenu && sub_menus?.length) {
      const params = { submenu: sub_menus, name: route, instance, title };
      navigateTo(RouteNames.WHITE_SCREEN);
      // The timer lets the move to the blank screen take place first, so the sub menu opens as a
      // separate step after it.
      setTimeout(() => navigateTo(RouteNames.SUB_MENU, params), 1);
      return;
    }
    if (route === RouteNames.EXTERNAL_LINK) {
      openMenuLink(item);
      // A page outside the app leaves the menu as it was.
      if (open_link_app) return;
    } else {
      openModule({ route, instance });
    }
    closeDrawer();
  };

  const props: SideMenuProps = {
    entries: inMenuOrder(menu).map((item) => ({
      item,
      badge: badgeOf(MenuBadges, counters, item),
      open: () => open(item),
    })),
    // The wrapper keeps arguments of the caller away from the action.
    onRefresh: () => getNotificationsCount(),
    onChangeCampus: (memberships?.length ?? 0) > 1 ? () => setPicking(true) : undefined,
    onLogout: leave,
    leaving,
  };

  return (
    <View ref={panel} aria-hidden={!isOpen} style={GlobalStyles.container}>
      {isDrawn && isGrid && <GridMenu {...props} />}
      {isDrawn && ['1', '2'].includes(typeOfMenu) && <ListMenu {...props} />}
      <CampusPicker
        title="Seleccionar Campus"
        visible={picking}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}
