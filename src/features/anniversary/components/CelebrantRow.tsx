/*
 * Draws one person in a list of birthdays or anniversaries. The kind supplies the date, decides
 * whether years are shown, and names the screen to open; the look flags switch the optional parts
 * on.
 */
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MemberRow } from '@/ui/cards/MemberRow';

import { dayAndMonth } from '../days';
import type { Kind } from '../kinds';
import type { Celebrant } from '../requests';

/**
 * CelebrantsCard takes these flags among its own props and spreads them onto its rows, so a flag
 * added here reaches the row without a change there.
 */
export interface RowLook {
  /** Says on which day. */
  dated?: boolean;
  /** Leads to where members leave their messages. */
  opens?: boolean;
  withFace?: boolean;
}

interface Props extends RowLook {
  kind: Kind;
  person: Celebrant;
}

/** Somebody who celebrates. */
export function CelebrantRow({ kind, person, dated, opens, withFace }: Props) {
  // This can be false, undefined or an empty text for a person without a date; the Boolean test
  // below leaves out the day and its dash in all these cases.
  const day = dated && dayAndMonth(kind.dateOf(person));
  // Only anniversaries count years. The later comparison is with undefined, so a count of 0 is
  // still drawn.
  const years = kind.topic === 'anniversary' ? person.year_count : undefined;
  // The whole row takes the tap; the words "clic aquí" are only styled text without a handler of
  // their own.
  return (
    <MemberRow
      member={person}
      withFace={withFace}
      before={years !== undefined && <Years count={years} />}
      onPress={opens ? () => navigateTo(kind.detail, { id: person.id }) : undefined}
    >
      {Boolean(day) && (
        <>
          <Text style={GlobalStyles.fw_bold}>{day}</Text>
          {' - '}
        </>
      )}
      <Text style={styles.name}>{fullName(person)}</Text>
      {opens && (
        <>
          {' déjale un mensaje haciendo '}
          <Text style={styles.name}>clic aquí</Text>
        </>
      )}
    </MemberRow>
  );
}

const Years = ({ count }: { count: number }) => (
  <View style={styles.years}>
    <Text style={styles.name}>{count}</Text>
    <Text style={styles.name}>años</Text>
  </View>
);

const styles = StyleSheet.create({
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  years: {
    ...GlobalStyles.xy_center,
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: ThemeColors.grayLight1,
    borderRadius: 10,
  },
});
