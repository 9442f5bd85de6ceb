/*
 * Renders a grid of two unliked awards, presses both hearts within one act and checks that each
 * turns checked although the list is never loaded again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { PersonAwards } from './components/PersonAwards';

test('each heart follows its own like, however long the list takes', async () => {
  const asked = serving(() => ({ body: {} }));
  const awards = [1, 2].map((userbadge_id) => ({ userbadge_id, liked: false }));
  // This reload never settles, so a checked heart can only come from the state that the heart
  // keeps itself.
  const never = () => new Promise<void>(() => {});
  await render(
    <Provider store={signedIn() as never}>
      <PersonAwards awards={awards} reload={never} />
    </Provider>,
  );
  const hearts = () => screen.getAllByLabelText('Me gusta');
  await act(async () => hearts().forEach((heart) => fireEvent.press(heart)));
  expect(asked).toHaveLength(2);
  for (const heart of hearts()) expect(heart).toBeChecked();
});
