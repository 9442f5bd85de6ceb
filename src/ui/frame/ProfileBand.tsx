/*
 * Draws a row with the user's avatar beside the name and up to two lines of detail. The avatar
 * comes from the store, but the texts come from the caller, so each menu decides what to show.
 * Avatar and name are separate press targets with the same handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface Props {
  name: string;
  /**
   * An empty text is left out like a missing one: `Boolean` turns it into false, which draws
   * nothing, whereas a bare string outside `Text` is an error in React Native.
   */
  bio?: string;
  /** Where the user is: the headquarter, as this menu calls it. */
  place?: string;
}

const openProfile = () => navigateTo(RouteNames.PROFILE);

/** Who is signed in, above a menu; a tap opens the own profile. */
export function ProfileBand({ name, bio, place }: Props) {
  // Selects only the avatar, so other profile changes don't redraw the band through this selector.
  // The inner `profile` may be absent.
  const avatar = useSelector((state: CoreState) => state.user.profile.profile?.avatar);
  return (
    <View style={styles.band}>
      <Tap label="Mi perfil" onPress={openProfile}>
        <CachedImage source={pictureOf(avatar)} style={styles.avatar} />
      </Tap>
      <View style={styles.names}>
        <Tap onPress={openProfile}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </Tap>
        {Boolean(bio) && <Text style={styles.text}>{bio}</Text>}
        {Boolean(place) && <Text style={styles.text}>{place}</Text>}
      </View>
    </View>
  );
}

/**
 * A radius of 30 on a 60 point square makes the avatar round.
 */
const styles = StyleSheet.create({
  band: { ...GlobalStyles.list_row, padding: 12, gap: 12, borderTopWidth: 0.5 },
  avatar: { width: 60, height: 60, borderRadius: 30, backgroundColor: ThemeColors.grayLight2 },
  names: { flex: 1, gap: 2 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    color: ThemeColors.grayDark2,
  },
});
