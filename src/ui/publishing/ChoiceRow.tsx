import type { ReactNode } from 'react';
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  Text,
  type ViewStyle,
} from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface Props {
  text: string;
  /** What a screen reader says, when the text alone does not tell it. */
  label?: string;
  icon: ReactNode;
  role?: AccessibilityRole;
  checked?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A framed line of a form that shows a choice; a tap changes it. */
export const ChoiceRow = ({ text, icon, checked, style, ...tap }: Props) => (
  <Tap
    {...tap}
    state={checked === undefined ? undefined : { checked }}
    style={[styles.row, tap.disabled && styles.disabled, style]}
  >
    <Text style={styles.text}>{text}</Text>
    {icon}
  </Tap>
);

const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.outlined,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 12,
  },
  disabled: { opacity: 0.5 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
