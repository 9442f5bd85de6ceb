import { useRef } from 'react';

import { showAlert } from '@/core/alerts';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import { addToCalendar } from '@/platform/calendar';
import { useBusy } from '@/ui/hooks/useBusy';

import { momentsOf } from './moments';
import * as EventsActions from './requests';
import type { OpenEvent } from './slice';

const TITLE = 'Calendario';

/** Adds an event to the device's calendar, and tells the server so. */
export function useDeviceCalendar(
  event: OpenEvent,
  { name_singular }: ModuleDisplayName,
  onAdded: () => void,
) {
  const { confirmInvitationEvent } = useActions(EventsActions);
  // The server can fail to hear of it; the calendar must not get it twice then.
  const isWritten = useRef(false);

  const write = async () => {
    const { title = '', body = '', location = '' } = event;
    const { start, end } = momentsOf(event);
    return addToCalendar({
      title,
      start: start.toDate(),
      end: end.toDate(),
      notes: body,
      location,
    });
  };

  return useBusy(async () => {
    if (event.id === undefined) return;
    try {
      isWritten.current ||= await write();
    } catch (reason) {
      console.warn(`The calendar did not take the event: ${reason}`);
      return showAlert(TITLE);
    }
    if (!isWritten.current)
      return showAlert(TITLE, `No se pudo agregar ${name_singular.toLowerCase()} a mi calendario`);
    if ((await confirmInvitationEvent(event.id)).isError) return showAlert(TITLE);
    showAlert(TITLE, `${name_singular} agregado a mi calendario`);
    onAdded();
  });
}
