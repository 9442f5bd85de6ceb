/*
 * Draws a selectable text under an optional label, or gives false when the text is empty or
 * missing, which React draws as nothing, so callers can pass optional fields without a test.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

/** Something that the teacher wrote; nothing where he wrote nothing. */
export const ReportText = ({ label, text }: { label?: string; text?: string }) =>
  Boolean(text) && (
    <View style={styles.block}>
      {label && <Text style={[styles.text, GlobalStyles.fw_bold]}>{label}</Text>}
      <Text selectable style={styles.text}>
        {text}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  block: { gap: 4 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
});
