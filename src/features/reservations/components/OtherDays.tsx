/*
 * Lists the days of a repeated booking in a modal and, for whoever may cancel, puts a cancel link
 * beside each. The days belong to the caller: a cancellation is followed by the caller's reload,
 * and the shorter list comes back as a prop, so no row is removed here by hand. One busy flag
 * serves all rows, which keeps a second cancellation from being started while the first is
 * running.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Tap } from '@/ui/base/Tap';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBusy } from '@/ui/hooks/useBusy';
import { PageModal } from '@/ui/windows/PageModal';

import * as BookingActions from '../bookingRequests';
import type { ReservationOccupation } from '../bookingRequests';
import { shownDay } from '../hours';

interface Props {
  visible: boolean;
  days: ReservationOccupation[];
  name_plural: string;
  /**
   * With false the window is only a list to read.
   */
  mayCancel: boolean;
  /**
   * The success message waits for this promise, so it should settle when the new days have been
   * loaded and not before.
   */
  reload: () => Promise<unknown>;
  onClose: () => void;
}

/** The other days of a repeated booking, each of which can be cancelled by itself. */
export function OtherDays({ visible, days, name_plural, mayCancel, reload, onClose }: Props) {
  const { deleteReservation } = useActions(BookingActions);
  // The id is that of the single occupation in the pressed row, so the other days of the booking
  // stay as they are.
  const [busy, cancel] = useBusy(async (id: Id) => {
    const isCancelled = succeeded(await deleteReservation(id), name_plural, 'Error al cancelar');
    // Runs after a failure as well: if only the answer was lost, the day may be cancelled all the
    // same, and the list has to show what the server holds.
    await reload();
    if (isCancelled) showAlert(name_plural, 'Reserva cancelada');
  });
  return (
    <PageModal label="Otras Ocupaciones" visible={visible} onClose={onClose}>
      <NavbarInternal title="Otras Ocupaciones" onPressLeft={onClose} loading={busy} />
      <ScrollView contentContainerStyle={GlobalStyles.px_20}>
        {days.map(({ id, reserved_day }) => (
          <View key={id} style={styles.row}>
            <Text style={styles.text}>{shownDay(reserved_day)}</Text>
            {mayCancel && (
              <Tap
                label={`Cancelar ${shownDay(reserved_day)}`}
                disabled={busy}
                onPress={() => cancel(id)}
                style={styles.cancel}
              >
                <Text style={[styles.text, styles.link]}>Cancelar</Text>
              </Tap>
            )}
          </View>
        ))}
        {days.length === 0 && <NoContent text="No hay más ocupaciones" />}
      </ScrollView>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, justifyContent: 'space-between', gap: 10, minHeight: 52 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
  cancel: { justifyContent: 'center', minHeight: 44 },
  link: { ...GlobalStyles.fw_bold, color: ThemeColors.red_2 },
});
