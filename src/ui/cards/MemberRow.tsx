/*
 * Lays out a member's round picture beside text supplied by the caller, as a pressable row or a
 * plain one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { initials } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface Props {
  member: {
    first_name?: string;
    last_name?: string;
    profile?: { avatar?: string | null };
  };
  onPress?: () => void;
  /** Stands before the picture. */
  before?: ReactNode;
  /** A drawn face takes the place of a missing picture, and not the initials. */
  withFace?: boolean;
  /** What the row says. */
  children: ReactNode;
}

/** What there is to tell about a member, beside his picture. */
export function MemberRow({ member, onPress, before, withFace = false, children }: Props) {
  // An empty string counts as no avatar, just like null.
  const avatar = member.profile?.avatar;
  // Three outcomes: with an avatar the picture is shown and nobodysPicture is handed over as its
  // substitute; without one, withFace shows nobodysPicture; with neither, the initials fill the
  // disc. The children are placed inside a Text, so they should be strings or nested texts.
  const row = (
    <>
      {before}
      <CachedImage
        source={pictureOf(avatar)}
        instead={avatar || withFace ? nobodysPicture : undefined}
        style={styles.avatar}
      >
        {!avatar && !withFace && (
          <Text aria-hidden style={styles.initials}>
            {initials(member)}
          </Text>
        )}
      </CachedImage>
      <Text style={styles.text}>{children}</Text>
    </>
  );
  // Without a handler the same content goes into a plain View, so the row does not pose as
  // something to press.
  if (!onPress) return <View style={styles.row}>{row}</View>;
  return (
    <Tap onPress={onPress} style={styles.row}>
      {row}
    </Tap>
  );
}

/**
 * The radius of 32.5 is half of 65, which makes the avatar a circle.
 */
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
