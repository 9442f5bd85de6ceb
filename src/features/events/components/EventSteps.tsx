/*
 * Chooses the steps to offer from the state of the event and the role of the user. Guests are
 * asked whether they will attend, the calendar is offered for events still to come, and the host
 * of an event with guests can invite more. The answer is sent by the parent through `answer`; only
 * the calendar entry and the window for invitations are handled from here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ModuleDisplayName } from '@/core/school/types';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { PillButton } from '@/ui/base/PillButton';

import { isOver } from '../moments';
import type { OpenEvent } from '../slice';
import { useDeviceCalendar } from '../useDeviceCalendar';

import { AttendAnswer } from './AttendAnswer';
import { InviteWindow } from './InviteWindow';

interface Props {
  event: OpenEvent;
  names: ModuleDisplayName;
  /** The user has planned the event. */
  isHost: boolean;
  /**
   * True while an answer is on its way; it locks both buttons of the question.
   */
  answering: boolean;
  answer: (attends: boolean) => void;
  reload: () => void;
}

/** What an event asks of those who see it, and of its host. */
export function EventSteps({ event, names, isHost, answering, answer, reload }: Props) {
  const { id, event_have_receivers: hasGuests, will_attend } = event;
  const [adding, addToCalendar] = useDeviceCalendar(event, names, reload);
  // The window is mounted even while it is closed, and this flag only makes it visible.
  const [inviting, setInviting] = useState(false);
  const primary = useSelector(({ school }: CoreState) => school.primary_color);
  // Once the event is over, the calendar and the invitations go, but guests still see the question
  // with their answer.
  const isToCome = !isOver(event);
  // A private event is never offered for the calendar. One without guests is offered at once, and
  // one with guests only after a yes. If it was added before, a disabled button takes the place of
  // the active one, so the user sees that nothing is left to do.
  return (
    <View style={styles.steps}>
      {hasGuests && !isHost && (
        <AttendAnswer attends={will_attend} busy={answering} onAnswer={answer} />
      )}
      {isToCome &&
        !event.private &&
        (!hasGuests || will_attend) &&
        (event.event_added_to_google_calendar ? (
          <PillButton
            disabled
            label="Agregar al calendario"
            icon="calendar"
            color={ThemeColors.grayDark7}
            onPress={addToCalendar}
          />
        ) : (
          <PillButton
            outlined
            label="Añadir al Calendario"
            icon="calendar"
            color={ThemeColors.accent}
            busy={adding}
            onPress={addToCalendar}
          />
        ))}
      {isToCome && hasGuests && isHost && (
        <PillButton
          label="Invitar personas"
          icon="user-plus"
          color={primary}
          onPress={() => setInviting(true)}
        />
      )}
      {id !== undefined && (
        <InviteWindow
          id={id}
          name_plural={names.name_plural}
          visible={inviting}
          reload={reload}
          onClose={() => setInviting(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ steps: { gap: 10 } });
