/*
 * Lets the staff mark who is present on a route and saves the whole list in one go. Passengers are
 * loaded page-wide through useWholeList, and marks are laid over each answer until they are saved,
 * so a reload in between keeps them. When the route is saved elsewhere, the list counts as old
 * until a load succeeds, and saving meanwhile asks first. The page also opens the notice or the
 * notes of one passenger.
 */
import { useRef, useState } from 'react';

import { agrees, showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { withItem } from '@/core/store/lists';
import { Standstill } from '@/ui/base/Standstill';
import { BoardList } from '@/ui/board/BoardList';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useMounted } from '@/ui/hooks/useMounted';
import { useDay } from '@/ui/hooks/useNewDay';
import { useOpenedAgain } from '@/ui/hooks/useOpenedAgain';
import { useSavedElsewhere } from '@/ui/hooks/useSavedElsewhere';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { useWholeList } from '@/ui/hooks/useWholeList';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';

import { PassengerNotes, PassengerNotice } from '../components/PassengerFacts';
import { PassengerRow } from '../components/PassengerRow';
import * as TransportActions from '../requests';
import type { TransportPassenger } from '../types';

export function TransportAdminStudentsScreen() {
  const { route } = useParams(RouteNames.TRANSPORT_ADMIN_STUDENTS);
  const day = useDay({ mayFinish: true });
  // Route and day make the key, so a change of either starts with no marks: attendance marked on
  // one day cannot be saved on the next.
  return <Passengers key={`${route.id} ${day}`} route={route} />;
}

const OLD =
  'No se ha podido cargar la asistencia más reciente. ¿Quieres guardar esta de todas formas?';

interface Reading {
  passenger: TransportPassenger;
  about: 'notice' | 'notes';
}

/** Who rides a route, and who is there today. */
function Passengers({ route }: { route: { id: Id; name?: string } }) {
  const { getTransportRoutesPassenger, putTransportRoutesAttendances } =
    useActions(TransportActions);
  /** What is marked and not saved yet: no answer may undo it. */
  const marked = useRef(new Map<Id, boolean>());
  // The map sits in a ref, and changing a ref draws nothing anew. This state tells useFormBack
  // that there is something to lose.
  const [isMarked, setIsMarked] = useState(false);
  /** The route can have been saved on a page over this one, and what it says now has not come yet. */
  const isOld = useRef(false);
  const pages = useWholeList(async (signal) => {
    const answer = await getTransportRoutesPassenger(route.id, signal);
    // A failed load goes on as it came and leaves isOld untouched, so the question before saving
    // still comes.
    if (answer.status !== 'success') return answer;
    isOld.current = false;
    // The operator has to be ?? and not ||, since a mark can be false. If the server says true and
    // the user has marked false, false stays; a passenger without a mark keeps the server's value.
    const data = answer.data.map((passenger) => ({
      ...passenger,
      attend: marked.current.get(passenger.id) ?? passenger.attend,
    }));
    return { ...answer, data };
  });
  const passengers = pages.items;
  // A parent can have named another address.
  useOpenedAgain(pages.refresh);
  const [reading, setReading] = useState<Reading>();
  const leave = useWayBack();
  const mounted = useMounted();

  // The mark is noted under the passenger's id before the list is updated, so an answer that
  // arrives later finds it. Marking twice leaves an entry with the first value, and isMarked stays
  // true until a save succeeds.
  const attend = ({ id, attend: there }: TransportPassenger) => {
    marked.current.set(id, !there);
    setIsMarked(true);
    pages.update((now) => withItem(now, id, { attend: !there }));
  };

  const sending = useSending(async (signal) => {
    if (isOld.current && !(await agrees('Asistencia', OLD))) return;
    // A passenger without a user has no user_id to send and is left out: of three passengers, one
    // of them without a user, two entries go out.
    const attendance = passengers.flatMap(({ user, attend: there }) =>
      user ? { user_id: user.id, attend: there } : [],
    );
    const answer = await putTransportRoutesAttendances(route.id, attendance, signal);
    // On a failure the marks stay in place, so the user can try again and a reload does not undo
    // them.
    if (!succeeded(answer, 'Asistencia', 'ha ocurrido un error guardando la asitencia')) return;
    marked.current.clear();
    setIsMarked(false);
    showAlert('Asistencia', 'Se ha guardo la asistencia correctamente', () => {
      // A notification can have put another route in its place.
      if (mounted.current) leave();
    });
  });
  const goBack = useFormBack({ sending, holdsForm: true, isOpen: isMarked });
  useSavedElsewhere(RouteNames.TRANSPORT_ADMIN, () => {
    // Set before the load starts, because a successful load is what clears it. The other way
    // round, the flag could outlive the newer list.
    isOld.current = true;
    void pages.loadFirst();
  });

  return (
    <InnerPage
      title={`${route.name ?? ''} - Estudiantes`}
      onPressLeft={goBack}
      item_right={passengers.length > 0 && 'Hecho'}
      onPressRight={sending.start}
      // All of it is saved, so it has to be the newest.
      loading={sending.busy || (pages.loading && passengers.length > 0)}
    >
      <Standstill value={sending.busy}>
        <BoardList
          pages={pages}
          items={passengers}
          keyOf={({ id }) => String(id)}
          renderItem={({ item }) => (
            <PassengerRow
              passenger={item}
              route_id={route.id}
              onAttend={attend}
              onRead={(about) => setReading({ passenger: item, about })}
            />
          )}
        />
      </Standstill>
      <PassengerNotice
        passenger={reading?.about === 'notice' ? reading.passenger : undefined}
        onClose={() => setReading(undefined)}
      />
      <PassengerNotes
        passenger={reading?.about === 'notes' ? reading.passenger : undefined}
        onClose={() => setReading(undefined)}
      />
    </InnerPage>
  );
}
