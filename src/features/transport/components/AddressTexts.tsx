/*
 * Draws an address as its name with the description below it, filling the width that its
 * neighbours in a row leave free.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

import type { TransportAddress } from '../types';

/**
 * `Boolean` matters for an empty description: the bare string would land in the `View`, and React
 * Native accepts text only inside `Text`.
 */
export const AddressTexts = ({ address: { name, description } }: { address: TransportAddress }) => (
  <View style={styles.texts}>
    <Text style={styles.name}>{name}</Text>
    {Boolean(description) && <Text style={styles.description}>{description}</Text>}
  </View>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4, paddingVertical: 8 },
  name: { ...text, ...GlobalStyles.fz_16 },
  description: text,
});
