import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface Props {
  title: string;
  /** The icon on the coloured block. */
  icon: ReactNode;
  color?: string;
  /** Stands under the title. */
  detail?: string;
  /** A word at the end of the choice. */
  mark?: string;
  /** The title says what the user is about to do. */
  strong?: boolean;
  disabled?: boolean;
  onPress: () => void;
  /** Stands at the end of the row, with controls of its own. */
  children?: ReactNode;
}

/** A choice with a coloured block before its name. */
export const BlockCard = ({
  title,
  icon,
  color = ThemeColors.green4,
  detail,
  mark,
  strong = false,
  disabled,
  onPress,
  children,
}: Props) => (
  <View style={styles.card}>
    <Tap disabled={disabled} onPress={onPress} style={styles.choice}>
      <View style={[styles.block, { backgroundColor: color }]}>{icon}</View>
      <View style={styles.words}>
        <Text style={[styles.title, strong && styles.strong]}>{title}</Text>
        {detail && <Text style={styles.detail}>{detail}</Text>}
      </View>
      {mark && <Text style={styles.mark}>{mark}</Text>}
    </Tap>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, flexDirection: 'row', alignItems: 'center' },
  choice: { flex: 1, flexDirection: 'row', minWidth: 0, minHeight: 80 },
  block: { ...GlobalStyles.brleft_10, ...GlobalStyles.xy_center, width: 80 },
  words: { flex: 1, alignSelf: 'center', gap: 4, minWidth: 0, padding: 15 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_medium,
    color: ThemeColors.grayDark2,
  },
  detail: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  mark: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    alignSelf: 'center',
    paddingRight: 15,
    color: ThemeColors.accent,
  },
  strong: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
