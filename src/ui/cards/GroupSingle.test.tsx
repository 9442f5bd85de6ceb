import { fireEvent, render, screen } from '@testing-library/react-native';

import { GroupSingle } from './GroupSingle';

test('a group opens, and apart from that its absences are told', () => {
  const onSelected = jest.fn();
  const onClickNotification = jest.fn();
  render(<GroupSingle id={7} title="Séptimo A" {...{ onSelected, onClickNotification }} />);
  fireEvent.press(screen.getByText('Séptimo A'));
  expect(onClickNotification).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Avisar ausencias de Séptimo A'));
  expect([onSelected.mock.calls, onClickNotification.mock.calls]).toEqual([[[7]], [[7]]]);
});
