import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';

import { ScreenDateTimePicker } from '../fields/ScreenDateTimePicker';

import { MomentRow } from './MomentRow';
import { ScheduleButton } from './ScheduleButton';

interface Props {
  /** Opens the choice of the day too. */
  caption?: string;
  moment: Dayjs;
  onPickDay: (picked: Date) => void;
  onPickTime: (picked: Date) => void;
  /** The pickers open at the present moment, not at the chosen one. */
  picksFromNow?: boolean;
}

/** A moment of a form, with the pickers that change it. */
export function MomentField({
  caption,
  moment,
  onPickDay,
  onPickTime,
  picksFromNow = false,
}: Props) {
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
    <View>
      <ScheduleButton text={caption} onPress={() => setPicking('date')} />
      <MomentRow
        moment={moment}
        onPressDate={() => setPicking('date')}
        onPressTime={() => setPicking('time')}
      />
      {pickerOf('date', onPickDay)}
      {pickerOf('time', onPickTime)}
    </View>
  );
}
