import { RouteNames } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';

import type { Appointment, AppointmentAttendee } from './requests';
import { isOver } from './slots';

const PROPOSED = 1;
const PENDING = 2;
export const CONFIRMED = 3;
export const CANCELLED = 6;

export const statusOf = (attendee?: AppointmentAttendee) => attendee?.last_status?.status;

/** Who plays which part in an appointment. */
export function partsIn({ attendees = [] }: Appointment, ownId?: Id) {
  const own = attendees.filter(({ user }) => sameId(user, ownId));
  return {
    host: attendees.find(({ host }) => host),
    invited: attendees.find(({ invited }) => invited),
    me: own.at(-1),
    /** The user, if he was added later. */
    added: own.find(({ other }) => other),
  };
}

/**
 * How an appointment stands for the user in the agenda: whether it is settled, and whether it is
 * still to come too. Nothing for one to which nobody was invited.
 */
export function standing(appointment: Appointment, ownId?: Id) {
  const { host, invited, added } = partsIn(appointment, ownId);
  if (added && !added.last_status) return { settled: true, awaited: true };
  const deciding = added ? [added] : invited && [invited, host];
  if (!deciding) return undefined;
  const settled = deciding.some((attendee) => statusOf(attendee) === CONFIRMED);
  return { settled, awaited: settled && !isOver(appointment) };
}

/** The page on which the user does what is next: whoever is asked answers, the host waits. */
export function nextPage(appointment: Appointment, ownId?: Id) {
  const { host, invited } = partsIn(appointment, ownId);
  const isHost = sameId(appointment.host, ownId);
  const isInvitedAsked = statusOf(invited) === PENDING;
  if (isHost && isInvitedAsked) return RouteNames.DIRECTORY_APPOINTMENT_DETAIL;
  return isInvitedAsked || (isHost && statusOf(host) === PENDING)
    ? RouteNames.DIRECTORY_APPOINTMENT_CONFIRM
    : RouteNames.DIRECTORY_APPOINTMENT_ABSTRACT;
}

/** What the user can do with an appointment whose hours are settled. */
export function choicesIn(appointment: Appointment, ownId?: Id) {
  const { host, invited, me, added } = partsIn(appointment, ownId);
  const isToCome = !isOver(appointment);
  const isHostIn = statusOf(host) === CONFIRMED;
  const isInvitedIn = statusOf(invited) === CONFIRMED;
  const isAgreed = isInvitedIn && (isHostIn || statusOf(host) === PROPOSED);
  const meets = isToCome && !added && (isHostIn || isAgreed);
  return {
    addsPeople: isToCome && isAgreed,
    meets,
    cancels: meets && me !== undefined,
    answers: isToCome && added !== undefined && statusOf(added) !== CONFIRMED,
  };
}

/** A participant as the directory would show him. */
export const personOf = ({ user, user_object }: AppointmentAttendee): DirectoryPerson => ({
  ...user_object,
  user_id: user,
  avatar: user_object?.profile?.avatar,
  occupation: user_object?.profile?.bio,
});
