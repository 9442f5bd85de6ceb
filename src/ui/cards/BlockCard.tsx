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
  /** The title says what the user is about to do. */
  strong?: boolean;
  onPress: () => void;
  /** Stands at the end of the row, with controls of its own. */
  children?: ReactNode;
}

/** A choice with a coloured block before its name. */
export const BlockCard = ({
  title,
  icon,
  color = ThemeColors.green4,
  strong = false,
  onPress,
  children,
}: Props) => (
  <View style={styles.card}>
    <Tap onPress={onPress} style={styles.choice}>
      <View style={[styles.block, { backgroundColor: color }]}>{icon}</View>
      <Text style={[styles.title, strong && styles.strong]}>{title}</Text>
    </Tap>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.shadow_bottom,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 10,
    elevation: 3,
    backgroundColor: ThemeColors.white,
  },
  choice: { flex: 1, flexDirection: 'row', minHeight: 80 },
  block: { ...GlobalStyles.brleft_10, ...GlobalStyles.xy_center, width: 80 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_medium,
    flex: 1,
    alignSelf: 'center',
    padding: 15,
    color: ThemeColors.grayDark2,
  },
  strong: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
