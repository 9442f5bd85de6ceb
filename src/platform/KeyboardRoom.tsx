import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/**
 * Ends above Android's keyboard, which would cover the field in use: the system no longer makes room
 * for it. On an iPhone the pages and scroll areas see to that themselves.
 */
export const KeyboardRoom = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'android' ? (
    <KeyboardAvoidingView behavior="padding" style={styles.room}>
      {children}
    </KeyboardAvoidingView>
  ) : (
    children
  );

const styles = StyleSheet.create({ room: { flex: 1 } });
