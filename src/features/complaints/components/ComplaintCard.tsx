/*
 * Draws one row of the complaints list: title and date, with the state in a badge. A press hands
 * the complaint's id back to the caller, which decides what opens.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

interface Props {
  id: Id;
  /**
   * Undefined or an empty string shows 'Sin título' instead, as `||` catches both.
   */
  name?: string;
  /**
   * Already formatted by the caller; an empty string leaves the line blank.
   */
  date: string;
  /**
   * Falls back to 'Recibido', since a complaint may not have a state yet.
   */
  state?: string;
  onPress: (id: Id) => void;
}

/** One complaint of a list, and where the school stands with it. */
export const ComplaintCard = ({ id, name, date, state, onPress }: Props) => (
  <Tap onPress={() => onPress(id)} style={styles.row}>
    <View style={GlobalStyles.container}>
      <Text style={styles.name}>{name || 'Sin título'}</Text>
      <Text style={styles.date}>{date}</Text>
    </View>
    <View style={styles.badge}>
      <Text style={styles.state}>{state || 'Recibido'}</Text>
    </View>
  </Tap>
);

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, gap: 12, marginHorizontal: 15, paddingVertical: 12 },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  date: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    marginTop: 4,
    color: ThemeColors.grayDark7,
  },
  badge: {
    maxWidth: '40%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: ThemeColors.green,
    borderRadius: 12,
  },
  state: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    color: ThemeColors.accent,
  },
});
