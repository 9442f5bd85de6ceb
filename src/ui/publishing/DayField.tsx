import { dayjs } from '@/core/dates';

import { PickedField } from './PickedField';

interface Props {
  label: string;
  /** A day as "YYYY-MM-DD"; empty before one is chosen. */
  day: string;
  /** How the day is shown. */
  pattern?: string;
  /** Stands for a day that is not known. */
  placeholder?: string;
  disabled?: boolean;
  onPick: (day: string) => void;
}

export const DayField = ({
  label,
  day,
  pattern = 'YYYY-MM-DD',
  placeholder = '',
  disabled,
  onPick,
}: Props) => (
  <PickedField
    label={label}
    text={day ? dayjs(day).format(pattern) : placeholder}
    icon="calendar"
    mode="date"
    value={dayjs(day || undefined).toDate()}
    disabled={disabled}
    onPick={(picked) => onPick(dayjs(picked).format('YYYY-MM-DD'))}
  />
);
