import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';

import { modulesWith } from '@/core/navigation';
import { hasInstances } from '@/core/navigation/openings';
import { sameInstance, storedInstance } from '@/core/session/instances';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { enterPage, leavePage } from '@/platform/pageFocus';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

/**
 * Keeps a page above a module's list at the board on which it was opened: that one is chosen as long as
 * the page is in view, whatever was chosen since.
 */
function OwnBoard({ module }: { module: string }) {
  const { getState } = useStore<CoreState>();
  const { chooseInstance } = useActions();
  const { params } = useRoute();
  const chosen = useCallback(() => storedInstance(getState().user, module), [getState, module]);
  const [opened, setOpened] = useState(() => ({ params, instance: chosen() }));
  // A notification can have put another record in its place, with a board of its own.
  if (opened.params !== params) setOpened({ params, instance: chosen() });
  const { instance = null } = opened;
  useFocusEffect(
    useCallback(() => {
      if (!sameInstance(chosen(), instance)) chooseInstance(module, instance);
    }, [chooseInstance, chosen, instance, module]),
  );
  return null;
}

/** Holds a screen; the focus goes to its heading when it opens. */
export function Page({ children }: { children: ReactNode }) {
  const page = useRef<View>(null);
  const navigation = useNavigation();
  const { key, name } = useRoute();
  const [stack = name] = navigation.getState()?.routeNames ?? [];
  // The home and the favorites show the pages of other modules.
  const module = [stack, ...modulesWith(name)].find(hasInstances);

  useFocusEffect(
    useCallback(() => {
      const view = page.current;
      enterPage(view);
      return () => {
        const { routes = [], index = 0 } = navigation.getState() ?? {};
        leavePage(view, routes[index]?.key !== key);
      };
    }, [navigation, key]),
  );

  return (
    <View ref={page} style={GlobalStyles.container}>
      {module && name !== module && <OwnBoard module={module} />}
      {children}
    </View>
  );
}
