/*
 * Draws a strip of hues with a slider and reports the chosen one as a hex colour. Strip and slider
 * both go through `withHue`, so they show the same shade.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Slider } from '@/platform/Slider';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import { hexOf, hslOf } from '../colors';

interface Props {
  color: string;
  onChange: (color: string) => void;
}

/**
 * Twenty hues from 0 to 342; a step at 360 would repeat the first.
 */
const STEPS = Array.from({ length: 20 }, (_, step) => step * 18);
/** Lends its shade to colours that have no hue. */
const PLAIN = { hue: 0, saturation: 0.4, lightness: 0.6 };

/** Chooses the hue of a colour; its shade stays. */
export function ColorField({ color, onChange }: Props) {
  // Read once, at mount. `hexOf` rounds to whole bytes, so taking the shade anew from every
  // reported colour could let it drift.
  const [first] = useState(() => hslOf(color) ?? PLAIN);
  // With the shade of `PLAIN`, hue 120 gives "#70c270".
  const withHue = (hue: number) => hexOf({ ...first, hue });
  return (
    <View>
      <FieldCaption>Color</FieldCaption>
      <View style={styles.steps}>
        {STEPS.map((hue) => (
          <View key={hue} style={[styles.step, { backgroundColor: withHue(hue) }]} />
        ))}
      </View>
      <Slider
        label="Color"
        start={Math.round(first.hue)}
        end={359}
        color={color}
        onChange={(hue) => onChange(withHue(hue))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  steps: {
    position: 'absolute',
    bottom: 16,
    left: 0,
    right: 0,
    flexDirection: 'row',
    height: 12,
    overflow: 'hidden',
    borderRadius: 6,
  },
  step: { flex: 1 },
});
