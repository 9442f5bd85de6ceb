/*
 * Builds an event as lines of text, folds each one and joins them with CRLF. Free text is escaped
 * beforehand, so a line break in the notes cannot end their line.
 */
import type { CalendarEntry } from './calendar';

/**
 * 2030-01-02T13:00:00.000Z becomes 20300102T130000Z.
 */
const utc = (moment: Date) => moment.toISOString().replace(/[-:]|\.\d+/g, '');

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Takes the local day, as local midnight in UTC may fall on the day before.
 */
const dayOf = (moment: Date) =>
  moment.getFullYear() + twoDigits(moment.getMonth() + 1) + twoDigits(moment.getDate());

/**
 * Backslashes are escaped before line breaks add their own, which would otherwise be doubled.
 */
const written = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Lines of the format end after 75 bytes; a space begins what goes on. */
function folded(line: string) {
  const bytes = new TextEncoder();
  const lines = [''];
  // Goes by code points, so no character is split between two lines; the space that begins a line
  // counts towards its 75 bytes.
  for (const letter of line) {
    if (bytes.encode(lines.at(-1)! + letter).length > 75) lines.push(' ');
    lines[lines.length - 1] += letter;
  }
  return lines.join('\r\n');
}

/** An entry as calendars exchange it. */
export const calendarFile = ({ title, start, end, allDay, notes, location }: CalendarEntry) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//School//Events//ES',
    'BEGIN:VEVENT',
    `UID:${utc(start)}-${encodeURIComponent(title)}`,
    `DTSTAMP:${utc(new Date())}`,
    allDay ? `DTSTART;VALUE=DATE:${dayOf(start)}` : `DTSTART:${utc(start)}`,
    allDay ? `DTEND;VALUE=DATE:${dayOf(end)}` : `DTEND:${utc(end)}`,
    `SUMMARY:${written(title)}`,
    `DESCRIPTION:${written(notes)}`,
    `LOCATION:${written(location)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]
    .map(folded)
    .join('\r\n');
