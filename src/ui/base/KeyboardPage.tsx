import { type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ThemeColors } from '@/core/themeColors';

/** A page whose foot, such as a field to write in, rises with the keyboard. */
export function KeyboardPage({ children }: { children: ReactNode }) {
  const edges = useContext(SafeAreaInsetsContext);
  return (
    <View style={styles.page}>
      <KeyboardAvoidingView
        behavior="padding"
        // On Android the whole app makes room for the keyboard.
        enabled={Platform.OS === 'ios'}
        keyboardVerticalOffset={edges?.top}
        style={styles.page}
      >
        {children}
      </KeyboardAvoidingView>
      {/* Screens reach down to an iPhone's edge. */}
      {Platform.OS === 'ios' && <View style={{ height: edges?.bottom }} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ThemeColors.white } });
