/*
 * Draws a card with today's weekday, the date in a pattern chosen by the caller and, if given, a
 * count. The date is read from the clock at each render and no timer runs here, so the card moves
 * to a new day only when it is rendered again.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { capitalizeFirstLetter } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { IcomoonIcon } from '@/ui/base/icons';

/**
 * The pattern is a dayjs format and touches the second line only; the weekday above it is always
 * written in full. The count comes as finished text and is shown whenever it is defined, so "0"
 * appears too.
 */
interface Props {
  /** How the date is written. */
  pattern: string;
  /** Stands at the end: how many are present. */
  count?: string;
}

/** The day that the roll is about. */
export const TodayCard = ({ pattern, count }: Props) => (
  <View style={styles.card}>
    <View style={styles.badge}>
      <IcomoonIcon name="clipboard-list" size={30} color={ThemeColors.white} />
    </View>
    <View style={GlobalStyles.container}>
      <Text style={styles.day}>{capitalizeFirstLetter(dayjs().format('dddd'))}</Text>
      <Text style={styles.text}>{dayjs().format(pattern)}</Text>
    </View>
    {count !== undefined && (
      <Text accessibilityLabel={`Presentes: ${count}`} style={styles.day}>
        {count}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.white_card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingRight: 15,
  },
  badge: {
    ...GlobalStyles.bg_green,
    ...GlobalStyles.brleft_10,
    ...GlobalStyles.xy_center,
    width: 70,
    height: 70,
  },
  day: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_15,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
});
