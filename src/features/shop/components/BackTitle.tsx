/*
 * Draws the round back button of the store and the row that sets it beside a page's heading. The
 * button is exported by itself too, for places that want the way back without a title, such as
 * `StoreEntrance`.
 */
import { StyleSheet, View } from 'react-native';

import { navigateToBackOrHome } from '@/core/navigation';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import { Heading } from './texts';

/**
 * The button holds only an icon, so `label` gives it its name.
 */
export const BackButton = () => (
  <Tap label="Volver" onPress={navigateToBackOrHome} style={styles.button}>
    <FontAwesome name="angle-left" size={28} color={ThemeColors.white} />
  </Tap>
);

/** The name of a page of the store, with the way back. */
export const BackTitle = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <BackButton />
    <Heading>{title}</Heading>
  </View>
);

/**
 * A radius of 22 is half of 44, which makes the button a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: ThemeColors.green,
  },
});
