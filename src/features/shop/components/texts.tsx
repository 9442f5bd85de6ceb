/*
 * Holds the small text pieces from which the store's components are built, so that font, size and
 * colour are set in one place. `Line` is the plain text, `Heading` adds size and the header role
 * to the same base, and `Link` wraps a bold `Line` in a tap area.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  bold?: boolean;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/**
 * The caller's `style` comes last and so wins over the base and over `bold`.
 */
export const Line = ({ bold = false, style, children }: Props) => (
  <Text style={[styles.line, bold && GlobalStyles.fw_bold, style]}>{children}</Text>
);

/**
 * Takes no `bold`, because the heading style is bold already.
 */
export const Heading = ({ style, children }: Omit<Props, 'bold'>) => (
  <Text accessibilityRole="header" style={[styles.line, styles.heading, style]}>
    {children}
  </Text>
);

/** Two texts at the ends of a line. */
export const Ends = ({ children }: { children: ReactNode }) => (
  <View style={styles.ends}>{children}</View>
);

/** A text that leads on. */
export const Link = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Tap onPress={onPress} style={styles.link}>
    <Line bold style={styles.green}>
      {children}
    </Line>
  </Tap>
);

/** Whether one of several things is chosen. */
export const ChosenIcon = ({ chosen }: { chosen: boolean }) => (
  <FontAwesome
    name={chosen ? 'check' : 'circle'}
    size={20}
    color={chosen ? ThemeColors.green : ThemeColors.grayLight7}
    style={GlobalStyles.width_25}
  />
);

export const Rule = () => <View style={GlobalStyles.hr_xs} />;

/**
 * `flexShrink` lets a long heading wrap beside a button and not push it out of the row. The
 * minimum height of 44 gives a link enough room for a finger.
 */
const styles = StyleSheet.create({
  line: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  heading: { ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold, flexShrink: 1 },
  ends: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  link: { justifyContent: 'center', minHeight: 44 },
  green: { color: ThemeColors.accent },
});
