/*
 * Presents the counts of one question in three ways: a chart in a web frame, the number of users,
 * and a line for each option. All three are derived from the same `options`, and the coloured
 * square ties a line to its option.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { WebFrame } from '@/ui/base/WebFrame';

import type { OptionCount } from '../requests';
import { chartOf, usersIn } from '../results';

interface Props {
  question: string;
  /**
   * Each option's name is also the key of its line, so names must be unique within a question.
   */
  options: OptionCount[];
}

/** How many users chose each face, as a chart and in numbers. */
export const OptionCounts = ({ question, options }: Props) => (
  <View>
    <View style={styles.chart}>
      <WebFrame fills address={chartOf(options)} title={`Gráfico: ${question}`} />
    </View>
    <View style={styles.line}>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>Cantidad de Usuarios:</Text>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>{usersIn(options)}</Text>
    </View>
    {options.map(({ name, color, count }) => (
      <View key={name} style={styles.line}>
        <FontAwesome name="square" size={20} color={color} />
        <Text style={[styles.text, GlobalStyles.container]}>{name}</Text>
        <Text style={styles.text}>{count}</Text>
      </View>
    ))}
  </View>
);

/**
 * With 360 units of room the chart measures 360 by 360; with 800 it stops at 400 by 400 and is
 * centred.
 */
const styles = StyleSheet.create({
  /** A square, also on a wide screen no larger than a phone's. */
  chart: { alignSelf: 'center', width: '100%', maxWidth: 400, aspectRatio: 1 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    minHeight: 36,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
