/*
 * Draws one form as a row that can be pressed and shows that it is being opened. The parent
 * decides what opening means; the row waits for the promise it returns.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';

import type { FormItem } from '../requests';

interface Props {
  item: FormItem;
  open: (id: FormItem['id']) => Promise<void>;
}

/** A form in the list. */
export const FormRow = memo(function FormRow({ item, open }: Props) {
  // The row is busy until the promise from open settles, so open has to resolve only when its work
  // is over. Each row has its own state, so the others keep their button.
  const [opening, press] = useBusy(() => open(item.id));
  return (
    <Tap state={{ busy: opening }} onPress={press} style={styles.row}>
      <Text style={styles.title}>{item.title}</Text>
      {opening ? <Spinner style={styles.end} /> : <Text style={styles.button}>Realizar</Text>}
    </Tap>
  );
});

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14 };

/**
 * The spinner gets a fixed width so that it fills a place of its own beside the flexible title.
 */
const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.list_row,
    gap: 15,
    minHeight: 60,
    marginHorizontal: 15,
    paddingVertical: 10,
  },
  title: { ...text, flex: 1, color: ThemeColors.grayDark2 },
  end: { width: 70 },
  button: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
