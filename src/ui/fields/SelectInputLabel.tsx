import { useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

import { SelectMenuLabel } from './SelectMenuLabel';

interface Props {
  label?: string;
  items?: { label: string; value: string }[];
  changeValue?: (value: string) => void;
  container_style?: StyleProp<ViewStyle>;
}

/** A single choice that can be taken back: its first entry is the empty one. */
export function SelectInputLabel({ label = '', items = [], changeValue, container_style }: Props) {
  const [chosen, setChosen] = useState('');
  const choose = (value = '') => {
    setChosen(value);
    changeValue?.(value);
  };
  return (
    <SelectMenuLabel
      // The label floats above the field only while something is chosen.
      label={chosen && label}
      placeholder={label}
      items={[{ label, value: '' }, ...items].map((item) => ({ ...item, id: item.value }))}
      onChange={([item]) => choose(item?.value)}
      container_style={container_style}
    />
  );
}
