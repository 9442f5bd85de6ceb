/*
 * Checks the player hook against fake sounds, whose position and end the tests control themselves.
 * The first test follows two notes through playing, pausing, resuming, switching and ending, on
 * fake timers. The second holds back the opening of one sound to see what happens when another
 * note is chosen meanwhile.
 */
import { act, renderHook } from '@testing-library/react-native';

import { openSound, type Sound } from '@/platform/sound';

import { useNotePlayer } from './useNotePlayer';

jest.mock('@/platform/sound', () => ({ openSound: jest.fn() }));

const soundOf = (length: number) => {
  const sound = {
    length,
    position: jest.fn(() => 0),
    play: jest.fn(),
    pause: jest.fn(),
    close: jest.fn(),
  };
  return sound satisfies Sound;
};

test('one note plays at a time, counts down and goes on where it was paused', async () => {
  jest.useFakeTimers();
  const [first, second] = [soundOf(65), soundOf(8)];
  // The answers are used up in order: the first note opened gets the sound of 65 seconds, the
  // second that of 8.
  jest.mocked(openSound).mockResolvedValueOnce(first).mockResolvedValueOnce(second);
  const { result } = renderHook(useNotePlayer);
  const { player } = result.current;
  const later = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  await act(() => player.play(1, '/a.aac'));
  expect(result.current.note).toEqual({ id: 1, paused: false, time: '01:05' });
  // After the next tick 65 - 1.2 = 63.8 seconds are left, shown as 01:03 because the fraction is
  // dropped.
  first.position.mockReturnValue(1.2);
  await later(1000);
  expect(result.current.note?.time).toBe('01:03');
  act(() => player.pause());
  expect(result.current.note?.paused).toBe(true);
  await act(() => player.play(1, '/a.aac'));
  expect(first.play).toHaveBeenCalledTimes(2);
  // Resuming plays the sound that is already open instead of opening it again.
  expect(openSound).toHaveBeenCalledTimes(1);

  await act(() => player.play(2, '/b.aac'));
  expect(first.close).toHaveBeenCalled();
  expect(result.current.note?.id).toBe(2);
  // Calls the callback handed to the latest play, which stands for the note reaching its end.
  act(() => second.play.mock.lastCall?.[0]());
  expect(result.current.note).toBeUndefined();
  jest.useRealTimers();
});

test('a note that was given up while it loaded stays silent', async () => {
  const [late, wanted] = [soundOf(5), soundOf(5)];
  // The promise below puts its resolve function here, so the test decides when the first sound
  // arrives.
  let arrive = (_: Sound) => {};
  jest
    .mocked(openSound)
    .mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
    .mockResolvedValueOnce(wanted);
  const { result, unmount } = renderHook(useNotePlayer);
  const { player } = result.current;
  void player.play(1, '/a.aac');
  await act(() => player.play(2, '/b.aac'));
  await act(async () => arrive(late));
  expect(late.play).not.toHaveBeenCalled();
  expect(late.close).toHaveBeenCalled();
  unmount();
  expect(wanted.close).toHaveBeenCalled();
});
