/*
 * Draws the side menu as a grid: a heading, the user's profile, tiles for the entries and the
 * outside links, and a foot with the account actions. The entries and their handlers come ready
 * from SideDrawer, so a menu tile only shows its entry and calls open. The school and the profile
 * are read from the store here. The tiles sit inside Refreshable, which gets onRefresh, while the
 * heading, profile and foot stay outside it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/addresses';
import { openLink } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import type { CoreState } from '@/core/store';
import { textCapitalizeV2 } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/CachedImage';
import { CountBadge } from '@/ui/CountBadge';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome, FontAwesome5, IcomoonIcon, MenuIcon } from '@/ui/icons';
import { normalizeSize } from '@/ui/normalizeSize';
import { Refreshable } from '@/ui/Refreshable';
import { TabMenu } from '@/ui/TabMenu';
import { Tap } from '@/ui/Tap';

import { type OutsideLink, socialLinks, storeLinks, thisDevice } from './links';
import type { MenuEntry, SideMenuProps } from './SideDrawer';

/** The side menu as tiles over the tab bar, for menu layout "3". */
export function GridMenu({ entries, onRefresh, onChangeCampus, onLogout }: SideMenuProps) {
  const school = useSelector((state: CoreState) => state.school);
  const device = thisDevice();
  // A school that gathers its links in a sub-menu does not need them here again.
  const hasSubMenu = entries.some(
    ({ item }) => item.route === RouteNames.SUB_MENU && Boolean(item.sub_menus?.length),
  );
  // With a filled sub-menu only the store links remain; otherwise the social links come first and
  // the store links after them. The labels serve as keys below, so no two links may share one.
  const links = [...(hasSubMenu ? [] : socialLinks(school, device)), ...storeLinks(school, device)];

  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.heading}>
        Menú
      </Text>
      <View style={GlobalStyles.hr_xs} />
      <ProfileBlock />
      <View style={GlobalStyles.hr_xs} />
      <View style={GlobalStyles.container}>
        <Refreshable onRefresh={onRefresh} contentStyle={styles.tiles}>
          {entries.map((entry) => (
            <MenuTile key={entry.item.id} {...entry} />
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
        <FootButton glyph="power-off" title="Sign Out" onPress={onLogout} />
      </View>
      <TabMenu key_tabs={0} />
    </View>
  );
}

function ProfileBlock() {
  // The profile must be an object, but its fields may be missing: the names fall back to empty
  // text and the avatar is read through an optional step.
  const {
    first_name = '',
    last_name = '',
    bio,
    profile,
  } = useSelector((state: CoreState) => state.user.profile);
  // A single membership, kept apart from the profile.member list; without its headquarters the
  // campus line is left out.
  const headquarters = useSelector((state: CoreState) => state.user.member?.headquarters);
  const openProfile = () => navigateTo(RouteNames.PROFILE);
  // Boolean keeps a bare bio string out of the View, since React Native accepts text only inside
  // Text.
  return (
    <View style={styles.profile}>
      <Tap label="Mi perfil" onPress={openProfile}>
        <CachedImage source={pictureOf(profile?.avatar)} style={styles.avatar} />
      </Tap>
      <View style={styles.names}>
        <Tap onPress={openProfile}>
          <Text numberOfLines={2} style={styles.name}>
            {first_name} {last_name}
          </Text>
        </Tap>
        {Boolean(bio) && <Text style={styles.text}>{textCapitalizeV2(bio!)}</Text>}
        {headquarters && <Text style={styles.text}>Campus: {headquarters.name}</Text>}
      </View>
    </View>
  );
}

/**
 * An item with a cover image shows only that picture, which is why the tile's label carries the
 * title. Without one, the title and the icon are drawn on the green ground of the picture style.
 * The badge comes after the picture as its sibling, so it lies on top at the corner.
 */
function MenuTile({ item, badge, open }: MenuEntry) {
  return (
    <View style={styles.place}>
      <Tap label={item.title} onPress={open} style={styles.tile}>
        <CachedImage source={{ uri: item.cover_image }} style={styles.picture}>
          {!item.cover_image && (
            <>
              <Text style={styles.title}>{item.title}</Text>
              <View style={styles.icon}>
                <MenuIcon font={item.font} icon={item.icon} size={20} color={ThemeColors.white} />
              </View>
            </>
          )}
        </CachedImage>
        <View style={styles.badge}>
          <CountBadge count={badge} size={30} />
        </View>
      </Tap>
    </View>
  );
}

/**
 * Picks the icon set that the link's glyph belongs to: FontAwesome5 where the link says so,
 * FontAwesome for the rest. The glyph chrome is the exception, drawn as the news icon of Icomoon
 * whatever the font.
 */
function LinkTile({ label, address, glyph, font }: OutsideLink) {
  const Icon = font === 'FontAwesome5' ? FontAwesome5 : FontAwesome;
  return (
    <View style={styles.place}>
      <Tap label={label} role="link" onPress={() => openLink(address)} style={styles.tile}>
        <View style={styles.picture}>
          {glyph === 'chrome' ? (
            <IcomoonIcon name="news" size={40} color={ThemeColors.white} />
          ) : (
            <Icon name={glyph as never} size={40} color={ThemeColors.white} />
          )}
        </View>
      </Tap>
    </View>
  );
}

interface FootButtonProps {
  glyph: 'exchange' | 'power-off';
  title: string;
  onPress: () => void;
}

const FootButton = ({ glyph, title, onPress }: FootButtonProps) => (
  <Tap onPress={onPress} style={styles.footButton}>
    <FontAwesome name={glyph} size={16} color={ThemeColors.grayDark7} />
    <Text style={styles.text}>{title}</Text>
  </Tap>
);

/**
 * Shared base for the text styles below, which spread it first so that later keys win: in name,
 * whatever fz_14 sets replaces the base.
 */
const text = { ...GlobalStyles.ff_roboto, fontSize: normalizeSize(12) };

/**
 * Half-width places with 6 of padding in a grid padded by 6 leave 12 at the edges and 12 between
 * tiles. The avatar's radius is half of its 60, which makes it round, and the badge's offsets of
 * -4 push it past the tile's corner.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    padding: 12,
    color: ThemeColors.grayDark2,
    textAlign: 'center',
  },
  profile: { flexDirection: 'row', alignItems: 'center', padding: 12, gap: 12 },
  avatar: { width: 60, height: 60, borderRadius: 30, backgroundColor: ThemeColors.grayLight2 },
  names: { flex: 1, gap: 2 },
  name: { ...text, ...GlobalStyles.fz_14, color: ThemeColors.green, fontWeight: '700' },
  text: { ...text, color: ThemeColors.grayDark2 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  place: { width: '50%', padding: 6 },
  tile: { height: 110 },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    borderRadius: 15,
    backgroundColor: ThemeColors.green,
  },
  title: { ...text, color: ThemeColors.white, fontWeight: '700', textAlign: 'center' },
  icon: { position: 'absolute', left: 10, bottom: 10 },
  badge: { position: 'absolute', top: -4, right: -4 },
  foot: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 4 },
  footButton: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
});
