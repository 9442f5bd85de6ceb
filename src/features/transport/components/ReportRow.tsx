import { StyleSheet, Text, View } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import type { Outcome } from '@/core/server/request';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';
import { FactLine } from '@/ui/cards/FactLine';
import { useBusy } from '@/ui/hooks/useBusy';
import { MenuTools } from '@/ui/menu/MenuTools';

interface Props {
  /** What the parent wrote. */
  text?: string;
  facts: Record<string, string | undefined>;
  received?: boolean;
  /** Missing while the server has not told whose it is. */
  remove?: () => Promise<Outcome<unknown>>;
  /** The title of the messages about it, and what they say. */
  messages: [title: string, deleted: string, failed: string];
}

/** A notice or a note that a parent has given to the staff of a route. */
export function ReportRow({ text, facts, received, remove, messages }: Props) {
  const [title, deleted, failed] = messages;
  const [deleting, start] = useBusy(async () => {
    if (remove && succeeded(await remove(), title, failed)) showAlert(title, deleted);
  });
  return (
    <View style={styles.row}>
      <View style={styles.facts}>
        <Text style={styles.text}>{text}</Text>
        {Object.entries(facts).map(([label, value]) => (
          <FactLine key={label} label={label} value={value} />
        ))}
        {received !== undefined && (
          <FactLine strong label="Recibido" value={received ? 'SI' : 'NO'} />
        )}
      </View>
      {deleting ? (
        <Spinner style={styles.wait} />
      ) : (
        remove && <MenuTools items={[{ title: 'Eliminar', onPress: start }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, marginHorizontal: 15 },
  facts: { flex: 1, gap: 4, paddingVertical: 12 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_18, color: ThemeColors.grayDark2 },
  wait: { width: 44 },
});
