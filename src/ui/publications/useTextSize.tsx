/*
 * Keeps a number of extra points for the text and builds the two buttons that change it by one.
 * The caller adds the number to its own font sizes and places the buttons where it wants them.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

const MOST = 10;

/** How much larger the user wants the text, in points, and the buttons that change it. */
export function useTextSize(start = 0) {
  const [extra, setExtra] = useState(start);
  // Works on the latest value, so quick taps add up. The result is held between 0 and MOST: at 10
  // another step up stays 10, at 0 a step down stays 0.
  const step = (change: number) => () =>
    setExtra((now) => Math.max(0, Math.min(MOST, now + change)));
  const textSizeButtons = (
    <View style={GlobalStyles.fd_row}>
      <Tap label="Reducir texto" onPress={step(-1)} style={styles.button}>
        <Text style={styles.text}>A-</Text>
      </Tap>
      <Tap label="Ampliar texto" onPress={step(1)} style={styles.button}>
        <Text style={styles.text}>A+</Text>
      </Tap>
    </View>
  );
  return { extra, textSizeButtons };
}

const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, width: 44, height: 50 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark7,
  },
});
