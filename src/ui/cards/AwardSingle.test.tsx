/*
 * Runs two awards, ids 0 and 1, against a real store under one selection key, to follow what long
 * presses leave there.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { signedIn } from '@/core/testing';

import { AwardSingle } from './AwardSingle';

test('a long press starts a selection with the award or ends it; a press always opens it', () => {
  const store = signedIn();
  const goToAward = jest.fn();
  render(
    <Provider store={store as never}>
      {['Lectura', 'Deporte'].map((title, id) => (
        <AwardSingle key={id} screen="AWARDS_SELECTED" {...{ id, title, goToAward }} user="ana" />
      ))}
    </Provider>,
  );
  const selection = () => store.getState().selector[0];
  fireEvent(screen.getByText('Lectura'), 'longPress');
  expect(selection()).toMatchObject({ selecting: true, selected: [0] });
  fireEvent.press(screen.getByText('Deporte'));
  expect(goToAward).toHaveBeenCalledWith(1, 'ana');
  fireEvent(screen.getByText('Deporte'), 'longPress');
  // Ending goes through toggleSelected too, so the award pressed last, 1, stays listed while
  // selecting is false; the earlier 0 is gone.
  expect(selection()).toMatchObject({ selecting: false, selected: [1] });
});
