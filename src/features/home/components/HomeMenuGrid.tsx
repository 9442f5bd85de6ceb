import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import type { MenuBadgeTable } from '@/core/badges';
import type { BadgeCounter } from '@/core/notifications/slice';
import { RouteNames } from '@/core/routeNames';
import { hasSubMenu, socialLinks, storeLinks, thisDevice } from '@/core/school/links';
import { inMenuOrder } from '@/core/school/menu';
import type { CoreState } from '@/core/store';
import { textCapitalize } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { CampusPicker } from '@/ui/CampusPicker';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome } from '@/ui/icons';
import { LinkTile, menuTiles, MenuTile } from '@/ui/MenuTile';
import { ProfileBand } from '@/ui/ProfileBand';
import { Refreshable } from '@/ui/Refreshable';
import { Tap } from '@/ui/Tap';
import { useBadges } from '@/ui/useBadges';

import * as HomeSteps from '../openItem';

const MenuBadges: MenuBadgeTable = {
  News: ['news', 'own'],
  Profile: ['accounts', 'none'],
  WorkOffers: ['workoffers', 'none'],
  Messages: ['message', 'none'],
  Events: ['event', 'none'],
  Notifications: ['notification', 'none'],
  StudentPermissionAdminGroups: ['permissions', 'none'],
  StudentPermissionParent: ['permissions', 'none'],
  ReportsSGSST: ['ReportsSGSST', 'none'],
  Mailshots: ['mailshots', 'none'],
  Polls: ['polls', 'none'],
  Coffeeshops: ['coffeeshops', 'own'],
  Gallery: ['albums', 'none'],
  DailyReports: ['daily_reports', 'none'],
  Chats: ['chats_messages', 'none'],
  WorkEnvironment: ['work_environment', 'none'],
  PaymentMethods: ['payments', 'none'],
};

interface Props {
  counters: BadgeCounter[];
  onRefresh: () => Promise<unknown>;
}

/** The home as the school's menu: who is signed in, a tile for each module, and the way out. */
export function HomeMenuGrid({ counters, onRefresh }: Props) {
  const menu = useSelector((state: CoreState) => state.menu_availables);
  const school = useSelector((state: CoreState) => state.school);
  const profile = useSelector((state: CoreState) => state.user.profile);
  const headquarters = useSelector((state: CoreState) => state.user.member?.headquarters);
  const { openItem, closeSession } = useActions(HomeSteps);
  const badge = useBadges(MenuBadges, counters);
  const [picking, setPicking] = useState(false);
  const [leaving, setLeaving] = useState(false);

  const { first_name = '', last_name = '', bio = '', member = [] } = profile;
  const items = inMenuOrder(menu).filter(({ route }) => route !== RouteNames.HOME);
  const links = [
    ...(hasSubMenu(menu) ? [] : socialLinks(school)),
    // This menu shows the same store on every device but Huawei's.
    ...storeLinks(school, { ...thisDevice(), os: 'android' }),
  ];

  const leave = () => {
    setLeaving(true);
    void closeSession();
  };

  return (
    <>
      <Refreshable onRefresh={onRefresh}>
        <ProfileBand
          name={textCapitalize(`${first_name} ${last_name}`)}
          bio={textCapitalize(bio)}
          place={headquarters && `Sede: ${textCapitalize(headquarters.name ?? '')}`}
        />
        <View style={menuTiles}>
          {items.map((item) => (
            <MenuTile
              key={item.id}
              title={item.title}
              cover={item.cover_image}
              badge={badge(item)}
              onPress={() => openItem(item)}
            />
          ))}
          {links.map((link) => (
            <LinkTile key={link.label} {...link} />
          ))}
        </View>
        {member.length > 1 && (
          <Row
            icon={<FontAwesome name="exchange" size={18} color={school.secondary_color} />}
            title="Cambiar Sede"
            onPress={() => setPicking(true)}
          />
        )}
        <Row
          icon={
            leaving ? (
              <ActivityIndicator color={ThemeColors.grayDark7} />
            ) : (
              <FontAwesome name="power-off" size={18} color={ThemeColors.grayDark7} />
            )
          }
          title="Cerrar Sesión"
          onPress={leave}
        />
      </Refreshable>
      <CampusPicker title="Seleccionar sede" visible={picking} onClose={() => setPicking(false)} />
    </>
  );
}

interface RowProps {
  icon: ReactNode;
  title: string;
  onPress: () => void;
}

const Row = ({ icon, title, onPress }: RowProps) => (
  <Tap onPress={onPress} style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <Text style={styles.text}>{title}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderColor: ThemeColors.grayLight7,
  },
  icon: { width: 24, alignItems: 'center' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
