/*
 * Checks the text of calendar files: folded lines, escaped signs, and dates with and without
 * hours.
 */
import { calendarFile } from './calendarFile';

test('an entry is written so that any calendar reads it back', () => {
  const file = calendarFile({
    title: 'Feria; juegos, comida',
    start: new Date('2030-01-02T13:00:00Z'),
    end: new Date('2030-01-03T01:30:00Z'),
    notes: `${'ñandú '.repeat(30)}\nfin`,
    location: 'Patio',
  });
  const lines = file.split('\r\n');
  // Bytes count here, not letters: "ñandú " has 6 letters but 8 bytes, so the notes must be
  // folded.
  expect(lines.every((line) => new TextEncoder().encode(line).length <= 75)).toBe(true);
  // A fold can fall anywhere, so the lines are joined again before they are compared.
  expect(file.replace(/\r\n /g, '').split('\r\n')).toEqual(
    expect.arrayContaining([
      'DTSTART:20300102T130000Z',
      'DTEND:20300103T013000Z',
      'SUMMARY:Feria\\; juegos\\, comida',
      `DESCRIPTION:${'ñandú '.repeat(30)}\\nfin`,
      'LOCATION:Patio',
    ]),
  );
});

test('an entry without hours takes whole days of this place', () => {
  // Both dates are local midnights, so the result is the same in any time zone.
  const file = calendarFile({
    title: 'Salida',
    start: new Date(2030, 0, 31),
    end: new Date(2030, 1, 1),
    allDay: true,
    notes: '',
    location: '',
  });
  expect(file).toContain('DTSTART;VALUE=DATE:20300131\r\nDTEND;VALUE=DATE:20300201\r\n');
});
