/*
 * Draws a framed text input with the caller's buttons inside the frame and the main control beside
 * it. The caller owns the text and its changes, which pass through to Input with the other props;
 * only the focus is kept here, to colour the frame.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Input } from '../base/Input';

interface Props extends TextInputProps {
  /**
   * Required, because it is also the input's accessibility label.
   */
  placeholder: string;
  /** Buttons at the end of the field. */
  children: ReactNode;
  /** The main button, beside the field. */
  control: ReactNode;
}

/** Where a message is written and sent. */
export function MessageField(props: Props) {
  // `onFocus` and `style` are taken out to be combined with the field's own; the rest is spread
  // first, so that `multiline` cannot be switched off.
  const { placeholder, onFocus, style, children, control, ...input } = props;
  const [focused, setFocused] = useState(false);
  return (
    <View style={styles.bar}>
      <View style={[styles.field, focused && styles.focused]}>
        <Input
          {...input}
          multiline
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={ThemeColors.grayDark7}
          onFocus={(event) => {
            // The handler here replaces the caller's, so it has to call that one itself.
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={() => setFocused(false)}
          style={[styles.input, style]}
        />
        {children}
      </View>
      {control}
    </View>
  );
}

/**
 * An input of 48 and two borders of 1 make the frame's least height of 50. The input grows with
 * its lines up to 200, while `flex-end` keeps the buttons at the bottom.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 8 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 50,
    paddingLeft: 18,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: ThemeColors.outline,
    backgroundColor: ThemeColors.white,
  },
  focused: { borderColor: ThemeColors.accent },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    maxHeight: 200,
    paddingHorizontal: 0,
    paddingVertical: 14,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: ThemeColors.grayDark2,
  },
});
