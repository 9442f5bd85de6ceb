import { View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { today } from '@/core/dates';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { DayField } from '@/ui/publishing/DayField';

interface Props {
  label: string;
  /** As "YYYY-MM-DD", like the day that `onPick` receives. */
  day: string;
  disabled: boolean;
  onPick: (day: string) => void;
}

/** A day on which somebody can have been absent. */
export function PastDayField({ onPick, ...field }: Props) {
  const pick = (day: string) => {
    if (day > today()) showAlert('', 'La fecha de inicio no puede ser mayor a la fecha actual');
    else onPick(day);
  };
  return (
    <View style={GlobalStyles.mb_10}>
      <DayField {...field} pattern="DD/MM/YYYY" onPick={pick} />
    </View>
  );
}
