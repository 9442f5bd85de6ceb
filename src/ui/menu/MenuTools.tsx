/*
 * Couples a button with a popover menu that is anchored to it. The button is either an ellipsis or
 * a pill with the current choice, and it only opens the menu; closing comes back from the popover
 * through `onClose`. The choice itself belongs to the parent, which passes it in as `select`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

import { type MenuEntry, PopoverMenu } from './PopoverMenu';

interface Props {
  items: MenuEntry[];
  /** Shows the current choice of two in place of the ellipsis. */
  dropdown?: boolean;
  /**
   * Counts from 1, and matters only with `dropdown`.
   */
  select?: 1 | 2;
}

/** A button that opens a small menu of actions. */
export function MenuTools({ items, dropdown = false, select = 1 }: Props) {
  const [open, setOpen] = useState(false);
  // The popover's anchor. `collapsable={false}` keeps Android from flattening the view away, which
  // would leave nothing to measure.
  const button = useRef<View>(null);
  // With `select` 2 this is the title of `items[1]`; a list too short for it gives an empty text
  // instead of an error.
  const current = items[select - 1]?.title ?? '';

  const showMenu = () => setOpen(true);
  const hideMenu = () => setOpen(false);

  return (
    <View ref={button} collapsable={false}>
      <Tap
        label={dropdown ? current : 'Más opciones'}
        state={{ expanded: open }}
        onPress={showMenu}
        style={styles.button}
      >
        {dropdown ? (
          <Text style={styles.pill}>{current}</Text>
        ) : (
          <FontAwesome name="ellipsis-v" size={20} color={ThemeColors.grayLight7} />
        )}
      </Tap>
      <PopoverMenu visible={open} anchor={button} items={items} onClose={hideMenu} />
    </View>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

/**
 * `overflow: 'hidden'` clips the pill's background to its rounded corners.
 */
const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, padding: 15 },
  pill: {
    ...text,
    paddingVertical: 15,
    paddingHorizontal: 10,
    borderRadius: 50,
    overflow: 'hidden',
    backgroundColor: ThemeColors.grayLight9,
    color: ThemeColors.grayDark2,
  },
});
