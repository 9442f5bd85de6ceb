import { useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { type Edge, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ThemeColors } from '@/core/themeColors';
import { GestureRoot } from '@/platform/GestureRoot';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { keepSplash } from '@/platform/splash';
import { useTextFonts } from '@/platform/textFonts';

import { AppNavigator } from './AppNavigator';
import { openStore } from './store';

// Screens reach down to an iPhone's edge; Android's navigation buttons would cover their feet.
const EDGES: Edge[] = ['top', 'left', 'right'];
if (Platform.OS === 'android') EDGES.push('bottom');

keepSplash();
const opening = openStore();

/** The app; it draws nothing until the session of its last run is back. */
export function AppRoot() {
  useTextFonts();
  const [store, setStore] = useState<Awaited<typeof opening>>();
  // A `Suspense` boundary would keep the first screen back for a while.
  useEffect(() => void opening.then(setStore), []);
  if (!store) return null;
  return (
    <Provider store={store}>
      <GestureRoot style={styles.frame}>
        <SafeAreaProvider>
          <StatusBar backgroundColor={ThemeColors.safe_area} barStyle="light-content" />
          <SafeAreaView edges={EDGES} style={styles.frame}>
            <KeyboardRoom>
              <AppNavigator />
            </KeyboardRoom>
          </SafeAreaView>
        </SafeAreaProvider>
      </GestureRoot>
    </Provider>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: ThemeColors.safe_area },
});
