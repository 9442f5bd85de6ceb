/*
 * Supplies the state and the controls of a search that can be opened and closed. Two hooks produce
 * the same `TitleSearch` object: one keeps its text in a `Pages` object, the other in local state
 * with the open flag held by the caller. `OpenSearch` and `TitleSearchField` work with either, as
 * they touch nothing but that object. The parent has to read `enabled` to choose which of the two
 * to draw.
 */
import { useRef, useState } from 'react';
import { Keyboard, Platform, StyleSheet, Text, TextInput, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import type { Pages } from '../hooks/usePages';

/** The search of a board's pages, which takes the place of the board's title. */
export function useTitleSearch(pages: Pages) {
  const [enabled, setEnabled] = useState(false);
  // Passes 0 as a second argument, which typing in the field leaves out.
  const clear = () => pages.change('', 0);
  return {
    enabled,
    value: pages.search,
    change: (text: string) => pages.change(text),
    clear,
    open: () => setEnabled(true),
    // Closing also empties the text; otherwise the list would stay narrowed by a search that is no
    // longer on screen.
    close: () => {
      setEnabled(false);
      clear();
    },
  };
}

/**
 * Derived from the hook's return value, so a member added there must also be added to
 * `useOwnSearch`, or that one no longer compiles.
 */
export type TitleSearch = ReturnType<typeof useTitleSearch>;

/**
 * The search of a list that the server does not search: the screen looks for the text in what is
 * there. The store knows whether the user searches.
 */
export function useOwnSearch(enabled: boolean, enable: (enabled: boolean) => void): TitleSearch {
  // Only the text lives here and is lost when the component unmounts; `enabled` belongs to the
  // caller and changes through `enable`.
  const [value, change] = useState('');
  const clear = () => change('');
  return {
    enabled,
    value,
    change,
    clear,
    open: () => enable(true),
    close: () => {
      enable(false);
      clear();
    },
  };
}

interface Props {
  search: TitleSearch;
}

const look = { size: 20, color: ThemeColors.grayDark7 } as const;

export const OpenSearch = ({ search }: Props) => (
  <Tap label="Buscar" onPress={search.open} style={styles.button}>
    <FontAwesome name="search" {...look} />
  </Tap>
);

export function TitleSearchField({ search }: Props) {
  const input = useRef<TextInput>(null);
  // Follows the focus of the field, not the keyboard itself. It shows the button that dismisses
  // the keyboard, which is left out on the web.
  const [activeKeyboard, setActiveKeyboard] = useState(false);
  // Puts the focus back in the field after erasing, so the user can type a new text at once.
  const clear = () => {
    search.clear();
    input.current?.focus();
  };
  return (
    <>
      <FontAwesome name="search" size={16} color={ThemeColors.grayDark7} />
      <TextInput
        ref={input}
        autoFocus
        autoCorrect
        autoCapitalize="sentences"
        inputMode="search"
        returnKeyType="search"
        accessibilityLabel="Buscar"
        placeholder="Buscar..."
        placeholderTextColor={ThemeColors.grayDark7}
        value={search.value}
        onChangeText={search.change}
        onFocus={() => setActiveKeyboard(true)}
        onBlur={() => setActiveKeyboard(false)}
        style={styles.input}
      />
      <Tap label="Borrar" onPress={clear} style={styles.button}>
        <FontAwesome name="eraser" {...look} />
      </Tap>
      <Tap label="Cerrar búsqueda" onPress={search.close} style={styles.button}>
        <FontAwesome name="close" {...look} />
      </Tap>
      {activeKeyboard && Platform.OS !== 'web' && (
        <View style={styles.keyboard}>
          <Tap onPress={Keyboard.dismiss} style={styles.dismiss}>
            <Text style={styles.label}>{GLOBAL_STRS.CLOSE}</Text>
          </Tap>
        </View>
      )}
    </>
  );
}

/**
 * The dismiss button is taken out of the layout and placed 60 points down at the right edge, so
 * showing it doesn't squeeze the field.
 */
const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, width: 44, height: 44 },
  input: {
    ...GlobalStyles.input_line,
    paddingHorizontal: 10,
    // The field fills the bar, which shows the focus well enough.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  keyboard: { position: 'absolute', right: 0, top: 60 },
  dismiss: {
    ...GlobalStyles.xy_center,
    width: 80,
    height: 35,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: ThemeColors.grayDark7,
  },
  label: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
});
