/*
 * Two sheet windows about a passenger, one for the arranged notice and one for the list of notes.
 * Both are controlled by the passenger alone: giving one opens the window, and taking it away
 * closes it. Each falls back to a placeholder when there is nothing to tell, which for the notes
 * covers a missing list as well as an empty one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { FactLine } from '@/ui/cards/FactLine';
import { SheetWindow } from '@/ui/windows/SheetWindow';

import { momentOf } from '../moments';
import type { TransportPassenger } from '../types';

interface Props {
  /** The window is closed without one. */
  passenger?: TransportPassenger;
  /**
   * The windows hold no state of their own, so they stay open until the parent clears `passenger`
   * here.
   */
  onClose: () => void;
}

/** What the parents have arranged for these days. */
export function PassengerNotice({ passenger, onClose }: Props) {
  const notice = passenger?.notices;
  // The check is for the notice's `id`, so an object without one counts as no notice. The line on
  // receipt appears for type 1 only; for other types it is left out and not shown as 'NO'.
  return (
    <SheetWindow
      title={`Novedades de ${fullName(passenger?.user)}`}
      visible={Boolean(passenger)}
      onClose={onClose}
    >
      {notice?.id ? (
        <View style={styles.entry}>
          <Text style={styles.text}>{notice.description}</Text>
          <FactLine label="Fecha Inicial" value={momentOf(notice.date_start)} />
          <FactLine label="Fecha Final" value={momentOf(notice.date_end)} />
          <FactLine label="Dirección temporal" value={notice.address?.address} />
          {notice.type === 1 && (
            <FactLine label="Recibido" value={notice.is_received ? 'SI' : 'NO'} />
          )}
        </View>
      ) : (
        <NoContent text="No hay novedad" />
      )}
    </SheetWindow>
  );
}

/** What the parents want the staff to know. */
export const PassengerNotes = ({ passenger, onClose }: Props) => (
  <SheetWindow
    title={`Notas de ${fullName(passenger?.user)}`}
    visible={Boolean(passenger)}
    onClose={onClose}
  >
    {passenger?.notes?.map(({ id, note, date }) => (
      <View key={id} style={[GlobalStyles.hr_xs, styles.entry]}>
        <Text style={styles.text}>{note}</Text>
        <FactLine label="Fecha" value={momentOf(date)} />
      </View>
    ))}
    {!passenger?.notes?.length && <NoContent />}
  </SheetWindow>
);

/**
 * `entry` spaces the single notice and each of the notes alike.
 */
const styles = StyleSheet.create({
  entry: { gap: 4, paddingVertical: 10 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
