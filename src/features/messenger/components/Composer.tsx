import { type Dispatch, type SetStateAction, useState } from 'react';
import { ActivityIndicator, StyleSheet, TextInput, View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { ThemeColors } from '@/core/themeColors';
import { type MediaFile, pickPicture } from '@/platform/gallery';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { useKeyboardBlank } from '@/ui/hooks/useKeyboardBlank';
import { usePick } from '@/ui/publishing/usePick';

interface Props {
  /** What the school calls a message. */
  name: string;
  text: string;
  onChangeText: Dispatch<SetStateAction<string>>;
  picture: MediaFile | null;
  onPick: (picture: MediaFile) => void;
  sending: boolean;
  onSend: () => void;
}

/** Where a message is written and sent, with a picture if the user wants. */
export function Composer({ name, text, onChangeText, picture, onPick, sending, onSend }: Props) {
  const [focused, setFocused] = useState(false);
  useKeyboardBlank(text, onChangeText);
  const pick = usePick(() => pickPicture(AppConstants.IMAGE_DEFAULT_SIZE), onPick);
  const placeholder = `Escribe un ${name.toLowerCase()}...`;
  return (
    <View style={styles.composer}>
      {picture && (
        <CachedImage
          source={picture}
          resizeMode="contain"
          accessibilityLabel="Imagen adjunta"
          style={styles.picture}
        />
      )}
      <View style={styles.line}>
        <View style={[styles.message_send_input_wrapper, focused && styles.focused]}>
          <TextInput
            multiline
            autoCorrect={false}
            autoCapitalize="none"
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            placeholderTextColor={ThemeColors.grayDark7}
            value={text}
            onChangeText={onChangeText}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={styles.input}
          />
          <Tap label="Adjuntar imagen" onPress={pick} style={styles.clip}>
            <FontAwesome name="paperclip" size={20} color={ThemeColors.grayDark7} />
          </Tap>
        </View>
        <Tap label="Enviar" disabled={sending} onPress={onSend} style={styles.message_send_btn}>
          {sending ? (
            <ActivityIndicator color={ThemeColors.white} />
          ) : (
            <FontAwesome name="arrow-right" size={20} color={ThemeColors.white} />
          )}
        </Tap>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  composer: {
    ...GlobalStyles.border_top,
    gap: 10,
    padding: 10,
    backgroundColor: ThemeColors.white,
  },
  picture: { height: 135 },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  message_send_input_wrapper: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 50,
    paddingLeft: 18,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 30,
  },
  focused: { borderColor: ThemeColors.accent },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    flex: 1,
    minWidth: 0,
    maxHeight: 200,
    paddingVertical: 14,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: ThemeColors.grayDark2,
  },
  clip: { ...GlobalStyles.xy_center, width: 48, height: 48 },
  message_send_btn: {
    ...GlobalStyles.xy_center,
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: ThemeColors.green,
  },
});
