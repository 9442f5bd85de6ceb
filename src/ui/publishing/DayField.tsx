import { useState } from 'react';
import { View } from 'react-native';

import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';

import { FontAwesome } from '../base/icons';
import { ScreenDateTimePicker } from '../fields/ScreenDateTimePicker';

import { ChoiceRow } from './ChoiceRow';
import { FieldCaption } from './FieldCaption';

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

export function DayField({
  label,
  day,
  pattern = 'YYYY-MM-DD',
  placeholder = '',
  disabled,
  onPick,
}: Props) {
  const [isPicking, setPicking] = useState(false);
  const text = day ? dayjs(day).format(pattern) : placeholder;
  return (
    <View>
      <FieldCaption>{label}</FieldCaption>
      <ChoiceRow
        label={`${label}: ${text}`}
        text={text}
        icon={<FontAwesome name="calendar" size={18} color={ThemeColors.green} />}
        disabled={disabled}
        onPress={() => setPicking(true)}
      />
      <ScreenDateTimePicker
        mode="date"
        value={dayjs(day || undefined).toDate()}
        visible={isPicking}
        onConfirm={(picked) => {
          onPick(dayjs(picked).format('YYYY-MM-DD'));
          setPicking(false);
        }}
        onCancel={() => setPicking(false)}
      />
    </View>
  );
}
