import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { navigateToBack } from '@/core/navigation';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useLoad } from '@/ui/hooks/useLoad';

import * as AppointmentsActions from './appointments';
import type { StateWithAppointments } from './slice';

/** What all messages about appointments are titled. */
export const AGENDA = 'Agenda';

/**
 * The appointment that a page was opened with. One that the store holds shows at once, while its
 * newest state is asked for; a page without any closes. It stays while another page lies above, and
 * then takes its place in the store again.
 */
export function useAppointment(id: Id) {
  const { getAppointmentDetail, selectAppointment } = useActions(AppointmentsActions);
  const held = useSelector(({ appointments }: StateWithAppointments) => appointments.appointment);
  const isHeld = sameId(held?.id, id);
  const [seen, setSeen] = useState(held);
  if (isHeld && held !== seen) setSeen(held);
  const appointment = sameId(seen?.id, id) ? seen : null;
  const load = useCallback(async () => {
    const answer = await getAppointmentDetail(id);
    return answer.status === 'late' || (answer.status === 'success' && sameId(answer.data.id, id));
  }, [getAppointmentDetail, id]);
  const { loading, failed, reload } = useLoad(load);

  const isFocused = useIsFocused();
  const lacksIt = isFocused && !loading && !appointment;
  const findIt = useEffectEvent(() => {
    // Another page can have put its own appointment in the store meanwhile.
    if (!failed) return void reload();
    showAlert(AGENDA);
    navigateToBack();
  });
  useEffect(() => {
    if (lacksIt) findIt();
  }, [lacksIt]);
  useEffect(() => {
    if (isFocused && appointment && !isHeld) selectAppointment(appointment);
  }, [appointment, isFocused, isHeld, selectAppointment]);

  return { appointment, loading };
}
