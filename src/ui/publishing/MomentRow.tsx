/*
 * Draws one moment as two tappable boxes, the date and the time, with room for an extra control
 * behind them. It holds no state: a tap only calls the handler of its box, and the row changes
 * once the parent passes another moment.
 */
import type { Dayjs } from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';

import { ChoiceRow } from './ChoiceRow';

interface Props {
  /**
   * Both texts are formatted from this one value; 15:05 on 9 May 2024 gives "2024-05-09" and
   * "03:05" with its am or pm mark.
   */
  moment: Dayjs;
  onPressDate: () => void;
  onPressTime: () => void;
  /** A control at the end of the row. */
  children?: ReactNode;
}

/** A chosen moment; a tap on its date or its time changes that. */
export const MomentRow = ({ moment, onPressDate, onPressTime, children }: Props) => (
  <View style={styles.row}>
    <ChoiceRow
      text={moment.format('YYYY-MM-DD')}
      icon={<FontAwesome name="calendar" size={18} color={ThemeColors.green} />}
      onPress={onPressDate}
      style={GlobalStyles.container}
    />
    <ChoiceRow
      text={moment.format('hh:mm a')}
      icon={<FontAwesome name="clock-o" size={20} color={ThemeColors.green} />}
      onPress={onPressTime}
      style={GlobalStyles.container}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
