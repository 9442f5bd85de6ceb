/*
 * Returns the function that saves an event form, as a creation or as a change. A new event is
 * first checked against earlier attempts with an unknown outcome, so that one lost answer does not
 * lead to two events. If the earlier one is found and the author confirms it, the form is sent as
 * a change to that event. People chosen singly are invited in a further request once the change
 * has succeeded.
 */
import { useSelector, useStore } from 'react-redux';

import { asksAgain, choose, sendsUnchecked } from '@/core/alerts';
import { nobody, receiversForm } from '@/core/audience';
import { findInPages } from '@/core/server/findInPages';
import type { Id } from '@/core/server/http';
import { type Outcome, success } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { sameText } from '@/core/text';

import * as EventsActions from './requests';
import type { EventItem, EventRecord } from './requests';
import type { StateWithEvents } from './slice';

const NOT_INVITED =
  'Los cambios se guardaron, pero no se pudo confirmar la invitación de las personas que elegiste.';

/**
 * The server's time may carry seconds while the form's has none, so the first five characters are
 * compared: "08:30:00" becomes "08:30" and matches. An event without a start time does not match a
 * form that has one.
 */
const isTwin = (one: EventItem, { title, date, start_time }: EventRecord) =>
  sameText(one.title, title) &&
  one.date === date &&
  one.start_time?.slice(0, 'HH:mm'.length) === start_time;

/** Whether the event that the school has is the one that the author is sending again. */
const isSame = (title: string) =>
  choose(
    title,
    'Ya tienes un evento con este título, fecha y hora. ¿Es el mismo?',
    ['Sí, es el mismo', true],
    ['No, crear otro', false],
  );

/** Saves an event that its author has finished; one with an id is changed. */
export function useEventSaving(name_plural: string) {
  const { getPlannedEvents, postEventsCreate, putEventsCreate, postEventsSendGuest } =
    useActions(EventsActions);
  const { getState } = useStore<StateWithEvents>();
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);

  /** The event that an earlier try has created, although its answer never came. */
  const createdBefore = async (
    record: EventRecord,
    signal: AbortSignal,
  ): Promise<Outcome<Id | undefined>> => {
    // No attempt is open, so the search and the question to the author are skipped and `undefined`
    // leads straight to a creation.
    if (!getState().events.begun) return success(undefined);
    const search = await findInPages(
      (page) => getPlannedEvents(page, signal),
      (one) => sameId(one.created_by, ownId) && isTwin(one, record),
    );
    if (search.status === 'late') return search;
    // When the search fails, the author decides whether to send unchecked. Declining is returned
    // as "late", which ends the saving without a creation.
    if (search.status === 'fail' && !(await sendsUnchecked(search))) return { status: 'late' };
    const twin = search.data;
    // With no twin, or if the author says that it is another event, the result is `undefined` and
    // a new event is created.
    return success(twin && (await isSame(name_plural)) ? twin.id : undefined);
  };
  /** A change does not invite single people, and is not repeated when only this part fails. */
  const invite = async (id: Id, people: Id[]) => {
    if (people.length === 0) return;
    const receivers = receiversForm({ ...nobody, users: people.map((user) => ({ id: user })) });
    // Repeats the invitation alone, as the change itself is already saved. The loop ends on any
    // status but "fail", or when the author chooses to go on without inviting.
    while ((await postEventsSendGuest(id, receivers)).status === 'fail')
      if (!(await asksAgain(name_plural, NOT_INVITED, 'Continuar sin invitarlas'))) return;
  };

  return async (id: Id | null, record: EventRecord, signal: AbortSignal) => {
    // An existing id needs no search; it is wrapped as a success so that both paths continue
    // alike.
    const earlier = id === null ? await createdBefore(record, signal) : success(id);
    if (earlier.status !== 'success') return earlier;
    const known = earlier.data;
    if (known === undefined) return postEventsCreate(record, signal);
    // The last argument is true when a new event's form is sent as a change to the one found,
    // which sets it apart from an ordinary edit.
    const answer = await putEventsCreate(known, record, signal, id === null);
    if (answer.status === 'success') await invite(known, record.receivers);
    return answer;
  };
}
