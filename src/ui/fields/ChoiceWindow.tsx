/*
 * Lists choices in a sheet, each as a row with a box that is ticked when chosen. It keeps no
 * state: the caller decides what is selected, what a tap changes and when the sheet closes. An
 * empty list shows a notice instead of rows.
 */
import { StyleSheet, Text } from 'react-native';

import type { Id } from '@/core/server/http';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import { SheetWindow } from '../windows/SheetWindow';

export interface Choice {
  /**
   * Also the key of the row, so it must be unique within a list.
   */
  id: Id;
  label: string;
}

interface Props<Item extends Choice> {
  /** The heading. */
  label: string;
  visible: boolean;
  items: Item[];
  /**
   * Changes only the role that a screen reader hears; the ticks look the same either way.
   */
  multi?: boolean;
  /**
   * Runs three times for each row at every render, so it should stay cheap and free of side
   * effects.
   */
  isSelected: (item: Item) => boolean;
  /**
   * A tap on a row calls this alone, and `onClose` is left to the sheet.
   */
  onChoose: (item: Item) => void;
  onClose: () => void;
}

/** The choices of a field, in a window over the page. */
export const ChoiceWindow = <Item extends Choice>({
  label,
  visible,
  items,
  multi = false,
  isSelected,
  onChoose,
  onClose,
}: Props<Item>) => (
  <SheetWindow title={label} visible={visible} onClose={onClose}>
    {items.map((item) => (
      <Tap
        key={item.id}
        label={item.label}
        role={multi ? 'checkbox' : 'radio'}
        state={{ checked: isSelected(item) }}
        onPress={() => onChoose(item)}
        style={styles.choice}
      >
        <Text style={styles.text}>{item.label}</Text>
        <FontAwesome
          name={isSelected(item) ? 'check-square' : 'square'}
          size={20}
          color={isSelected(item) ? ThemeColors.green : ThemeColors.grayLight7}
        />
      </Tap>
    ))}
    {items.length === 0 && <Text style={styles.text}>{GLOBAL_STRS.NO_DATA}</Text>}
  </SheetWindow>
);

const styles = StyleSheet.create({
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
  choice: { ...GlobalStyles.list_row, gap: 10, minHeight: 44, paddingVertical: 10 },
});
