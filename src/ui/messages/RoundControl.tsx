/*
 * Draws a round button that holds a white icon, or a spinner while its action is under way. Busy
 * counts as disabled too, so the parent needs to set only busy to hold back further presses. Label
 * and press handlers go to Tap unchanged.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

interface Props {
  label: string;
  icon: ComponentProps<typeof FontAwesome>['name'];
  onPress: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** What it has begun is under way. */
  busy?: boolean;
}

/** The main button of a composer. */
export const RoundControl = ({ icon, disabled, busy = false, ...tap }: Props) => (
  <Tap {...tap} leavesFocus state={{ busy }} disabled={disabled || busy} style={styles.control}>
    {busy ? (
      <Spinner color={ThemeColors.white} />
    ) : (
      <FontAwesome name={icon} size={20} color={ThemeColors.white} />
    )}
  </Tap>
);

/**
 * The radius is half of the 50-point sides, which makes the control a circle; the three numbers
 * must change together.
 */
const styles = StyleSheet.create({
  control: {
    ...GlobalStyles.xy_center,
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: ThemeColors.green,
  },
});
