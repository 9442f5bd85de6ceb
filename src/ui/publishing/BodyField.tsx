import { StyleSheet, Text, type TextInputProps, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Input } from '../base/Input';

import { FieldCaption } from './FieldCaption';

interface Props extends TextInputProps {
  caption: string;
  /** For a few sentences. */
  short?: boolean;
  /** Shows how much of the longest possible text is written. */
  counted?: boolean;
}

/** Room for the text of a publication; in a single line, for a short entry. */
export const BodyField = ({
  caption,
  multiline = true,
  short = false,
  counted = false,
  ...input
}: Props) => (
  <View>
    <FieldCaption>{caption}</FieldCaption>
    <Input
      accessibilityLabel={caption}
      autoCapitalize="none"
      placeholderTextColor={ThemeColors.grayDark7}
      {...input}
      multiline={multiline}
      style={[styles.input, multiline && (short ? styles.sentences : styles.room)]}
    />
    {counted && (
      <Text style={styles.count}>
        {input.value?.length ?? 0}/{input.maxLength}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.outlined,
    minHeight: 48,
    padding: 12,
    color: ThemeColors.grayDark2,
  },
  sentences: { minHeight: 80, textAlignVertical: 'top' },
  room: { minHeight: 180, textAlignVertical: 'top' },
  count: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_11,
    ...GlobalStyles.text_right,
    marginTop: 4,
    color: ThemeColors.grayDark7,
  },
});
