import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';
import { useKeyboardBlank } from '@/ui/hooks/useKeyboardBlank';
import { AudioRecorderButton } from '@/ui/messages/AudioRecorderButton';
import type { VoiceNote } from '@/ui/messages/useVoiceRecorder';

import type { DraftMessage } from '../useDraft';

import { CameraButton } from './CameraButton';
import { DraftFiles } from './DraftFiles';
import { MessageField } from './MessageField';
import { RoundControl } from './RoundControl';

interface Props {
  draft: DraftMessage;
  busy: boolean;
  onSend: () => void;
  /** A voice note goes as soon as the user lets go of the button. */
  onNote: (note: VoiceNote) => void;
}

/** Writes the message that goes to many at once. */
export function DiffusionComposer({ draft, busy, onSend, onNote }: Props) {
  const [time, setTime] = useState('');
  useKeyboardBlank(draft.body, draft.setBody);

  const finish = ({ uri }: { uri: string }, length: string) => {
    setTime('');
    onNote({ uri, length });
  };
  return (
    <View style={GlobalStyles.border_top}>
      <DraftFiles {...draft} />
      <View style={styles.bar}>
        <MessageField editable={!time} value={time || draft.body} onChangeText={draft.setBody}>
          <CameraButton draft={draft} onlyPictures />
        </MessageField>
        {busy && <Spinner style={styles.busy} />}
        {!busy && draft.isEmpty && (
          <AudioRecorderButton change_time_recorder={setTime} addAudio={finish} />
        )}
        {!busy && !draft.isEmpty && (
          <RoundControl label="Enviar" icon="arrow-right" onPress={onSend} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 8 },
  busy: { width: 44, height: 44 },
});
