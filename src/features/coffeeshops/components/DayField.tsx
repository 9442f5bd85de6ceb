import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';
import { DateTimePicker } from '@/platform/DateTimePicker';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome } from '@/ui/icons';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { Tap } from '@/ui/Tap';

interface Props {
  label: string;
  /** A day as "YYYY-MM-DD"; empty before one is chosen. */
  day: string;
  onPick: (day: string) => void;
}

export function DayField({ label, day, onPick }: Props) {
  const [isPicking, setPicking] = useState(false);
  return (
    <View>
      <FieldCaption>{label}</FieldCaption>
      <Tap label={`${label}: ${day}`} onPress={() => setPicking(true)} style={styles.field}>
        <Text style={styles.text}>{day}</Text>
        <FontAwesome name="calendar" size={18} color={ThemeColors.green} />
      </Tap>
      <DateTimePicker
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

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ThemeColors.grayLight1,
    borderRadius: 8,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
