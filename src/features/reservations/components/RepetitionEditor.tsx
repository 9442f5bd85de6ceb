/*
 * Edits whether a booking repeats, daily or weekly, and until which day. The form starts from the
 * reservation, lives here as a copy that takes partial changes, and is posted as a whole on
 * saving. The caller learns through onAnswered how it went and decides what follows.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { today } from '@/core/dates';
import { useActions } from '@/core/store/actions';
import { PillButton } from '@/ui/base/PillButton';
import { Standstill } from '@/ui/base/Standstill';
import { useBusy } from '@/ui/hooks/useBusy';
import { useOpenForm } from '@/ui/hooks/useOpenForm';

import type { Choice } from '../booking';
import * as BookingActions from '../bookingRequests';
import type { MyReservation } from '../requests';

import { RepetitionFields } from './RepetitionFields';

interface Props {
  reservation: MyReservation;
  name_plural: string;
  /** Also runs when the answer is lost, as the school can have saved it. */
  onAnswered: (isSaved: boolean) => void;
}

type Repetition = Pick<Choice, 'repeats' | 'every' | 'end_date'>;

/**
 * If both flags are set, day wins over week. If neither is, every stays undefined and saving is
 * refused until the user picks one. Without an end date the form begins with today.
 */
const repetitionOf = (reservation: MyReservation): Repetition => ({
  repeats: Boolean(reservation.recurrence),
  every: reservation.every_day ? 'day' : reservation.every_week ? 'week' : undefined,
  end_date: reservation.end_date || today(),
});

/** Changes how a booking repeats. */
export function RepetitionEditor({ reservation, name_plural, onAnswered }: Props) {
  const { postRepetition } = useActions(BookingActions);
  // The initial value is computed on mount only, so a reservation that is reloaded meanwhile does
  // not overwrite what the user has entered.
  const [form, setForm] = useState(() => repetitionOf(reservation));
  const { repeats, every, end_date } = form;
  useOpenForm();

  const [busy, save] = useBusy(async () => {
    if (!every) return showAlert(name_plural, 'Debes escoger recurrencia semanal o diaria');
    const day = reservation.reserved_day_current;
    // Days are compared as strings, which matches their order only while both are written year
    // first with leading zeros. Ending on the day of the booking itself is accepted, and without
    // repetition the end date is not checked.
    if (repeats && end_date < day)
      return showAlert(
        name_plural,
        `La fecha seleccionada para que se termine la reserva no puede ser anterior a ${day}`,
      );
    // The single choice becomes two flags again, so that they cannot both be true: week gives
    // every_day false and every_week true.
    const answer = await postRepetition(reservation.id, {
      recurrence: repeats,
      every_day: every === 'day',
      every_week: every === 'week',
      end_date,
    });
    const isSaved = succeeded(answer, name_plural, 'error');
    if (isSaved) showAlert(name_plural, 'Reserva modificada exitosamente');
    onAnswered(isSaved);
  });

  return (
    <Standstill value={busy}>
      <RepetitionFields
        {...form}
        kinds={['day', 'week']}
        onChange={(change) => setForm((now) => ({ ...now, ...change }))}
      />
      <PillButton label="GUARDAR CAMBIOS" busy={busy} onPress={save} />
    </Standstill>
  );
}
