/*
 * Draws the menu as rows under a navbar and a band with the user's pictures. Entries come ready
 * from the props, while the school in the store gives the colors and the outside links. The rows
 * run in a fixed order inside the refreshable area: entries, social links, store links, then the
 * session rows. The band reads the user from the store by itself, so the menu passes it nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import { closeDrawer } from '@/core/navigation';
import { fullName } from '@/core/person';
import { type OutsideLink, socialLinks, storeLinks, thisDevice } from '@/core/school/links';
import { pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome, FontAwesome5, IcomoonIcon, MenuIcon } from '@/ui/base/icons';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { Refreshable } from '@/ui/base/Refreshable';
import { Navbar } from '@/ui/frame/Navbar';
import { MenuRow, SessionRows } from '@/ui/menu/MenuRow';

import type { SideMenuProps } from './SideDrawer';

/**
 * Depends on no prop or state, so one element serves all renders.
 */
const closeIcon = <IcomoonIcon name="close" size={20} color={ThemeColors.white} />;

/** The side menu as a list, for menu layouts "1" and "2". */
export function ListMenu(props: SideMenuProps) {
  const { entries, onRefresh, onChangeCampus, onLogout, leaving } = props;
  const school = useSelector((state: CoreState) => state.school);
  // Tints the outside links. The menu's own entries bring their color in item.iconColor.
  const color = school.secondary_color;
  const device = thisDevice();

  // Makes a row of an outside link. Social and store links are joined into one list before they
  // come here, so a label has to be unique across both to work as key.
  const link = ({ label, address, glyph, font }: OutsideLink) => {
    // Any font other than 'FontAwesome5', an absent one too, falls back to FontAwesome.
    const Icon = font === 'FontAwesome5' ? FontAwesome5 : FontAwesome;
    // The cast turns off the check of the glyph's name, so the compiler will not notice a name
    // that the chosen font lacks.
    const icon = <Icon name={glyph as never} size={20} color={color} />;
    return <MenuRow key={label} icon={icon} title={label} onPress={() => openLink(address)} />;
  };

  return (
    <View style={styles.page}>
      <Navbar
        bg={school.primary_color}
        item_left={closeIcon}
        leftLabel="Cerrar menú"
        onPressLeft={closeDrawer}
      />
      <ProfileCover />
      <Refreshable onRefresh={onRefresh}>
        {entries.map(({ item, badge, open }) => (
          <MenuRow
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
        <SessionRows
          onChangeCampus={onChangeCampus}
          logoutTitle="Cerrar sesión"
          onLogout={onLogout}
          leaving={leaving}
        />
      </Refreshable>
    </View>
  );
}

/** Who is signed in, over the own cover picture. */
function ProfileCover() {
  // The pictures lie one level deeper, in profile.profile, which can be absent; pictureOf then
  // receives undefined.
  const profile = useSelector((state: CoreState) => state.user.profile);
  const headquarters = useSelector((state: CoreState) => state.user.member?.headquarters);
  // Later siblings are drawn over earlier ones. The shade therefore stands between the cover and
  // the avatar and names; placed last, it would darken them too.
  return (
    <CachedImage source={pictureOf(profile.profile?.cover_image)} style={styles.band}>
      <View style={styles.shade} />
      <View style={styles.avatarColumn}>
        <CachedImage source={pictureOf(profile.profile?.avatar)} style={styles.avatar} />
      </View>
      <View style={styles.names}>
        <Text numberOfLines={2} style={[styles.white, GlobalStyles.fw_bold]}>
          {fullName(profile)}
        </Text>
        {headquarters && <Text style={styles.white}>Sede: {headquarters.name}</Text>}
      </View>
    </CachedImage>
  );
}

/**
 * The shade is positioned absolutely and takes no room in the band's row. The avatar column takes
 * 80 and the names the rest: on a band 320 wide that is 240, less 10 of padding, so 230 for text.
 * The avatar's radius 30 is half its side of 60, which makes a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  band: { height: 100, flexDirection: 'row', backgroundColor: ThemeColors.grayDark3 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: ThemeColors.black30 },
  avatarColumn: { ...GlobalStyles.xy_center, width: 80 },
  avatar: { width: 60, height: 60, borderRadius: 30, backgroundColor: ThemeColors.grayLight2 },
  names: { flex: 1, justifyContent: 'center', paddingRight: 10 },
  white: { ...GlobalStyles.ff_roboto, fontSize: normalizeSize(12), color: ThemeColors.white },
});
