/*
 * Drives the voice note button by press and release against a fake microphone. The tests cover a
 * note too short to count, a failed recording, a permission that arrives late and one that is
 * refused. `show` prepares the mocks and renders the button, and `hear` stands for the microphone
 * reporting time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AudioRecorderButton } from './AudioRecorderButton';

const mockMicrophone = { start: jest.fn(), stop: jest.fn() };
const mockAsk = jest.fn();
const mockAlert = jest.fn();

// The arrow looks up `mockAlert` only when called. Jest hoists this mock above the constants, so
// naming the function directly could read it before it exists.
jest.mock('@/core/alerts', () => ({ showAlert: (...told: string[]) => mockAlert(...told) }));

jest.mock('@/platform/microphone', () => ({
  askForMicrophone: () => mockAsk(),
  useMicrophone: () => mockMicrophone,
}));

const button = () => screen.getByRole('button');
const press = () => act(async () => void fireEvent(button(), 'pressIn'));
const lift = () => act(async () => void fireEvent(button(), 'pressOut'));
/**
 * Calls the listener given to the latest `start`, so a recording must have begun before.
 */
const hear = (seconds: number) => mockMicrophone.start.mock.lastCall[0](seconds);

/**
 * A promise for `allowed` keeps the question open until the test settles it. Clearing the mocks
 * first makes the call counts start at zero, as all tests share them.
 */
async function show(allowed: boolean | Promise<boolean> = true) {
  jest.clearAllMocks();
  mockAsk.mockResolvedValue(allowed);
  mockMicrophone.start.mockResolvedValue(undefined);
  mockMicrophone.stop.mockResolvedValue('file:///test.aac');
  const [addAudio, time] = [jest.fn(), jest.fn()];
  render(<AudioRecorderButton addAudio={addAudio} change_time_recorder={time} />);
  await act(async () => {});
  return { addAudio, time };
}

test('a short tap after a long note sends nothing', async () => {
  const { addAudio, time } = await show();
  await press();
  await press();
  // The second press comes without a release and must not start another recording.
  expect(mockMicrophone.start).toHaveBeenCalledTimes(1);
  hear(75.8);
  // 75.8 seconds count as 75 whole ones, which is 1 minute and 15 seconds.
  expect(time).toHaveBeenLastCalledWith('01:15');
  await lift();
  expect(addAudio).toHaveBeenCalledWith({ uri: 'file:///test.aac' }, '01:15');

  // No time is reported for this note, so it has no length. It must not inherit the `01:15` of the
  // one before.
  await press();
  await lift();
  expect(time).toHaveBeenLastCalledWith('');
  expect(addAudio).toHaveBeenCalledTimes(1);
});

test('after a failed recording the next one works', async () => {
  const { addAudio } = await show();
  // Only the first stop fails. Two notes are made, and the single delivery expected below is the
  // second.
  mockMicrophone.stop.mockRejectedValueOnce(new Error('busy'));
  for (let note = 0; note < 2; note += 1) {
    await press();
    hear(3);
    await lift();
  }
  expect(addAudio).toHaveBeenCalledTimes(1);
});

test('a note that is held begins when the microphone is allowed', async () => {
  for (const isHeld of [true, false]) {
    // The promise hands over its `resolve` at once, so `allow` is the real one before the button
    // is pressed.
    let allow = (_allowed: boolean) => {};
    const { addAudio } = await show(new Promise((resolve) => (allow = resolve)));
    await press();
    // In the second round the finger is gone before the answer comes, so the permission must not
    // start a recording that nobody holds.
    if (!isHeld) await lift();
    await act(async () => allow(true));
    expect(mockMicrophone.start).toHaveBeenCalledTimes(Number(isHeld));
    if (isHeld) hear(2);
    await lift();
    expect(addAudio).toHaveBeenCalledTimes(Number(isHeld));
    // Without this the next round would find two buttons, and `getByRole` would throw.
    screen.unmount();
  }
});

test('without the permission nothing is recorded, and the user is told', async () => {
  await show(false);
  await press();
  await lift();
  expect(mockMicrophone.start).not.toHaveBeenCalled();
  expect(mockAlert).toHaveBeenCalledWith('Nota de voz', expect.stringContaining('micrófono'));
});
