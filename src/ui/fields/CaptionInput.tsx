/*
 * Draws a captioned text field with room for a control at its end. The caption, trimmed, also
 * names the field for a screen reader. The caller's props are spread after the defaults, so they
 * can replace that name or the capitalization, but `style` comes later still and a caller's style
 * has no effect.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextInputProps, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Input } from '../base/Input';

interface Props extends TextInputProps {
  caption: string;
  /** A control at the end of the line. */
  right?: ReactNode;
}

/** A text field for names, addresses and passwords, with its caption above. */
export const CaptionInput = ({ caption, right, ...input }: Props) => (
  <View style={GlobalStyles.input_group}>
    <Text style={styles.caption}>{caption}</Text>
    <View style={styles.line}>
      <Input
        accessibilityLabel={caption.trim()}
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={ThemeColors.grayDark7}
        {...input}
        style={styles.input}
      />
      {right}
    </View>
  </View>
);

/**
 * `flex` with a `minWidth` of 0 lets the input shrink, so that long text doesn't push out the
 * control beside it.
 */
const styles = StyleSheet.create({
  caption: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  line: { ...GlobalStyles.container_input, flexDirection: 'row', alignItems: 'center' },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    minWidth: 0,
    height: 39,
    paddingVertical: 0,
    color: ThemeColors.grayDark2,
  },
});
