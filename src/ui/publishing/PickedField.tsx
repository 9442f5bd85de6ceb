/*
 * Joins a captioned row with a date or time picker that opens on a tap. Whether the picker is open
 * is the only state kept here; a new choice shows once the parent, told through `onPick`, passes a
 * new text and value.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { FontAwesome } from '../base/icons';
import { ScreenDateTimePicker } from '../fields/ScreenDateTimePicker';

import { ChoiceRow } from './ChoiceRow';
import { FieldCaption } from './FieldCaption';

interface Props {
  label: string;
  /**
   * Shown as given and not derived from `value`, so `TimeField` can pass a placeholder here while
   * the picker still opens at a real time.
   */
  text: string;
  icon: ComponentProps<typeof FontAwesome>['name'];
  mode: 'date' | 'time';
  /** Where the picker opens. */
  value: Date;
  disabled?: boolean;
  onPick: (picked: Date) => void;
}

/** A day or a time of a form, with its picker. */
export function PickedField({ label, text, icon, mode, value, disabled, onPick }: Props) {
  const [isPicking, setPicking] = useState(false);
  return (
    <View>
      <FieldCaption>{label}</FieldCaption>
      <ChoiceRow
        label={`${label}: ${text}`}
        text={text}
        icon={<FontAwesome name={icon} size={18} color={ThemeColors.green} />}
        disabled={disabled}
        onPress={() => setPicking(true)}
      />
      <ScreenDateTimePicker
        mode={mode}
        value={value}
        visible={isPicking}
        onConfirm={(picked) => {
          // Only a confirmed choice reaches the parent; cancelling just closes the picker.
          onPick(picked);
          setPicking(false);
        }}
        onCancel={() => setPicking(false)}
      />
    </View>
  );
}
