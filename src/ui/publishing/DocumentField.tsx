/*
 * Shows a form field that opens the document picker, and the tile that stands for a chosen
 * document. The picked file goes to the caller, and the tile appears when the caller passes a
 * document back. The tile is also used on its own by the field that takes pictures or PDFs.
 */
import { StyleSheet, Text, View } from 'react-native';

import { getExtUpper } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import type { LocalFile } from '@/platform/upload';

import { GlobalStyles } from '../base/GlobalStyles';

import { FileField } from './FileField';
import { usePick } from './usePick';

interface Props {
  label: string;
  /** Stands above a chosen document; by default the label. */
  caption?: string;
  change: string;
  icon?: 'upload' | 'paperclip';
  /** Which files the picker offers. */
  kind: 'pdf' | 'any';
  /**
   * Just the name is needed for display, so this can also be a document that is no local file;
   * null leaves the field without a tile.
   */
  document: { name: string } | null;
  onPick: (document: LocalFile) => void;
}

/** A chosen document: its kind and its name. */
export const DocumentTile = ({ name }: { name: string }) => (
  <View style={styles.document}>
    <View style={styles.tile}>
      <Text style={styles.extension}>{getExtUpper(name)}</Text>
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
  </View>
);

/**
 * The label, caption and change texts go on to the field untouched.
 */
export function DocumentField({ icon = 'paperclip', kind, document, onPick, ...texts }: Props) {
  // The same kind limits what the picker offers on each tap, so a new pick follows the current
  // prop.
  const pick = usePick(() => pickDocument(kind), onPick);
  return (
    <FileField {...texts} icon={icon} onPress={pick}>
      {document && <DocumentTile name={document.name} />}
    </FileField>
  );
}

const styles = StyleSheet.create({
  document: { alignItems: 'flex-start', gap: 6, paddingHorizontal: 12, paddingBottom: 12 },
  tile: {
    ...GlobalStyles.xy_center,
    width: 100,
    height: 100,
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
  extension: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_18,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark8,
  },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
