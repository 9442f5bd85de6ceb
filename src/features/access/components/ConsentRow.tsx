/*
 * Draws a consent as two separate tap targets: the box changes the answer, the text opens the
 * document. It keeps no state of its own, so the box only changes once the parent passes a new
 * checked.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { TickIcon } from '@/ui/fields/TickRow';

interface Props {
  /**
   * Also the spoken label of the box, which itself holds nothing but an icon.
   */
  text: string;
  checked: boolean;
  /**
   * Receives the value that the box should take, which is the opposite of the present one.
   */
  onChange: (checked: boolean) => void;
  /** Opens the document that the user agrees to. */
  onRead: () => void;
  /** The page behind is white, not a picture. */
  onWhite?: boolean;
}

export const ConsentRow = ({ text, checked, onChange, onRead, onWhite = false }: Props) => (
  <View style={styles.row}>
    <Tap
      label={text}
      role="checkbox"
      state={{ checked }}
      onPress={() => onChange(!checked)}
      style={[styles.box, onWhite && styles.boxOnWhite]}
    >
      {onWhite ? (
        <TickIcon checked={checked} />
      ) : (
        <FontAwesome
          name={checked ? 'check-square' : 'square'}
          size={20}
          color={ThemeColors.white}
        />
      )}
    </Tap>
    <Tap role="link" onPress={onRead} style={styles.link}>
      <Text style={[styles.text, onWhite && GlobalStyles.color_gdark2]}>{text}</Text>
    </Tap>
  </View>
);

/**
 * Box and link are both 44 high, to be easy to hit. On white the box narrows to 30, but keeps that
 * height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { ...GlobalStyles.xy_center, width: 44, height: 44 },
  /** In line with the fields and the other boxes of a form. */
  boxOnWhite: { width: 30, alignItems: 'flex-start' },
  link: { flex: 1, justifyContent: 'center', minHeight: 44 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
});
