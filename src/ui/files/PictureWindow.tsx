/*
 * Shows a set of pictures in a full-window modal, one at a time, with arrows and a counter when
 * there are several. The outer component only decides whether the content exists, and the inner
 * one holds the current position. Because the content is unmounted on closing, the position and
 * any enlargement are forgotten.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { ZoomArea } from '@/platform/ZoomArea';

import { ArrowButton } from '../base/ArrowButton';
import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { WindowPage } from '../windows/PageModal';
import { ScreenModal } from '../windows/ScreenModal';

interface Props {
  /**
   * The order here is the order of the arrows and of the counter.
   */
  addresses: string[];
  /** The picture that is shown first. */
  start?: number;
  visible: boolean;
  onClose: () => void;
}

/** Shows pictures as large as the window, one at a time; each can be enlarged. */
export const PictureWindow = ({ visible, ...pictures }: Props) => (
  <ScreenModal
    transparent
    label="Imagen"
    visible={visible}
    animationType="fade"
    onRequestClose={pictures.onClose}
  >
    {/* Each opening starts afresh. */}
    {visible && <Pictures {...pictures} />}
  </ScreenModal>
);

/**
 * Mounted anew on each opening, which is what makes start count again: useState reads it only on
 * the first render, so a change of start while the window is open has no effect.
 */
function Pictures({ addresses, start = 0, onClose }: Omit<Props, 'visible'>) {
  // Counts from 0, while the counter shows index + 1: index 2 of 5 pictures reads "3 de 5".
  const [index, setIndex] = useState(start);
  const address = addresses[index];
  // The address as key gives each new picture a fresh ZoomArea, so the enlargement of the last one
  // is not carried over. The arrows differ at the ends: left stops at the first picture, as
  // Math.max(0 - 1, 0) is 0, while right goes round, as (2 + 1) % 3 is 0 for the last of three.
  return (
    <WindowPage style={styles.backdrop}>
      <Tap onPress={onClose} style={styles.close}>
        <Text style={styles.text}>cerrar</Text>
      </Tap>
      <ZoomArea key={address} style={GlobalStyles.container}>
        <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.whole} />
      </ZoomArea>
      {addresses.length > 1 && (
        <View style={styles.foot}>
          <ArrowButton
            to="left"
            color={ThemeColors.white}
            onPress={() => setIndex(Math.max(index - 1, 0))}
          />
          <Text style={styles.text}>{`${index + 1} de ${addresses.length}`}</Text>
          <ArrowButton
            to="right"
            color={ThemeColors.white}
            onPress={() => setIndex((index + 1) % addresses.length)}
          />
        </View>
      )}
    </WindowPage>
  );
}

/**
 * The backdrop is black that lets a little of the screen below through, which works because the
 * modal is transparent.
 */
const styles = StyleSheet.create({
  backdrop: { borderColor: ThemeColors.transparent, backgroundColor: '#000000E6' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
  whole: { flex: 1, alignSelf: 'stretch', margin: 10 },
  close: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, padding: 15 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
  },
});
