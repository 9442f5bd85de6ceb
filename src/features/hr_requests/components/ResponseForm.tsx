/*
 * Lets a reviewer choose an answer, add a comment and files, and send them after confirming. It
 * keeps only the picking and confirming flags itself; the answer lives in useDecision and is
 * edited through change. An open response shows both answers and GUARDAR, whereas a decided one
 * shows the answer given and EDITAR, which opens it again. The comment field is there in both
 * cases but can be edited only while open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { AttachmentSlots } from '@/ui/publishing/AttachmentSlots';
import { BodyField } from '@/ui/publishing/BodyField';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import { APPROVED, REFUSED, REQUEST_STATES, WAITING } from '../types';
import type { useDecision } from '../useDecision';

import { requestStyles } from './requestStyles';

/**
 * ask labels a button while the answer is open and done once it is decided. color is used for an
 * answer that is not picked, chosen for the one that is.
 */
const ANSWERS = [
  {
    state: APPROVED,
    ask: 'APROBAR',
    done: 'APROBADO',
    color: ThemeColors.green_dark,
    chosen: REQUEST_STATES[APPROVED]?.color,
  },
  {
    state: REFUSED,
    ask: 'NO APROBAR',
    done: 'NO APROBADO',
    color: ThemeColors.red_2,
    chosen: ThemeColors.red,
  },
];

/**
 * Taken from the hook's return type, so a change to its response or sending shows up here as a
 * type error.
 */
type Props = Pick<ReturnType<typeof useDecision>, 'response' | 'change' | 'sending'>;

/** What the reviewer says to a request; once it is decided, until it is opened again, only shown. */
export function ResponseForm({ response, change, sending }: Props) {
  // decided is what the server holds, decision what is picked now. With decided empty both buttons
  // appear, and pressing the picked one again sets decision back to undefined, which turns GUARDAR
  // off.
  const { isOpen, decided, decision, comment, files } = response;
  const [isPicking, setPicking] = useState(false);
  const [isConfirming, setConfirming] = useState(false);
  // Blocks saving while a file is being picked, so that the answer is not sent without it.
  const isBusy = sending.busy || isPicking;
  // Reads as a refusal when nothing is picked as well, but GUARDAR needs a decision before it
  // opens the window that shows this text.
  const wanted = decision === APPROVED ? 'Aprobar' : 'No Aprobar';
  // Hides the window before sending, so its button cannot start the same sending again.
  const confirm = () => {
    setConfirming(false);
    void sending.start();
  };
  // Clearing decided brings both answers back, and clearing decision makes the reviewer pick anew
  // before saving; the comment stays as it was. Since change also marks the response as begun, a
  // reload that finds the same state on the server does not close it again. Nothing is sent until
  // GUARDAR is confirmed.
  const reopen = () => change({ isOpen: true, decided: undefined, decision: undefined });

  return (
    <>
      {isOpen && (
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={requestStyles.heading}>
            Gestiona la solicitud
          </Text>
          <Text style={requestStyles.small}>
            <Text style={GlobalStyles.fw_bold}>Nota: </Text>
            Para aprobar la solicitud puede dejar un comentario o adjuntar algún soporte.
          </Text>
        </View>
      )}
      <BodyField
        short
        caption={isOpen ? 'Descripción (opcional)' : 'Descripción'}
        placeholder="Escribir..."
        editable={isOpen}
        value={comment}
        onChangeText={(text) => change({ comment: text })}
      />
      {isOpen && (
        <AttachmentSlots
          caption="Adjuntar Soporte (opcional)"
          documents="any"
          slots={files}
          disabled={isBusy}
          onPicking={setPicking}
          onChange={(update) => change((now) => ({ files: update(now.files) }))}
        />
      )}
      <View style={styles.answers}>
        {ANSWERS.filter(({ state }) => !decided || decided === state).map(
          ({ state, ask, done, color, chosen }) => (
            <PillButton
              key={state}
              label={decided ? done : ask}
              outlined={decision !== state}
              checked={decision === state}
              color={decision === state ? chosen : color}
              onPress={() => change({ decision: decision === state ? undefined : state })}
              style={styles.answer}
            />
          ),
        )}
      </View>
      {decided ? (
        <PillButton label="EDITAR" color={WAITING} onPress={reopen} />
      ) : (
        <PillButton
          label="GUARDAR"
          busy={isBusy}
          disabled={isBusy || !decision}
          onPress={() => setConfirming(true)}
        />
      )}
      <NoticeWindow
        visible={isConfirming}
        icon="check-circle"
        iconColor={decision === APPROVED ? ThemeColors.green : ThemeColors.red}
        text={`Estamos a un paso de ${wanted} esta solicitud`}
        buttons={[
          { text: 'CANCELAR', onPress: () => setConfirming(false) },
          { text: wanted.toUpperCase(), onPress: confirm },
        ]}
      />
    </>
  );
}

/**
 * flex lets the two open answers share the row equally, and a single decided one fill it.
 */
const styles = StyleSheet.create({
  heading: { gap: 6 },
  answers: { flexDirection: 'row', gap: 10 },
  answer: { flex: 1, marginHorizontal: 0 },
});
