/*
 * Mounts a MediaSwiper of three pages and feeds it a layout, scroll events and new index values by
 * hand, since no real list moves here. The steps build on each other: the swipe to page 2 sets
 * where the list believes it stands, which decides whether the later rerenders scroll.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';

import { MediaSwiper } from './MediaSwiper';

const items = ['a', 'b', 'c'].map((id) => ({ id }));

test('only the user turns the pages, and the page that is told stands in view', () => {
  jest.useFakeTimers();
  const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue();
  const onTurn = jest.fn();
  const swiper = (index: number) => (
    <MediaSwiper
      items={items}
      index={index}
      onTurn={onTurn}
      renderItem={({ id }) => <Text>{id}</Text>}
    />
  );
  const { root, rerender } = render(swiper(1));
  fireEvent(root, 'layout', { nativeEvent: { layout: { width: 400, height: 800 } } });

  const scroll = (x: number, width: number) => {
    fireEvent(screen.getByText('b'), 'scroll', {
      nativeEvent: {
        contentOffset: { x, y: 0 },
        contentSize: { width: 1200, height: 800 },
        layoutMeasurement: { width, height: 800 },
      },
    });
    // The swiper reports a page only once its rest timer has run out.
    act(() => jest.runOnlyPendingTimers());
  };
  // Another screen covers the list.
  scroll(0, 0);
  expect(onTurn).not.toHaveBeenCalled();
  // 800 / 400 gives page 2.
  scroll(800, 400);
  expect(onTurn.mock.calls).toEqual([[2]]);

  // Drops the calls made while mounting.
  scrollTo.mockClear();
  rerender(swiper(2));
  expect(scrollTo).not.toHaveBeenCalled();
  rerender(swiper(0));
  expect(scrollTo).toHaveBeenCalledWith({ offset: 0, animated: false });
});
