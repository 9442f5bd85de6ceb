import { useState } from 'react';
import { View } from 'react-native';

import { ScreenDateTimePicker } from '../fields/ScreenDateTimePicker';

import { MomentRow } from './MomentRow';
import { PublishPage } from './PublishPage';
import { ScheduleButton } from './ScheduleButton';
import type { Schedule } from './useSchedule';
import type { Sending } from './useSending';

interface Props {
  /** The state, from `useSchedule`. */
  schedule: Schedule;
  label?: string;
  /** The author may not choose another moment. */
  fixed?: boolean;
  /** The pickers open at the present moment, not at the chosen one. */
  picksFromNow?: boolean;
  /** How the publication is sent, from `useSending`. */
  sending: Sending;
}

/** The last step of a publication: the author decides when it appears, and sends it. */
export function PublishStep({ schedule, picksFromNow = false, ...page }: Props) {
  const { moment } = schedule;
  const [picking, setPicking] = useState<'date' | 'time'>();

  const pickerOf = (mode: 'date' | 'time', store: (picked: Date) => void) => (
    <ScreenDateTimePicker
      mode={mode}
      value={picksFromNow ? new Date() : moment.toDate()}
      visible={picking === mode}
      onConfirm={(picked) => {
        store(picked);
        setPicking(undefined);
      }}
      onCancel={() => setPicking(undefined)}
    />
  );

  return (
    <PublishPage {...page} choice={schedule}>
      <View>
        <ScheduleButton onPress={() => setPicking('date')} />
        <MomentRow
          moment={moment}
          onPressDate={() => setPicking('date')}
          onPressTime={() => setPicking('time')}
        />
      </View>
      {pickerOf('date', schedule.setDay)}
      {pickerOf('time', schedule.setTime)}
    </PublishPage>
  );
}
