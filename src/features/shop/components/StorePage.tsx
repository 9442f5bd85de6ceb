/*
 * Gives store screens their common frame: the header with menu and cart, and below it a scrolling
 * column of tools, title and content. The header stands outside the scroller, so it stays in place
 * while the rest moves. The cart's count is read from the Redux store here, which spares the
 * screens from passing it on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo, openDrawer } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';

import type { StateWithStore } from '../slice';

import { BackTitle } from './BackTitle';
import { StoreHeader } from './StoreHeader';

interface Props {
  /** Stands beside the way back; the store's home has neither. */
  title?: string;
  /** Stands above the title. */
  tools?: ReactNode;
  /** The colour behind its cards. */
  ground?: string;
  /**
   * Become direct children of the scrolling column, so its gap of 16 separates them.
   */
  children: ReactNode;
}

/** A screen of the store. */
export function StorePage({ title, tools, ground = ThemeColors.white, children }: Props) {
  // Selects the number and not the list, so the page draws again only when the count changes.
  const count = useSelector(({ store }: StateWithStore) => store.shopping_cart.length);
  return (
    <View style={[GlobalStyles.container, { backgroundColor: ground }]}>
      <StoreHeader
        onPressLeft={openDrawer}
        goToShoppingCart={() => navigateTo(RouteNames.STORE_SHOPPING_CART)}
        count_shopping_cart={count}
      />
      <View style={GlobalStyles.container}>
        <KeyboardScroll contentStyle={styles.content}>
          {tools}
          {title !== undefined && <BackTitle title={title} />}
          {children}
        </KeyboardScroll>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 15, paddingBottom: 40 },
});
