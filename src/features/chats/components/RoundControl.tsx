/*
 * Draws a round green button with a white icon; it keeps icon for itself and hands all other props
 * on to Tap.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  label: string;
  /**
   * Taken from the icon component, so it follows whatever names that accepts.
   */
  icon: ComponentProps<typeof FontAwesome>['name'];
  onPress: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
}

/** The main button of the composer. */
export const RoundControl = ({ icon, ...tap }: Props) => (
  <Tap {...tap} style={styles.control}>
    <FontAwesome name={icon} size={18} color={ThemeColors.white} />
  </Tap>
);

/**
 * The radius is half the side, 44 / 2 = 22, which makes the square a circle; change them together.
 */
const styles = StyleSheet.create({
  control: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: ThemeColors.green,
  },
});
