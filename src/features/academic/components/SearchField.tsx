/*
 * Draws a rounded text field with a glyph at its end: a magnifier while it is empty, a button that
 * clears it once it has text. The text is held by the parent, which gets each change through
 * `onChange` and does the searching itself.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  placeholder: string;
  /**
   * The parent must feed back what `onChange` reports, or the field falls back to the old text.
   */
  text: string;
  /**
   * Runs on each keystroke without delay, and with an empty text when the clear button is pressed.
   */
  onChange: (text: string) => void;
}

/** Searches while the user types. */
export const SearchField = ({ placeholder, text, onChange }: Props) => (
  <View style={styles.box}>
    <TextInput
      value={text}
      onChangeText={onChange}
      placeholder={placeholder}
      placeholderTextColor={ThemeColors.grayDark7}
      accessibilityLabel={placeholder}
      autoCapitalize="none"
      autoCorrect={false}
      style={styles.input}
    />
    {text ? (
      <Tap label="Borrar búsqueda" onPress={() => onChange('')} style={styles.glyph}>
        <FontAwesome name="close" size={16} color={ThemeColors.grayDark7} />
      </Tap>
    ) : (
      <View style={styles.glyph}>
        <FontAwesome name="search" size={16} color={ThemeColors.grayDark7} />
      </View>
    )}
  </View>
);

/**
 * `glyph` has one size for both the magnifier and the button, so the input keeps its width when
 * they change places.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: ThemeColors.outline,
    backgroundColor: ThemeColors.white,
  },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    minWidth: 0,
    height: 42,
    paddingVertical: 0,
    paddingLeft: 18,
    borderRadius: 22,
    color: ThemeColors.grayDark2,
  },
  glyph: { ...GlobalStyles.xy_center, width: 44, height: 42 },
});
