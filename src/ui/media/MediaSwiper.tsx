import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, View } from 'react-native';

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
  /** The page at which the list stands. */
  const standing = useRef(index);

  const keepPage = useEffectEvent(() => {
    standing.current = index;
    pages.current?.scrollToOffset({ offset: index * width, animated: false });
  });
  // The same page stays in view when the window gets another size.
  useEffect(() => {
    keepPage();
    return () => clearTimeout(rest.current);
  }, [width]);
  // A page to which the user has not swiped is brought into view.
  useEffect(() => {
    if (index !== standing.current) keepPage();
  }, [index]);

  const follow = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // A list that another screen covers, or that gets another size, moves without the user.
    if (Math.abs(layoutMeasurement.width - width) >= 1) return;
    const turned = Math.round(contentOffset.x / width);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      standing.current = turned;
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
          onScroll={({ nativeEvent }) => follow(nativeEvent)}
          renderItem={({ item, index: place }) => (
            <View style={{ width, height }}>{renderItem(item, place)}</View>
          )}
        />
      )}
    </View>
  );
}
