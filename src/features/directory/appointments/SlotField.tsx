/*
 * Edits one slot through a single picker shared by the day, the start and the end. Pressing a row
 * records which part is being picked, which opens the picker in the right mode; confirming merges
 * the result into the slot and closes it. The slot itself belongs to the caller.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { ScreenDateTimePicker } from '@/ui/fields/ScreenDateTimePicker';
import { ChoiceRow } from '@/ui/publishing/ChoiceRow';

import { momentIn, picks, type Slot } from './slots';

interface Props {
  slot: Slot;
  onChange: (slot: Slot) => void;
  /** A control beside the day. */
  children?: ReactNode;
}

/** A day and its hours, each with its picker; the end follows the start. */
export function SlotField({ slot, onChange, children }: Props) {
  // The part being picked; undefined means that the picker is closed.
  const [picking, setPicking] = useState<keyof Slot>();
  const time = (part: 'init_time' | 'end_time', label: string) => {
    // Shown on a twelve-hour clock, while the slot keeps twenty-four-hour text such as '14:30'.
    const text = momentIn(slot, part).format('hh:mm a');
    return (
      <ChoiceRow
        text={text}
        label={`${label}: ${text}`}
        icon={<FontAwesome name="clock-o" size={20} color={ThemeColors.green} />}
        onPress={() => setPicking(part)}
        style={GlobalStyles.container}
      />
    );
  };
  return (
    <View style={styles.slot}>
      <View style={styles.row}>
        <ChoiceRow
          text={slot.date}
          label={`Día: ${slot.date}`}
          icon={<FontAwesome name="calendar" size={18} color={ThemeColors.green} />}
          onPress={() => setPicking('date')}
          style={GlobalStyles.container}
        />
        {children}
      </View>
      <View style={styles.row}>
        {time('init_time', 'Inicio')}
        {time('end_time', 'Fin')}
      </View>
      <ScreenDateTimePicker
        mode={picking === 'date' ? 'date' : 'time'}
        value={momentIn(slot, picking === 'end_time' ? picking : 'init_time').toDate()}
        visible={picking !== undefined}
        onConfirm={(picked) => {
          // One pick may change more than one part: a start of 23:30 also sets the end to 00:30,
          // and the date stays. The check narrows the type, as nothing is picked while the picker
          // is closed.
          if (picking) onChange({ ...slot, ...picks[picking](picked) });
          // Comes after the merge, which still reads the part from this render.
          setPicking(undefined);
        }}
        onCancel={() => setPicking(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
});
