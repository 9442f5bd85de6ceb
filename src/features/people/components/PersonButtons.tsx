/*
 * Offers up to three buttons for reaching a person: call, chat and ask for a meeting. Which ones
 * appear depends on the `phone` handed in and on two permissions of the signed-in user. Calling
 * and chatting start from here, while a meeting is only prepared by opening its form with the
 * person already invited.
 */
import { StyleSheet, View } from 'react-native';

import { call } from '@/core/alerts';
import { DirectoryPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { useMay } from '@/ui/hooks/useMay';
import { useOpenChat } from '@/ui/hooks/useOpenChat';

interface Props {
  person: DirectoryPerson;
  /** Whoever may not call the person gets none. */
  phone?: string;
}

/** The ways to reach somebody. */
export function PersonButtons({ person, phone }: Props) {
  const { getChat } = useActions();
  // This permission takes chat away, hence the negation; the one for meetings below grants
  // something.
  const mayChat = !useMay(DirectoryPermissions.HIDE_CHAT_DIRECTORY);
  const mayMeet = useMay(DirectoryPermissions.CAN_ADD_APPOINTMENT_REQUEST);
  const [opening, openChat] = useOpenChat();
  // The cap follows `mayMeet` alone, not the number of buttons drawn. Phone and chat without a
  // meeting may take half the row each; chat and a meeting without a phone stop at a third each.
  const share = { maxWidth: mayMeet ? '33.33%' : '50%' } as const;
  const askForMeeting = () =>
    navigateTo(RouteNames.DIRECTORY_APPOINTMENT_CREATE, {
      invited_user: person,
      fromDirectory: true,
    });

  // `PersonData` passes either a non-empty number or undefined, so the `phone &&` test leaves no
  // bare empty string inside the View.
  return (
    <View style={styles.buttons}>
      {phone && (
        <PillButton
          label="Llamar"
          icon="phone"
          onPress={() => call(phone)}
          style={[styles.button, share]}
        />
      )}
      {mayChat && (
        <PillButton
          label="Chat"
          icon="comment"
          busy={opening}
          onPress={() => openChat(() => getChat(person.user_id))}
          style={[styles.button, share]}
        />
      )}
      {mayMeet && (
        <PillButton
          label="Agendar"
          icon="calendar"
          onPress={askForMeeting}
          style={[styles.button, share]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { ...GlobalStyles.fd_row, gap: 8, marginTop: 15 },
  button: { flex: 1, marginHorizontal: 0 },
});
