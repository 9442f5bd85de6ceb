import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import { useStable } from '../hooks/useStable';

import { useVoiceRecorder, type VoiceNote } from './useVoiceRecorder';

interface Props {
  /** Takes a finished recording and its length as "mm:ss". */
  addAudio: (file: { uri: string }, length: string) => void;
  /** Takes the running time as "mm:ss", and "" when a recording is dropped. */
  change_time_recorder?: (time: string) => void;
}

/** Records a voice note for as long as it is held. */
export function AudioRecorderButton({ addAudio, change_time_recorder }: Props) {
  const { record, stop } = useVoiceRecorder();
  const showTime = useStable((time: string) => change_time_recorder?.(time));
  const finish = useStable(({ uri, length }: VoiceNote) => addAudio({ uri }, length));

  const release = async () => {
    const note = await stop();
    if (note) finish(note);
    else showTime('');
  };
  return (
    <Tap
      label="Mantén pulsado para grabar una nota de voz"
      onPressIn={() => record(showTime)}
      onPressOut={release}
      style={styles.button}
    >
      <FontAwesome name="microphone" size={22} color={ThemeColors.white} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    ...GlobalStyles.xy_center,
    ...GlobalStyles.shadow_bottom,
    width: 50,
    height: 50,
    borderRadius: 25,
    elevation: 3,
    backgroundColor: ThemeColors.green,
  },
});
