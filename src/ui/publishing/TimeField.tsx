import { dayjs, today } from '@/core/dates';

import { PickedField } from './PickedField';

interface Props {
  label: string;
  /** A time of day as "HH:mm". */
  time: string;
  /** How the time is shown. */
  pattern?: string;
  onPick: (time: string) => void;
}

export function TimeField({ label, time, pattern = 'hh:mm a', onPick }: Props) {
  const moment = dayjs(`${today()} ${time}`);
  return (
    <PickedField
      label={label}
      text={moment.format(pattern)}
      icon="clock-o"
      mode="time"
      value={moment.toDate()}
      onPick={(picked) => onPick(dayjs(picked).format('HH:mm'))}
    />
  );
}
