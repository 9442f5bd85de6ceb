/*
 * Shows one folder as a card that can be tapped, which hands the folder's id to `open`. The line
 * on inner folders appears only for a count above zero, while the line on circulars is there in
 * any case and reads 0 when the count is missing.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import type { MailshotFolder } from '../requests';

interface Props {
  folder: MailshotFolder;
  /** What the school calls one circular. */
  name_singular: string;
  open: (id: Id) => void;
}

/** A folder in a list, with what lies in it. */
export const FolderRow = ({ folder, name_singular, open }: Props) => (
  <Tap onPress={() => open(folder.id)} style={styles.card}>
    <View style={styles.icon}>
      <FontAwesome name="folder" size={40} color={ThemeColors.white} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.name}>{folder.name}</Text>
      {folder.count_folder > 0 && (
        <Text style={styles.text}>{`carpeta(s): ${folder.count_folder}`}</Text>
      )}
      <Text style={styles.text}>{`${name_singular}(s): ${folder.count_circulars ?? 0}`}</Text>
      <Text style={styles.more}>Ver más</Text>
    </View>
  </Tap>
);

/**
 * Kept outside the style sheet because `name` and `more` spread it as well. What follows the
 * spread wins, so `name` ends up with the size of `fz_14` and not that of `fz_12`.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 };

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.white_card,
    flexDirection: 'row',
    marginHorizontal: 15,
    marginBottom: 15,
  },
  icon: {
    ...GlobalStyles.xy_center,
    ...GlobalStyles.brl_10,
    width: '30%',
    backgroundColor: ThemeColors.green,
  },
  texts: { flex: 1, gap: 4, padding: 12 },
  name: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, color: ThemeColors.grayDark2 },
  text,
  more: { ...text, ...GlobalStyles.text_right, color: ThemeColors.accent },
});
