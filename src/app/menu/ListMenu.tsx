/*
 * Draws the side menu as a list under a navbar and a band with the user's picture and name. Menu
 * entries, outside links, the campus change and the sign-out all go through Row, so they share one
 * height and layout. The entries and their handlers come from SideDrawer, while the school's
 * colours and the profile are read from the store.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/addresses';
import { openLink } from '@/core/alerts';
import { closeDrawer } from '@/core/navigation';
import { type OutsideLink, socialLinks, storeLinks, thisDevice } from '@/core/school/links';
import type { CoreState } from '@/core/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/CachedImage';
import { CountBadge } from '@/ui/CountBadge';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome, FontAwesome5, IcomoonIcon, MenuIcon } from '@/ui/icons';
import { Navbar } from '@/ui/Navbar';
import { normalizeSize } from '@/ui/normalizeSize';
import { Refreshable } from '@/ui/Refreshable';
import { Tap } from '@/ui/Tap';

import type { SideMenuProps } from './SideDrawer';

/**
 * Built once for the module, since it depends on no prop or state.
 */
const closeIcon = <IcomoonIcon name="close" size={20} color={ThemeColors.white} />;

/** The side menu as a list, for menu layouts "1" and "2". */
export function ListMenu(props: SideMenuProps) {
  const { entries, onRefresh, onChangeCampus, onLogout, leaving } = props;
  const school = useSelector((state: CoreState) => state.school);
  // Tints the outside links and the campus row; menu entries bring their own iconColor, and the
  // navbar takes primary_color.
  const color = school.secondary_color;
  const device = thisDevice();

  // Turns an outside link into a row and is passed straight to map below. The label is both title
  // and key, so labels must differ across the social and the store links.
  const link = ({ label, address, glyph, font }: OutsideLink) => {
    const Icon = font === 'FontAwesome5' ? FontAwesome5 : FontAwesome;
    const icon = <Icon name={glyph as never} size={20} color={color} />;
    return <Row key={label} icon={icon} title={label} onPress={() => openLink(address)} />;
  };

  return (
    <View style={styles.page}>
      <Navbar
        bg={school.primary_color}
        item_left={closeIcon}
        leftLabel="Cerrar menú"
        onPressLeft={closeDrawer}
      />
      <ProfileBand />
      <Refreshable onRefresh={onRefresh}>
        {entries.map(({ item, badge, open }) => (
          <Row
            key={item.id}
            icon={
              item.icon && (
                <MenuIcon font={item.font} icon={item.icon} size={20} color={item.iconColor} />
              )
            }
            title={item.title}
            badge={badge}
            onPress={open}
          />
        ))}
        {[...socialLinks(school, device.os), ...storeLinks(school, device)].map(link)}
        {onChangeCampus && (
          <Row
            icon={<FontAwesome name="exchange" size={20} color={color} />}
            title="Cambiar Sede"
            onPress={onChangeCampus}
          />
        )}
        <Row
          icon={
            leaving ? (
              <ActivityIndicator color={ThemeColors.grayDark7} />
            ) : (
              <FontAwesome name="power-off" size={20} color={ThemeColors.grayDark7} />
            )
          }
          title="Cerrar sesión"
          onPress={onLogout}
        />
      </Refreshable>
    </View>
  );
}

/**
 * The cover image is the ground of the band. The shade comes first among its children, so it
 * covers the image but lies under the avatar and the names.
 */
function ProfileBand() {
  const profile = useSelector((state: CoreState) => state.user.profile);
  // Read from user.member, a single membership, and not from the profile; without headquarters the
  // Sede line is left out.
  const headquarters = useSelector((state: CoreState) => state.user.member?.headquarters);
  return (
    <CachedImage source={pictureOf(profile.profile?.cover_image)} style={styles.band}>
      <View style={styles.shade} />
      <View style={styles.avatarColumn}>
        <CachedImage source={pictureOf(profile.profile?.avatar)} style={styles.avatar} />
      </View>
      <View style={styles.names}>
        <Text numberOfLines={2} style={[styles.white, GlobalStyles.fw_bold]}>
          {profile.first_name ?? ''} {profile.last_name ?? ''}
        </Text>
        {headquarters && <Text style={styles.white}>Sede: {headquarters.name}</Text>}
      </View>
    </CachedImage>
  );
}

interface RowProps {
  /**
   * May be empty, as for an entry without an icon; the fixed column of 50 still keeps the titles
   * in line.
   */
  icon: React.ReactNode;
  title?: string;
  badge?: number;
  onPress: () => void;
}

/**
 * Links, the campus change and the sign-out pass no badge, so CountBadge gets 0 for them.
 */
function Row({ icon, title = '', badge = 0, onPress }: RowProps) {
  return (
    <Tap onPress={onPress} style={[styles.row, GlobalStyles.hr_xs]}>
      <View style={styles.icon}>{icon}</View>
      <Text style={styles.title}>{title}</Text>
      <CountBadge count={badge} size={20} />
    </Tap>
  );
}

const text = { ...GlobalStyles.ff_roboto, fontSize: normalizeSize(12) };

/**
 * The avatar of 60 is centred in a column of 80 and a band of 100, which leaves 10 at its sides
 * and 20 above and below.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  band: { height: 100, flexDirection: 'row', backgroundColor: ThemeColors.grayDark3 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: ThemeColors.black30 },
  avatarColumn: { width: 80, alignItems: 'center', justifyContent: 'center' },
  avatar: { width: 60, height: 60, borderRadius: 30, backgroundColor: ThemeColors.grayLight2 },
  names: { flex: 1, justifyContent: 'center', paddingRight: 10 },
  white: { ...text, color: ThemeColors.white },
  row: { height: 60, flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  icon: { width: 50, alignItems: 'center' },
  title: { ...text, flex: 1, color: ThemeColors.grayDark2 },
});
