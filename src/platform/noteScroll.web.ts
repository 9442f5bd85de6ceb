import type { FlatList } from 'react-native';

/**
 * Has a list draw what is in view. The browser does not tell of a scroll when the screen is hidden in
 * the same moment, as when the keyboard opens an item that was out of view.
 */
export const noteScroll = (list: Pick<FlatList, 'getScrollableNode'> | null) =>
  void list?.getScrollableNode()?.dispatchEvent(new Event('scroll'));
