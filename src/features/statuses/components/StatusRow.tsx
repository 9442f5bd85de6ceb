/*
 * Lays out one row: a round picture of the author and the text given as children. The row can be
 * pressed if the caller passes `onPress`; otherwise it is a plain view with the same style.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { initials } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import type { ProfileStatus } from '../requests';

interface Props {
  /**
   * Its profile may be missing, but the author itself may not, since it is read without a check.
   */
  author: ProfileStatus['user'];
  onPress?: () => void;
  /** What the row says. */
  children: ReactNode;
}

/** A status in a list, with the picture of who wrote it. */
export function StatusRow({ author, onPress, children }: Props) {
  // Missing, null or empty, it makes the initials appear on the grey circle instead.
  const avatar = author.profile?.avatar;
  // Built before the wrapper is chosen, so both variants hold the same content.
  const row = (
    <>
      <CachedImage source={pictureOf(avatar)} style={styles.avatar}>
        {!avatar && <Text style={styles.initials}>{initials(author)}</Text>}
      </CachedImage>
      <Text style={styles.text}>{children}</Text>
    </>
  );
  // Without a handler there is no `Tap`, so the row does not pass for a button.
  if (!onPress) return <View style={styles.row}>{row}</View>;
  return (
    <Tap onPress={onPress} style={styles.row}>
      {row}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.border_bottom,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 15,
    paddingVertical: 10,
  },
  avatar: {
    ...GlobalStyles.xy_center,
    width: 65,
    height: 65,
    borderRadius: 32.5,
    backgroundColor: ThemeColors.grayDark7,
  },
  initials: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_18, color: ThemeColors.white },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    flex: 1,
    minWidth: 0,
    color: ThemeColors.grayDark2,
  },
});
