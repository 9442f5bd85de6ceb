/*
 * Draws a bottom bar of module shortcuts, with an extra button that opens or closes the side menu
 * unless the home template is "1". Tabs, counters and template come from the store; `inTabOrder`
 * arranges the tabs and `useBadges` turns the counters into a number for each. A press goes
 * through `open`, which picks between an outside link, a link page within the app and a module.
 * The same component serves the main screens and the open side menu, told apart by `key_tabs`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import { closeDrawer, navigateTo, openDrawer } from '@/core/navigation';
import type { MenuBadgeTable } from '@/core/navigation/badges';
import { RouteNames } from '@/core/navigation/routeNames';
import { inTabOrder } from '@/core/school/menu';
import type { MenuItem } from '@/core/school/types';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CountBadge, nameWithBadge } from '../base/CountBadge';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome, IcomoonIcon } from '../base/icons';
import { Tap } from '../base/Tap';
import { useBadges } from '../hooks/useBadges';

/**
 * Pairs a counter's name with `'own'` or `'any'`; `useBadges` hands the table on to `badgeOf`,
 * which works out the count.
 */
const MenuBadges: MenuBadgeTable = {
  News: ['news', 'own'],
  Profile: ['accounts', 'any'],
  WorkOffers: ['workoffers', 'any'],
  Messages: ['message', 'any'],
  Events: ['event', 'any'],
  Notifications: ['notification', 'any'],
  StudentPermissionAdminGroups: ['permissions', 'any'],
  Mailshots: ['mailshots', 'any'],
  Polls: ['polls', 'any'],
  Coffeeshops: ['coffeeshops', 'own'],
  Gallery: ['albums', 'any'],
  DailyReports: ['daily_reports', 'any'],
  Chats: ['chats_messages', 'any'],
};

const LONGEST_TITLE = 8;

/**
 * Cuts only what is longer than the limit: "Messages" has 8 characters and stays whole, while
 * "Notifications" becomes "Notifica...". The screen reader label is built from the full title.
 */
const shortTitle = (title = '') =>
  title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title;

interface Props {
  /** The tab to highlight; 0 stands for the "Menu" button, inside the open side menu. */
  key_tabs?: Id | null;
  bg?: string;
  /**
   * Colours the selected tab when it has no `icon_color` of its own, and the "Menu" button inside
   * the side menu.
   */
  activeIconColor?: string;
  iconColor?: string;
}

/** The shortcuts at the foot of the main screens, for schools with the grid menu. */
export function TabMenu({
  key_tabs = null,
  bg = ThemeColors.white,
  activeIconColor = ThemeColors.green,
  iconColor = ThemeColors.grayLight7,
}: Props) {
  const tabs = useSelector((state: CoreState) => state.menu_tab_availables);
  const counters = useSelector((state: CoreState) => state.notifications_count.data);
  const home_template = useSelector((state: CoreState) => state.school.home_template);
  const badge = useBadges(MenuBadges, counters);
  const { activeTabAward, openModule } = useActions();

  // Chooses by route and by `open_link_app`, which matters only for external links.
  const open = ({ route, url_link = '', instance, open_link_app }: MenuItem) => {
    // Returns early, so this is the one path that doesn't call `closeDrawer`.
    if (route === RouteNames.EXTERNAL_LINK && open_link_app) {
      void openLink(url_link);
      return;
    }
    if (route === RouteNames.EXTERNAL_LINK) {
      navigateTo(route, { url_link, instance });
    } else {
      // The profile needs this extra action, sent before its module opens.
      if (route === RouteNames.PROFILE) activeTabAward(true);
      openModule({ route, instance });
    }
    // Also runs when the press came from a main screen and not from the side menu.
    closeDrawer();
  };

  // The comparison is strict because null, the default, means no tab was named and must not be
  // taken for the side menu.
  const inDrawer = key_tabs === 0;
  const menuColor = inDrawer ? activeIconColor : iconColor;

  return (
    <View style={[styles.bar, GlobalStyles.border_top, { backgroundColor: bg }]}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {inTabOrder(tabs).map((tab) => {
          const isActive = tab.id === key_tabs;
          // `??` falls back only on null or undefined, so an empty `icon_color` would be used as
          // it is.
          const color = isActive ? (tab.icon_color ?? activeIconColor) : iconColor;
          // The pattern is anchored: just `FontAwesome` and `FontAwesome5free` match. A different
          // or missing font name ends up with `IcomoonIcon`.
          const Icon = tab.font?.match(/^FontAwesome(5free)?$/) ? FontAwesome : IcomoonIcon;
          return (
            <Tap
              key={tab.id}
              label={nameWithBadge(tab.title, badge(tab))}
              role="tab"
              state={{ selected: isActive }}
              onPress={() => open(tab)}
              style={styles.tab}
            >
              <Icon name={tab.icon as never} size={25} color={color} style={styles.icon} />
              <Text numberOfLines={1} style={[styles.title, { color }]}>
                {shortTitle(tab.title)}
              </Text>
              <View style={styles.badge}>
                <CountBadge count={badge(tab)} size={25} />
              </View>
            </Tap>
          );
        })}
      </View>
      {home_template !== '1' && (
        <Tap
          label={inDrawer ? 'Cerrar menú' : 'Abrir menú'}
          onPress={inDrawer ? closeDrawer : openDrawer}
          style={styles.tab}
        >
          <FontAwesome name="th-large" size={25} color={menuColor} style={styles.icon} />
          <Text style={[styles.title, { color: menuColor }]}>Menu</Text>
        </Tap>
      )}
    </View>
  );
}

/**
 * Tabs are 70 points wide but may shrink: six of them, "Menu" included, need 420 points and get 60
 * each on a 360 point screen.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    width: '100%',
    height: 65,
  },
  /** Its tabs are laid out as if they stood in the bar. */
  tabs: { display: 'contents' },
  tab: { ...GlobalStyles.xy_center, flexShrink: 1, width: 70, height: 60 },
  icon: { height: 25, lineHeight: 25 },
  title: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_10, marginTop: 3 },
  badge: { position: 'absolute', top: 0, right: 5 },
});
