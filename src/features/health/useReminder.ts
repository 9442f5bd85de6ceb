/*
 * Loads the days on offer and the user's reminder, lays his changes over them as `form`, and saves
 * the result. Saving first settles whether a reminder exists, then changes it by its id or creates
 * one. `created` and `isUnsure` carry what one try has learnt into the next, so that a repeated
 * save aims at the same reminder.
 */
import { useCallback, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs, timeOfDay } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { success } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import type { ReminderDay } from '@/ui/fields/WeekDays';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useSending } from '@/ui/publishing/useSending';

import * as HealthActions from './requests';
import type { HealthSurveyReminder } from './requests';

interface ReminderEntries {
  is_active: boolean;
  days: ReminderDay[];
  /** As "HH:mm". */
  time: string;
}

/**
 * Cuts the seconds off: an hour of '7:00:00' is padded to '07:00:00' and then becomes '07:00'.
 */
const LENGTH = 'HH:mm'.length;

const noDays: ReminderDay[] = [];

/** What the server knows, if anything; its hours can lack their first digit. */
const entriesOf = (
  { is_active = false, hour, week_days = [] }: Partial<HealthSurveyReminder> = {},
  days: ReminderDay[],
  now: string,
): ReminderEntries => ({
  is_active,
  days: days.filter(({ pk }) => week_days.some((day) => sameId(day.pk, pk))),
  time: hour ? hour.padStart('HH:mm:ss'.length, '0').slice(0, LENGTH) : now,
});

/** The user's only reminder: what is changed here goes before what the server knows of it. */
export function useReminder(name_plural: string) {
  const user = useSelector((state: CoreState) => state.user.profile.id);
  const { getHealthReminderDays, getOwnReminder, postHealthReminder, putHealthReminder } =
    useActions(HealthActions);
  const offered = useAnswer(getHealthReminderDays);
  const days = offered.data ?? noDays;
  const ask = useCallback(() => getOwnReminder(user), [getOwnReminder, user]);
  const held = useAnswer(ask);
  const found = held.data;
  const [created, setCreated] = useState<Id>();
  /** The school can have made one without saying so. */
  const isUnsure = useRef(false);
  // Taken once, so that the suggested hour does not move on while the form is shown.
  const [now] = useState(() => dayjs().format('HH:mm'));
  const [changes, setChanges] = useState<Partial<ReminderEntries>>({});
  // Begins as the very object in `changes`, because `isOpen` compares the two by identity. A
  // change makes a new object, even if it puts an old value back, and a successful save makes them
  // equal again. What is changed while a save runs stays unsaved.
  const [saved, setSaved] = useState(changes);

  // `changes` holds only the fields that were touched, so an answer that arrives late still fills
  // the others.
  const form: ReminderEntries = { ...entriesOf(found?.[0], days, now), ...changes };

  const sending = useSending(async () => {
    if (form.days.length === 0) return showAlert(name_plural, 'Debe seleccionar al menos un día');
    const record = {
      days: form.days.map(({ pk }) => pk),
      hour: timeOfDay(form.time).toUpperCase(),
      is_active: form.is_active,
    };
    // A second reminder could neither be seen nor switched off.
    const known = !isUnsure.current && found ? success(found) : await ask();
    // Without a list nobody can tell whether a reminder exists, so nothing is sent.
    if (!succeeded(known, name_plural)) return;
    // `created` goes first, since `found` can still be the empty list from before the creation and
    // would lead to another POST.
    const id = created ?? known.data[0]?.id;
    if (id !== undefined) {
      if (!succeeded(await putHealthReminder(id, record), name_plural)) return;
      setSaved(changes);
      return showAlert(name_plural, 'Recordatorio modificado exitosamente');
    }
    const answer = await postHealthReminder(record);
    // Any answer but a success leaves open whether the reminder was stored, so the next try asks
    // for the list anew instead of relying on `found`.
    isUnsure.current = answer.status !== 'success';
    if (!succeeded(answer, name_plural)) return;
    setCreated(answer.data.id);
    setSaved(changes);
    showAlert(name_plural, 'Recordatorio creado exitosamente');
  });

  return {
    days,
    loading: offered.loading || held.loading,
    failed: offered.failed || held.failed,
    reload: () => void Promise.all([offered.reload(), held.reload()]),
    form,
    change: (change: Partial<ReminderEntries>) =>
      setChanges((before) => ({ ...before, ...change })),
    isOpen: changes !== saved,
    sending,
  };
}
