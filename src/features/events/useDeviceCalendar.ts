import { useRef } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { addedToCalendar, CALENDAR } from '@/core/deviceCalendar';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import { useBusy } from '@/ui/hooks/useBusy';

import { momentsOf } from './moments';
import * as EventsActions from './requests';
import type { OpenEvent } from './slice';

/** Adds an event to the device's calendar, and tells the server so. */
export function useDeviceCalendar(
  event: OpenEvent,
  { name_singular }: ModuleDisplayName,
  onAdded: () => void,
) {
  const { confirmInvitationEvent } = useActions(EventsActions);
  // The server can fail to hear of it; the calendar must not get it twice then.
  const isWritten = useRef(false);

  return useBusy(async () => {
    if (event.id === undefined) return;
    const { title = '', body = '', location = '' } = event;
    const { start, end } = momentsOf(event);
    const times = { start: start.toDate(), end: end.toDate() };
    const entry = { title, notes: body, location, ...times };
    isWritten.current ||= await addedToCalendar(entry, name_singular);
    if (!isWritten.current) return;
    if (!succeeded(await confirmInvitationEvent(event.id), CALENDAR)) return;
    showAlert(CALENDAR, `${name_singular} agregado a mi calendario`);
    onAdded();
  });
}
