/*
 * Collects receivers, title, text, an optional picture and two switches, and sends them as a new
 * thread. Pressing send first checks that the needed parts are there, then `sending` builds the
 * form and posts it, and success leads through the alerts back to the board. The form stays in the
 * state of this screen until then, so a failed sending loses nothing. While sending, the fields
 * stand inside `Standstill`, but the bar with its way back is outside it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { receiversForm, tellOutOfSchedule } from '@/core/audience';
import { MessengerPermissions } from '@/core/constants';
import { RouteNames } from '@/core/navigation/routeNames';
import { usernameOf } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { sameText } from '@/core/text';
import type { MediaFile } from '@/platform/gallery';
import { ReceiversField } from '@/ui/audience/ReceiversField';
import { useAudience } from '@/ui/audience/useAudience';
import { useReceivers } from '@/ui/audience/useReceivers';
import { KeyboardPage } from '@/ui/base/KeyboardPage';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Standstill } from '@/ui/base/Standstill';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { TickRow } from '@/ui/fields/TickRow';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { isComplete } from '@/ui/publishing/isComplete';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { Composer } from '../components/Composer';
import { summaryOf } from '../receivers';
import * as MessengerActions from '../requests';

/** Begins a message thread. */
export function MessageCreateScreen() {
  const { name_plural, name_singular } = useModuleNames(RouteNames.MESSAGES);
  const { getMessages, postMessagesNew } = useActions(MessengerActions);
  // Only shows or hides the tick for blocking answers; without the permission `block_response`
  // keeps its initial false and is sent as such.
  const mayBlock = useMay(MessengerPermissions.BLOCK_RESPONSE_SMG);
  // The choice being made. What is sent and summarised is `receivers.confirmed`, so changes that
  // are not confirmed do not count.
  const audience = useAudience({ free_roles: false, fewFreeGroups: true });
  const receivers = useReceivers(audience, { title: name_plural, opensAtOnce: true });
  const [title, setTitle] = useState('');
  const [body, setBody] = useState('');
  const [document, setDocument] = useState<MediaFile | null>(null);
  const [required_response, setRequired] = useState(false);
  const [block_response, setBlocked] = useState(false);

  const me = useSelector(({ user }: CoreState) => user.profile.id);
  const backToBoard = useBackToBoard();
  const sendOnce = useSendOnce();
  // The signal comes from `useSending` and is passed on to the request, which lets a running
  // sending be aborted.
  const sending = useSending(async (signal) => {
    const thread = { title, body, document, required_response, block_response };
    // Turns the confirmed receivers into the fields that the request expects and lays them beside
    // the texts and switches.
    const form = { ...thread, ...receiversForm(receivers.confirmed) };
    // Given three steps: the sending, a load of the first page of threads, and a test for the new
    // thread in that page. They let a sending without a clear answer be looked up instead of being
    // repeated blindly.
    const answer = await sendOnce({
      send: () => postMessagesNew(form, signal),
      ask: () => getMessages(1),
      // No id is known before the answer, so a thread counts as the sent one if it has the same
      // sender and the same title. The text is not compared.
      find: ({ results }) =>
        results.some((one) => sameId(one.user_send?.id, me) && sameText(one.title, title)),
    });
    const heading = `Nuevo ${name_singular}`;
    // Leaves before anything is reset or navigated, so that the user finds the filled form again
    // and can send once more.
    if (!succeeded(answer, heading)) return;
    // The confirmation is handed over as the step that follows the notice about people outside
    // their schedule. It gets `backToBoard` in turn, so leaving the screen is tied to the alert
    // and not to the answer.
    tellOutOfSchedule(heading, answer.data.no_in_schedule, () =>
      showAlert(heading, `${name_singular} enviado correctamente`, backToBoard),
    );
  });
  const send = () => {
    // Pairs of a value and the message for its absence, in the order of the fields on the screen.
    // An empty string counts as absent, so a title of "" is not ready. The picture and the two
    // switches are not in the list because they may be left as they are.
    const isReady = isComplete(name_plural, [
      [receivers.isValid, 'Se debe agregar un destinatario'],
      [title, 'Se debe agregar un título'],
      [body, `Se debe agregar un ${name_singular.toLowerCase()}`],
    ]);
    if (isReady) void sending.start();
  };
  // Gets the sending and the fact that there is a form, so that going back can take both into
  // account; the bar uses it in place of a plain step back.
  const goBack = useFormBack({ sending, holdsForm: true });

  return (
    <KeyboardPage>
      <NavbarInternal title={name_singular} onPressLeft={goBack} />
      <Standstill value={sending.busy}>
        <KeyboardScroll contentStyle={styles.content}>
          <ReceiversField
            receivers={receivers}
            windowTitle="Destinatarios"
            summary={receivers.isValid ? summaryOf(receivers.confirmed) : ''}
            placeholder="Agregar Destinatarios"
            title="Destinatarios"
            filter_accept_messages
            multi
            nameOf={usernameOf}
          />
          <TextInputLabel label="Título" value={title} changeValue={setTitle} />
          <TickRow
            label="Respuesta requerida"
            checked={required_response}
            onPress={() => setRequired(!required_response)}
          />
          {mayBlock && (
            <TickRow
              label="Bloquear respuesta"
              checked={block_response}
              onPress={() => setBlocked(!block_response)}
            />
          )}
        </KeyboardScroll>
        <Composer
          name={name_singular}
          text={body}
          onChangeText={setBody}
          picture={document}
          onPick={setDocument}
          sending={sending.busy}
          onSend={send}
        />
      </Standstill>
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
});
