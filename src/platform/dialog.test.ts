/*
 * Presses the buttons of a mocked alert to see what closeDialogs leaves of a question on screen
 * and of one that waits.
 */
import { Alert } from 'react-native';

import { closeDialogs, dialog } from './dialog';

test('a question does nothing more once the session has ended', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const onPress = jest.fn();
  for (const title of ['shown', 'waiting']) dialog(title, '', [{ text: 'OK', onPress }]);
  closeDialogs();
  dialog('of the next session', '', [{ text: 'OK', onPress }]);

  // Presses the first button of the latest alert; answering "shown" is what lets the next one
  // open.
  const press = () => show.mock.lastCall?.[2]?.[0]?.onPress?.();
  press();
  expect(onPress).not.toHaveBeenCalled();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(show.mock.calls.map(([title]) => title)).toEqual(['shown', 'of the next session']);
});
