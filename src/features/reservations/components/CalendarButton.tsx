/*
 * Turns a booking into an entry for the device's calendar and offers a button that adds it. The
 * button is disabled while the entry is being written and after it has been added. The booking's
 * title serves as the title and the notes of the entry.
 */
import { useState } from 'react';

import { showAlert } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { addedToCalendar } from '@/core/deviceCalendar';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';

import type { MyReservation } from '../requests';

/** A booking without hours takes the whole day. */
function timesOf({ reserved_day_current: day, start_hour, end_hour }: MyReservation) {
  // Both hours are needed; with only one of them the booking counts as a whole day.
  if (start_hour && end_hour)
    return {
      start: dayjs(`${day} ${start_hour}`).toDate(),
      end: dayjs(`${day} ${end_hour}`).toDate(),
    };
  // Runs from midnight to the next midnight: 2030-03-07 ends at 0:00 on 2030-03-08.
  return { start: dayjs(day).toDate(), end: dayjs(day).add(1, 'day').toDate(), allDay: true };
}

interface Props {
  reservation: MyReservation;
  name_plural: string;
  name_singular: string;
}

/** Writes a booking into the device's calendar, once. */
export function CalendarButton({ reservation, name_plural, name_singular }: Props) {
  // Known to this component alone: once mounted anew, the button can be pressed again.
  const [isAdded, setAdded] = useState(false);
  const [busy, add] = useBusy(async () => {
    const title = reservation.reservation_data?.title ?? '';
    const entry = { title, notes: title, location: '', ...timesOf(reservation) };
    // If nothing was added, the button stays available for another try.
    if (!(await addedToCalendar(entry, name_singular))) return;
    setAdded(true);
    showAlert(name_plural, 'La reserva se ha agregado a tu calendario exitosamente.');
  });
  return (
    <PillButton
      outlined
      icon="calendar"
      label="Agregar calendario"
      busy={busy}
      disabled={busy || isAdded}
      onPress={add}
    />
  );
}
