/*
 * Tests the capture window with camera, gallery, saving and alerts mocked, so that each test
 * decides how and when these end. The window's own hook and views run for real. Tests press
 * buttons by their visible text and then compare the calls of `addMedia` and `close`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle } from 'react';

import { showAlert } from '@/core/alerts';
import { pickMedia, resizedPicture } from '@/platform/gallery';
import type { LiveCameraProps } from '@/platform/LiveCamera';
import { saveToGallery } from '@/platform/saveToGallery';

import { MediaCapture } from './MediaCapture';

const mockCamera = { takePicture: jest.fn(), recordVideo: jest.fn(), stopVideo: jest.fn() };

/**
 * Stands in for the camera: it hands out `mockCamera` through the ref and reports ready straight
 * after mounting.
 */
function MockLiveCamera({ ref, onReady }: LiveCameraProps) {
  useImperativeHandle(ref, () => mockCamera);
  useEffect(() => onReady?.(), [onReady]);
  return null;
}

jest.mock('@/core/alerts', () => ({ showAlert: jest.fn() }));
// Jest lifts these calls above the imports and lets a factory use outer names only if they begin
// with "mock", in any case.
jest.mock('@/platform/LiveCamera', () => ({ LiveCamera: MockLiveCamera }));
jest.mock('@/platform/gallery', () => ({ pickMedia: jest.fn(), resizedPicture: jest.fn() }));
jest.mock('@/platform/saveToGallery', () => ({ saveToGallery: jest.fn() }));

const [a, b] = ['a', 'b'].map((uri) => ({ uri, size: 5 })) as [never, never];
/**
 * The size and quality asked for: the gallery test, without `global_quality`, expects 1, and the
 * photo test, which sets it, 0.7.
 */
const wanted = (quality: number) => ({ box: { width: 700, height: 700 }, quality });

function show(props: Partial<Parameters<typeof MediaCapture>[0]> = {}) {
  const [addMedia, close] = [jest.fn(), jest.fn()];
  render(<MediaCapture addMedia={addMedia} close={close} {...props} />);
  return { addMedia, close };
}
/**
 * The async `act` also waits for the promises that a press sets off.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

// Clearing forgets the calls but keeps the results set earlier, so saving, which one test makes
// fail, is set to succeed again.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(saveToGallery).mockResolvedValue(undefined);
});

// The third column lists what each call of `addMedia` gets. With `multi`, two items go over in one
// call as an array, but a single one goes bare. Without it, each item has its own call and its own
// `close`, hence 2. An empty choice hands over nothing and leaves the window open.
test.each([
  [true, [a], [a], 1],
  [true, [a, b], [[a, b]], 1],
  [false, [a, b], [a, b], 2],
  [true, [], [], 0],
])('with multi %s the gallery hands over %j as %j', async (multi, picked, given, closed) => {
  jest.mocked(pickMedia).mockResolvedValue(picked);
  const { addMedia, close } = show({ multi, only_images: true });
  expect(screen.queryByText('VIDEO')).toBeNull();
  await press('GALERIA');
  expect(pickMedia).toHaveBeenCalledWith({ onlyPictures: true, most: 20 }, wanted(1));
  expect(addMedia.mock.calls).toEqual(given.map((media) => [media]));
  expect(close).toHaveBeenCalledTimes(closed);
});

test('two presses take one photo, which is also saved', async () => {
  mockCamera.takePicture.mockResolvedValue('foto');
  jest.mocked(resizedPicture).mockResolvedValue(a);
  // A failed save must not cost the user the photo: it is still handed over, and the window
  // closes.
  jest.mocked(saveToGallery).mockRejectedValue(new Error('no room'));
  const { addMedia, close } = show({ global_quality: true });
  // Both presses fall into one `act`, so the second comes while the first photo is still being
  // taken.
  await act(async () => {
    fireEvent.press(screen.getByText('TOMAR'));
    fireEvent.press(screen.getByText('TOMAR'));
  });
  expect(resizedPicture).toHaveBeenCalledWith('foto', wanted(0.7));
  expect(saveToGallery).toHaveBeenCalledTimes(1);
  expect(addMedia.mock.calls).toEqual([[a]]);
  expect(close).toHaveBeenCalledTimes(1);
});

test('a photo that cannot be read only closes the window', async () => {
  mockCamera.takePicture.mockRejectedValue(new Error('no file'));
  const { addMedia, close } = show();
  await press('TOMAR');
  expect(addMedia).not.toHaveBeenCalled();
  expect(close).toHaveBeenCalledTimes(1);
});

test('a video is saved and then picked from the gallery', async () => {
  // Keeps the recording open until the test calls `end`; the mocked `stopVideo` does not finish
  // it.
  let end: (video: string) => void = () => {};
  mockCamera.recordVideo.mockReturnValue(new Promise((resolve) => (end = resolve)));
  jest.mocked(pickMedia).mockResolvedValue([b]);
  const { addMedia } = show();
  await press('VIDEO');
  await press('GRABAR');
  await press('PARAR');
  expect(mockCamera.stopVideo).toHaveBeenCalledTimes(1);
  await act(async () => end('video'));
  expect(saveToGallery).toHaveBeenCalledWith('video');
  expect(screen.getByText('GRABAR')).toBeTruthy();
  expect(addMedia).not.toHaveBeenCalled();
  // The third argument of the alert is its callback. Only when it runs does the gallery open, from
  // which `b` is handed over.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.());
  expect(addMedia).toHaveBeenCalledWith(b);
});
