import { useRef } from 'react';
import { useSelector } from 'react-redux';

import { sendsUnchecked, showAlert, tellFailure } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { dialog } from '@/platform/dialog';
import { useBusy } from '@/ui/hooks/useBusy';

import { bookingOf, type Choice, isBookingOf, refusalOf } from './booking';
import * as BookingActions from './bookingRequests';
import * as ReservationsActions from './requests';
import type { ReservableResource } from './requests';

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
  const isUnknown = useRef(false);

  const [posting, post] = useBusy(async () => {
    const answer = await postReservation(bookingOf(resource, choice));
    if (answer.status === 'late') return;
    isUnknown.current = isUnsure(answer);
    if (answer.status === 'success') {
      onBooked(answer.data.id);
      if (answer.data.existed_reservation)
        showAlert(name_plural, 'Existian reservaciones que se solapaban con otras');
    } else {
      const refusal = refusalOf(answer.error);
      if (refusal || answer.cause) tellFailure(answer, name_plural, refusal);
    }
  });

  const [busy, book] = useBusy(async () => {
    if (!isUnknown.current) return post();
    const known = await findMyReservation(instance, resource.title, (booking) =>
      isBookingOf(booking, resource, choice, ownId),
    );
    if (known.status === 'fail' && !(await sendsUnchecked(known))) return;
    if (!known.data) return post();
    const { id } = known.data;
    // The user can also have made it before.
    dialog(name_plural, `Ya tienes esta reserva, con el ID ${id}. ¿Quieres hacer otra igual?`, [
      { text: 'Ver mi reserva', onPress: () => onBooked(id) },
      { text: 'Hacer otra', onPress: () => void post() },
    ]);
  });
  return [busy || posting, book] as const;
}
