import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import type { MenuBadgeTable } from '@/core/navigation/badges';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BadgeCounter } from '@/core/notifications/slice';
import { fullName } from '@/core/person';
import { hasSubMenu, socialLinks, storeLinks, thisDevice } from '@/core/school/links';
import { inMenuOrder } from '@/core/school/menu';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { textCapitalize } from '@/core/text';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Refreshable } from '@/ui/base/Refreshable';
import { ProfileBand } from '@/ui/frame/ProfileBand';
import { useBadges } from '@/ui/hooks/useBadges';
import { useBusy } from '@/ui/hooks/useBusy';
import { CampusPicker } from '@/ui/menu/CampusPicker';
import { SessionRows } from '@/ui/menu/MenuRow';
import { LinkTile, menuTiles, MenuTile } from '@/ui/menu/MenuTile';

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
  const [leaving, leave] = useBusy(closeSession);

  const { bio = '', member = [] } = profile;
  const items = inMenuOrder(menu).filter(({ route }) => route !== RouteNames.HOME);
  const links = [
    ...(hasSubMenu(menu) ? [] : socialLinks(school)),
    // This menu shows the same store on every device but Huawei's.
    ...storeLinks(school, { ...thisDevice(), os: 'android' }),
  ];

  return (
    <>
      <Refreshable onRefresh={onRefresh}>
        <ProfileBand
          name={textCapitalize(fullName(profile))}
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
        <View style={GlobalStyles.border_top}>
          <SessionRows
            onChangeCampus={member.length > 1 ? () => setPicking(true) : undefined}
            logoutTitle="Cerrar Sesión"
            onLogout={leave}
            leaving={leaving}
          />
        </View>
      </Refreshable>
      <CampusPicker title="Seleccionar sede" visible={picking} onClose={() => setPicking(false)} />
    </>
  );
}
