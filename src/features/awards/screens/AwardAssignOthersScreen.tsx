/*
 * Grants the awards handed to the page to receivers from the whole school, with an optional
 * message. The choice in progress lives in the audience, and what has been confirmed lives in the
 * receivers; the summary, the check before sending and the request all use the confirmed part. The
 * helpers for names and form apply the same rule, people before groups, so the summary matches
 * those who are sent.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { confirmFilters } from '@/core/audience';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { ReceiversField } from '@/ui/audience/ReceiversField';
import { useAudience } from '@/ui/audience/useAudience';
import { useReceivers } from '@/ui/audience/useReceivers';
import { PillButton } from '@/ui/base/PillButton';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { BodyField } from '@/ui/publishing/BodyField';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';

import { AwardHeading } from '../components/AwardHeading';
import { granteeForm, granteeNames, inBrief } from '../grant';
import * as AwardsActions from '../requests';
import { useGrantedAwards } from '../useGrantedAwards';

const MAX_LENGTH = 250;

/** Stands over what is said about the receivers. */
const TITLE = 'Alerta';

/** Gives the award to people, groups, roles or routes of the whole school. */
export function AwardAssignOthersScreen() {
  const { postAwardsAssignStudent } = useActions(AwardsActions);
  const backToBoard = useBackToBoard();
  const { badges, award } = useGrantedAwards();
  const audience = useAudience({ alertTitle: TITLE });
  // Built on the audience above: confirming passes the current choice through confirmFilters,
  // which gets receivers.confirm to call.
  const receivers = useReceivers(audience, { title: TITLE });
  const [body, setBody] = useState('');

  const sending = useSending(async (signal) => {
    // With badge 1, user 8 and the text Gracias this is { badges: [1], receivers: [8], body:
    // 'Gracias' }. With only roles, groups or routes confirmed, their fields take that place and
    // the text is left out.
    const grant = { badges, ...granteeForm(receivers.confirmed, body) };
    // On a failure the page stays open, with receivers and message as they were.
    const answer = await postAwardsAssignStudent(grant, signal);
    if (succeeded(answer, 'insignias', 'surgio un error al asignar insignias'))
      showAlert('insignias', 'Las insignias se han asignado correctamente', backToBoard);
  });
  // The button stays usable without receivers, so the check is made here and the user learns what
  // is missing; no request starts until somebody is confirmed.
  const grant = () => {
    if (receivers.isValid) void sending.start();
    else showAlert(TITLE, 'Se debe agregar un destinatario');
  };

  // The summary is cut to 60 characters and stays empty until the receivers are valid, so that the
  // placeholder can show instead.
  return (
    <FormPage title="Otorgar Insignia" sending={sending}>
      <AwardHeading award={award} size={90} />
      <ReceiversField
        receivers={receivers}
        windowTitle="Otorgar insignia"
        summary={receivers.isValid ? granteeNames(receivers.confirmed) : ''}
        placeholder="Agregar Destinatarios"
        onConfirm={() => confirmFilters(audience.chosen, receivers.confirm)}
        title="Destinatarios"
        summaryOf={(users) =>
          users.length > 0 ? inBrief(users.map(fullName).join(', ')) : 'Agregar destinatario'
        }
        openToAll
        withoutFreeGroups
        filter_accept_messages
        fromMessages
        fromChat
        show_parents
      />
      <BodyField
        caption="Mensaje (Opcional)"
        placeholder="Escribir..."
        autoCapitalize="sentences"
        counted
        maxLength={MAX_LENGTH}
        value={body}
        onChangeText={setBody}
      />
      <PillButton label="Otorgar Insignia" busy={sending.busy} onPress={grant} />
    </FormPage>
  );
}
