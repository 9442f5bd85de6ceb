/*
 * Draws the frame that request lists share: the type at the top right, below it whatever the
 * caller passes in, and one tap target around it all.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import { requestStyles } from './requestStyles';

interface Props {
  /** The type of what is asked for. */
  type?: string;
  /** Of its frame. */
  color?: string;
  /**
   * Runs for a tap anywhere on the card.
   */
  onPress: () => void;
  children: ReactNode;
}

/** A request as the lists show it. */
export const RequestCard = ({ type, color = ThemeColors.grayLight2, onPress, children }: Props) => (
  <Tap onPress={onPress} style={[styles.card, { borderColor: color }]}>
    <Text style={[requestStyles.caption, GlobalStyles.text_right]}>{type}</Text>
    {children}
  </Tap>
);

/**
 * A thin rule for callers to place between the children of a card.
 */
export const CardLine = () => <View style={GlobalStyles.hr_xs} />;

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginHorizontal: 15,
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
});
