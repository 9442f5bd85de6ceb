/*
 * Draws the picture and the name of a candidate as a fragment, so the caller supplies the row
 * around them, for which candidateCard is the shared style. Both come from the linked user if
 * there is one, otherwise from the candidate's own fields.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

import type { Candidate } from '../requests';

/**
 * The rest object still holds the candidate's own names, so first_name 'Voto en blanco' with
 * last_name null and no user gives 'Voto en blanco'.
 */
export const nameOf = ({ user, ...own }: Candidate) => fullName(user ?? own);

interface Props {
  candidate: Candidate;
  /** Stands under the name. */
  children?: ReactNode;
}

/** Who stands in a vote. */
export function CandidateFace({ candidate, children }: Props) {
  const { user, avatar } = candidate;
  // For a user without an avatar the candidate's own one is not consulted.
  const picture = user ? user.profile?.avatar : avatar;
  return (
    <>
      <CachedImage source={pictureOf(picture)} instead={nobodysPicture} style={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.name}>{nameOf(candidate)}</Text>
        {children}
      </View>
    </>
  );
}

/**
 * The const assertion keeps 'row' and 'center' as literal types; widened to string they would not
 * fit a style prop.
 */
export const candidateCard = {
  ...GlobalStyles.shadow_bottom,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 15,
  padding: 12,
  borderRadius: 10,
  backgroundColor: ThemeColors.white,
} as const;

const styles = StyleSheet.create({
  picture: { width: 80, height: 80, borderRadius: 40 },
  words: { flex: 1, minWidth: 0, gap: 8 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_medium,
    color: ThemeColors.grayDark2,
  },
});
