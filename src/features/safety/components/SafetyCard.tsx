/*
 * Wraps a BlockCard in the side and bottom margins of the safety pages and gives it a white icon,
 * a plus unless the caller names another.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { BlockCard } from '@/ui/cards/BlockCard';

/**
 * The three props take their types from BlockCard, so a change there reaches the callers of this
 * card at compile time.
 */
interface Props extends Pick<ComponentProps<typeof BlockCard>, 'title' | 'mark' | 'onPress'> {
  icon?: ComponentProps<typeof FontAwesome>['name'];
}

/** Leads from one of the safety pages to what it names. */
export const SafetyCard = ({ icon = 'plus', ...card }: Props) => (
  <View style={styles.row}>
    <BlockCard
      strong
      {...card}
      icon={<FontAwesome name={icon} size={30} color={ThemeColors.white} />}
    />
  </View>
);

const styles = StyleSheet.create({ row: { marginHorizontal: 15, marginBottom: 12 } });
