/*
 * Reads codes with the camera and registers each one for the event in the route. `register` sends
 * the code, sorts the answer and shows a notice, and its promise stays open until that notice is
 * closed. `result` holds what the notice says together with the function that ends the waiting,
 * while `isShown` decides whether it is visible.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { tellFailure } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { recordOf } from '@/core/server/answers';
import type { FailureEnvelope } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { QrScanner } from '@/ui/media/QrScanner';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import * as EventsActions from '../requests';

const TITLE = 'Invitados';

/**
 * An error whose message is "user_not_found" gives the text about the guest list; another message,
 * or an error without a readable record, gives the general one.
 */
const reasonOf = ({ error }: FailureEnvelope) =>
  recordOf<{ message?: string }>(error)?.message === 'user_not_found'
    ? 'El usuario no se encuentra en la lista de invitados'
    : 'Error al leer el qr';

/** Registers the guests of an event by the codes that they show at the door. */
export function EventScanGuestScreen() {
  const { event } = useParams(RouteNames.EVENTS_SCAN_GUEST);
  const { postRegisterAttendence } = useActions(EventsActions);
  // Until the first result there is nothing to wait for, so `close` does nothing.
  const [result, setResult] = useState({ accepted: true, message: '', close: () => {} });
  const [isShown, setShown] = useState(false);

  const register = async (code: string) => {
    const answer = await postRegisterAttendence(event.id, code);
    // A late answer ends the reading silently, with no notice.
    if (answer.status === 'late') return;
    // Failures that carry a cause go to the common alert instead of this screen's notice. `close`
    // is handed over as its last argument, so this path waits for the user as well.
    if (answer.status === 'fail' && answer.cause)
      return new Promise<void>((close) => tellFailure(answer, TITLE, undefined, close));
    // What is left here is a success or a failure without a cause, and `reasonOf` words the
    // latter.
    const accepted = answer.status === 'success';
    const message = accepted ? '!Asistencia confirmada exitosamente!' : reasonOf(answer);
    setShown(true);
    // The function given to a new promise runs at once, so the result is set right after
    // `setShown`, before the waiting begins. The button and `onClose` both call `close`; a second
    // call does nothing, because the promise is already settled.
    await new Promise<void>((close) => setResult({ accepted, message, close }));
    // Hides the notice but keeps `result`, so its text and icon do not change while it closes.
    setShown(false);
  };

  const goBack = useWayBackWithRecents();

  return (
    <InnerPage title={TITLE} onPressLeft={goBack}>
      <ScrollView>
        <Text style={styles.title}>{event.title}</Text>
        <QrScanner caption="Escanea para confirmar la asistencia del invitado" onRead={register} />
      </ScrollView>
      <NoticeWindow
        visible={isShown}
        icon={result.accepted ? 'check' : 'user-times'}
        iconSize={40}
        text={result.message}
        buttons={[{ text: GLOBAL_STRS.CLOSE, onPress: result.close }]}
        onClose={result.close}
      />
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    paddingTop: 20,
    paddingHorizontal: 15,
    color: ThemeColors.grayDark2,
  },
});
