import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from './GlobalStyles';

const unseen = (count: number) => `${count} sin ver`;

/** What a screen reader says of an entry that bears a badge. */
export const nameWithBadge = (name = '', count = 0) =>
  count > 0 ? `${name} ${unseen(count)}` : name;

interface Props {
  count: number;
  /** The circle's diameter. */
  size: number;
  /** The school's secondary colour by default. */
  color?: string;
}

/** How many items are new; nothing when there are none. */
export function CountBadge({ count, size, color }: Props) {
  const secondary = useSelector(({ school }: CoreState) => school.secondary_color);
  if (count <= 0) return null;
  return (
    <View
      style={[
        styles.circle,
        {
          backgroundColor: color ?? secondary,
          minWidth: size,
          height: size,
          borderRadius: size / 2,
        },
      ]}
    >
      <Text accessibilityLabel={unseen(count)} style={[GlobalStyles.ff_roboto, styles.count]}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    ...GlobalStyles.xy_center,
    paddingHorizontal: 3,
    borderWidth: 1.5,
    borderColor: ThemeColors.white,
  },
  count: { ...GlobalStyles.fz_10, ...GlobalStyles.fw_bold, color: ThemeColors.white },
});
