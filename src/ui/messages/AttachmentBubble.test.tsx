/*
 * Checks comment bubbles through what a user sees and presses: the text, the picture window, and
 * the PDF with its two ways to download. Downloads, the dialog and the PDF viewer are replaced, so
 * no network or native view is needed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text as MockText } from 'react-native';

import { APIRoutes } from '@/core/server/config';
import { download_document } from '@/core/server/download';
import { dialog } from '@/platform/dialog';

import { AttachmentBubble } from './AttachmentBubble';

jest.mock('@/core/server/download', () => ({ download_document: jest.fn() }));
jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
// Prints its address, so a test can tell by the text whether the viewer is open. Jest lets a mock
// factory use an outside variable only when its name begins with `mock`, in any case, hence
// `MockText`.
jest.mock('../files/PdfNativeViewer', () => ({
  PdfNativeViewer: ({ urlPdf }: { urlPdf: string }) => <MockText>{urlPdf}</MockText>,
}));

const pdf = `${APIRoutes.CDN}/a/informe.pdf`;

test('a comment says who wrote it and whether it waits for an answer', () => {
  render(<AttachmentBubble created_by="Usuario" message="Hola" require_response file="a.docx" />);
  expect(screen.getByText('Usuario: Hola (Respuesta Requerida)')).toBeTruthy();
  // A `.docx` is neither a picture nor a PDF, so the bubble offers nothing to press.
  expect(screen.queryByRole('button')).toBeNull();
});

test('a picture opens over the page and closes again', () => {
  render(<AttachmentBubble sender file="/a/foto.jpeg" />);
  fireEvent.press(screen.getByLabelText('Ver imagen'));
  fireEvent.press(screen.getByText('cerrar'));
  expect(screen.queryByText('cerrar')).toBeNull();
});

test('a PDF on the school server is shown and downloaded from its full address', () => {
  jest.useFakeTimers();
  render(<AttachmentBubble file="/a/informe.pdf" />);

  fireEvent(screen.getByText('Abrir PDF '), 'longPress');
  // The dialog is only recorded, so its arguments are read back and the OK button, `buttons[1]`,
  // is pressed by hand.
  const [title, , buttons] = jest.mocked(dialog).mock.lastCall!;
  expect([title, ...buttons.map(({ text }) => text)]).toEqual(['Descargar PDF', 'Cancel', 'OK']);
  buttons[1]?.onPress?.();
  expect(jest.mocked(download_document).mock.lastCall?.[0]).toEqual({ uri: pdf });

  fireEvent.press(screen.getByText('Abrir PDF '));
  expect(screen.getByText(pdf)).toBeTruthy();
  fireEvent.press(screen.getByText('Descargar PDF'));
  expect(screen.queryByText(pdf)).toBeNull();
  // Still the one call from the long press: the window closes first and its download follows
  // later, which the 1000 ms of fake time below bring about.
  expect(download_document).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1000);
  expect(jest.mocked(download_document).mock.lastCall?.[0]).toEqual({ uri: pdf });
  jest.useRealTimers();
});
