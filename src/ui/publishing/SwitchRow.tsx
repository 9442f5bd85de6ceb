/*
 * Builds an on/off line from `ChoiceRow`, giving it the switch role and an icon that matches the
 * state.
 */
import { ThemeColors } from '@/core/themeColors';

import { FontAwesome } from '../base/icons';

import { ChoiceRow } from './ChoiceRow';

export const SwitchIcon = ({ on }: { on: boolean }) => (
  <FontAwesome
    name={on ? 'toggle-on' : 'toggle-off'}
    size={26}
    color={on ? ThemeColors.green : ThemeColors.outline}
  />
);

interface Props {
  text: string;
  /**
   * The parent owns this value: a tap only calls `onPress`, and nothing moves until a new value
   * arrives.
   */
  on: boolean;
  onPress: () => void;
}

/** A line of a form that switches something on and off. */
export const SwitchRow = ({ text, on, onPress }: Props) => (
  <ChoiceRow
    role="switch"
    text={text}
    checked={on}
    onPress={onPress}
    icon={<SwitchIcon on={on} />}
  />
);
