import { useEffect, useMemo } from 'react';

import { showAlert } from '@/core/alerts';
import { minutesAndSeconds } from '@/core/dates';
import { askForMicrophone, type Microphone, useMicrophone } from '@/platform/microphone';

export interface VoiceNote {
  uri: string;
  /** As "mm:ss". */
  length: string;
}

interface Recording {
  /** False when nothing is recorded: the microphone was refused, or not allowed in time. */
  started: Promise<boolean>;
  /** As the microphone last told them. */
  seconds: number;
}

/** Shorter recordings are accidents. */
const SHORTEST = 1;

const tellRefusal = () =>
  showAlert('Nota de voz', 'Permite el uso del micrófono para grabar notas de voz.');

function createRecorder(microphone: Microphone) {
  let allowed: Promise<boolean>;
  let recording: Recording | undefined;
  let lastOne: Promise<unknown> = Promise.resolve();

  const start = async (current: Recording, onTime: (time: string) => void) => {
    await lastOne;
    const isAllowed = await allowed;
    // The user can have let go before answering the question for the microphone.
    if (recording !== current) return false;
    if (!isAllowed) {
      tellRefusal();
      return false;
    }
    await microphone.start((seconds) => {
      current.seconds = Math.floor(seconds);
      onTime(minutesAndSeconds(current.seconds));
    });
    return true;
  };

  const finish = async (current: Recording): Promise<VoiceNote | undefined> => {
    try {
      if (!(await current.started)) return undefined;
      const uri = await microphone.stop();
      const { seconds } = current;
      return seconds < SHORTEST ? undefined : { uri, length: minutesAndSeconds(seconds) };
    } catch (reason) {
      console.warn(`A voice note could not be recorded: ${reason}`);
    }
  };

  return {
    ask() {
      allowed = askForMicrophone().catch(() => false);
    },
    /** Tells the running time as "mm:ss". It begins as soon as the microphone is allowed. */
    record(onTime: (time: string) => void) {
      if (recording) return;
      recording = { started: Promise.resolve(false), seconds: 0 };
      recording.started = start(recording, onTime);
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

  useEffect(() => recorder.ask(), [recorder]);

  return recorder;
}
