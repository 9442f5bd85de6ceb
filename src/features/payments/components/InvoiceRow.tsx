/*
 * Shows a bill in short for a list: its heading, its description and its value, with the whole row
 * open to a tap.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import type { Invoice } from '../invoice';

import { InvoiceHeading } from './InvoiceHeading';

interface Props {
  invoice: Invoice;
  /**
   * Gets the bill as an argument, so one function can serve every row.
   */
  open: (invoice: Invoice) => void;
}

/**
 * `memo` skips the drawing while both props are the same references. A caller that makes a new
 * `open` on each render would undo that.
 */
export const InvoiceRow = memo(function InvoiceRow({ invoice, open }: Props) {
  return (
    <Tap onPress={() => open(invoice)} style={styles.row}>
      <InvoiceHeading invoice={invoice} />
      <View style={styles.facts}>
        <Text numberOfLines={3} style={[styles.text, GlobalStyles.container]}>
          {invoice.description}
        </Text>
        <View style={GlobalStyles.container}>
          <Text style={styles.text}>Valor:</Text>
          <Text style={styles.value}>{`$ ${invoice.value ?? ''}`}</Text>
        </View>
      </View>
    </Tap>
  );
});

/**
 * Shared by the description and the value, which then overrides its size and colour.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  row: { ...GlobalStyles.hr_xs, gap: 8, marginHorizontal: 15, paddingVertical: 14 },
  // A stretched text would show the lines that it cuts off.
  facts: { flexDirection: 'row', alignItems: 'flex-start', gap: 15 },
  text,
  value: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
