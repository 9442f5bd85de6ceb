/*
 * Takes the answer to a request for a new chat and turns it into notices and navigation. A success
 * first passes through the notice about members out of schedule, and only its callback goes on to
 * the chat or back from the form. A failure is told and leaves the user where he is; any other
 * status, such as "late", does nothing.
 */
import { StackActions, useNavigation } from '@react-navigation/native';

import { showAlert, tellFailure } from '@/core/alerts';
import { tellOutOfSchedule } from '@/core/audience';
import type { ParamsOf } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { recordOf } from '@/core/server/answers';
import type { FailureEnvelope, Outcome } from '@/core/server/request';
import { useWayBack } from '@/ui/hooks/useWayBack';

import type { CreatedChats } from './requests';
import { createdChat } from './slice';

const TITLE = 'Nuevo Grupo';

export function tellNotBegun(answer: FailureEnvelope) {
  // The error need not be a record; the empty object then leaves error_type undefined, and no
  // special text is chosen.
  const { error_type } = recordOf<{ error_type?: string }>(answer.error) ?? {};
  const exists = error_type === 'SINGLE_CHAT_ALREADY_EXIST';
  tellFailure(
    answer,
    TITLE,
    exists
      ? 'Ya Tienes una conversación con este usuario, si quieres retomarla revisa tus conversaciones activas'
      : undefined,
  );
}

type Opened = ParamsOf<typeof RouteNames.CHATS_CREATE>;

/** Tells the user how the beginning of a chat ended, and leads on to the chat. */
export function useBegunChat({ is_single_chat, toBack }: Opened) {
  const navigation = useNavigation();
  const goBack = useWayBack();

  /** The chat takes the form's place: its way back is the form's. */
  const open = (created: CreatedChats) => {
    const group = createdChat(created);
    // Also below a page that was opened over the form meanwhile.
    const target = navigation.getState()?.key;
    const chat = StackActions.replace(RouteNames.CHATS_DETAIL, { group, toBack });
    // React Navigation replaces the route that dispatches only if the target is the key of its
    // navigator; otherwise the focused route would go. Without a created chat there is nothing to
    // open, so the form is just left.
    if (group) navigation.dispatch({ ...chat, target });
    else goBack();
  };

  // A single chat opens without a notice, a diffusion returns to where the form was opened from,
  // and a group opens once its notice has called back.
  const goOn = (created: CreatedChats) => {
    if (is_single_chat) open(created);
    else if (created.is_diffusion)
      showAlert('Difusión', 'El mensaje fue enviado con éxito', goBack);
    else showAlert(TITLE, 'Se creo el nuevo grupo de chat', () => open(created));
  };

  return (answer: Outcome<CreatedChats>) => {
    if (answer.status === 'success')
      tellOutOfSchedule(TITLE, answer.data.no_in_schedule, () => goOn(answer.data));
    else if (answer.status === 'fail') tellNotBegun(answer);
  };
}
