/*
 * Reads codes for one event, whose id comes from the route, and registers each as an attendance. A
 * code goes from the scanner to `register`, which sends it and then tells the outcome in an alert.
 */
import { ScrollView } from 'react-native';

import { showAlert, tellFailure } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { QrScanner } from '@/ui/media/QrScanner';

import * as InvitationActions from '../requests';

const TITLE = 'Eventos';

/** Admits people to an event by the codes that they show at the door. */
export function EventsInvitationScanScreen() {
  const { event_id } = useParams(RouteNames.EVENTS_INVITATION_DETAIL);
  const { putRegisterAssistance } = useActions(InvitationActions);
  const goBack = useWayBackWithRecents();

  const register = async (code: string) => {
    const answer = await putRegisterAssistance(event_id, { code });
    // A late answer ends here without an alert, neither of success nor of failure.
    if (answer.status === 'late') return;
    // The promise settles only when the alert calls `close`, so `register` stays pending for as
    // long as the message is open.
    await new Promise<void>((close) =>
      answer.status === 'success'
        ? showAlert(TITLE, answer.data.message, close)
        : tellFailure(answer, TITLE, 'Error al hacer la peticion', close),
    );
  };

  return (
    <InnerPage title={TITLE} onPressLeft={goBack}>
      <ScrollView>
        <QrScanner caption="Registra codigos QR de la invitacion" onRead={register} />
      </ScrollView>
    </InnerPage>
  );
}
