/*
 * Drives the message composer through its accessibility labels, with a fake microphone whose
 * progress the tests report by hand. Each test first renders the composer under fake timers, then
 * presses buttons and says how many seconds have been recorded. What reaches onSend, and how
 * often, shows whether a recording was sent, dropped or kept for the user.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { dialog } from '@/platform/dialog';

import { Composer } from './components/Composer';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
jest.mock('@/ui/hooks/useOpenedAgain', () => ({ useOpenedAgain: jest.fn() }));
jest.mock('@/ui/media/MediaCapture', () => ({ MediaCapture: () => null }));
/**
 * Jest lifts mock factories above the imports and lets them use outer variables only when the
 * names begin with "mock".
 */
const mockMicrophone = { start: jest.fn(), stop: jest.fn() };
jest.mock('@/platform/microphone', () => ({
  askForMicrophone: async () => true,
  useMicrophone: () => mockMicrophone,
}));

const press = (label: string, event = 'press') =>
  act(async () => {
    fireEvent(screen.getByLabelText(label), event);
    await jest.advanceTimersByTimeAsync(600);
  });
/**
 * The listener for the seconds is the first argument of start; the last call belongs to the
 * current recording.
 */
const hear = (seconds: number) => act(async () => mockMicrophone.start.mock.lastCall[0](seconds));

const MICROPHONE = 'Grabar nota de voz';
const FINISH = 'Finalizar y enviar grabación';
const TRASH = 'Descartar grabación';

async function show() {
  jest.useFakeTimers();
  jest.clearAllMocks();
  let notes = 0;
  mockMicrophone.start.mockResolvedValue(undefined);
  // Numbers the files by their stops, so a name tells which recording it came from.
  mockMicrophone.stop.mockImplementation(async () => `file:///${++notes}.aac`);
  const onSend = jest.fn();
  render(<Composer onSend={onSend} onReplyEnd={jest.fn()} onWrite={jest.fn()} />);
  await act(async () => {});
  return onSend;
}

afterEach(() => jest.useRealTimers());

test('a recording is sent or dropped as its own end says, whatever came before', async () => {
  const onSend = await show();
  // Too short to be a note.
  await press(MICROPHONE);
  await press(FINISH);
  await press(MICROPHONE);
  await hear(75);
  await press(TRASH);
  expect(onSend).not.toHaveBeenCalled();

  await press(MICROPHONE);
  await press(TRASH);
  await press(MICROPHONE);
  await hear(37.4);
  await press(FINISH);
  // Dropped and too short recordings are stopped as well, so the fourth one gives 4.aac; 37.4
  // seconds become 00:37.
  expect(onSend.mock.calls).toEqual([
    [expect.objectContaining({ files: [{ uri: 'file:///4.aac' }], audio_time: '00:37' })],
  ]);
  await press(MICROPHONE);
  await press(FINISH);
  expect(onSend).toHaveBeenCalledTimes(1);
});

test('a recording ends by itself after two minutes, and waits for the user', async () => {
  const onSend = await show();
  await press(MICROPHONE);
  // 119.9 seconds are still within the limit, while 120.1 passes it and leaves a note of 02:00.
  await hear(119.9);
  expect(mockMicrophone.stop).not.toHaveBeenCalled();
  await hear(120.1);
  expect(screen.getByText('Nota de voz: 02:00')).toBeTruthy();
  expect(jest.mocked(dialog).mock.lastCall?.[1]).toMatch(/^Has alcanzado el límite/);
  expect(onSend).not.toHaveBeenCalled();

  // The next message has no longer the name of a note.
  await press('Quitar archivo');
  fireEvent.changeText(screen.getByPlaceholderText('Escribe un mensaje...'), 'Hola');
  await press('Enviar');
  expect(onSend.mock.lastCall[0]).toMatchObject({ body: 'Hola', files: [], audio_time: undefined });
});

test('a long press offers what else can be done with a note or a text', async () => {
  const onSend = await show();
  await press(MICROPHONE);
  await hear(5);
  await press(FINISH, 'longPress');
  const entries = screen.getAllByRole('menuitem');
  expect(entries).toHaveLength(3);
  // The second entry sends the note of five seconds with required_response set.
  fireEvent.press(entries[1]!);
  expect(onSend.mock.lastCall[0]).toMatchObject({ audio_time: '00:05', required_response: true });
});
