import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';

/** Holds something over the middle of a picture or video, which can be pressed beside it. */
export const MiddleLayer = ({ children }: { children: ReactNode }) => (
  <View style={styles.layer}>{children}</View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...GlobalStyles.xy_center, pointerEvents: 'box-none' },
});
