import { useSelector } from 'react-redux';

import { choose, showAlert, tellFailure } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { bookingOf, type Choice, isBookingOf, refusalOf } from './booking';
import * as BookingActions from './bookingRequests';
import * as ReservationsActions from './requests';
import type { MyReservation, ReservableResource } from './requests';

interface Options {
  resource: ReservableResource;
  choice: Choice;
  name_plural: string;
  onBooked: (id: Id) => void;
}

/**
 * Books what the user has chosen. When an earlier try got no answer, the school can have the booking
 * all the same: then the user's own ones are looked through before there is a second one.
 */
export function useBooking({ resource, choice, name_plural, onBooked }: Options) {
  const { postReservation } = useActions(BookingActions);
  const { findMyReservation } = useActions(ReservationsActions);
  const instance = useSelector(({ user }: CoreState) => user.reservations_instance);
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);

  const isStillHere = useStillHere();
  const sendOnce = useSendOnce();
  /** The user can also have made it before. */
  const wantsAnother = async ({ id }: MyReservation) => {
    const isWanted = await choose(
      name_plural,
      `Ya tienes esta reserva, con el ID ${id}. ¿Quieres hacer otra igual?`,
      ['Ver mi reserva', false],
      ['Hacer otra', true],
    );
    if (!isWanted) onBooked(id);
    return isWanted;
  };

  return useBusy(async () => {
    const answer = await sendOnce({
      send: () => postReservation(bookingOf(resource, choice)),
      ask: () =>
        findMyReservation(instance, resource.title, (booking) =>
          isBookingOf(booking, resource, choice, ownId),
        ),
      find: (made) => made,
      ifFound: wantsAnother,
    });
    if (answer.status === 'late') return;
    if (answer.status === 'success') {
      onBooked(answer.data.id);
      // The page that shows the booking closes unseen when its author goes to the list.
      if (!isStillHere()) showAlert(name_plural, 'Reserva creada exitosamente');
      if (answer.data.existed_reservation)
        showAlert(name_plural, 'Existian reservaciones que se solapaban con otras');
    } else {
      const refusal = refusalOf(answer.error);
      if (refusal || answer.cause) tellFailure(answer, name_plural, refusal);
    }
  });
}
