import NativeSlider from '@react-native-community/slider';
import { useState } from 'react';

export interface SliderProps {
  label: string;
  /** Where it stands at first; from then on the user moves it. */
  start: number;
  /** It goes up to here from 0, in whole numbers. */
  end: number;
  /** The colour of the thumb; the track is left to what lies behind it. */
  color: string;
  onChange: (value: number) => void;
}

export function Slider({ label, start, end, color, onChange }: SliderProps) {
  // A value that follows the finger would hold it back.
  const [value] = useState(start);
  return (
    <NativeSlider
      accessibilityLabel={label}
      value={value}
      maximumValue={end}
      step={1}
      tapToSeek
      thumbTintColor={color}
      minimumTrackTintColor="transparent"
      maximumTrackTintColor="transparent"
      onValueChange={onChange}
      style={{ height: 44 }}
    />
  );
}
