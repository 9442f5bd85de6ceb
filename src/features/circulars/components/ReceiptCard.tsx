/*
 * Draws a card for one person: a round photo beside a name and, where the profile has one, an
 * occupation.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

import type { Receipt } from '../requests';

/** Somebody who has seen or read a circular. */
export const ReceiptCard = ({ interactor }: Receipt) => {
  // `profile` may be absent, hence the `?.` on the avatar and the occupation. Without a first
  // name, or with an empty one, the card shows the username instead of the full name.
  const { first_name, username, profile } = interactor;
  return (
    <View style={styles.card}>
      <CachedImage
        source={pictureOf(profile?.avatar)}
        instead={nobodysPicture}
        style={styles.photo}
      />
      <View style={GlobalStyles.container}>
        <Text style={styles.name}>{first_name ? fullName(interactor) : username}</Text>
        {profile?.occupation && <Text style={styles.text}>{profile.occupation}</Text>}
      </View>
    </View>
  );
};

/**
 * Base of both text styles. `name` spreads it first, so that its own size and colour override the
 * ones set here.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 };

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.white_card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    marginHorizontal: 15,
    marginBottom: 10,
    padding: 10,
  },
  photo: { width: 80, height: 80, borderRadius: 40 },
  name: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  text,
});
