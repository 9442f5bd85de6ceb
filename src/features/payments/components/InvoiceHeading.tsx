/*
 * Shows a bill's id, state and title, and adds a line while the outcome of a payment is awaited.
 * The card and the row both use it, so a change here shows in both.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';

import { type Invoice, stateOf } from '../invoice';
import { useIsAwaited } from '../useAwaited';

/** Which bill it is, and how it stands. */
export function InvoiceHeading({ invoice }: { invoice: Invoice }) {
  // A bill can come without a state; then the name stays empty and the square turns grey.
  const state = stateOf(invoice);
  const isAwaited = useIsAwaited(invoice);
  return (
    <View style={styles.heading}>
      <View style={styles.line}>
        <Text style={[styles.text, styles.id]}>{`ID ${invoice.id}`}</Text>
        <Text style={[styles.text, styles.state]}>{state?.name}</Text>
        <FontAwesome name="square" size={16} color={state?.color ?? ThemeColors.grayLight7} />
      </View>
      <Text style={styles.title}>{invoice.title}</Text>
      {isAwaited && <Text style={styles.text}>Aún no sabemos cómo terminó tu pago.</Text>}
    </View>
  );
}

/**
 * The id takes the free room and keeps its width, so a long state name has to give way instead.
 */
const styles = StyleSheet.create({
  heading: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark8 },
  id: { flexGrow: 1, flexShrink: 0 },
  state: { ...GlobalStyles.text_right, flexShrink: 1 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
