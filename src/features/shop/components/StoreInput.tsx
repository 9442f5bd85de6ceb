/*
 * Draws a text field with a line under it and its name either above it or inside it. The field
 * holds its own text and only reports changes, so a form can use it without keeping any state for
 * it.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';

interface Props {
  label: string;
  /** Marks a field that a real store would insist on. */
  marked?: boolean;
  /**
   * The type is taken from the icon component itself, so only names that it knows will compile.
   */
  icon?: ComponentProps<typeof FontAwesome>['name'];
  masked?: boolean;
  /** Its name stands in the empty field, not above it. */
  inside?: boolean;
  /**
   * Called with the full text after each change, not with the single character.
   */
  onChange?: (text: string) => void;
}

/** A line of a store form; what nobody asks for stays in the field. */
export function StoreInput({
  label,
  marked = false,
  icon,
  masked = false,
  inside = false,
  onChange,
}: Props) {
  // Starts empty, and no prop can set it; to clear the field from outside, it has to be mounted
  // anew.
  const [text, setText] = useState('');
  const change = (typed: string) => {
    setText(typed);
    onChange?.(typed);
  };
  // The star belongs to the caption, so `marked` shows only when the name stands above. The
  // accessibility label is set in both cases, since a placeholder disappears once something is
  // typed.
  return (
    <View>
      {!inside && (
        <Text style={styles.label}>
          {label}
          {marked && <Text style={{ color: ThemeColors.accent }}> *</Text>}
        </Text>
      )}
      <View style={styles.line}>
        <TextInput
          accessibilityLabel={label}
          placeholder={inside ? label : undefined}
          placeholderTextColor={ThemeColors.grayDark7}
          value={text}
          onChangeText={change}
          secureTextEntry={masked}
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.input}
        />
        {icon && <FontAwesome name={icon} size={18} color={ThemeColors.outline} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: ThemeColors.outline,
  },
  input: GlobalStyles.input_line,
});
