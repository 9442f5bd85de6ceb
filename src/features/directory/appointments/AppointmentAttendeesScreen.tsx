/*
 * Lets the user pick one person from the filtered directory list, for one of two purposes told
 * apart by the route's params. For a new appointment the person is handed on to the request form
 * without any request being sent. For an existing one, `NewAttendee` posts the person, adds the
 * returned attendee to the selected appointment and leaves. `PeoplePicker` serves both: it keeps
 * the list and the choice and reports the person through `onDone`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { succeeded } from '@/core/alerts';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { PersonCard } from '@/ui/cards/PersonCard';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBusy } from '@/ui/hooks/useBusy';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { PeopleFilter } from '../components/PeopleFilter';
import { usePeople } from '../usePeople';

import * as AppointmentsActions from './requests';
import { useAppointment } from './useAppointment';

const { DIRECTORY_APPOINTMENT_ADD_ATTENDEES, DIRECTORY_APPOINTMENT_CREATE } = RouteNames;

/** Chooses whom to ask for an appointment, or who joins one. */
export function AppointmentAttendeesScreen() {
  // `appointment_id` is read only when `is_create_appointment` is not set. As a key it makes the
  // picker start without a choice left over from another appointment.
  const opened = useParams(DIRECTORY_APPOINTMENT_ADD_ATTENDEES);
  return opened.is_create_appointment ? (
    <PeoplePicker
      title="Lista de Usuarios"
      done="Crear Cita"
      onDone={(invited_user) => navigateTo(DIRECTORY_APPOINTMENT_CREATE, { invited_user })}
    />
  ) : (
    <NewAttendee key={opened.appointment_id} id={opened.appointment_id} />
  );
}

function NewAttendee({ id }: { id: Id }) {
  const { getAppointmentDetail, postAttendee, selectAppointment } = useActions(AppointmentsActions);
  const { name_plural } = useBoardNames(RouteNames.DIRECTORY);
  // Until this is there, the picker gets no `without`, falls back to an empty list and holds
  // nobody back.
  const { appointment } = useAppointment(id);
  const leave = useWayBack();
  const [adding, add] = useBusy(async ({ user_id }: DirectoryPerson) => {
    const answer = await postAttendee(id, user_id);
    // Whoever was added although no answer came is then no longer offered.
    if (isUnsure(answer)) void getAppointmentDetail(id);
    // A failure ends here with the picker still open and the choice kept, so the same person can
    // be sent again.
    if (!succeeded(answer, name_plural)) return;
    // Only the last attendee of the answer is taken, as the one just added: with A and B held and
    // an answer of A, B, C, the selection becomes A, B, C without repeating anybody. An empty
    // answer adds nothing. The lists are copied because state held in the store must not be
    // changed in place.
    if (appointment)
      selectAppointment({
        ...appointment,
        attendees: [...appointment.attendees, ...answer.data.slice(-1)],
      });
    leave();
  });
  return (
    <PeoplePicker
      title="Agregar Participantes"
      done="Enviar Invitación"
      without={appointment?.attendees.map(({ user }) => user)}
      busy={adding}
      onDone={add}
    />
  );
}

interface PickerProps {
  title: string;
  done: string;
  /** Who cannot be chosen. */
  without?: Id[];
  busy?: boolean;
  /**
   * Called only once somebody is chosen; before that, a press on the button does nothing.
   */
  onDone: (person: DirectoryPerson) => void;
}

function PeoplePicker({ title, done, without = [], busy, onDone }: PickerProps) {
  const people = usePeople();
  // One person at most, and pressing the same one again clears the choice. It is kept apart from
  // the list, so it outlasts a change of the filter.
  const [chosen, setChosen] = useState<DirectoryPerson>();
  const { getProfile } = useActions();
  // `void` makes the effect return undefined. React would take any other returned value for a
  // cleanup function, and a promise is not one.
  useEffect(() => void getProfile(), [getProfile]);

  const isChosen = ({ user_id }: DirectoryPerson) => sameId(user_id, chosen?.user_id);
  return (
    <InnerPage title={title} onPressLeft={navigateToBack}>
      <BoardList
        pages={people.pages}
        items={people.pages.items.filter(
          ({ user_id }) => !without.some((user) => sameId(user, user_id)),
        )}
        keyOf={({ user_id }) => String(user_id)}
        renderItem={({ item }) => (
          <Tap
            role="radio"
            state={{ checked: isChosen(item) }}
            onPress={() => setChosen(isChosen(item) ? undefined : item)}
            style={styles.row}
          >
            <View style={GlobalStyles.container}>
              <PersonCard person={item} />
            </View>
            <FontAwesome
              name="check-circle"
              size={26}
              color={isChosen(item) ? ThemeColors.green_dark : ThemeColors.outline}
            />
          </Tap>
        )}
        banner={<PeopleFilter people={people} />}
        empty={<NoContent text="No hubo resultados" />}
      />
      <PillButton
        label={done}
        busy={busy}
        onPress={() => chosen && onDone(chosen)}
        style={GlobalStyles.my_10}
      />
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, marginHorizontal: 15 },
});
