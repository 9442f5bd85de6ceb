import type { CalendarEntry } from './calendar';
import { calendarFile } from './calendarFile';
import { saveFile } from './download';

/** A page cannot reach a calendar: it hands over a file that every calendar opens. */
export async function addToCalendar(entry: CalendarEntry) {
  const address = URL.createObjectURL(new Blob([calendarFile(entry)], { type: 'text/calendar' }));
  await saveFile(address, `${entry.title.replace(/[\\/:*?"<>|]/g, ' ').trim()}.ics`, () => {});
  URL.revokeObjectURL(address);
  return true;
}
