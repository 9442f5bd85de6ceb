/*
 * Frames any content as a centred card in a transparent modal. The backdrop is drawn before the
 * card and so lies beneath it; taps on the card do not reach it.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { Backdrop } from '@/ui/base/Backdrop';
import { ScreenModal } from '@/ui/windows/ScreenModal';

/**
 * The window does not hide itself: `onClose` has to make the caller set `visible` to false.
 */
interface Props {
  label: string;
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A white card over a page of the store, which rises with the keyboard; a tap beside it closes it. */
export const StoreWindow = ({ label, visible, onClose, children }: Props) => (
  <ScreenModal
    transparent
    label={label}
    visible={visible}
    onRequestClose={onClose}
    animationType="fade"
  >
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      <Backdrop onPress={onClose} />
      <View style={styles.card}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </View>
    </KeyboardAvoidingView>
  </ScreenModal>
);

/**
 * `flexShrink` lets the card give way when the keyboard takes room, so that long content scrolls
 * inside it and does not run off the screen.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', padding: 15 },
  card: { flexShrink: 1, borderRadius: 15, backgroundColor: ThemeColors.white },
  content: { gap: 12, padding: 20 },
});
