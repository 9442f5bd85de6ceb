/*
 * Lays out a page on which the user confirms something: the school's cover picture as background,
 * its header picture on top, and a card with a text, the caller's fields and two buttons. The
 * pictures come from the store. The page knows nothing of what the fields hold, so checking and
 * sending them is up to onConfirm.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import { pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { PillButton } from '../base/PillButton';

interface Props {
  /** Why the user is asked once more. */
  text: string;
  /**
   * Reaches only the CONTINUAR button; REGRESAR does not depend on it and still leads back during
   * the work.
   */
  busy: boolean;
  onConfirm: () => void;
  /** The fields. */
  children: ReactNode;
}

/** Makes sure that it is the user, on the school's own picture. */
export function ConfirmPage({ text, busy, onConfirm, children }: Props) {
  // Read from the store rather than passed in, so the page follows the school that is loaded
  // there.
  const { cover_image, header_image } = useSelector(({ school }: CoreState) => school);
  return (
    <CachedImage
      source={pictureOf(cover_image)}
      style={[GlobalStyles.container, GlobalStyles.bg_white]}
    >
      <CachedImage source={pictureOf(header_image)} style={GlobalStyles.navbar_wrapper} />
      <KeyboardScroll contentStyle={styles.content}>
        <View style={styles.card}>
          <Text style={styles.text}>{text}</Text>
          {children}
          <PillButton label="CONTINUAR" busy={busy} onPress={onConfirm} />
          <PillButton outlined label="REGRESAR" onPress={navigateToBack} />
        </View>
      </KeyboardScroll>
    </CachedImage>
  );
}

/**
 * flexGrow lets the content fill the height, so a short card stands in the middle, while one
 * taller than the space can still grow and scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  card: { gap: 15, padding: 20, borderRadius: 10, backgroundColor: ThemeColors.white },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
