/*
 * Joins the text field, the attachments, the answered message and the voice recorder into one
 * draft, and gives it to onSend. Whether something is being recorded and whether the draft has
 * content decide which button stands beside the field: finish, send or microphone. A tap sends at
 * once, while a long press leads to the menu that can also require a response. Every way of
 * sending runs through sendDraft, which empties the draft, ends the reply and lets the microphone
 * rest.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { ThemeColors } from '@/core/themeColors';
import { wait } from '@/platform/wait';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';
import { useOpenedAgain } from '@/ui/hooks/useOpenedAgain';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';
import { MessageField } from '@/ui/messages/MessageField';
import { RoundControl } from '@/ui/messages/RoundControl';
import type { VoiceNote } from '@/ui/messages/useVoiceRecorder';

import type { ChatMessage } from '../types';
import { useDraft } from '../useDraft';
import type { Draft } from '../useMessageSending';
import { type Ending, useVoiceNote } from '../useVoiceNote';

import { AttachButtons } from './AttachButtons';
import { DraftFiles } from './DraftFiles';
import { ReplyNote } from './ReplyNote';

interface Props {
  /** The text to begin with. */
  text?: string;
  /** The message that is answered. */
  reply?: ChatMessage;
  /**
   * Called when the user closes the reply note and also after each sending, so the parent has to
   * drop the reply here.
   */
  onReplyEnd: () => void;
  onSend: (draft: Draft) => void;
  /** The user begins to write, or goes on. */
  onWrite: () => void;
}

/** After sending, the microphone takes the button's place: a double tap shall not start it. */
const PAUSE = 500;

/** Where messages are written, voice notes recorded and files attached. */
export function Composer({ text, reply, onReplyEnd, onSend, onWrite }: Props) {
  const draft = useDraft(text);
  // The chat can be open already: then new words take the place of untouched ones, but of nothing that
  // is being written there.
  const given = useRef(text);
  useOpenedAgain(() => {
    if (!text) return;
    const { current: before } = given;
    given.current = text;
    draft.setBody((now) => (now && now !== before ? now : text));
  });
  const [showsOptions, setShowsOptions] = useState(false);
  // Wraps whichever button is shown, so the menu keeps its anchor when one button replaces
  // another.
  const control = useRef<View>(null);
  const [resting, rest] = useBusy(() => wait(PAUSE));

  // The reply is added before onReplyEnd lets go of it. The content is passed in as a separate
  // object, so that clearing the draft afterwards does not empty what was sent.
  const sendDraft = (content: Draft) => {
    onSend({ ...content, reply });
    draft.clear();
    onReplyEnd();
    void rest();
  };
  // The menu's entries come through here too, so an empty draft is stopped at this point and not
  // only by hiding the button. Only the menu's second entry passes true.
  const send = (required_response = false) => {
    const { body, files, audio_time } = draft;
    if (draft.isEmpty) return showAlert('Mensajes', 'El mensaje es requerido');
    sendDraft({ body, files, audio_time, required_response });
  };

  const showOptions = () => setShowsOptions(true);
  // Decides what becomes of a finished note. "send" lets it go at once, with an empty body, as the
  // microphone is offered only while the draft has no content.
  const voice = useVoiceNote((note: VoiceNote, ending: Ending) => {
    if (ending === 'send')
      return sendDraft({ body: '', files: [{ uri: note.uri }], audio_time: note.length });
    // For the other endings the note joins the draft before the menu opens, so "Enviar" finds it
    // there. Its audio_time also locks the field and adds "Cancelar", which detaches it. After
    // "offer" the menu opens directly, otherwise once the alert about the limit is done.
    draft.attachNote(note);
    if (ending === 'offer') return showOptions();
    showAlert('Chat', 'Has alcanzado el límite permitido Para crear una nota de voz.', showOptions);
  });

  // While this holds, the field shows the running time in place of the text and cannot be edited,
  // and the trash stands where the attach buttons were.
  const { isRecording } = voice;
  // Together with isRecording this picks exactly one of the three buttons.
  const hasContent = Boolean(draft.body) || draft.files.length > 0;
  return (
    <View>
      {reply && <ReplyNote message={reply} onClose={onReplyEnd} />}
      <DraftFiles {...draft} />
      <MessageField
        placeholder="Escribe un mensaje..."
        autoCapitalize="sentences"
        editable={!isRecording && !draft.audio_time}
        value={isRecording ? voice.time : draft.body}
        onChangeText={(written) => {
          draft.setBody(written);
          onWrite();
        }}
        onFocus={onWrite}
        style={styles.field}
        control={
          <View ref={control} collapsable={false}>
            {isRecording && (
              <RoundControl
                label="Finalizar y enviar grabación"
                icon="arrow-right"
                onPress={() => voice.end('send')}
                onLongPress={() => voice.end('offer')}
              />
            )}
            {!isRecording && hasContent && (
              <RoundControl
                label="Enviar"
                icon="arrow-right"
                onPress={() => send()}
                onLongPress={showOptions}
              />
            )}
            {!isRecording && !hasContent && (
              <RoundControl
                label="Grabar nota de voz"
                icon="microphone"
                disabled={resting || voice.finishing}
                onPress={voice.start}
              />
            )}
          </View>
        }
      >
        {isRecording ? (
          <Tap label="Descartar grabación" onPress={() => voice.end('drop')} style={styles.trash}>
            <FontAwesome name="trash" size={20} color={ThemeColors.red} />
          </Tap>
        ) : (
          <AttachButtons {...draft} />
        )}
      </MessageField>
      {voice.showsHint && (
        <View accessibilityLiveRegion="polite" style={styles.hint}>
          <Text style={styles.hintText}>Para finalizar grabación de audio presiona </Text>
          <FontAwesome name="arrow-right" size={14} color={ThemeColors.white} />
        </View>
      )}
      <PopoverMenu
        visible={showsOptions}
        anchor={control}
        items={[
          { title: 'Enviar', onPress: () => send() },
          { title: 'Enviar Requiriendo\nRespuesta', onPress: () => send(true) },
          ...(draft.audio_time ? [{ title: 'Cancelar', onPress: draft.detach }] : []),
        ]}
        onClose={() => setShowsOptions(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { maxHeight: 140 },
  trash: { ...GlobalStyles.xy_center, width: 44, height: 48 },
  hint: {
    position: 'absolute',
    right: 8,
    bottom: 66,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 10,
    borderRadius: 8,
    backgroundColor: ThemeColors.grayDark2,
  },
  hintText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
});
