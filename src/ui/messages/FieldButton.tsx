/*
 * Draws an icon button that, while `busy`, shows a spinner instead of the icon and is disabled, so
 * a second press cannot start the work again. The caller owns `busy` and must clear it.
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
  /** What it has begun is under way. */
  busy?: boolean;
}

/** Stands at the end of a composer's field. */
export const FieldButton = ({ label, icon, onPress, busy = false }: Props) => (
  <Tap label={label} state={{ busy }} disabled={busy} onPress={onPress} style={styles.button}>
    {busy ? <Spinner /> : <FontAwesome name={icon} size={20} color={ThemeColors.grayDark7} />}
  </Tap>
);

/**
 * The height equals the least height of the input in MessageField.
 */
const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, width: 40, height: 48 },
});
