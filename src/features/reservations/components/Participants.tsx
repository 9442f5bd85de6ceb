/*
 * Shows who comes to a booking and lets the viewer invite, remove and talk to them. The guests are
 * requested by the booking's id, and changes are followed by a new request instead of an edit of
 * the local list. The same component serves the person who booked and a guest, told apart by
 * mayInvite and host. One guest means a chat of two, several mean the group chat of the booking,
 * which is opened if it exists and otherwise prepared on the page that creates chats.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { dialog } from '@/platform/dialog';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useWayBack } from '@/ui/hooks/useWayBack';

import * as BookingActions from '../bookingRequests';
import type { InviteForm } from '../bookingRequests';
import type { Participant } from '../requests';

import { Heading } from './Facts';
import { InviteWindow } from './InviteWindow';
import { ParticipantRow } from './OccupancyPage';

interface Props {
  reserved_id: Id;
  /** What is booked; a chat of everybody is named after it. */
  title: string;
  name_plural: string;
  /** Who has booked, for whoever is a guest. */
  host?: Participant | null;
  /** The resource takes guests. */
  takesGuests?: boolean;
  /**
   * Shows the invite button, provided the resource takes guests, and also decides what happens
   * after a removal: only someone who may not invite leaves the page on removing himself.
   */
  mayInvite: boolean;
  /**
   * Goes unchanged with an invitation; the window supplies just the people.
   */
  form: InviteForm;
}

/** Who comes to a booking, with the ways to invite people and to talk to them. */
export function Participants(props: Props) {
  const { reserved_id, title, name_plural, host, takesGuests, mayInvite, form } = props;
  const { getInvites, postInvite, postInviteRemoval } = useActions(BookingActions);
  const ask = useCallback(() => getInvites(reserved_id), [getInvites, reserved_id]);
  const { data, reload } = useAnswer(ask);
  // Without an answer there are no guests, so the headings, the rows and the chat button are
  // simply absent.
  const guests = data?.results ?? [];
  const [invites, setInvites] = useState(false);
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const leave = useWayBack();

  // For a guest with id 7, removing 7 goes back, as there is nothing left to reload. Removing 8,
  // or a removal that failed, reloads the list so that it matches the server. The success message
  // comes last, over the page that the user ends up on.
  const [removing, remove] = useBusy(async ({ id }: Participant) => {
    const answer = await postInviteRemoval(reserved_id, id);
    const isRemoved = succeeded(answer, name_plural, 'error');
    // A guest who removes himself has nothing more to see here.
    if (isRemoved && !mayInvite && sameId(id, ownId)) leave();
    else await reload();
    if (isRemoved) showAlert(name_plural, 'Se elimino usuario');
  });
  // Nothing is removed before the user confirms. The dialog does not wait for the removal, so its
  // promise is dropped on purpose.
  const askToRemove = (guest: Participant) =>
    dialog(name_plural, 'Estas seguro de eliminar el invitado', [
      { text: 'Continuar', onPress: () => void remove(guest) },
      { text: 'Cancelar' },
    ]);

  return (
    <>
      {guests.length > 0 && (
        <View>
          {host && (
            <>
              <Heading>Anfitrión</Heading>
              <ParticipantRow person={host} />
            </>
          )}
          <Heading>Participantes</Heading>
          {guests.map((guest) => (
            <View key={guest.id} style={styles.row}>
              <View style={GlobalStyles.container}>
                <ParticipantRow person={guest} />
              </View>
              <Tap
                label={`Eliminar a ${fullName(guest)}`}
                disabled={removing}
                onPress={() => askToRemove(guest)}
                style={styles.remove}
              >
                <FontAwesome name="minus-square" size={24} color={ThemeColors.red_2} />
              </Tap>
            </View>
          ))}
        </View>
      )}
      {takesGuests && mayInvite && (
        <PillButton outlined label="+ INVITAR PERSONAS" onPress={() => setInvites(true)} />
      )}
      {takesGuests && guests.length > 0 && (
        <ChatButton reserved_id={reserved_id} title={title} host={host} guests={guests} />
      )}
      <InviteWindow
        visible={invites}
        name_plural={name_plural}
        invite={async (people) => {
          // The list is reloaded whether or not the invitation went through, and the window gets
          // the result only afterwards. Its success message therefore appears when the reload is
          // done.
          const answer = await postInvite(reserved_id, form, people);
          const isInvited = succeeded(answer, name_plural, 'error');
          await reload();
          return isInvited;
        }}
        onClose={() => setInvites(false)}
      />
    </>
  );
}

interface ChatProps extends Pick<Props, 'reserved_id' | 'title' | 'host'> {
  guests: Participant[];
}

/** Two people talk by themselves, more of them in a group of the booking. */
function ChatButton({ reserved_id, title, host, guests }: ChatProps) {
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const { getChat, getReservationChat } = useActions(BookingActions);
  const isStillHere = useStillHere();
  const [opening, openChat] = useOpenChat();
  // The parent renders this button only with at least one guest. The first one matters just for a
  // chat of two.
  const [guest] = guests;

  const [asking, openGroup] = useBusy(async () => {
    const { data } = await getReservationChat(reserved_id);
    // The answer can arrive after the user has left, and navigating then would pull him away from
    // another page.
    if (!data || !isStillHere()) return;
    // An existing group is opened, so pressing again does not begin a second one for the same
    // booking.
    if (data.chat) return navigateTo(RouteNames.CHATS_DETAIL, { group: data.chat });
    // Whoever begins the chat is in it anyway; the host is none of the guests.
    const others = host && !sameId(host.id, ownId) ? [host, ...guests] : guests;
    // With host 1 and guests 2 and 3, guest 2 passes on 1, 2 and 3, while the host passes on only
    // 2 and 3. The booking's id goes along because the group is for this booking.
    navigateTo(RouteNames.CHATS_CREATE, {
      is_diffusion: false,
      direct: true,
      is_single_chat: false,
      message: { title, users: others.map(({ id }) => id) },
      reserved_id,
    });
  });
  const openPair = () => {
    // The only guest talks to the host, and another viewer talks to the guest. If the guest is
    // looking and no host was given, there is no partner and the press does nothing.
    const partner = sameId(guest?.id, ownId) ? host : guest;
    if (partner) void openChat(() => getChat(partner.id));
  };

  // Both chat hooks run whatever the number of guests, since hooks may not depend on a condition;
  // only the button is chosen here.
  return guests.length === 1 ? (
    <PillButton label="ABRIR CHAT" busy={opening} onPress={openPair} />
  ) : (
    <PillButton label="CREAR CHAT GRUPAL" busy={asking} onPress={openGroup} />
  );
}

const styles = StyleSheet.create({
  row: GlobalStyles.list_row,
  remove: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
