import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

/** Both arrows are halves of one sign; this brings either to its middle. */
const HALF_ARROW = 10;

interface Props {
  label: string;
  open: boolean;
  onPress: () => void;
}

/** Opens and closes a part of a form that takes much room. */
export const FoldButton = ({ label, open, onPress }: Props) => (
  <Tap state={{ expanded: open }} onPress={onPress} style={styles.button}>
    <Text style={styles.text}>{label}</Text>
    <FontAwesome
      name={open ? 'sort-up' : 'sort-down'}
      size={20}
      color={ThemeColors.green}
      style={{ marginTop: open ? HALF_ARROW : -HALF_ARROW }}
    />
  </Tap>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: ThemeColors.grayLight4,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, flex: 1, color: ThemeColors.grayDark2 },
});
