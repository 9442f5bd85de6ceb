/*
 * Checks Input inside a Standstill: a correction that arrives after sending has begun must not
 * reach the form's state.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Input } from './Input';
import { Standstill } from './Standstill';

function Form({ isSent }: { isSent: boolean }) {
  const [title, setTitle] = useState('Fuga');
  return (
    <Standstill value={isSent}>
      <Input accessibilityLabel="Título" value={title} onChangeText={setTitle} />
    </Standstill>
  );
}

test('a field keeps what is being sent, whatever the keyboard still corrects as it goes', () => {
  // Looked up afresh on each call, because the rerender swaps the handler for undefined; the
  // optional call in correct then does nothing.
  const field = () => screen.getByLabelText('Título').props;
  const correct = (text: string) => act(() => field().onChangeText?.(text));
  render(<Form isSent={false} />);
  correct('Fuga en el patoi');
  screen.rerender(<Form isSent />);
  correct('Fuga en el patio');
  expect(field().value).toBe('Fuga en el patoi');
});
