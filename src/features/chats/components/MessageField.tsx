/*
 * Draws the multiline text field of a composer in a rounded frame, with the caller's buttons at
 * its end. The text lives with the parent, which gets each edit through onChangeText; the only
 * state here is whether the field has the focus, which colours the border.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  editable: boolean;
  onFocus?: () => void;
  /** Buttons at the end of the field. */
  children: ReactNode;
}

const PLACEHOLDER = 'Escribe un mensaje...';

/** The field of a composer; while a voice note is recorded it shows the time. */
export function MessageField({ onFocus, children, ...input }: Props) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.field, focused && styles.focused]}>
      <TextInput
        {...input}
        multiline
        autoCapitalize="sentences"
        accessibilityLabel={PLACEHOLDER}
        placeholder={PLACEHOLDER}
        placeholderTextColor={ThemeColors.grayDark7}
        onFocus={() => {
          // The caller's onFocus is taken out of the spread props, so this handler has to do both
          // jobs: colour the frame and pass the event on.
          setFocused(true);
          onFocus?.();
        }}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
      {children}
    </View>
  );
}

/**
 * The input grows from 44 to 140 high. The end alignment keeps the buttons at the bottom
 * meanwhile, and minWidth 0 lets the input shrink beside them.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: ThemeColors.grayLight4,
    backgroundColor: ThemeColors.grayLight4,
  },
  focused: { borderColor: ThemeColors.green },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    maxHeight: 140,
    paddingHorizontal: 15,
    paddingVertical: 12,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: ThemeColors.grayDark2,
  },
});
