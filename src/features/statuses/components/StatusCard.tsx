/*
 * Gives the blocks of this feature one look: a white card with a title above its content. The
 * title is also exported by itself, for a list that needs the heading without the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

/**
 * The header role lets screen readers announce it as a heading and jump to it.
 */
export const StatusTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {children}
  </Text>
);

/** The framed block in which a status stands. */
export const StatusCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <StatusTitle>{title}</StatusTitle>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, gap: 5, padding: 15 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginBottom: 10,
    color: ThemeColors.grayDark2,
  },
});
