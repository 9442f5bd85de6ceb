/*
 * Draws a bare icon in a touch area of 40 by 44 points; with no words to see, the label is handed
 * to Tap to name it.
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
   * Taken from the icon component itself, so a name it does not have fails at compile time.
   */
  icon: ComponentProps<typeof FontAwesome>['name'];
  onPress: () => void;
}

/** Stands at the end of a composer's field. */
export const FieldButton = ({ label, icon, onPress }: Props) => (
  <Tap label={label} onPress={onPress} style={styles.button}>
    <FontAwesome name={icon} size={20} color={ThemeColors.grayDark7} />
  </Tap>
);

const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, width: 40, height: 44 },
});
