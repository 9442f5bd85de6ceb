import {
  EntityTypes,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Platform } from 'react-native';

export interface CalendarEntry {
  title: string;
  start: Date;
  end: Date;
  /** It has no hours: it lasts from the midnight of its start to that of its end. */
  allDay?: boolean;
  notes: string;
  location: string;
}

/** Android has one calendar for each account, and some that cannot be written in. */
async function ownCalendar() {
  if (Platform.OS === 'ios') return getDefaultCalendarSync();
  const calendars = await getCalendars(EntityTypes.EVENT);
  const writable = calendars.filter(({ allowsModifications }) => allowsModifications);
  const calendar = writable.find(({ isPrimary }) => isPrimary) ?? writable[0];
  if (!calendar) throw new Error('The device has no calendar to write in');
  return calendar;
}

/** Writes into the device's own calendar; false when the user does not allow it. */
export async function addToCalendar({ start, end, ...entry }: CalendarEntry) {
  if (!(await requestCalendarPermissions(true)).granted) return false;
  await (await ownCalendar()).createEvent({ ...entry, startDate: start, endDate: end });
  return true;
}
