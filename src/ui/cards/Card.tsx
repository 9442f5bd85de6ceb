/*
 * Gives screens a white card and the labelled lines to fill it with. The two are independent: Card
 * accepts any children, and CardText can stand outside a Card.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface CardProps {
  /**
   * Without it the card has the role "none", so that screen readers do not announce a button that
   * does nothing.
   */
  handleClick?: () => void;
  /**
   * Renamed to own inside Card, since the name would otherwise hide the style sheet below; it
   * comes last and so wins over the card's style.
   */
  styles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white block with round corners. */
export const Card = ({ handleClick, styles: own, children }: CardProps) => (
  <Tap role={handleClick ? 'button' : 'none'} onPress={handleClick} style={[styles.card, own]}>
    {children}
  </Tap>
);

interface CardTextProps {
  label: string;
  value?: string | number;
  noBorder?: boolean;
  noBottom?: boolean;
  /**
   * Comes after valueGreen in the style list, so a colour given here replaces the green.
   */
  customStyles?: StyleProp<TextStyle>;
  valueGreen?: boolean;
}

/** A value under its label, as a line of a card. */
export const CardText = ({
  label,
  value,
  noBorder = false,
  noBottom = false,
  customStyles,
  valueGreen = false,
}: CardTextProps) => (
  <View style={[styles.line, noBorder && styles.noBorder, noBottom && styles.noBottom]}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, valueGreen && { color: ThemeColors.accent }, customStyles]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, padding: 20, borderRadius: 10, backgroundColor: ThemeColors.white },
  line: {
    marginBottom: 15,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: ThemeColors.grayLight7,
  },
  noBorder: { borderBottomWidth: 0 },
  noBottom: { marginBottom: 0, paddingBottom: 0 },
  label: { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark7 },
  value: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.text_center,
    fontSize: 16,
    fontWeight: '600',
    color: ThemeColors.grayDark2,
  },
});
