import { ScrollView } from 'react-native';

import { showAlert } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { QrScanner } from '@/ui/media/QrScanner';

import * as InvitationActions from '../requests';

/** Admits people to an event by the codes that they show at the door. */
export function EventsInvitationScanScreen() {
  const { event_id } = useParams(RouteNames.EVENTS_INVITATION_DETAIL);
  const { putRegisterAssistance } = useActions(InvitationActions);
  const goBack = useWayBackWithRecents();

  const register = async (code: string) => {
    const answer = await putRegisterAssistance(event_id, { code });
    if (answer.status === 'late') return;
    const message =
      answer.status === 'success' ? answer.data.message : 'Error al hacer la peticion';
    await new Promise<void>((close) => showAlert('Eventos', message, close));
  };

  return (
    <InnerPage title="Eventos" onPressLeft={goBack}>
      <ScrollView>
        <QrScanner caption="Registra codigos QR de la invitacion" onRead={register} />
      </ScrollView>
    </InnerPage>
  );
}
