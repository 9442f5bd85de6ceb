/*
 * Offers buttons to call the coffee shop or to write to it on WhatsApp, depending on which numbers
 * the menu carries. A single button fills the row, and two share it equally.
 */
import { StyleSheet, View } from 'react-native';

import { call, openWhatsapp } from '@/core/alerts';
import { PillButton } from '@/ui/base/PillButton';

import type { OpenCoffeeshop } from '../slice';

const WHATSAPP_GREEN = '#3FC350';

/** How to reach the coffee shop by phone. */
export function ContactRow({ menu: { phone, whatsapp, msg_whatsapp } }: { menu: OpenCoffeeshop }) {
  // An empty number counts as none; without either, no empty row is left on the page.
  if (!phone && !whatsapp) return null;
  return (
    <View style={styles.row}>
      {phone && (
        <PillButton label="Llamar" icon="phone" onPress={() => call(phone)} style={styles.button} />
      )}
      {whatsapp && (
        <PillButton
          label="Whatsapp"
          icon="whatsapp"
          color={WHATSAPP_GREEN}
          onPress={() => openWhatsapp(whatsapp, msg_whatsapp ?? '')}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, marginHorizontal: 0 },
});
