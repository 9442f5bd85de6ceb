import { Dimensions, useWindowDimensions } from 'react-native';

/** On a wide screen the app stands in a column as wide as a large phone (see public/index.html). */
const WIDEST = 480;

const inColumn = ({ width, height }: { width: number; height: number }) => ({
  width: Math.min(width, WIDEST),
  height,
});

export const windowSize = () => inColumn(Dimensions.get('window'));

export const useWindowSize = () => inColumn(useWindowDimensions());
