/*
 * Frames one appointment as a full page: title bar, facts, one card per attendee, and the caller's
 * controls at the bottom. The appointment decides between two states: null shows the loading view,
 * anything else the scrolling page. The controls belong to the second state, so they appear only
 * once there is an appointment to act on.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

import { AppointmentFacts, Heading } from './AppointmentFacts';
import { AttendeeCard } from './AttendeeCard';
import type { Appointment } from './requests';

interface Props {
  /** None while it is on its way. */
  appointment: Appointment | null;
  /**
   * Handed on untouched to the facts, which place it between the two hours.
   */
  between?: string;
  /**
   * Serves both the arrow in the title bar and the hardware back button, so the two cannot lead to
   * different places.
   */
  onBack: () => void;
  /** What the user can do with it. */
  children: ReactNode;
}

/** An appointment with everybody who takes part. */
export function AppointmentPage({ appointment, between, onBack, children }: Props) {
  // Called before the branch on the appointment, as hooks must run on each render; it also makes
  // the back button work while the page is still loading.
  useHardwareBack(onBack);
  return (
    <InnerPage title="Resumen de Cita" onPressLeft={onBack}>
      {appointment ? (
        <ScrollView contentContainerStyle={styles.page}>
          <AppointmentFacts appointment={appointment} between={between} />
          <Heading>Participantes:</Heading>
          {appointment.attendees.map((attendee) => (
            <View key={attendee.id} style={GlobalStyles.hr_xs}>
              {attendee.host && <Text style={styles.host}>Anfitrión</Text>}
              <AttendeeCard attendee={attendee} />
            </View>
          ))}
          <View style={styles.controls}>{children}</View>
        </ScrollView>
      ) : (
        <ConnectionErrorView loading />
      )}
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 30 },
  host: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    marginTop: 10,
    color: ThemeColors.accent,
  },
  controls: { gap: 12, marginTop: 20 },
});
