/*
 * Checks that consent given for one photo is not applied to another that has come into view
 * meanwhile.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { dialog } from '@/platform/dialog';

import { DeleteMediaButton } from './DeleteMediaButton';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
jest.mock('@/ui/hooks/useMay', () => ({ useMay: () => true }));

/**
 * Presses the last button of the newest dialog. The mock is read on each call, so a second call
 * answers the second question.
 */
const agree = () => jest.mocked(dialog).mock.lastCall?.[2]?.at(-1)?.onPress?.();

test('a photo that comes into view behind the question is not deleted unasked', () => {
  const onDelete = jest.fn();
  const { rerender } = render(<DeleteMediaButton media={1} busy={false} onDelete={onDelete} />);
  fireEvent.press(screen.getByLabelText('Eliminar'));
  rerender(<DeleteMediaButton media={2} busy={false} onDelete={onDelete} />);
  agree();
  expect(onDelete).not.toHaveBeenCalled();
  agree();
  expect(onDelete.mock.calls).toEqual([[2]]);
});
