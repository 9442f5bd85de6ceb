import { useIsFocused, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMounted } from '@/ui/hooks/useMounted';
import { useOpenedAgain } from '@/ui/hooks/useOpenedAgain';
import { useStable } from '@/ui/hooks/useStable';

import { nextPage } from './attendance';
import * as AppointmentsActions from './requests';
import type { Appointment } from './requests';
import type { StateWithAppointments } from './slice';
import { useOnward } from './useOnward';

/** What all messages about appointments are titled. */
export const AGENDA = 'Agenda';

/** The agenda can know an appointment only in part. */
const isWhole = ({ attendees, appointment_dates }: Appointment) =>
  Boolean(attendees && appointment_dates);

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
  const appointment = seen && sameId(seen.id, id) && isWhole(seen) ? seen : null;
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const { name: page } = useRoute();
  const onward = useOnward();
  const mounted = useMounted();
  /** The appointment whose next step was once to be taken on this page. */
  const wasRightFor = useRef<Id>(undefined);
  useEffect(() => {
    if (appointment && nextPage(appointment, ownId) === page) wasRightFor.current = appointment.id;
  }, [appointment, ownId, page]);
  /** The appointment can have been answered since it was loaded: then another page is the right one. */
  const follow = useStable((now: Appointment) => {
    const next = nextPage(now, ownId);
    if (!mounted.current || !sameId(wasRightFor.current, id) || next === page) return;
    emit('boardChanged', RouteNames.DIRECTORY_APPOINTMENT_LIST);
    onward(next, { appointment_id: id });
  });
  const load = useCallback(async () => {
    const answer = await getAppointmentDetail(id);
    if (answer.status === 'success' && sameId(answer.data.id, id)) follow(answer.data);
    return answer.status === 'late' || (answer.status === 'success' && sameId(answer.data.id, id));
  }, [follow, getAppointmentDetail, id]);
  const { loading, failed, reload } = useLoad(load);
  // The other one can have cancelled it, or proposed other hours.
  useOpenedAgain(load);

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

  return { appointment, loading, renew: load };
}
