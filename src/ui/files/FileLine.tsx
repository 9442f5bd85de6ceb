/*
 * Draws one pressable line with an icon and a file's name, and leaves the meaning of a press and a
 * long press to the caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props {
  icon: ComponentProps<typeof FontAwesome>['name'];
  text: string;
  /**
   * Colours the icon and the text alike.
   */
  color: string;
  onPress: () => void;
  onLongPress?: () => void;
}

/** An attachment that is shown by its name alone. */
export const FileLine = ({ icon, text, color, onPress, onLongPress }: Props) => (
  <Tap onPress={onPress} onLongPress={onLongPress} style={styles.line}>
    <FontAwesome name={icon} size={22} color={color} />
    <Text style={[styles.text, { color }]}>{text}</Text>
  </Tap>
);

/**
 * The text may shrink, so a long name wraps beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, flexShrink: 1 },
});
