/*
 * Lets the user pick a day and hands it on as text. The row shows the present day and opens the
 * date picker; confirming reports the choice to the owner, which keeps the value, and cancelling
 * changes nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { ScreenDateTimePicker } from '@/ui/fields/ScreenDateTimePicker';
import { ChoiceRow } from '@/ui/publishing/ChoiceRow';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

interface Props {
  label: string;
  /** A day as "YYYY-MM-DD"; empty before one is chosen. */
  day: string;
  onPick: (day: string) => void;
}

export function DayField({ label, day, onPick }: Props) {
  const [isPicking, setPicking] = useState(false);
  // An empty day becomes undefined for the picker, because dayjs reads undefined as now but an
  // empty string as an invalid date.
  return (
    <View>
      <FieldCaption>{label}</FieldCaption>
      <ChoiceRow
        label={`${label}: ${day}`}
        text={day}
        icon={<FontAwesome name="calendar" size={18} color={ThemeColors.green} />}
        onPress={() => setPicking(true)}
      />
      <ScreenDateTimePicker
        mode="date"
        value={dayjs(day || undefined).toDate()}
        visible={isPicking}
        onConfirm={(picked) => {
          // Formatted in local time and without the hour, for example "2030-03-05".
          onPick(dayjs(picked).format('YYYY-MM-DD'));
          setPicking(false);
        }}
        onCancel={() => setPicking(false)}
      />
    </View>
  );
}
