import { setAudioModeAsync } from 'expo-audio';

let set: Promise<void> | undefined;

/** While an iPhone may record, it plays through the earpiece. */
export const allowRecording = (allowsRecording: boolean) =>
  (set = setAudioModeAsync({ allowsRecording, playsInSilentMode: true }));

/** An iPhone that rings silently would play nothing either. */
export const playAloud = () => set ?? allowRecording(false);
