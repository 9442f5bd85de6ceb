/*
 * Presents one resource before it is booked: its text, a counter of places if it has a single
 * date, its attachment and a button to go on. A full resource with a waiting list offers a place
 * on that list; any other offers the booking. The parent holds the choice, while the waiting list
 * keeps its own progress and sends its own request.
 */
import { useState } from 'react';

import { showAlert, tellFailure } from '@/core/alerts';
import { today } from '@/core/dates';
import { recordOf } from '@/core/server/answers';
import { useActions } from '@/core/store/actions';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import { type ChangeChoice, type Choice, hasOneDate, isOver, mostPlaces } from '../booking';
import * as BookingActions from '../bookingRequests';
import type { ReservableResource } from '../requests';

import { Attachment } from './Attachment';
import { NO_DATE } from './DayPage';
import { PlacesCounter } from './PlacesCounter';

interface Props {
  resource: ReservableResource;
  name_plural: string;
  choice: Choice;
  onChange: ChangeChoice;
  onBook: () => void;
}

/** What a resource is. One for a single date asks for the places at once. */
export function ResourcePage({ resource, name_plural, choice, onChange, onBook }: Props) {
  const { id, title, description, missing_places, waiting_list } = resource;
  // Needs a count of exactly 0 and a waiting list. An unknown count, null or undefined, leaves the
  // booking button in place.
  const isFull = missing_places === 0 && waiting_list;
  return (
    <>
      <PublicationBody item={{ id, title, body: description }} rendered="reservation" />
      {hasOneDate(resource) && !isFull && mostPlaces(resource) > 0 && (
        <PlacesCounter
          label="Selecciona el número de cupos"
          places={choice.places}
          most={mostPlaces(resource)}
          onChange={(places) => onChange({ places })}
        />
      )}
      <Attachment resource={resource} />
      {isFull ? (
        <WaitingList resource={resource} name_plural={name_plural} />
      ) : (
        <PillButton label="QUIERO RESERVAR" onPress={onBook} />
      )}
    </>
  );
}

const FAILED = 'Error crear reserva';
const WAITS = 'Fuiste añadido a la lista de espera de manera éxitosa.';

/** For a resource without free places. */
function WaitingList({ resource, name_plural }: Pick<Props, 'resource' | 'name_plural'>) {
  const { postWaitingList } = useActions(BookingActions);
  // 'out' is not joined yet, 'told' is joined with the notice open, and 'in' is joined with the
  // notice closed. The button works in 'out' alone, so joining twice needs a new mount.
  const [state, setState] = useState<'out' | 'told' | 'in'>('out');
  const mounted = useMounted();

  const [busy, join] = useBusy(async () => {
    // Comes before the request, so nothing is sent for a resource that is over.
    if (isOver(resource)) return showAlert(name_plural, NO_DATE);
    const answer = await postWaitingList(resource.id, today());
    // A request that succeeded can still carry a refusal in data.status. The comparison is with
    // false itself, so an answer without a status counts as joined.
    if (answer.status === 'success' && answer.data.status !== false) {
      // Whoever has left the page meanwhile hears of it too.
      return mounted.current ? setState('told') : showAlert(name_plural, WAITS);
    }
    // Ends without a word and leaves the state at 'out', so the button can be pressed again.
    if (answer.status === 'late') return;
    if (answer.status === 'success') return showAlert(name_plural, FAILED);
    // Some refusals of the school have no words for the user.
    const refusal = recordOf<{ ok?: unknown }>(answer.error.response?.data);
    // Tells the failure if it has a cause, if its body gives no record, or if ok is false or 0. A
    // record without ok, and with no cause, passes in silence.
    if (answer.cause || !refusal || refusal.ok === false || refusal.ok === 0)
      tellFailure(answer, name_plural, FAILED);
  });

  return (
    <>
      <PillButton
        label="AÑADIRME A LA LISTA DE ESPERA"
        busy={busy}
        disabled={busy || state !== 'out'}
        onPress={join}
      />
      <NoticeWindow
        visible={state === 'told'}
        icon="check-circle"
        text={WAITS}
        buttons={[{ text: 'ACEPTAR', onPress: () => setState('in') }]}
      />
    </>
  );
}
