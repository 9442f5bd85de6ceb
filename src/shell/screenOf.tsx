import { type ComponentType, useCallback, useState } from 'react';
import { View } from 'react-native';

import { navigateToBackOrHome, type RouteTable } from '@/core/navigation';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useLoad } from '@/ui/hooks/useLoad';

type Load = RouteTable[string];

const fetched = new Map<Load, ComponentType>();

/** Gets a screen's code; the screen is then drawn at once when it opens. */
export async function fetchScreen(load: Load) {
  fetched.set(load, await load());
}

/** Draws a screen whose code may still have to come. */
export function screenOf(load: Load): ComponentType {
  function Fetching({ onLoad }: { onLoad: () => void }) {
    const fetchCode = useCallback(async () => {
      try {
        await fetchScreen(load);
        onLoad();
        return true;
      } catch {
        return false;
      }
    }, [onLoad]);
    const { loading, failed, reload } = useLoad(fetchCode);
    return (
      <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
        {failed && <NavbarInternal onPressLeft={navigateToBackOrHome} />}
        {/* The code mostly comes too soon for a spinner; only a second try shows one. */}
        <ConnectionErrorView show={failed} loading={failed && loading} action={reload} />
      </View>
    );
  }

  return function Screen() {
    const [, redraw] = useState(false);
    const onLoad = useCallback(() => redraw(true), []);
    const Loaded = fetched.get(load);
    return Loaded ? <Loaded /> : <Fetching onLoad={onLoad} />;
  };
}
