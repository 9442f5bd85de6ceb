/*
 * Shows a button to call, one to write on WhatsApp, or both, depending on which numbers are given,
 * and draws nothing without any.
 */
import { StyleSheet, View } from 'react-native';

import { call, openWhatsapp } from '@/core/alerts';
import { PillButton } from '@/ui/base/PillButton';

/**
 * Undefined, null and an empty text all count as no number.
 */
interface Props {
  phone?: string | null;
  whatsapp?: string | null;
}

/** Leads to whoever looks after a resource. */
export const ContactButtons = ({ phone, whatsapp }: Props) =>
  phone || whatsapp ? (
    <View style={styles.row}>
      {phone && (
        <PillButton
          outlined
          icon="phone"
          label="LLAMAR"
          onPress={() => call(phone)}
          style={styles.button}
        />
      )}
      {whatsapp && (
        <PillButton
          outlined
          icon="whatsapp"
          label="WHATSAPP"
          onPress={() => openWhatsapp(whatsapp)}
          style={styles.button}
        />
      )}
    </View>
  ) : null;

/**
 * With flex: 1 two buttons share the width equally and a single one fills it; the side margin
 * belongs to the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginHorizontal: 10 },
  button: { flex: 1, marginHorizontal: 0 },
});
