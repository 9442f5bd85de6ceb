import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useCallback, useRef } from 'react';
import { View } from 'react-native';

import { enterPage, leavePage } from '@/platform/pageFocus';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

/** Holds a screen; the focus goes to its heading when it opens. */
export function Page({ children }: { children: ReactNode }) {
  const page = useRef<View>(null);
  const navigation = useNavigation();
  const { key } = useRoute();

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
      {children}
    </View>
  );
}
