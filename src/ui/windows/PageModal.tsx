import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ThemeColors } from '@/core/themeColors';

import { ScreenModal } from './ScreenModal';

interface WindowPageProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Fills a window; what is in it keeps clear of the device's bars. */
export function WindowPage({ children, style }: WindowPageProps) {
  const edges = useContext(SafeAreaInsetsContext);
  return (
    <View style={[styles.page, style, { paddingTop: edges?.top, paddingBottom: edges?.bottom }]}>
      {children}
    </View>
  );
}

interface Props {
  /** Its name, for a screen reader. */
  label: string;
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A window that covers the whole app like a page of its own. */
export const PageModal = ({ label, visible, onClose, children }: Props) => (
  <ScreenModal label={label} visible={visible} onRequestClose={onClose} animationType="slide">
    <WindowPage>{children}</WindowPage>
  </ScreenModal>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ThemeColors.white } });
