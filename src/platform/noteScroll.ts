import type { FlatList } from 'react-native';

/** A phone tells a list of every scroll by itself. */
export const noteScroll = (_list: Pick<FlatList, 'getScrollableNode'> | null) => {};
