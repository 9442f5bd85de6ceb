import { useRoute } from '@react-navigation/native';
import { type ComponentType, useCallback, useState } from 'react';
import { View } from 'react-native';

import type { RouteTable } from '@/core/navigation';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useLoad } from '@/ui/hooks/useLoad';

import { Page } from './Page';
import { ScreenBoundary, ScreenError } from './ScreenError';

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
    // The code mostly comes too soon for a spinner; only a second try shows one.
    if (failed) return <ScreenError loading={loading} onRetry={reload} />;
    return <View style={[GlobalStyles.container, GlobalStyles.bg_white]} />;
  }

  return function Screen() {
    const [, redraw] = useState(false);
    const onLoad = useCallback(() => redraw(true), []);
    const { params } = useRoute();
    const Loaded = fetched.get(load);
    return (
      <ScreenBoundary params={params}>
        {Loaded ? (
          <Page>
            <Loaded />
          </Page>
        ) : (
          <Fetching onLoad={onLoad} />
        )}
      </ScreenBoundary>
    );
  };
}
