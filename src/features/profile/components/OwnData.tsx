/*
 * Turns a profile into captioned lines. Captions and values are gathered in one object, whose
 * order is the order on the page, and entries with an empty, null or undefined value are dropped
 * before drawing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import type { UserProfile } from '@/core/session/types';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { profileTexts } from '@/ui/cards/profileTexts';

/** How others reach the user, and what the school knows; a line without a value is left out. */
export function OwnData({ profile: { email, bio, profile = {} } }: { profile: UserProfile }) {
  const { birth_date, location, extension } = profile;
  // birth_date is checked first because dayjs(undefined) means now, which would show today as the
  // birthday.
  const lines = {
    Email: email,
    'Fecha de Cumpleaños': birth_date && dayjs(birth_date).format('MMMM, DD'),
    Cargo: bio,
    Teléfono: location,
    Extensión: extension,
  };
  return (
    <View style={styles.lines}>
      {Object.entries(lines)
        .filter(([, value]) => value)
        .map(([label, value]) => (
          <Text key={label} style={profileTexts.line}>
            <Text style={GlobalStyles.fw_bold}>{`${label}: `}</Text>
            {value}
          </Text>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 8, padding: 15 } });
