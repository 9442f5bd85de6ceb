/*
 * Shows one person of the directory as a card that opens the detail page, with round buttons below
 * to call, write or ask for an appointment. Which buttons appear depends on the user's permissions
 * and, for calls, on whether the person has a phone. The pages opened from here receive the whole
 * person, not just an id.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { call } from '@/core/alerts';
import { DirectoryPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { type DirectoryPerson, shownName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { PersonCard } from '@/ui/cards/PersonCard';
import { useMay } from '@/ui/hooks/useMay';
import { useOpenChat } from '@/ui/hooks/useOpenChat';

/**
 * The names starting with HIDE take something away from whoever holds them, while the other one
 * grants something; the checks below differ accordingly.
 */
const { CAN_ADD_APPOINTMENT_REQUEST, HIDE_CHAT_DIRECTORY, HIDE_PHONE_DIRECTORY } =
  DirectoryPermissions;

/**
 * `label` is handed to the touchable and not drawn as text, so it has to name the person as well
 * as the action: the icon alone says neither.
 */
interface ControlProps {
  label: string;
  icon: ComponentProps<typeof FontAwesome>['name'];
  busy?: boolean;
  onPress: () => void;
}

/**
 * The spinner takes the place of the icon inside a button of fixed size, so the row doesn't shift
 * while a chat opens.
 */
const Control = ({ label, icon, busy = false, onPress }: ControlProps) => (
  <Tap label={label} state={{ busy }} onPress={onPress} style={styles.control}>
    {busy ? <Spinner /> : <FontAwesome name={icon} size={18} color={ThemeColors.accent} />}
  </Tap>
);

/** A member of the school, with the ways to reach him. */
export function PersonItem({ person }: { person: DirectoryPerson }) {
  const { user_id, phone } = person;
  const { getChat } = useActions();
  // Each item calls the hook for itself, so `opening` puts the spinner on this person's button and
  // not on the whole list.
  const [opening, openChat] = useOpenChat();
  // Negated, since this permission hides the phone: a user without it may call. The same goes for
  // the chat below, whereas an appointment needs its permission to be present.
  const mayCall = !useMay(HIDE_PHONE_DIRECTORY);
  const mayChat = !useMay(HIDE_CHAT_DIRECTORY);
  const mayMeet = useMay(CAN_ADD_APPOINTMENT_REQUEST);
  const name = shownName(person);
  return (
    <View style={styles.item}>
      <Tap onPress={() => navigateTo(RouteNames.DIRECTORY_DETAIL, { user: person })}>
        <PersonCard person={person} />
      </Tap>
      <View style={styles.controls}>
        {phone && mayCall && (
          <Control label={`Llamar a ${name}`} icon="phone" onPress={() => call(phone)} />
        )}
        {mayChat && (
          <Control
            label={`Escribir a ${name}`}
            icon="comment"
            busy={opening}
            onPress={() => openChat(() => getChat(user_id))}
          />
        )}
        {mayMeet && (
          <Control
            label={`Agendar cita con ${name}`}
            icon="calendar"
            onPress={() =>
              navigateTo(RouteNames.DIRECTORY_APPOINTMENT_CREATE, {
                invited_user: person,
                fromDirectory: true,
              })
            }
          />
        )}
      </View>
    </View>
  );
}

/**
 * A radius of 22 is half of the 44 by 44 button and makes it a circle. The negative margin draws
 * the row of buttons up towards the card.
 */
const styles = StyleSheet.create({
  item: { ...GlobalStyles.hr_xs, marginHorizontal: 15, paddingBottom: 10 },
  controls: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: -10 },
  control: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: ThemeColors.grayLight4,
  },
});
