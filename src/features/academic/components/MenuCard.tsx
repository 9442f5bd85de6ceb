/*
 * Draws a pressable row with a large white icon on a coloured block and a label beside it. It
 * holds no state: the parent gives the text, the icon and what a press does.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome5 } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  label?: string;
  /**
   * Must be a glyph name that FontAwesome5 knows.
   */
  icon?: string;
  onClick: () => void;
}

/** An entry of one of the platform's menus. */
export const MenuCard = ({ label = 'Laber by default', icon = 'star', onClick }: Props) => (
  <Tap onPress={onClick} style={styles.card}>
    <View style={styles.block}>
      <FontAwesome5 name={icon} size={40} color={ThemeColors.white} />
    </View>
    <Text style={styles.label}>{label}</Text>
  </Tap>
);

/**
 * `overflow: 'hidden'` clips the square icon block to the card's rounded corners; without it the
 * block's left corners would stick out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 15,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: ThemeColors.white,
  },
  block: {
    ...GlobalStyles.xy_center,
    width: 100,
    height: 100,
    backgroundColor: ThemeColors.green4,
  },
  label: {
    ...GlobalStyles.ff_roboto,
    flex: 1,
    padding: 15,
    fontSize: 17,
    fontWeight: '600',
    color: ThemeColors.accent,
  },
});
