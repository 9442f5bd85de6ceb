/*
 * Provides the text blocks that pages about a booking share: a heading, a title with the booking's
 * id, and lines of a name with its value. Callers can write a condition straight into a value,
 * because Facts drops the lines that end up without one.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

export const Heading = ({ children }: { children?: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

interface TitleProps {
  id: Id;
  /** What is booked. */
  name?: string;
}

/** Which booking it is. */
export const BookingTitle = ({ id, name }: TitleProps) => (
  <View style={{ gap: 6 }}>
    <Text style={styles.text}>{`ID reserva ${id}`}</Text>
    <Heading>{name}</Heading>
  </View>
);

/**
 * The names serve as React keys, so they must differ within one list. The number 0 is a value and
 * stays, while false, null and undefined remove the line: a places entry of 0 shows 0, and one of
 * false shows nothing.
 */
interface Props {
  /** What is known, under its name; what has no value is left out. */
  facts: [name: string, value: string | number | false | null | undefined][];
}

/** What is known about a booking, line by line. */
export const Facts = ({ facts }: Props) => (
  <View>
    {facts
      .filter(([, value]) => value || value === 0)
      .map(([name, value]) => (
        <View key={name} style={styles.line}>
          <Text style={[styles.text, GlobalStyles.fw_bold]}>{name}</Text>
          <Text style={[styles.text, styles.value]}>{value}</Text>
        </View>
      ))}
  </View>
);

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  heading: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold },
  line: {
    ...GlobalStyles.hr_xs,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 15,
    paddingVertical: 12,
  },
  text: { ...text, ...GlobalStyles.fz_14 },
  value: { flexShrink: 1, textAlign: 'right' },
});
