/*
 * Shows a finished booking with its id, title, day, hours and places, then the contact buttons if
 * the rules offer them, and the participants. What it displays comes from the resource and from
 * the choice that was booked, so it asks for nothing itself; the guests are loaded and changed
 * inside Participants. Both buttons at the bottom lead to the reservations list.
 */
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { PillButton } from '@/ui/base/PillButton';

import { type Choice, countsPlaces, hoursOf, rulesOf } from '../booking';
import { shownHours } from '../hours';
import type { ReservableResource } from '../requests';

import { ContactButtons } from './ContactButtons';
import { BookingTitle, Facts, Heading } from './Facts';
import { Participants } from './Participants';

interface Props {
  resource: ReservableResource;
  name_plural: string;
  booked: { id: Id; choice: Choice };
  selectMyReservations: () => void;
}

const toList = () => navigateTo(RouteNames.RESERVATIONS);

/** The finished booking: whom to ask, and who comes along. */
export function DonePage({ resource, name_plural, booked, selectMyReservations }: Props) {
  const { id, choice } = booked;
  // These rules switch parts of the page off. Facts leaves out lines whose value is false or
  // missing, so without reservation_interval there is no hour line, and a resource that does not
  // count places gets no line for them.
  const { reservation_interval, contact_option } = rulesOf(resource);
  const { init_time, end_time } = choice.free;
  return (
    <>
      <Heading>Tu reserva</Heading>
      <BookingTitle id={id} name={resource.title} />
      <Facts
        facts={[
          ['Día:', choice.date],
          ['Hora:', reservation_interval && shownHours(hoursOf(resource, choice))],
          ['No. Cupos:', countsPlaces(resource) && choice.places],
        ]}
      />
      {contact_option && <ContactButtons phone={resource.phone} whatsapp={resource.whatsapp} />}
      <Participants
        mayInvite
        reserved_id={id}
        title={resource.title}
        name_plural={name_plural}
        takesGuests={resource.allow_invite_attendees}
        form={{
          search_text: '',
          init_hour: init_time,
          end_hour: end_time,
          end_date: choice.end_date,
        }}
      />
      <View style={styles.row}>
        <PillButton outlined label="IR AL INICIO" onPress={toList} style={styles.button} />
        <PillButton
          label="MIS RESERVAS"
          onPress={() => {
            // Same target as the other button; selectMyReservations is called after the navigation
            // has been requested, so the order matters if either of them changes.
            toList();
            selectMyReservations();
          }}
          style={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginHorizontal: 10 },
  button: { flex: 1, marginHorizontal: 0 },
});
