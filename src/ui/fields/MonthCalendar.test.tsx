/*
 * Renders the calendar at a fixed local time and checks its heading, the names and marks of its
 * days, and what a press reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { MonthCalendar } from './MonthCalendar';

afterEach(() => jest.useRealTimers());

test('shows the days of the present month in Spanish, from Monday on, and tells which was pressed', () => {
  // Late in the evening it is already the next month elsewhere.
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 23, 30) });
  const press = jest.fn();
  // Two equal colours on one day must not clash, and the mark in April must not show up among the
  // days of March.
  const marks = { '2026-03-04': ['#18786A', '#18786A'], '2026-04-01': ['#18786A'] };
  render(<MonthCalendar marks={marks} selected="2026-03-31" onDayPress={press} />);

  screen.getByText('Marzo 2026');
  const [first] = screen.getAllByText(/^(Lun|Mar|Mie|Jue|Vie|Sab|Dom)\.$/);
  expect(first).toHaveTextContent('Lun.');

  // March 2026 starts on a Sunday, so day 1 is at index 0 although the week starts on Monday.
  const days = screen.getAllByRole('radio');
  expect(days).toHaveLength(31);
  expect(days[0]).toHaveAccessibleName('domingo 1 de marzo de 2026');
  expect(screen.getByRole('radio', { checked: true })).toBe(days[30]);
  expect(screen.getAllByRole('radio', { name: /con contenido/ })).toEqual([days[3]]);

  fireEvent.press(days[3]!);
  expect(press).toHaveBeenCalledWith('2026-03-04');
});
