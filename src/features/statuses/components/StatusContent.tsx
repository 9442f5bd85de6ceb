/*
 * Draws the question, then the text and the picture of a status, leaving out whichever is missing.
 * Pressing the picture opens it in a window of its own, and the one piece of state here is whether
 * that window is open.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { cdn, pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { PictureWindow } from '@/ui/files/PictureWindow';

import type { ProfileStatus } from '../requests';
import { shownText } from '../statusText';

/**
 * Exported because the form for a new status opens with the same question.
 */
export const StatusQuestion = () => <Text style={styles.question}>¿Qué estas pensando hoy?</Text>;

/** What a member has told the others: a text, a picture or both. */
export function StatusContent({ status: { state, document } }: { status: ProfileStatus }) {
  const [enlarged, setEnlarged] = useState(false);
  // Compared with '' below, so a status with just a picture gets no empty text element, which
  // would still take up a line.
  const text = shownText(state);
  return (
    <>
      <StatusQuestion />
      {text !== '' && (
        <Text selectable style={styles.text}>
          {text}
        </Text>
      )}
      {document && (
        <>
          <Tap label="Ampliar imagen" onPress={() => setEnlarged(true)} style={styles.frame}>
            <CachedImage source={pictureOf(document)} resizeMode="stretch" style={styles.picture} />
          </Tap>
          <PictureWindow
            addresses={[cdn(document)]}
            visible={enlarged}
            onClose={() => setEnlarged(false)}
          />
        </>
      )}
    </>
  );
}

/**
 * The picture has a fixed size because it is stretched to its frame, whatever its own proportions;
 * `maxWidth` lets it shrink on a screen narrower than 300.
 */
const styles = StyleSheet.create({
  question: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    marginBottom: 8,
    color: ThemeColors.grayDark7,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_15, color: ThemeColors.grayDark2 },
  frame: { alignSelf: 'center', maxWidth: '100%', marginTop: 10 },
  picture: { width: 300, maxWidth: '100%', height: 200, borderRadius: 8 },
});
