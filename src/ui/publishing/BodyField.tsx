import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

import { FieldCaption } from './FieldCaption';

interface Props extends TextInputProps {
  caption: string;
}

/** Room for the text of a publication. */
export const BodyField = ({ caption, ...input }: Props) => (
  <View>
    <FieldCaption>{caption}</FieldCaption>
    <TextInput
      accessibilityLabel={caption}
      autoCapitalize="none"
      placeholderTextColor={ThemeColors.grayDark7}
      {...input}
      multiline
      style={styles.input}
    />
  </View>
);

const styles = StyleSheet.create({
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    minHeight: 180,
    padding: 12,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 8,
    textAlignVertical: 'top',
    color: ThemeColors.grayDark2,
  },
});
