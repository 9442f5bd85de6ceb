import { dayjs, today } from '@/core/dates';

import { PickedField } from './PickedField';

interface Props {
  label: string;
  /** A time of day as "HH:mm"; empty before one is chosen. */
  time: string;
  /** How the time is shown. */
  pattern?: string;
  /** Stands for a time that is not known. */
  placeholder?: string;
  onPick: (time: string) => void;
}

export function TimeField({ label, time, pattern = 'hh:mm a', placeholder = '', onPick }: Props) {
  const moment = time ? dayjs(`${today()} ${time}`) : dayjs();
  return (
    <PickedField
      label={label}
      text={time ? moment.format(pattern) : placeholder}
      icon="clock-o"
      mode="time"
      value={moment.toDate()}
      onPick={(picked) => onPick(dayjs(picked).format('HH:mm'))}
    />
  );
}
