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
  /** The school's secondary colour by default. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The round-ended button for the main step of a page. */
export function PillButton({ label, icon, onPress, busy = false, color, style }: Props) {
  const secondary = useSelector(({ school }: CoreState) => school.secondary_color);
  return (
    <Tap
      label={label}
      state={{ busy }}
      disabled={busy}
      onPress={onPress}
      style={[
        GlobalStyles.button,
        GlobalStyles.button_round,
        styles.button,
        { backgroundColor: color ?? secondary },
        style,
      ]}
    >
      {busy ? (
        <Spinner color={ThemeColors.white} />
      ) : (
        <>
          {icon && <FontAwesome name={icon} size={20} color={ThemeColors.white} />}
          <Text style={styles.label}>{label}</Text>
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
    color: ThemeColors.white,
  },
});
