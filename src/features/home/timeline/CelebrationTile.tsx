/*
 * Turns a celebration row of the timeline into a person tile. The row's board picks the words and
 * the icon; the celebration, if there is one, supplies the person. A press reports both to the
 * caller in either case, so the second argument may be undefined.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fullName, initials } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome5 } from '@/ui/base/icons';

import type { Celebration } from './activity';
import { PersonTile } from './PersonTile';
import type { CelebrationRow } from './rows';

interface Props {
  row: CelebrationRow;
  /** What each kind says when nobody celebrates. */
  nobody: Record<Celebration['model'], string>;
  onPress: (board: Celebration['model'], celebration?: Celebration) => void;
}

/**
 * Each entry holds the words before the name, the words after it and the icon, in the order in
 * which the tile destructures them. `as const` keeps the positions and the exact icon names in the
 * type.
 */
const texts = {
  Cumpleaños: ['Hoy es el cumpleaños de ', ', veamos quien más cumple.', 'birthday-cake'],
  Aniversario: ['Hoy es el aniversario de ', ', veamos quien más lo celebra.', 'award'],
} as const;

/** A birthday or a work anniversary. */
export function CelebrationTile({ row: { board, celebration }, nobody, onPress }: Props) {
  const [before, after, icon] = texts[board];
  const press = () => onPress(board, celebration);
  // No initials are passed here, so PersonTile leaves out the round picture and the icon stands
  // alone.
  if (!celebration)
    return (
      <PersonTile
        before={<FontAwesome5 name={icon} size={40} color={ThemeColors.green} />}
        sentence={[nobody[board]]}
        onPress={press}
      />
    );
  // For a birthday `before` is false, which React draws as nothing. An anniversary with a
  // year_count of 5 gets a box with "5" over "Años" ahead of the picture.
  return (
    <PersonTile
      before={board === 'Aniversario' && <Years count={celebration.year_count} />}
      picture={celebration.profile?.avatar}
      initials={initials(celebration)}
      sentence={[before, { person: fullName(celebration) }, after]}
      onPress={press}
    />
  );
}

const Years = ({ count = 0 }: { count?: number }) => (
  <View style={styles.years}>
    <Text style={styles.text}>{count}</Text>
    <Text style={styles.text}>Años</Text>
  </View>
);

const styles = StyleSheet.create({
  years: {
    ...GlobalStyles.xy_center,
    width: 65,
    height: 65,
    borderRadius: 15,
    backgroundColor: ThemeColors.white,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
});
