/*
 * Lets the user write a comment in a growing text field and publish it with a link below. The text
 * belongs to the caller: each change goes out through onChangeText and comes back as `value`,
 * while the field itself remembers just whether it has the focus. Emptying the text after
 * publishing is up to onPublish or its owner.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';

import { CommentLink } from './CommentLink';

interface Props {
  /**
   * Handed to the TextInput, so that a parent can call focus() on it.
   */
  ref?: Ref<TextInput>;
  value: string;
  onChangeText: (text: string) => void;
  onPublish: () => Promise<void>;
  /** With a limit, what is typed is counted. */
  maxLength?: number;
}

/**
 * Also the accessibility label, so the field keeps its name once typed text has replaced the
 * placeholder.
 */
const PLACEHOLDER = 'Agregar un Comentario';

/** Where a comment or a reply is written. */
export function CommentField({ ref, value, onChangeText, onPublish, maxLength }: Props) {
  const [focused, setFocused] = useState(false);
  // Blanks alone can't be published, though they are counted: three spaces with a limit of 200
  // show 3/200, but trim to nothing and leave the link disabled. The count is the string's length
  // in UTF-16 units, so many an emoji adds 2.
  return (
    <View>
      <View style={[styles.frame, focused && styles.focused]}>
        {!value && <FontAwesome name="comments" size={18} color={ThemeColors.outline} />}
        <TextInput
          ref={ref}
          multiline
          autoCorrect
          autoCapitalize="none"
          accessibilityLabel={PLACEHOLDER}
          placeholder={PLACEHOLDER}
          placeholderTextColor={ThemeColors.grayDark7}
          maxLength={maxLength}
          value={value}
          onChangeText={onChangeText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.input}
        />
        {maxLength !== undefined && (
          <Text style={styles.count}>
            {value.length}/{maxLength}
          </Text>
        )}
      </View>
      <View style={GlobalStyles.x_center}>
        <CommentLink
          leavesFocus
          text="Publicar"
          color={ThemeColors.accent}
          disabled={!value.trim()}
          onPress={onPublish}
        />
      </View>
    </View>
  );
}

/**
 * The radius of 22 is half the minimum height of 44, which makes the ends of a one-line field
 * round. The input grows with its lines up to 100, and minWidth 0 lets it shrink in a browser so
 * that the counter keeps its place.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: ThemeColors.outline,
    backgroundColor: ThemeColors.white,
  },
  focused: { borderColor: ThemeColors.accent },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    flex: 1,
    minWidth: 0,
    maxHeight: 100,
    paddingVertical: 10,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: ThemeColors.grayDark2,
  },
  count: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark7 },
});
