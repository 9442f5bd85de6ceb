import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { type DirectoryPerson, shownName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';

interface Props {
  person: DirectoryPerson;
  /** Stands under the occupation. */
  children?: ReactNode;
}

/** A member of the school, with a large picture. */
export const PersonCard = ({ person, children }: Props) => (
  <View style={styles.card}>
    <CachedImage
      source={person.avatar ? pictureOf(person.avatar) : nobodysPicture}
      style={styles.picture}
    />
    <View style={styles.words}>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>{shownName(person)}</Text>
      {Boolean(person.occupation) && <Text style={styles.text}>{person.occupation}</Text>}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 10 },
  picture: { width: 90, height: 90, borderRadius: 45 },
  words: { flex: 1, minWidth: 0, gap: 4 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
