/*
 * Shows who has a resource on a given day and, for one such entry, its hours and the ways to call
 * or message the person. The list requests the day and reports a pressed entry through onOpen; the
 * caller decides how to show the detail, which works from that same object and makes no request
 * for the booking. The row for a person is also used by the participants of a booking.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { call } from '@/core/alerts';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { PersonRow } from '@/ui/cards/PersonRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useOpenChat } from '@/ui/hooks/useOpenChat';

import { shownDay, shownHours } from '../hours';
import * as ReservationsActions from '../requests';
import type { Occupancy, Participant } from '../requests';

import { Facts, Heading } from './Facts';

/**
 * Renames the fields to those that shownHours takes, so that occupied hours are formatted by the
 * same function as booked ones.
 */
const hoursOf = ({ start_hour, end_hour }: Occupancy) =>
  shownHours({ init_time: start_hour, end_time: end_hour });

/**
 * The profile is optional; without it the row has the name alone.
 */
export const ParticipantRow = ({ person }: { person: Participant }) => (
  <PersonRow
    name={fullName(person)}
    detail={person.profile?.bio}
    picture={person.profile?.avatar}
  />
);

interface ListProps {
  resource: Id;
  title: string;
  date: string;
  /**
   * Passes the whole occupancy and not just its id, because the detail view reads the user, day
   * and hours from it.
   */
  onOpen: (occupancy: Occupancy) => void;
}

/** Who has a resource on a day. */
export function OccupancyList({ resource, title, date, onOpen }: ListProps) {
  const { getOccupancy } = useActions(ReservationsActions);
  // Keeps its identity until the resource or the date changes, so that a render alone does not
  // pose a new question to useAnswer.
  const ask = useCallback(() => getOccupancy(resource, date), [date, getOccupancy, resource]);
  // An empty day and a missing answer are kept apart: data?.length is 0 only once a list has
  // arrived, so NoContent does not show up in place of the loading or failure view.
  const { data, loading, failed, reload } = useAnswer(ask);
  return (
    <>
      <Heading>Ocupación de horarios</Heading>
      <Text style={styles.text}>{title}</Text>
      <Text style={styles.text}>{shownDay(date)}</Text>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {data?.length === 0 && <NoContent />}
      {data?.map((occupancy) => (
        <Tap key={occupancy.id} onPress={() => onOpen(occupancy)} style={styles.card}>
          {occupancy.user && <ParticipantRow person={occupancy.user} />}
          <View style={styles.line}>
            <Text style={styles.text}>{hoursOf(occupancy)}</Text>
            <Text style={[styles.text, styles.more]}>Mas detalles</Text>
          </View>
        </Tap>
      ))}
    </>
  );
}

/** Somebody's hours with a resource, and the ways to reach him. */
export function OccupancyDetail({ occupancy, title }: { occupancy: Occupancy; title: string }) {
  // The user can be absent, and then only the day and the hours remain, without a host or buttons.
  const { id, reserved_day, user } = occupancy;
  const { getChat } = useActions();
  const [opening, openChat] = useOpenChat();
  // The number to call is read from the profile's location field. Without it the call button is
  // left out, while the message button needs only the user's id.
  const phone = user?.profile?.location;
  return (
    <>
      <Heading>{`ID Reserva ${id}`}</Heading>
      <Text style={styles.text}>{title}</Text>
      <Facts
        facts={[
          ['Día:', shownDay(reserved_day)],
          ['Hora:', hoursOf(occupancy)],
        ]}
      />
      {user && (
        <>
          <Heading>Anfitrión</Heading>
          <ParticipantRow person={user} />
          {phone && <PillButton outlined icon="phone" label="Llamar" onPress={() => call(phone)} />}
          <PillButton
            label="Mensaje"
            busy={opening}
            onPress={() => openChat(() => getChat(user.id))}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  card: {
    padding: 12,
    borderWidth: 1,
    borderColor: ThemeColors.grayLight1,
    borderRadius: 10,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  more: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
