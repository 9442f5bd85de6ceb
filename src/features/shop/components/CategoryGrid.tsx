/*
 * Arranges pictures with names in a wrapping grid and hands the pressed item back to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import type { StoreCategory } from '../requests';

import { StorePicture } from './StorePicture';
import { Line } from './texts';

/**
 * Without `onPress` the tiles are only for looking at: they get no handler and the role `none`, so
 * they are not announced as buttons.
 */
interface Props {
  items: StoreCategory[];
  onPress?: (item: StoreCategory) => void;
}

/** Categories or brands, two beside each other. */
export const CategoryGrid = ({ items, onPress }: Props) => (
  <View style={styles.grid}>
    {items.map((item) => (
      <Tap
        key={item.id}
        role={onPress ? 'button' : 'none'}
        onPress={onPress && (() => onPress(item))}
        style={styles.tile}
      >
        <StorePicture image={item.image} />
        <Line style={GlobalStyles.text_center}>{item.name}</Line>
      </Tap>
    ))}
  </View>
);

/**
 * Two tiles take 96% of the width, and `space-between` turns the remaining 4% into the gap; a
 * third tile no longer fits and wraps.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 15 },
  tile: { gap: 8, width: '48%' },
});
