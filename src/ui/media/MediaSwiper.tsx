import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';

interface Props<Item> {
  items: Item[];
  /** The page that is in view. */
  index: number;
  /** The user has come to another page. */
  onTurn: (index: number) => void;
  /** Keeps the page where it is, while the user moves what is enlarged on it. */
  locked?: boolean;
  /** Fills a page; only those near the one in view are drawn. */
  renderItem: (item: Item, index: number) => ReactElement;
}

/** So long after the last movement the pages have come to rest, in milliseconds. */
const REST = 100;

/** Pictures and videos side by side, each as large as the place that they have, to swipe through. */
export function MediaSwiper<Item extends { id: string | number }>({
  items,
  index,
  onTurn,
  locked = false,
  renderItem,
}: Props<Item>) {
  const [{ width, height }, setArea] = useState({ width: 0, height: 0 });
  const pages = useRef<FlatList<Item>>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const keepPage = useEffectEvent(() =>
    pages.current?.scrollToOffset({ offset: index * width, animated: false }),
  );
  // The same page stays in view when the window gets another size.
  useEffect(() => {
    keepPage();
    return () => clearTimeout(rest.current);
  }, [width]);

  const follow = (offset: number) => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      const turned = Math.round(offset / width);
      if (turned !== index) onTurn(turned);
    }, REST);
  };

  return (
    <View
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      style={GlobalStyles.container}
    >
      {width > 0 && (
        <FlatList
          ref={pages}
          // The arrow keys turn the pages.
          tabIndex={0}
          horizontal
          pagingEnabled
          bounces={false}
          scrollEnabled={!locked}
          showsHorizontalScrollIndicator={false}
          data={items}
          keyExtractor={({ id }) => String(id)}
          extraData={[index, height]}
          getItemLayout={(_, place) => ({ length: width, offset: place * width, index: place })}
          initialScrollIndex={index}
          initialNumToRender={1}
          windowSize={3}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
          renderItem={({ item, index: place }) => (
            <View style={{ width, height }}>{renderItem(item, place)}</View>
          )}
        />
      )}
    </View>
  );
}
