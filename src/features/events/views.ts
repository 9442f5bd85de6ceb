import { thisWeek, today } from '@/core/dates';

import type { EventFilter, EventItem } from './requests';

/** The views of the list, each by what it asks of the server. */
export const views: Record<EventFilter, string> = {
  today: 'HOY',
  week: 'ESTA SEMANA',
  '': 'TODOS',
  terminated: 'TERMINADOS',
};

const firstDay = ({ date = '' }: EventItem) => date;

/** The events that begin on the days of a view, in the order of their days. */
export function eventsIn(view: EventFilter, events: EventItem[]) {
  const [first, last] = view === 'week' ? thisWeek() : [today(), today()];
  const isDated = view === 'today' || view === 'week';
  const shown = events.filter(
    (event) => !isDated || (first <= firstDay(event) && firstDay(event) <= last),
  );
  const direction = view === 'terminated' ? -1 : 1;
  return shown.sort((one, other) => direction * firstDay(one).localeCompare(firstDay(other)));
}
