/*
 * Draws the field for a message, with a button to attach a picture and one to send. Text and
 * picture belong to the parent and change through its callbacks; the only state held here is
 * whether a picture is being picked. Sending passes nothing along, since the parent already has
 * both.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { ThemeColors } from '@/core/themeColors';
import { type MediaFile, pickPicture } from '@/platform/gallery';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useKeyboardBlank } from '@/ui/hooks/useKeyboardBlank';
import { FieldButton } from '@/ui/messages/FieldButton';
import { MessageField } from '@/ui/messages/MessageField';
import { RoundControl } from '@/ui/messages/RoundControl';
import { usePick } from '@/ui/publishing/usePick';

interface Props {
  /** What the school calls a message. */
  name: string;
  text: string;
  /**
   * A state setter rather than a plain callback, so it also accepts a function of the previous
   * text. `useKeyboardBlank` is given it together with the text.
   */
  onChangeText: Dispatch<SetStateAction<string>>;
  /**
   * Null means that no picture is attached, and the preview is then left out.
   */
  picture: MediaFile | null;
  onPick: (picture: MediaFile) => void;
  sending: boolean;
  onSend: () => void;
}

/** Where a message is written and sent, with a picture if the user wants. */
export function Composer({ name, text, onChangeText, picture, onPick, sending, onSend }: Props) {
  useKeyboardBlank(text, onChangeText);
  // Set by `usePick` and joined with `sending`, so the send button is busy during either and a
  // message does not leave while its picture is still being chosen.
  const [isPicking, setPicking] = useState(false);
  // The picker is wrapped in a function so that it opens on a press and not at render; the picture
  // then goes to the parent through `onPick`.
  const pick = usePick(() => pickPicture(AppConstants.IMAGE_DEFAULT_SIZE), onPick, setPicking);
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
      <MessageField
        placeholder={`Escribe un ${name.toLowerCase()}...`}
        autoCorrect={false}
        autoCapitalize="none"
        value={text}
        onChangeText={onChangeText}
        control={
          <RoundControl
            label="Enviar"
            icon="arrow-right"
            busy={sending || isPicking}
            onPress={onSend}
          />
        }
      >
        <FieldButton label="Adjuntar imagen" icon="paperclip" onPress={pick} />
      </MessageField>
    </View>
  );
}

/**
 * The preview has a fixed height, and `contain` fits the whole picture into it without cropping.
 */
const styles = StyleSheet.create({
  composer: { ...GlobalStyles.border_top, backgroundColor: ThemeColors.white },
  picture: { height: 135, marginTop: 10 },
});
