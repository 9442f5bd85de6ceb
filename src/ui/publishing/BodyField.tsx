import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

import { FieldCaption } from './FieldCaption';

interface Props extends TextInputProps {
  caption: string;
}

/** Room for the text of a publication; in a single line, for a short entry. */
export const BodyField = ({ caption, multiline = true, ...input }: Props) => (
  <View>
    <FieldCaption>{caption}</FieldCaption>
    <TextInput
      accessibilityLabel={caption}
      autoCapitalize="none"
      placeholderTextColor={ThemeColors.grayDark7}
      {...input}
      multiline={multiline}
      style={[styles.input, multiline && styles.room]}
    />
  </View>
);

const styles = StyleSheet.create({
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    minHeight: 48,
    padding: 12,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 8,
    color: ThemeColors.grayDark2,
  },
  room: { minHeight: 180, textAlignVertical: 'top' },
});
