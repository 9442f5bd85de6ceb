/*
 * Provides a controlled search field with a magnifier drawn over it, and a variant bound to the
 * search state of a paged list. `PagesSearch` feeds `pages.search` in as the value and sends each
 * edit to `pages.change`, so the text lives with the pages.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import type { Pages } from '../hooks/usePages';

interface Props {
  /** What a screen reader says. */
  label: string;
  placeholder?: string;
  value: string;
  /**
   * Receives the whole text after an edit; the caller must hand it back as `value`, or the field
   * won't keep it.
   */
  onChangeText: (text: string) => void;
}

/** A round field that searches while the user types. */
export const SearchBar = ({ label, ...input }: Props) => (
  <View style={GlobalStyles.y_center}>
    <TextInput
      {...input}
      accessibilityLabel={label}
      placeholderTextColor={ThemeColors.grayDark8}
      autoCapitalize="none"
      autoCorrect={false}
      inputMode="search"
      returnKeyType="search"
      style={styles.input}
    />
    <FontAwesome name="search" size={16} color={ThemeColors.grayDark7} style={styles.icon} />
  </View>
);

interface PagesSearchProps extends Pick<Props, 'label' | 'placeholder'> {
  pages: Pick<Pages, 'search' | 'change'>;
}

/** Searches the pages of a list. */
export const PagesSearch = ({ pages, ...texts }: PagesSearchProps) => (
  <SearchBar {...texts} value={pages.search} onChangeText={(text) => pages.change(text)} />
);

/**
 * The icon spans 15 to 31 points from the left, so the padding of 42 keeps the text clear of it.
 * Without `pointerEvents: 'none'` a tap on the icon would not reach the field.
 */
const styles = StyleSheet.create({
  icon: { position: 'absolute', left: 15, pointerEvents: 'none' },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    height: 40,
    paddingVertical: 0,
    paddingLeft: 42,
    paddingRight: 15,
    borderRadius: 20,
    backgroundColor: ThemeColors.grayLight4,
    color: ThemeColors.grayDark2,
  },
});
