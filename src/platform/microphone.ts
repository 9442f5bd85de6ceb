import {
  AudioQuality,
  type AudioRecorder,
  IOSOutputFormat,
  type RecordingOptions,
  requestRecordingPermissionsAsync,
  useAudioRecorder,
} from 'expo-audio';
import { useEffect, useMemo } from 'react';

import { allowRecording } from './audioMode';

export interface Microphone {
  /** Tells the seconds recorded so far, several times a second. */
  start: (onTime: (seconds: number) => void) => Promise<void>;
  /** Gives the address of the recording, which has a file of its own. */
  stop: () => Promise<string>;
}

const VOICE: RecordingOptions = {
  extension: '.aac',
  sampleRate: 22050,
  numberOfChannels: 1,
  bitRate: 32000,
  android: { outputFormat: 'aac_adts', audioEncoder: 'aac' },
  ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW },
  web: {},
};

const REPORT_EVERY = 250;

export const askForMicrophone = async () => (await requestRecordingPermissionsAsync()).granted;

function createMicrophone(recorder: AudioRecorder) {
  let isRecording = false;
  let reports: ReturnType<typeof setInterval> | undefined;
  return {
    async start(onTime: (seconds: number) => void) {
      isRecording = true;
      await allowRecording(true);
      // With its settings each recording begins a new file.
      await recorder.prepareToRecordAsync(VOICE);
      recorder.record();
      reports = setInterval(() => onTime(recorder.getStatus().durationMillis / 1000), REPORT_EVERY);
    },
    async stop() {
      clearInterval(reports);
      await recorder.stop();
      isRecording = false;
      await allowRecording(false);
      if (!recorder.uri) throw new Error('There is no recording');
      return recorder.uri;
    },
    leave() {
      clearInterval(reports);
      if (isRecording) void allowRecording(false);
    },
  };
}

/** Records one voice note at a time. A recording under way ends with the component. */
export function useMicrophone(): Microphone {
  const recorder = useAudioRecorder(VOICE);
  const microphone = useMemo(() => createMicrophone(recorder), [recorder]);
  useEffect(() => microphone.leave, [microphone]);
  return microphone;
}
