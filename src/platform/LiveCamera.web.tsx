/*
 * Shows the browser's camera in a video element and offers the same controls as the native
 * version. One effect opens the stream and closes it again, another reads QR codes from the
 * element while `onCode` is given. Pictures are drawn from the element, whereas videos are
 * recorded from the stream.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { blobAddress } from './blobAddress';
import type { LiveCameraProps } from './LiveCamera';
import { readCodes } from './qrCodes';

/**
 * In order of preference. If the browser supports neither, `mimeType` stays undefined and it
 * chooses by itself.
 */
const VIDEO_FORMATS = ['video/mp4', 'video/webm'];

async function openCamera(front: boolean, sound: boolean): Promise<MediaStream> {
  const picture = {
    facingMode: front ? 'user' : 'environment',
    height: { ideal: sound ? 480 : 1080 },
  };
  const { mediaDevices } = navigator;
  if (!sound) return mediaDevices.getUserMedia({ video: picture });
  // A refused or absent microphone must not cost the picture, so a second try goes without sound.
  // If the camera was the cause, that try fails too and the error reaches the caller.
  return mediaDevices
    .getUserMedia({ video: picture, audio: true })
    .catch(() => mediaDevices.getUserMedia({ video: picture }));
}

async function takePicture(view: HTMLVideoElement) {
  // Has the size of the camera's picture, not of the element on the page. The mirroring of the
  // front camera is only a style, so it does not get into the photo.
  const canvas = new OffscreenCanvas(view.videoWidth, view.videoHeight);
  canvas.getContext('2d')!.drawImage(view, 0, 0);
  const picture = await canvas.convertToBlob({ type: 'image/jpeg', quality: 1 });
  return blobAddress(picture, `foto-${Date.now()}.jpg`);
}

function record(stream: MediaStream) {
  const mimeType = VIDEO_FORMATS.find((format) => MediaRecorder.isTypeSupported(format));
  const recorder = new MediaRecorder(stream, { mimeType });
  // `start` is called without a time slice, so the data comes in one piece after `stop`, and the
  // promise waits until then.
  const recorded = new Promise<string>((resolve) => {
    recorder.ondataavailable = ({ data }) => {
      // The type may carry codecs after the format, so only its beginning is compared.
      const extension = data.type.startsWith('video/mp4') ? 'mp4' : 'webm';
      resolve(blobAddress(data, `video-${Date.now()}.${extension}`));
    };
  });
  recorder.start();
  return { recorded, stop: () => recorder.stop() };
}

export function LiveCamera({
  ref,
  video = false,
  front = false,
  onReady,
  onMissing,
  onCode,
}: LiveCameraProps) {
  const view = useRef<HTMLVideoElement>(null);
  const stream = useRef<MediaStream>(undefined);
  const recording = useRef<ReturnType<typeof record>>(undefined);

  const tellMissing = useEffectEvent((reason: unknown) => {
    console.warn(`The camera could not be opened: ${reason}`);
    onMissing?.();
  });
  useEffect(() => {
    let shown = true;
    const opening = openCamera(front, video);
    const close = (opened: MediaStream) => opened.getTracks().forEach((track) => track.stop());
    opening.then(
      (opened) => {
        if (!shown || !view.current) return;
        stream.current = opened;
        view.current.srcObject = opened;
      },
      (reason) => shown && tellMissing(reason),
    );
    return () => {
      shown = false;
      // Goes through the promise, not `stream`, so that a camera which opens only after the
      // component has gone is switched off too.
      opening.then(close, () => {});
    };
  }, [front, video]);

  // The effect depends on whether there is a callback, not on which one, so a new function in each
  // render does not restart the reading.
  const readsCodes = Boolean(onCode);
  const tellCode = useEffectEvent((code: string) => onCode?.(code));
  useEffect(() => {
    if (!readsCodes) return;
    const reading = new AbortController();
    readCodes(view.current!, (code) => tellCode(code), reading.signal).catch(tellMissing);
    return () => reading.abort();
  }, [readsCodes]);

  useImperativeHandle(ref, () => ({
    takePicture: () => takePicture(view.current!),
    async recordVideo() {
      if (!stream.current) throw new Error('The camera is not ready');
      recording.current = record(stream.current);
      return recording.current.recorded;
    },
    // Does nothing when no recording was started; otherwise it lets the promise of `recordVideo`
    // resolve.
    stopVideo: () => recording.current?.stop(),
  }));

  return (
    <video
      ref={view}
      autoPlay
      muted
      playsInline
      onPlaying={onReady}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: front ? 'scaleX(-1)' : undefined,
      }}
    />
  );
}
