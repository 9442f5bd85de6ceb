import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

import { useVoiceRecorder, type VoiceRecorderProps } from './useVoiceRecorder';

/** Records a voice note for as long as it is held. */
export function AudioRecorderButton(props: VoiceRecorderProps) {
  const { record, stop } = useVoiceRecorder(props);
  return (
    <Tap
      label="Mantén pulsado para grabar una nota de voz"
      onPressIn={record}
      onPressOut={stop}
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
