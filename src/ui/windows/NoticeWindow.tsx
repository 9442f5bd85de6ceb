/*
 * Draws a modal card with an optional icon, title, extra control and row of buttons around one
 * text. It holds no state: the caller decides through `visible` when it shows, and every press or
 * request to close is only handed on. A button therefore closes the notice only if its handler
 * makes the caller change `visible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import type { DialogButton } from '@/platform/question';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { PillButton } from '../base/PillButton';

import { ScreenModal } from './ScreenModal';

interface Props {
  visible: boolean;
  icon?: 'exclamation-circle' | 'warning' | 'check' | 'check-circle' | 'user-times';
  iconSize?: number;
  iconColor?: string;
  /**
   * With no title, or an empty one, the text becomes the modal's label. The title line is then
   * left out by way of `Boolean`, so that no bare empty string lands in a `View`, where React
   * Native wants text inside `Text`.
   */
  title?: string;
  text: string;
  /**
   * The text of a button is also its React key, so the buttons of one notice need different texts.
   * An empty list draws no row.
   */
  buttons?: DialogButton[];
  /** For the back button too; without it only the buttons close the notice. */
  onClose?: () => void;
  /** A control of another kind, under the text. */
  children?: ReactNode;
}

/**
 * Stands in for a missing `onClose` and for a button without `onPress`, so both can be handed on
 * without a check.
 */
const nothing = () => {};

/** A short notice or question over the page, in a card of its own. */
export const NoticeWindow = ({
  visible,
  icon,
  iconSize = 70,
  iconColor = ThemeColors.green,
  title,
  text,
  buttons = [],
  onClose = nothing,
  children,
}: Props) => (
  <ScreenModal
    everywhere
    transparent
    label={title || text}
    visible={visible}
    animationType="fade"
    onRequestClose={onClose}
  >
    <View style={styles.backdrop}>
      <View accessibilityRole="alert" style={styles.card}>
        {icon && <FontAwesome name={icon} size={iconSize} color={iconColor} />}
        {Boolean(title) && <Text style={[styles.text, GlobalStyles.fw_bold]}>{title}</Text>}
        <Text style={styles.text}>{text}</Text>
        {children}
        {buttons.length > 0 && (
          <View style={styles.buttons}>
            {buttons.map(({ text: label, onPress = nothing }) => (
              <PillButton key={label} label={label} onPress={onPress} style={styles.button} />
            ))}
          </View>
        )}
      </View>
    </View>
  </ScreenModal>
);

/**
 * The card centres what it holds, so the button row needs `stretch` to take the full width; `flex:
 * 1` then divides that width evenly among the buttons.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: 25,
    backgroundColor: ThemeColors.black80,
  },
  card: {
    alignItems: 'center',
    gap: 15,
    padding: 20,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
  buttons: { flexDirection: 'row', gap: 10, alignSelf: 'stretch' },
  button: { flex: 1, marginHorizontal: 0 },
});
