/*
 * Writes into a draft that the parent owns, and leaves the sending to it. An empty draft offers
 * the recorder; as soon as there is content, or while a message is being sent, the send button
 * takes its place.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useKeyboardBlank } from '@/ui/hooks/useKeyboardBlank';
import { AudioRecorderButton } from '@/ui/messages/AudioRecorderButton';
import { MessageField } from '@/ui/messages/MessageField';
import { RoundControl } from '@/ui/messages/RoundControl';
import type { VoiceNote } from '@/ui/messages/useVoiceRecorder';

import type { DraftMessage } from '../useDraft';

import { CameraButton } from './CameraButton';
import { DraftFiles } from './DraftFiles';

interface Props {
  draft: DraftMessage;
  busy: boolean;
  onSend: () => void;
  /** A voice note goes as soon as the user lets go of the button. */
  onNote: (note: VoiceNote) => void;
}

/** Writes the message that goes to many at once. */
export function DiffusionComposer({ draft, busy, onSend, onNote }: Props) {
  // The running time of a recording, empty when there is none. While it is set, it stands in the
  // field in place of the text, which cannot be edited then.
  const [time, setTime] = useState('');
  useKeyboardBlank(draft.body, draft.setBody);

  // Clearing the time gives the field back to the text. The note goes straight to the parent and
  // never enters the draft.
  const finish = ({ uri }: { uri: string }, length: string) => {
    setTime('');
    onNote({ uri, length });
  };
  return (
    <View style={GlobalStyles.border_top}>
      <DraftFiles {...draft} />
      <MessageField
        placeholder="Escribe un mensaje..."
        autoCapitalize="sentences"
        editable={!time}
        value={time || draft.body}
        onChangeText={draft.setBody}
        control={
          draft.isEmpty && !busy ? (
            <AudioRecorderButton change_time_recorder={setTime} addAudio={finish} />
          ) : (
            <RoundControl label="Enviar" icon="arrow-right" busy={busy} onPress={onSend} />
          )
        }
      >
        <CameraButton draft={draft} onlyPictures />
      </MessageField>
    </View>
  );
}
