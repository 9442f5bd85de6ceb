import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Input } from '../base/Input';

interface Props {
  label?: string;
  /** The text to begin with; the field keeps its own from then on. */
  value?: string;
  changeValue?: (text: string) => void;
  container_style?: StyleProp<ViewStyle>;
  multiline?: boolean;
  placeholder?: string;
}

/** A text field whose label floats above it once there is text. */
export function TextInputLabel({
  label = '',
  value = '',
  changeValue,
  container_style,
  multiline = false,
  placeholder = label,
}: Props) {
  const [text, setText] = useState(value);
  const change = (typed: string) => {
    setText(typed);
    changeValue?.(typed);
  };
  return (
    <View style={container_style}>
      {/* A screen reader has it from the field itself. */}
      <Text aria-hidden style={styles.label}>
        {(text && label) || ' '}
      </Text>
      <Input
        value={text}
        onChangeText={change}
        placeholder={placeholder}
        placeholderTextColor={ThemeColors.grayDark7}
        accessibilityLabel={label || placeholder}
        autoCapitalize="none"
        multiline={multiline}
        style={[styles.input, multiline && styles.lines]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.green },
  input: { ...GlobalStyles.input_textarea, ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 },
  // A single line stands in the middle of its field.
  lines: { paddingVertical: 12, textAlignVertical: 'top' },
});
