import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ThemeColors } from '@/core/themeColors';

import { ScreenModal } from './ScreenModal';

interface WindowPageProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Fills a window; what is in it keeps clear of the device's bars. The clock is white, so what lies
 * under it has the colour that it has over the whole app.
 */
export function WindowPage({ children, style }: WindowPageProps) {
  const edges = useContext(SafeAreaInsetsContext);
  return (
    <View
      style={[styles.page, { borderTopWidth: edges?.top, paddingBottom: edges?.bottom }, style]}
    >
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

const styles = StyleSheet.create({
  page: { flex: 1, borderColor: ThemeColors.safe_area, backgroundColor: ThemeColors.white },
});
