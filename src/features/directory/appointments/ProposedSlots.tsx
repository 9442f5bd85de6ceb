/*
 * Edits a list of slots held by the caller: the plus appends a new slot, each row changes its own
 * and each minus takes its row out. Every edit builds a new array and hands it to the caller,
 * leaving the old one untouched.
 */
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import { SlotField } from './SlotField';
import { newSlot, type Slot } from './slots';

interface Props {
  caption: string;
  /**
   * Slots have no id and are told apart by position. Removing the second of three moves the third
   * up, and its button then reads "Quitar horario 2". An empty list leaves just the caption and
   * the plus.
   */
  slots: Slot[];
  /**
   * Receives the whole new list, not the single slot that changed.
   */
  onChange: (slots: Slot[]) => void;
  /** Tells whether another slot may be added now. */
  mayAdd?: () => boolean;
}

/** The slots that the user proposes, as many as he likes. */
export const ProposedSlots = ({ caption, slots, onChange, mayAdd = () => true }: Props) => (
  <View style={styles.slots}>
    <View style={styles.head}>
      <FieldCaption>{caption}</FieldCaption>
      <Tap
        label="Agregar horario"
        onPress={() => mayAdd() && onChange([...slots, newSlot()])}
        style={styles.control}
      >
        <FontAwesome name="plus-circle" size={26} color={ThemeColors.accent} />
      </Tap>
    </View>
    {slots.map((slot, index) => (
      <SlotField
        key={index}
        slot={slot}
        onChange={(changed) => onChange(slots.map((one, at) => (at === index ? changed : one)))}
      >
        <Tap
          label={`Quitar horario ${index + 1}`}
          onPress={() => onChange(slots.filter((_, at) => at !== index))}
          style={styles.control}
        >
          <FontAwesome name="minus-circle" size={26} color={ThemeColors.red_2} />
        </Tap>
      </SlotField>
    ))}
  </View>
);

const styles = StyleSheet.create({
  slots: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  control: { ...GlobalStyles.xy_center, width: 44, minHeight: 44 },
});
