import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { closeDrawer, navigateTo } from '@/core/navigation';
import type { MenuBadgeTable } from '@/core/navigation/badges';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BadgeCounter } from '@/core/notifications/slice';
import type { MenuItem } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { CountBadge } from '@/ui/base/CountBadge';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Refreshable } from '@/ui/base/Refreshable';
import { Tap } from '@/ui/base/Tap';
import { useBadges } from '@/ui/hooks/useBadges';

import * as HomeSteps from '../openItem';
import type { StateWithHome } from '../slice';

import { SliderMenu } from './SliderMenu';

const MenuBadges: MenuBadgeTable = {
  News: ['news', 'any'],
  WorkOffers: ['workoffers', 'any'],
  Messages: ['message', 'any'],
  Events: ['event', 'any'],
  Notifications: ['notification', 'any'],
  StudentPermissionAdminGroups: ['permissions', 'any'],
  Mailshots: ['mailshots', 'any'],
  Polls: ['polls', 'any'],
  Coffeeshops: ['coffeeshops', 'any'],
  Gallery: ['albums', 'any'],
  DailyReports: ['daily_reports', 'any'],
  Chats: ['chats_messages', 'any'],
};

interface Props {
  counters: BadgeCounter[];
  onRefresh: () => Promise<unknown>;
}

/** The home of menu layout "2": what is new, and the modules that the school puts first. */
export function FeaturedMenu({ counters, onRefresh }: Props) {
  const menu = useSelector((state: CoreState) => state.menu_home_availables);
  const badge = useBadges(MenuBadges, counters);
  const { openItem } = useActions(HomeSteps);

  const open = (item: MenuItem) => {
    openItem(item);
    closeDrawer();
  };

  return (
    <Refreshable onRefresh={onRefresh}>
      <Carousel />
      <Text accessibilityRole="header" style={styles.heading}>
        Menú
      </Text>
      <View style={styles.tiles}>
        {menu.map((item) => (
          <View key={item.id} style={styles.place}>
            <Tap onPress={() => open(item)}>
              <CachedImage source={{ uri: item.cover_image }} style={styles.tile}>
                <View style={[styles.veil, !item.cover_image && styles.plain]}>
                  <Text style={styles.title}>{item.title}</Text>
                </View>
              </CachedImage>
              <View style={styles.badge}>
                <CountBadge count={badge(item)} size={26} />
              </View>
            </Tap>
          </View>
        ))}
      </View>
    </Refreshable>
  );
}

const PERIOD = 5000;

const MODULES: Record<string, [title: string, route: string]> = {
  news: ['Ultimas noticias', RouteNames.NEWS],
  events: ['Ultimos eventos', RouteNames.EVENTS],
  coffeshop: ['Ultimas cafeterías', RouteNames.COFFEESHOPS],
  gallery: ['Ultimos albums', RouteNames.GALLERY],
};

/** Shows the school's slides in turn. */
function Carousel() {
  const slides = useSelector((state: StateWithHome) => state.home.slides);
  const [position, setPosition] = useState(0);

  useEffect(() => {
    if (!slides.length) return;
    const next = () => setPosition((now) => (now + 1) % slides.length);
    const timer = setInterval(next, PERIOD);
    return () => clearInterval(timer);
  }, [slides.length]);

  const slide = slides[position % slides.length];
  const [title, route] = MODULES[slide?.key ?? ''] ?? [];
  if (!slides.length) return null;
  return (
    <View style={styles.slide}>
      {route && (
        <SliderMenu
          goToScreen={() => navigateTo(route)}
          banner={{ uri: slide?.image }}
          title={title}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { height: 140, margin: 12 },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginTop: 12,
    marginHorizontal: 12,
    color: ThemeColors.grayDark2,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  place: { width: '50%', padding: 6 },
  tile: { height: 130, borderRadius: 10 },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    backgroundColor: ThemeColors.black30,
  },
  plain: { backgroundColor: ThemeColors.blue },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.white,
  },
  badge: { position: 'absolute', top: -4, right: -4 },
});
