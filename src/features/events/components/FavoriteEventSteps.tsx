/*
 * Offers answering, inviting and the calendar for one event. The answer is copied from the event
 * into `attend` at mount and from then on follows what the server says to the requests sent here.
 * Each request, like the calendar entry, runs through `useBusy`, which gives the flag for its
 * button together with the function to press. Guests and hosts reach `attend` by different
 * requests: `answer` turns it both ways, `subscribe` only sets it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { addedToCalendar, CALENDAR } from '@/core/deviceCalendar';
import type { ModuleDisplayName } from '@/core/school/types';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';

import { momentsOf } from '../moments';
import * as EventsActions from '../requests';
import type { OpenEvent } from '../slice';

import { InviteWindow } from './InviteWindow';

interface Props {
  event: OpenEvent;
  names: ModuleDisplayName;
  isHost: boolean;
  reload: () => void;
}

/** What the user can do about an event among the favorites. */
export function FavoriteEventSteps({ event, names, isHost, reload }: Props) {
  // The empty defaults give the calendar entry texts even where the event has none.
  const { id, title = '', body = '', location = '', zoom_info, google_calendar_info } = event;
  const { name_plural, name_singular } = names;
  const { putEventsSendGuest, assistToEvent } = useActions(EventsActions);
  const primary = useSelector(({ school }: CoreState) => school.primary_color);
  // Nothing is offered any more once the server has refused an answer.
  const [attend, setAttend] = useState<boolean | null>(Boolean(event.will_attend));
  const [inviting, setInviting] = useState(false);

  const [answering, answer] = useBusy(async () => {
    if (id === undefined) return;
    // Sends the opposite of the present answer, so one button serves both ways: from `false` it
    // sends `true`, and the next press sends `false`.
    const outcome = await putEventsSendGuest(id, !attend);
    // The button changes only after the server has agreed. An unsure outcome leaves `attend` as it
    // was, so the user can try again; a clear refusal sets `null`, which hides the button.
    if (succeeded(outcome, name_plural)) setAttend(!attend);
    else if (!isUnsure(outcome)) setAttend(null);
  });

  const [subscribing, subscribe] = useBusy(async () => {
    if (id === undefined) return;
    const answer = await assistToEvent(id);
    // After a failure `attend` is untouched, so the button stays for another try.
    if (!succeeded(answer, name_singular, 'No se pudo suscribir a las notificaciones')) return;
    // Takes away the button that was just pressed and brings the badge in its place, since both
    // depend on `attend`.
    setAttend(true);
    const event_name = name_singular.toLowerCase();
    showAlert(name_plural, `Sera notificado cuando vaya a comenzar el ${event_name}`);
  });

  const [adding, addToCalendar] = useBusy(async () => {
    // One entry for the first day, however long the event lasts.
    const { start, end } = momentsOf({ ...event, end_date: event.date });
    // The calendar entry takes plain `Date` objects, so the two moments are converted first.
    const times = { start: start.toDate(), end: end.toDate() };
    const entry = { title, notes: body, location, ...times };
    // The message appears only if the entry was really added; otherwise nothing more is said from
    // here.
    if (await addedToCalendar(entry, name_singular))
      showAlert(CALENDAR, `${name_singular} agregado a mi calendario`);
  });

  // Either of the two infos is enough, but a private event does not count as online whatever it
  // carries.
  const isOnline = !event.private && (zoom_info || google_calendar_info);
  // The two buttons for attending never appear together: the first is for those who are not the
  // host, the second for the host of an online event. The calendar button is shown to everybody
  // but stays disabled while the event has no date, as the entry is built from it.
  return (
    <View style={styles.steps}>
      {!event.private && !isHost && attend !== null && (
        <PillButton
          label={attend ? 'Asistiré' : 'Asistir'}
          icon="check-circle"
          color={attend ? primary : ThemeColors.grayDark7}
          busy={answering}
          onPress={answer}
        />
      )}
      {isHost && (
        <PillButton
          label="Invitar personas"
          icon="user-plus"
          color={primary}
          onPress={() => setInviting(true)}
        />
      )}
      <PillButton
        outlined
        label="Agregar al calendario"
        icon="calendar"
        color={ThemeColors.accent}
        busy={adding}
        disabled={adding || !event.date}
        onPress={addToCalendar}
      />
      {isOnline && isHost && !attend && (
        <PillButton
          label="Asistir"
          icon="check-circle"
          color={ThemeColors.grayDark7}
          busy={subscribing}
          onPress={subscribe}
        />
      )}
      {isOnline && attend && <Text style={styles.badge}>Asistiré</Text>}
      {id !== undefined && (
        <InviteWindow
          id={id}
          name_plural={name_plural}
          visible={inviting}
          reload={reload}
          onClose={() => setInviting(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 10 },
  badge: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.accent,
  },
});
