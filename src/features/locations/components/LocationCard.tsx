/*
 * Draws one place as a card: its texts, a share action, buttons to reach someone, and a picture of
 * the map. The addresses for opening, sharing and the picture come from three separate helpers,
 * because each has its own form. What the record lacks is left out: no phone means no call button,
 * and no usable coordinates mean no map area. The store supplies the school's color and the user's
 * own id, which hides the message button on a place of one's own.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { call, openLink } from '@/core/alerts';
import { LocationPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { ModuleDisplayName } from '@/core/school/types';
import { APIRoutes } from '@/core/server/config';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { useMay } from '@/ui/hooks/useMay';
import { useMembersOnly } from '@/ui/hooks/useMembersOnly';
import { ShareAction } from '@/ui/windows/ShareAction';

import { mapOf, mapPictureOf, sharedMapOf } from '../maps';
import type { LocationRecord } from '../requests';

interface Props {
  item: LocationRecord;
  names: ModuleDisplayName;
}

/** A place with its map, and the ways to reach whoever is there. */
export const LocationCard = memo(function LocationCard({ item, names }: Props) {
  // `phone` and `user` get no default, because their absence decides which buttons are drawn.
  const { id, title = '', description = '', address = '', phone, user } = item;
  const { name_plural, name_singular } = names;
  const color = useSelector(({ school }: CoreState) => school.primary_color);
  // The selector returns a boolean, so the card does not render again for other changes of the
  // profile. A place without a user needs no separate case here, as `isOwn` is used only together
  // with a check of `user`.
  const isOwn = useSelector((state: CoreState) => sameId(user?.id, state.user.profile.id));
  const external_share = useMay(LocationPermissions.can_share_outside_locations);
  const membersOnly = useMembersOnly();
  // Undefined unless both degrees are there and not 0; the whole map area is then omitted,
  // placeholder icon included.
  const map = mapPictureOf(item);

  // The assertion on `user` holds because this function is reached only from a button that is
  // drawn when there is a user. Calling it from elsewhere would need its own check. The title
  // starts with the plural name and a colon, and the user of the place is the one receiver.
  const write = () =>
    navigateTo(RouteNames.CHATS_CREATE, {
      is_diffusion: true,
      direct: true,
      is_single_chat: false,
      message: { title: `${name_plural}: `, users: [user!.id] },
    });

  // The row of buttons repeats the conditions of its two buttons, so that no empty row with
  // padding remains. Without a phone and with the reader as the user, the test gives undefined ||
  // false, and the row is skipped. The message button passes `write` to `membersOnly` instead of
  // calling it directly. The tap on the place uses `mapOf`, which depends on the platform, while
  // sharing uses `sharedMapOf`, which does not.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Tap role="link" onPress={() => void openLink(mapOf(item))} style={styles.place}>
          <View style={styles.badge}>
            <FontAwesome name="map-marker" size={22} color={color} />
          </View>
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            {Boolean(description) && <Text style={styles.description}>{description}</Text>}
            <Text style={styles.address}>{address}</Text>
          </View>
        </Tap>
        <ShareAction
          url={sharedMapOf(item)}
          share_url={`${APIRoutes.HEADQUARTERS}${id}/location/share/`}
          module_name={name_plural}
          message_share={`La ${name_singular} fue compartida`}
          external_share={external_share}
        />
      </View>
      {(phone || (user && !isOwn)) && (
        <View style={styles.buttons}>
          {phone && (
            <PillButton label="Llamar" onPress={() => void call(phone)} style={styles.button} />
          )}
          {user && !isOwn && (
            <PillButton
              label="Enviar Mensaje"
              onPress={() => membersOnly(write)}
              style={styles.button}
            />
          )}
        </View>
      )}
      {map && (
        <View style={styles.map}>
          {/* Shows what belongs here for as long as the map does not come. */}
          <FontAwesome name="map-o" size={30} color={ThemeColors.outline} />
          <CachedImage source={{ uri: map }} style={StyleSheet.absoluteFill} />
        </View>
      )}
    </View>
  );
});

/**
 * The common base of the text styles. Size or color must be spread after it to take effect, as the
 * title does with its larger font.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

/**
 * A single button keeps to half the width through `maxWidth`, so the row looks alike with one or
 * two. In `map`, `overflow` clips the picture to the rounded lower corners; the picture fills the
 * area and covers the icon once it is drawn.
 */
const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, marginHorizontal: 15, marginBottom: 15, paddingTop: 12 },
  top: { flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 15, paddingRight: 5 },
  place: { flex: 1, flexDirection: 'row', gap: 12 },
  badge: {
    ...GlobalStyles.xy_center,
    ...GlobalStyles.shadow_bottom,
    width: 40,
    height: 40,
    borderRadius: 20,
    elevation: 3,
    backgroundColor: ThemeColors.white,
  },
  texts: { flex: 1, gap: 4, paddingBottom: 12 },
  title: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold },
  description: { ...text, color: ThemeColors.grayDark7 },
  address: text,
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingBottom: 12,
  },
  button: { flex: 1, maxWidth: '50%', marginHorizontal: 0 },
  map: {
    ...GlobalStyles.xy_center,
    height: 135,
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: ThemeColors.grayLight4,
  },
});
