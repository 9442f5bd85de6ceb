import { type ReactNode, useContext } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ThemeColors } from '@/core/themeColors';

/** Fills a window; what is in it keeps clear of the device's bars. */
export function WindowPage({ children }: { children: ReactNode }) {
  const edges = useContext(SafeAreaInsetsContext);
  return (
    <View style={[styles.page, { paddingTop: edges?.top, paddingBottom: edges?.bottom }]}>
      {children}
    </View>
  );
}

interface Props {
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A window that covers the whole app like a page of its own. */
export const PageModal = ({ visible, onClose, children }: Props) => (
  <Modal visible={visible} onRequestClose={onClose} animationType="slide">
    <WindowPage>{children}</WindowPage>
  </Modal>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ThemeColors.white } });
