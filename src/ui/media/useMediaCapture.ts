/*
 * Gives a capture window its camera ref, its state and its actions. Taking, recording and picking
 * share one busy guard, and what they throw ends as a console warning. Pictures and picked files
 * go to `addMedia`; a recorded video goes to the gallery, from which the user can then pick it.
 */
import { useRef, useState } from 'react';

import { showAlert } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { type MediaFile, pickMedia, resizedPicture } from '@/platform/gallery';
import type { CameraControls } from '@/platform/LiveCamera';
import { saveToGallery } from '@/platform/saveToGallery';

import { useBusy } from '../hooks/useBusy';
import { useMounted } from '../hooks/useMounted';

export interface MediaCaptureProps {
  /** Takes one file or, when several were picked with `multi`, their list. */
  addMedia?: (media: MediaFile | MediaFile[]) => void;
  close: () => void;
  multi?: boolean;
  only_images?: boolean;
  /** Compresses pictures. */
  global_quality?: boolean;
}

const { IMAGE_DEFAULT_SIZE, COMPRESSION_QUALITY } = AppConstants;
/** So many files can be picked at once. */
export const MOST = 20;

const report = (reason: unknown) => console.warn(`Media could not be taken: ${reason}`);

/**
 * Nobody waits for the gallery: the picture is delivered while the copy is still being written,
 * and a failed copy is only logged.
 */
const save = (address: string) => void saveToGallery(address).catch(report);

/** Takes pictures and videos with the camera, or picks them from the gallery. */
export function useMediaCapture(props: MediaCaptureProps) {
  const { addMedia, close, multi = false, only_images = false, global_quality = false } = props;
  const camera = useRef<CameraControls>(null);
  const mounted = useMounted();
  const [recording, setRecording] = useState(false);

  const wanted = {
    box: { width: IMAGE_DEFAULT_SIZE.width, height: IMAGE_DEFAULT_SIZE.height },
    quality: global_quality ? COMPRESSION_QUALITY.camera : 1,
  };

  // One thing at a time, whichever it is: a second press does nothing.
  const [busy, once] = useBusy((work: () => Promise<void>) => work().catch(report));

  const _openPickerDocument = () =>
    once(async () => {
      const media = await pickMedia({ onlyPictures: only_images, most: MOST }, wanted);
      // With `multi`, three files become `[[a, b, c]]`, so `addMedia` runs once with the list;
      // without it they stay `[a, b, c]` and it runs three times. A single file is handed over by
      // itself either way. An empty list skips the loop, so the window stays open.
      const deliveries = multi && media.length > 1 ? [media] : media;
      for (const delivery of deliveries) {
        addMedia?.(delivery);
        close();
      }
    });

  const takePicture = () =>
    once(async () => {
      try {
        const picture = await resizedPicture(await camera.current!.takePicture(), wanted);
        save(picture.uri);
        addMedia?.(picture);
      } finally {
        // In `finally`, so the window also closes when the camera or the resizing fails; the error
        // then goes on to `report`.
        close();
      }
    });

  const startRecording = () =>
    once(async () => {
      setRecording(true);
      try {
        const video = await camera.current!.recordVideo();
        // The recording can outlast the screen. After unmounting, the video is neither saved nor
        // announced, though `finally` still runs.
        if (!mounted.current) return;
        save(video);
        showAlert(
          'Chat',
          'El video se grabó y se guardó en tu galeria, puedes proceder a cargarlo',
          _openPickerDocument,
        );
      } finally {
        setRecording(false);
      }
    });

  // Stays outside `once`, because the running recording keeps that guard busy and the press would
  // be ignored.
  const stopRecording = () => camera.current?.stopVideo();

  return {
    camera,
    recording,
    /** Pictures are taken or made ready. */
    working: busy && !recording,
    takePicture,
    startRecording,
    stopRecording,
    _openPickerDocument,
  };
}
