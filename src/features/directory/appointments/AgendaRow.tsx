/*
 * Draws one appointment as a pressable row with its subject, its hours and, when `standing`
 * returns something for the signed-in user, a calendar box and a status icon. A press runs the
 * caller's `onOpen` and then navigates to the route that `nextPage` picks for the same user,
 * passing only the appointment's id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import { nextPage, standing } from './attendance';
import type { Appointment } from './requests';
import { hoursOf } from './slots';

interface Props {
  appointment: Appointment;
  onOpen: () => void;
}

/** An appointment of the user's day. */
export function AgendaRow({ appointment, onOpen }: Props) {
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  // A falsy result hides both the box and the status icon. Otherwise its two flags work
  // independently: `awaited` turns the box from grey to green, and `settled` picks the check over
  // the question mark.
  const state = standing(appointment, ownId);
  const open = () => {
    // Goes first, so that what the caller does with the appointment (AgendaScreen selects it) has
    // been started before the next screen opens.
    onOpen();
    navigateTo(nextPage(appointment, ownId), { appointment_id: appointment.id });
  };
  return (
    <Tap onPress={open} style={styles.row}>
      {state && (
        <View style={[styles.box, state.awaited && styles.awaited]}>
          <FontAwesome name="calendar" size={20} color={ThemeColors.white} />
        </View>
      )}
      <View style={GlobalStyles.container}>
        <Text style={[styles.text, GlobalStyles.fw_bold]}>{appointment.subject}</Text>
        <Text style={styles.text}>{hoursOf(appointment)}</Text>
      </View>
      {state && (
        <FontAwesome
          accessibilityRole="image"
          accessibilityLabel={state.settled ? 'Confirmada' : 'Por confirmar'}
          name={state.settled ? 'check' : 'question'}
          size={22}
          color={state.settled ? ThemeColors.green_dark : ThemeColors.red_2}
        />
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.list_row,
    gap: 12,
    minHeight: 64,
    marginHorizontal: 15,
    paddingVertical: 10,
  },
  box: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderRadius: 8,
    backgroundColor: ThemeColors.grayDark7,
  },
  awaited: { backgroundColor: ThemeColors.green_dark },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
