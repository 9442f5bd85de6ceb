import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from './GlobalStyles';
import { FontAwesome } from './icons';
import { Spinner } from './Spinner';
import { Tap } from './Tap';

interface Props {
  label: string;
  /** Stands before the label. */
  icon?: ComponentProps<typeof FontAwesome>['name'];
  onPress: () => void;
  /** Shows that the work is under way; another press does nothing meanwhile. */
  busy?: boolean;
  disabled?: boolean;
  /** Only its line is coloured: for a step beside the main one. */
  outlined?: boolean;
  /** It is one of several answers, and may be the present one. */
  checked?: boolean;
  role?: 'button' | 'radio' | 'switch';
  /** The school's secondary colour by default. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The round-ended button for the main step of a page. */
export function PillButton({
  label,
  icon,
  onPress,
  busy = false,
  disabled = busy,
  outlined = false,
  checked,
  role = checked === undefined ? 'button' : 'radio',
  color,
  style,
}: Props) {
  const secondary = useSelector(({ school }: CoreState) => school.secondary_color);
  const main = color ?? secondary;
  const letters = outlined ? main : ThemeColors.white;
  return (
    <Tap
      label={label}
      role={role}
      state={{ busy, checked }}
      disabled={disabled}
      onPress={onPress}
      style={[
        GlobalStyles.button,
        GlobalStyles.button_round,
        styles.button,
        disabled && !busy && styles.disabled,
        outlined ? [styles.outlined, { borderColor: main }] : { backgroundColor: main },
        style,
      ]}
    >
      {busy ? (
        <Spinner color={letters} />
      ) : (
        <>
          {icon && <FontAwesome name={icon} size={20} color={letters} />}
          <Text style={[styles.label, { color: letters }]}>{label}</Text>
        </>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  // A long label takes a second line.
  button: { flexDirection: 'row', gap: 8, height: 'auto', minHeight: 45, paddingVertical: 8 },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    flexShrink: 1,
  },
  disabled: { opacity: 0.5 },
  outlined: { borderWidth: 1, backgroundColor: ThemeColors.white },
});
