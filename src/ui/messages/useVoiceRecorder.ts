import { useEffect, useMemo } from 'react';

import { minutesAndSeconds } from '@/core/dates';
import { askForMicrophone, type Microphone, useMicrophone } from '@/platform/microphone';

export interface VoiceNote {
  uri: string;
  /** As "mm:ss". */
  length: string;
}

interface Recording {
  started: Promise<void>;
  /** As the microphone last told them. */
  seconds: number;
}

/** Shorter recordings are accidents. */
const SHORTEST = 1;

function createRecorder(microphone: Microphone) {
  let allowed = false;
  let recording: Recording | undefined;
  let lastOne: Promise<unknown> = Promise.resolve();

  const start = async (current: Recording, onTime: (time: string) => void) => {
    await lastOne;
    await microphone.start((seconds) => {
      current.seconds = Math.floor(seconds);
      onTime(minutesAndSeconds(current.seconds));
    });
  };

  const finish = async (current: Recording): Promise<VoiceNote | undefined> => {
    try {
      await current.started;
      const uri = await microphone.stop();
      const { seconds } = current;
      return seconds < SHORTEST ? undefined : { uri, length: minutesAndSeconds(seconds) };
    } catch (reason) {
      console.warn(`A voice note could not be recorded: ${reason}`);
    }
  };

  return {
    async ask() {
      allowed = await askForMicrophone();
    },
    /** Tells the running time as "mm:ss". */
    record(onTime: (time: string) => void) {
      if (recording || !allowed) return;
      const current: Recording = { started: Promise.resolve(), seconds: 0 };
      current.started = start(current, onTime);
      recording = current;
    },
    /** Gives the note, unless it was too short. */
    async stop() {
      if (!recording) return;
      const note = finish(recording);
      lastOne = note;
      recording = undefined;
      return note;
    },
  };
}

/** Records voice notes, once the user has allowed it. */
export function useVoiceRecorder() {
  const microphone = useMicrophone();
  const recorder = useMemo(() => createRecorder(microphone), [microphone]);

  useEffect(() => {
    void recorder.ask();
  }, [recorder]);

  return recorder;
}
