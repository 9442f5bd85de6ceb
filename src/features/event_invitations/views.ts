import { dateText, thisWeek, today } from '@/core/dates';

import type { InvitationEvent } from './requests';

/** The views of the list with their names. */
export const views = { TODAY: 'HOY', WEEK: 'ESTA SEMANA', ALL: 'TODOS' };

export type View = keyof typeof views;

/** The day on which an event begins. */
export const dayOf = ({ start }: InvitationEvent) => dateText(start, 'YYYY-MM-DD');

/** The events that begin on the days of a view. */
export function invitationsIn(view: View, invitations: InvitationEvent[]) {
  if (view === 'ALL') return invitations;
  const [first, last] = view === 'WEEK' ? thisWeek() : [today(), today()];
  return invitations.filter((one) => first <= dayOf(one) && dayOf(one) <= last);
}
