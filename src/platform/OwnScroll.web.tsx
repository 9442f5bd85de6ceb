// @ts-expect-error The package has no types, and exports this in no other place.
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

export const OwnScroll = VirtualizedListContextResetter;
