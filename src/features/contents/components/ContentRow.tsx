/*
 * Draws one row of the library's list and reports a press with the row's id, so a single handler
 * can serve all rows. The row is memoized, which helps only while the parent passes the same
 * onPress; the age is worked out during rendering and therefore stands still until a prop changes.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { elapsedSince } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

interface Props {
  id: Id;
  title?: string;
  description?: string;
  date?: string;
  onPress: (id: Id) => void;
}

/** A file in the list, with its age. */
export const ContentRow = memo(function ContentRow({
  id,
  title,
  description,
  date,
  onPress,
}: Props) {
  return (
    <Tap onPress={() => onPress(id)} style={styles.row}>
      <View style={GlobalStyles.container}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={2} style={styles.text}>
          {description}
        </Text>
      </View>
      <Text style={[styles.text, styles.age]}>{elapsedSince(date)}</Text>
    </Tap>
  );
});

/**
 * Shared base of the styles below; what is spread later wins, so the title ends up larger, bold
 * and darker.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 };

const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.list_row,
    gap: 10,
    minHeight: 60,
    paddingHorizontal: 15,
    paddingVertical: 8,
  },
  title: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, color: ThemeColors.grayDark2 },
  text,
  age: { ...GlobalStyles.fz_11, ...GlobalStyles.text_right, maxWidth: 90 },
});
