/*
 * Renders a group in four situations, presses both the card and its absence notice, and compares
 * how often each handler ran.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { GroupSingle } from './GroupSingle';

// The pair counts onSelected first, then onClickNotification. Each case is spread last over the
// group, so number 0 replaces 30 and blocks both presses.
test.each([
  ['a new day', {}, [1, 1]],
  ['a called roll', { attendance_today: true }, [0, 1]],
  ['told absences', { attendance_today: true, notification_absence_today: true }, [0, 0]],
  ['no students', { number: 0 }, [0, 0]],
])('with %s a group offers what is left to do', (_, done, calls) => {
  const onSelected = jest.fn();
  const onClickNotification = jest.fn();
  const group = { id: 7, title: 'Séptimo A', number: 30, ...done };
  render(<GroupSingle {...group} {...{ onSelected, onClickNotification }} />);
  fireEvent.press(screen.getByText('Séptimo A'));
  fireEvent.press(screen.getByLabelText('Avisar ausencias de Séptimo A'));
  expect([onSelected, onClickNotification].map(({ mock }) => mock.calls.length)).toEqual(calls);
});
