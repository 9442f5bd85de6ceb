/*
 * Shows a file as a card with an icon, a caption and its description, and cannot be pressed when
 * there is no file. The icon follows the server's extension field, whereas the caption takes the
 * extension from the file's path, so each can be present without the other.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { getExtUpper } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import type { ContentItem } from '../requests';

/**
 * Keys are lower case and without a dot, and are matched exactly: "pdf" finds its icon, while
 * "PDF" or "png" falls back to the plain "file-o".
 */
const icons: Record<string, ComponentProps<typeof FontAwesome>['name']> = {
  pdf: 'file-pdf-o',
  mp4: 'file-video-o',
  jpg: 'file-picture-o',
  zip: 'file-zip-o',
  docx: 'file-word-o',
  csv: 'file-excel-o',
};

interface Props {
  content: ContentItem;
  onPress: () => void;
}

/** Opens a file of the library. */
export const FileCard = ({ content: { file, extension, description }, onPress }: Props) => (
  <Tap disabled={!file} onPress={onPress} style={styles.card}>
    {Boolean(extension) && (
      <FontAwesome name={icons[extension!] ?? 'file-o'} size={80} color={ThemeColors.green} />
    )}
    {Boolean(file) && <Text style={styles.caption}>{`Abrir archivo ${getExtUpper(file!)}`}</Text>}
    <Text style={styles.text}>{description}</Text>
  </Tap>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, alignItems: 'center', gap: 12, padding: 20 },
  caption: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  text: { ...text, alignSelf: 'stretch' },
});
