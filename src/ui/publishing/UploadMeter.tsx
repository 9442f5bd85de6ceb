/*
 * Shows the progress of an upload as text above a bar, and gives assistive technology the same
 * number as one progress element. `FormPage` mounts it only while the form is being sent and a
 * percentage is known.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

/**
 * The number is neither rounded nor limited here: 42.5 reads "42.5 %" and fills 42.5% of the bar.
 */
interface Props {
  /** The part that is done, from 0 to 100. */
  percent: number;
}

/** Shows how far an upload is. */
export const UploadMeter = ({ percent }: Props) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel="Subiendo"
    accessibilityValue={{ min: 0, max: 100, now: percent }}
    style={styles.meter}
  >
    <Text style={styles.text}>Subiendo… {percent} %</Text>
    <View style={styles.whole}>
      <View style={[styles.done, { width: `${percent}%` }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  meter: { gap: 6, paddingVertical: 10, paddingHorizontal: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  whole: {
    height: 6,
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: ThemeColors.grayLight1,
  },
  done: { height: '100%', backgroundColor: ThemeColors.accent },
});
