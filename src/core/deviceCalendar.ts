import { addToCalendar, type CalendarEntry } from '@/platform/calendar';

import { showAlert } from './alerts';

export const CALENDAR = 'Calendario';

/** Writes into the device's own calendar, and tells the user when that did not work. */
export async function addedToCalendar(entry: CalendarEntry, name_singular: string) {
  try {
    if (await addToCalendar(entry)) return true;
    showAlert(CALENDAR, `No se pudo agregar ${name_singular.toLowerCase()} a mi calendario`);
  } catch (reason) {
    console.warn(`The calendar did not take the entry: ${reason}`);
    showAlert(CALENDAR);
  }
  return false;
}
