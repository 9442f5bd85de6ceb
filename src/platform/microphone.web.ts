/*
 * Records a voice note with the browser's `MediaRecorder`. `start` opens the stream and keeps the
 * running recording in a ref; `stop` ends it and waits for its data. Leaving the component ends it
 * as well, so `end` can run twice on one recording.
 */
import { useEffect, useMemo, useRef } from 'react';

import { blobAddress } from './blobAddress';
import type { Microphone } from './microphone';

const REPORT_EVERY = 250;

/** The first that the browser can write is used. */
const FORMATS = ['audio/mp4;codecs=mp4a.40.2', 'audio/mp4', 'audio/webm'];

const openMicrophone = () => navigator.mediaDevices.getUserMedia({ audio: { channelCount: 1 } });

const close = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

export async function askForMicrophone() {
  try {
    // The browser asks the user when a stream is opened; this one is closed at once, as only the
    // answer matters.
    close(await openMicrophone());
    return true;
  } catch {
    return false;
  }
}

async function record(onTime: (seconds: number) => void) {
  const stream = await openMicrophone();
  const mimeType = FORMATS.find((format) => MediaRecorder.isTypeSupported(format));
  const recorder = new MediaRecorder(stream, { mimeType, audioBitsPerSecond: 32000 });
  // Started without a time slice, the recorder hands over its data in one piece after it stops, so
  // the first event has the whole note.
  const recorded = new Promise<Blob>((resolve) => {
    recorder.ondataavailable = ({ data }) => resolve(data);
  });
  recorder.start();
  const started = Date.now();
  const reports = setInterval(() => onTime((Date.now() - started) / 1000), REPORT_EVERY);
  return {
    recorded,
    end() {
      clearInterval(reports);
      if (recorder.state === 'recording') recorder.stop();
      close(stream);
    },
  };
}

export function useMicrophone(): Microphone {
  const recording = useRef<Awaited<ReturnType<typeof record>>>(undefined);
  const left = useRef(false);

  useEffect(() => {
    // React may run an effect again after its cleanup, as in strict mode.
    left.current = false;
    return () => {
      left.current = true;
      recording.current?.end();
    };
  }, []);

  return useMemo(
    () => ({
      async start(onTime) {
        recording.current = await record(onTime);
        // The component can go while the user is still being asked, when its cleanup finds no
        // recording to end.
        if (left.current) recording.current.end();
      },
      async stop() {
        if (!recording.current) throw new Error('There is no recording');
        recording.current.end();
        return blobAddress(await recording.current.recorded, 'nota.aac');
      },
    }),
    [],
  );
}
