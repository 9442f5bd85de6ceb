import { useRoute } from '@react-navigation/native';
import { type ComponentType, useCallback, useState } from 'react';
import { View } from 'react-native';

import type { RouteTable } from '@/core/navigation';
import { persistor } from '@/core/store/persistence';
import { newRelease } from '@/platform/newRelease';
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

/** Starts the app anew, as the user left it, with the code that the site has now. */
async function openNewRelease() {
  await persistor.finish();
  newRelease.open();
}

const OUTDATED =
  'Hay una versión nueva de la app. Reintenta para abrirla; lo que no hayas guardado se perderá.';

/** Draws a screen whose code may still have to come. */
export function screenOf(load: Load): ComponentType {
  function Fetching({ onLoad }: { onLoad: () => void }) {
    const [isOutdated, setIsOutdated] = useState(false);
    const fetchCode = useCallback(async () => {
      try {
        await fetchScreen(load);
        onLoad();
        return true;
      } catch {
        const isOut = await newRelease.isOut();
        setIsOutdated(isOut);
        if (!isOut || !newRelease.mayOpenUnasked()) return false;
        await openNewRelease();
        return true;
      }
    }, [onLoad]);
    const { loading, failed, reload } = useLoad(fetchCode);
    if (failed && isOutdated) return <ScreenError message={OUTDATED} onRetry={openNewRelease} />;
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
