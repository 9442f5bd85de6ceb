/*
 * Draws one line of a list of people, and the column heads that stand above such a list. The row
 * is told its state by the caller and looks up the icon, colour and spoken text in dayStates, so
 * it judges nothing itself. Its button opens the detail route with the whole person object rather
 * than an id.
 */
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import { dayStates, type HealthDayState } from '../dayState';
import type { HealthReportPerson } from '../requests';

interface Props {
  person: HealthReportPerson;
  /**
   * Given by the caller instead of being read from person.last_poll, because the lists differ: the
   * one of absent people passes cannotAttend for every row, while the one by groups works it out
   * from the latest poll.
   */
  state: HealthDayState;
}

/** Somebody in a list, with today's state and the way to the report. */
export function ReportRow({ person, state }: Props) {
  // The row shows the state as an icon alone, so text is needed as its accessibility label;
  // without it a screen reader could not tell the states apart.
  const { text, icon, color } = dayStates[state];
  // A person without a group or headquarters still gets a row: the missing names become empty
  // strings, and with both missing only the dash is left.
  const { group } = person;
  return (
    <View style={styles.row}>
      <View style={GlobalStyles.container}>
        <Text style={styles.name}>{fullName(person)}</Text>
        <Text style={styles.place}>
          {`${group?.name ?? ''} - ${group?.headquarters?.name ?? ''}`}
        </Text>
      </View>
      <Tap
        label={`Más Info de ${fullName(person)}`}
        onPress={() => navigateTo(RouteNames.COVID_REPORT_REPORTS_DETAIL, { user: person })}
        style={styles.press}
      >
        <View style={styles.button}>
          <Text style={styles.buttonText}>Más Info</Text>
        </View>
      </Tap>
      <FontAwesome
        accessibilityRole="image"
        accessibilityLabel={text}
        name={icon}
        size={22}
        color={color}
        style={styles.state}
      />
    </View>
  );
}

/** Names the columns of the rows below. */
export const ReportHead = () => (
  <View style={styles.head}>
    {['Nombre', 'Estado'].map((column) => (
      <Text key={column} style={styles.column}>
        {column}
      </Text>
    ))}
  </View>
);

/**
 * Spread first in the styles below so that later entries can override it. In name, fz_13 comes
 * after the fz_12 from here and wins wherever both set the same key.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

/**
 * The press style keeps a touch height of at least 44 around a button drawn only 28 high, so the
 * target is larger than the pill that is seen.
 */
const styles = StyleSheet.create({
  head: {
    ...GlobalStyles.border_bottom,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 15,
    paddingVertical: 8,
  },
  column: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.grayDark2 },
  row: { ...GlobalStyles.list_row, gap: 10, marginHorizontal: 15 },
  name: { ...text, ...GlobalStyles.fz_13, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  place: { ...text, color: ThemeColors.grayDark7 },
  press: { justifyContent: 'center', minHeight: 44 },
  button: {
    ...GlobalStyles.xy_center,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: ThemeColors.accent,
  },
  buttonText: { ...text, color: ThemeColors.white },
  state: { ...GlobalStyles.text_center, width: 26 },
});
