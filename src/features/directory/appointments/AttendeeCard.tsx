/*
 * Shows an attendee as a person card with the wording of his last answer below it. The colour
 * follows the numeric status, not the words, which come from the server. An attendee without any
 * answer gets an empty text.
 */
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PersonCard } from '@/ui/cards/PersonCard';

import { CONFIRMED, personOf, statusOf } from './attendance';
import type { AppointmentAttendee } from './requests';

/** Somebody who takes part in an appointment, with his answer. */
export const AttendeeCard = ({ attendee }: { attendee: AppointmentAttendee }) => (
  <PersonCard person={personOf(attendee)}>
    <Text style={[styles.status, statusOf(attendee) === CONFIRMED && styles.confirmed]}>
      {attendee.last_status?.get_status_display}
    </Text>
  </PersonCard>
);

/**
 * Red is the base colour; the confirmed style comes later in the array and overrides it.
 */
const styles = StyleSheet.create({
  status: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.red_2,
  },
  confirmed: { color: ThemeColors.green_dark },
});
