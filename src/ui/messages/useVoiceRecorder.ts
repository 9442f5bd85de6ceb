import { useEffect, useMemo } from 'react';

import { minutesAndSeconds } from '@/core/dates';
import { askForMicrophone, type Microphone, useMicrophone } from '@/platform/microphone';

export interface VoiceRecorderProps {
  /** Takes a finished recording and its length as "mm:ss". */
  addAudio: (file: { uri: string }, length: string) => void;
  /** Takes the running time as "mm:ss", and "" when a recording is dropped. */
  change_time_recorder?: (time: string) => void;
}

interface Recording {
  started: Promise<void>;
  /** As the microphone last told them. */
  seconds: number;
}

/** Shorter recordings are accidents. */
const SHORTEST = 1;

function createRecorder(microphone: Microphone) {
  let parent: VoiceRecorderProps | undefined;
  let allowed = false;
  let recording: Recording | undefined;
  let lastOne = Promise.resolve();

  const start = async (current: Recording) => {
    await lastOne;
    await microphone.start((seconds) => {
      current.seconds = Math.floor(seconds);
      parent?.change_time_recorder?.(minutesAndSeconds(current.seconds));
    });
  };

  const finish = async ({ started, seconds }: Recording) => {
    await started;
    const uri = await microphone.stop();
    if (seconds < SHORTEST) parent?.change_time_recorder?.('');
    else parent?.addAudio({ uri }, minutesAndSeconds(seconds));
  };

  return {
    follow(props: VoiceRecorderProps) {
      parent = props;
    },
    async ask() {
      allowed = await askForMicrophone();
    },
    record() {
      if (recording || !allowed) return;
      recording = { started: lastOne, seconds: 0 };
      recording.started = start(recording);
    },
    stop() {
      if (!recording) return;
      lastOne = finish(recording).catch((reason) =>
        console.warn(`A voice note could not be recorded: ${reason}`),
      );
      recording = undefined;
    },
  };
}

/** Records voice notes, once the user has allowed it. */
export function useVoiceRecorder(props: VoiceRecorderProps) {
  const microphone = useMicrophone();
  const recorder = useMemo(() => createRecorder(microphone), [microphone]);

  useEffect(() => recorder.follow(props));

  useEffect(() => {
    void recorder.ask();
  }, [recorder]);

  return recorder;
}
