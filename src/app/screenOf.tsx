/*
 * Builds a component that loads its code on first display and then draws it. Until then `Fetching`
 * shows an empty screen, or the connection error with a retry when `load` fails.
 */
import { type ComponentType, useCallback, useState } from 'react';
import { View } from 'react-native';

import type { RouteTable } from '@/core/navigation';
import { ConnectionErrorView } from '@/ui/ConnectionErrorView';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { useLoad } from '@/ui/useLoad';

/** Draws a screen whose code may still have to come. */
export function screenOf(load: RouteTable[string]): ComponentType {
  // Kept outside the components, so a screen mounted again draws at once without loading.
  let loaded: ComponentType | undefined;

  function Fetching({ onLoad }: { onLoad: () => void }) {
    const fetchCode = useCallback(async () => {
      try {
        // Must be set before `onLoad`, whose redraw reads it.
        loaded = await load();
        onLoad();
        return true;
      } catch {
        return false;
      }
    }, [onLoad]);
    const { failed, reload } = useLoad(fetchCode);
    return (
      <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
        <ConnectionErrorView show={failed} action={reload} />
      </View>
    );
  }

  return function Screen() {
    const [, redraw] = useState(false);
    const onLoad = useCallback(() => redraw(true), []);
    const Loaded = loaded;
    return Loaded ? <Loaded /> : <Fetching onLoad={onLoad} />;
  };
}
