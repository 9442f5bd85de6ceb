import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, type ListRenderItem, RefreshControl, StyleSheet, View } from 'react-native';

import { once } from '@/core/store/lists';
import { noteScroll } from '@/platform/noteScroll';

import { ConnectionErrorView } from '../base/ConnectionErrorView';
import { GlobalStyles } from '../base/GlobalStyles';
import { NoContent } from '../base/NoContent';
import { PagesFoot } from '../base/PagesFoot';
import { RefreshButton } from '../base/RefreshButton';
import { isWhole, type ListedPages } from '../hooks/usePages';

interface Props<Item> {
  pages: ListedPages;
  items: Item[];
  keyOf: (item: Item) => string;
  /** How many items stand side by side. */
  columns?: number;
  /** Its rows should be memoised: then a change of one item draws only that one again. */
  renderItem: ListRenderItem<Item>;
  /** Stands above the items and scrolls with them. */
  banner?: ReactElement | null;
  /** Another list above the items, which is refreshed with them. */
  listAbove?: ReactElement;
  /** What an empty board says; nothing by default is the usual text. */
  empty?: ReactElement | null;
  /** The button that loads the next page. */
  more?: string;
}

const usualText = <NoContent />;

/** The publications of a board, page by page. Only what is near the screen is drawn. */
export function BoardList<Item>({
  pages,
  items,
  columns = 1,
  keyOf,
  renderItem,
  banner,
  listAbove,
  empty = usualText,
  more = 'Cargar más',
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null);
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [pages.search]);
  const loadsFirst = pages.loading && pages.page === 1;
  const isEmpty = items.length === 0 && isWhole(pages);
  return (
    <FlatList
      ref={list}
      // Also when the screen is shown again.
      onLayout={() => noteScroll(list.current)}
      // An item that moved down while the user was reading comes again with the next page.
      data={once(items, keyOf)}
      keyExtractor={keyOf}
      numColumns={columns}
      columnWrapperStyle={columns > 1 && styles.row}
      renderItem={renderItem}
      ListHeaderComponent={
        <View>
          {banner}
          <RefreshButton onPress={() => void pages.loadFirst()} />
          <ConnectionErrorView loading={loadsFirst} />
          {listAbove}
        </View>
      }
      ListEmptyComponent={isEmpty ? empty : null}
      ListFooterComponent={loadsFirst ? null : <PagesFoot pages={pages} more={more} />}
      ListFooterComponentStyle={styles.foot}
      // The list shows by itself that it loads.
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={() => void pages.loadFirst()} />
      }
      keyboardShouldPersistTaps="handled"
      // A whole page of the server: its end does not move away from the finger.
      initialNumToRender={10}
      maxToRenderPerBatch={2}
      windowSize={7}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10 },
  foot: { marginHorizontal: 15 },
  content: { ...GlobalStyles.container_with_btn_float, paddingTop: 10 },
});
