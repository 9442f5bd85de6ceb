/*
 * Puts a search field over a line with the number of chosen entries and a control to clear. Both
 * the text and the count belong to the parent: typing and clearing are only reported, and nothing
 * changes here until new props come. The message for an empty result is a separate component,
 * which the parent places itself.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { SearchBar } from '../frame/SearchBar';

interface Props {
  /** What is searched, for a screen reader. */
  label: string;
  /**
   * The field is controlled: if `onSearch` does not lead to a new value here, what was typed does
   * not stay.
   */
  search: string;
  onSearch: (text: string) => void;
  /** How many are chosen. */
  count: number;
  onClear: () => void;
}

/** Stands above the list of a picker: the search, and what has been chosen so far. */
export const PickerSearch = ({ label, search, onSearch, count, onClear }: Props) => (
  <View style={styles.top}>
    <SearchBar label={label} value={search} onChangeText={onSearch} />
    <View style={styles.summary}>
      <Text style={styles.text}>Seleccionados({count})</Text>
      <Tap onPress={onClear} style={styles.clear}>
        <Text style={[styles.text, styles.link]}>Limpiar</Text>
      </Tap>
    </View>
  </View>
);

/**
 * Does not look at any list; whoever renders it has already found that there is nothing to show.
 */
export const NobodyFound = () => (
  <Text style={[styles.text, styles.empty]}>No hay destinatarios disponibles</Text>
);

/**
 * `link` follows `text` in the style array, so its colour wins. `minHeight` gives the small word
 * "Limpiar" an area that a finger can hit.
 */
const styles = StyleSheet.create({
  top: { paddingTop: 15, paddingHorizontal: 15 },
  summary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  link: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  clear: { minHeight: 44, justifyContent: 'center' },
  empty: { ...GlobalStyles.text_center, marginVertical: 30 },
});
