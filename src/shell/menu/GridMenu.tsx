/*
 * Draws the menu as tiles, with a heading and profile band above and a foot with the session
 * buttons and the tab bar below. The entries arrive through the props with their badge and open
 * action ready, so this code decides nothing about navigation. School, profile and headquarters
 * come straight from the store instead. From the school it derives the outside links, which follow
 * the entries in the same refreshable area.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { fullName } from '@/core/person';
import { hasSubMenu, socialLinks, storeLinks, thisDevice } from '@/core/school/links';
import type { SchoolSettings } from '@/core/school/types';
import type { CoreState } from '@/core/store/store';
import { textCapitalizeV2 } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome, MenuIcon } from '@/ui/base/icons';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { Refreshable } from '@/ui/base/Refreshable';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { ProfileBand } from '@/ui/frame/ProfileBand';
import { TabMenu } from '@/ui/frame/TabMenu';
import { LinkTile, menuTiles, MenuTile } from '@/ui/menu/MenuTile';

import type { SideMenuProps } from './SideDrawer';

/** One school has the same Facebook page for all devices. */
function withSharedPage(school: SchoolSettings): SchoolSettings {
  const { name, facebook, facebook_ios } = school;
  // Both addresses must be set: with an empty facebook_ios the copy below would wipe out a working
  // facebook address. The result is the last operand or the first falsy one, not a boolean, so use
  // it as a condition alone.
  const shares = name === 'Vive Morvadel' && facebook && facebook_ios;
  // Spreads into a new object because the school belongs to the store and must not be changed in
  // place.
  return shares ? { ...school, facebook: facebook_ios } : school;
}

/** The side menu as tiles over the tab bar, for menu layout "3". */
export function GridMenu(props: SideMenuProps) {
  const { entries, onRefresh, onChangeCampus, onLogout, leaving } = props;
  const school = useSelector((state: CoreState) => state.school);
  const profile = useSelector((state: CoreState) => state.user.profile);
  // Undefined for a user without a member record. The "&&" at the band then passes undefined on,
  // instead of a text that ends in "undefined".
  const headquarters = useSelector((state: CoreState) => state.user.member?.headquarters);
  const device = thisDevice();
  // Social links give way when hasSubMenu answers true for the items; store links stay in both
  // cases. The label serves as React key below, so two links must not share one.
  const links = [
    ...(hasSubMenu(entries.map(({ item }) => item))
      ? []
      : socialLinks(withSharedPage(school), device.os)),
    ...storeLinks(school, device),
  ];

  // The campus button depends on its callback being there. A user with a single membership gets
  // none, and the foot then holds just the sign-out button.
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.heading}>
        Menú
      </Text>
      <ProfileBand
        name={fullName(profile)}
        bio={textCapitalizeV2(profile.bio ?? '')}
        place={headquarters && `Campus: ${headquarters.name}`}
      />
      <View style={GlobalStyles.container}>
        <Refreshable onRefresh={onRefresh} contentStyle={menuTiles}>
          {entries.map(({ item, badge, open }) => (
            <MenuTile
              key={item.id}
              title={item.title}
              cover={item.cover_image}
              badge={badge}
              icon={
                <MenuIcon font={item.font} icon={item.icon} size={20} color={ThemeColors.white} />
              }
              onPress={open}
            />
          ))}
          {links.map((link) => (
            <LinkTile key={link.label} {...link} />
          ))}
        </Refreshable>
      </View>
      <View style={styles.foot}>
        {onChangeCampus && (
          <FootButton glyph="exchange" title="Cambiar Campus" onPress={onChangeCampus} />
        )}
        <FootButton glyph="power-off" title="Sign Out" busy={leaving} onPress={onLogout} />
      </View>
      <TabMenu key_tabs={0} />
    </View>
  );
}

interface FootButtonProps {
  glyph: 'exchange' | 'power-off';
  title: string;
  /**
   * Left out by the campus button; undefined counts as not busy and shows the glyph.
   */
  busy?: boolean;
  onPress: () => void;
}

/**
 * Spinner and glyph share the size 16, so the title does not shift when the state changes.
 */
const FootButton = ({ glyph, title, busy, onPress }: FootButtonProps) => (
  <Tap onPress={onPress} style={styles.footButton}>
    {busy ? (
      <Spinner size={16} color={ThemeColors.grayDark7} />
    ) : (
      <FontAwesome name={glyph} size={16} color={ThemeColors.grayDark7} />
    )}
    <Text style={styles.text}>{title}</Text>
  </Tap>
);

/**
 * Built once as the module loads, so the sizes from normalizeSize are not worked out again on a
 * redraw.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.text_center,
    padding: 12,
    color: ThemeColors.grayDark2,
  },
  text: { ...GlobalStyles.ff_roboto, fontSize: normalizeSize(12), color: ThemeColors.grayDark2 },
  foot: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 4 },
  footButton: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
});
