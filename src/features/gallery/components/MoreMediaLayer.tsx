import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';

/** Covers the last photo or video while the next ones come; the way back stays free. */
export const MoreMediaLayer = () => (
  <View style={styles.layer}>
    <Spinner color={ThemeColors.black} />
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    ...GlobalStyles.xy_center,
    backgroundColor: ThemeColors.white50,
  },
});
