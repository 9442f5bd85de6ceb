/*
 * Draws a box with the chosen item's label and, when pressed, a window with the items. The choice
 * belongs to the caller: `value` comes in, `onChange` sends the new id out, and the box shows the
 * new label only once `value` has changed. The component itself keeps only whether the window is
 * open.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { type Choice, ChoiceWindow } from '@/ui/fields/ChoiceWindow';

interface Props {
  /** Stands there while nothing is chosen, and names the field. */
  placeholder: string;
  items: Choice[];
  value?: Id;
  onChange: (value: Id) => void;
}

/** A green box that shows the one choice made, and opens the others. */
export function Dropdown({ placeholder, items, value, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  // The box and the window both use this test, so they agree on what is chosen.
  const isSelected = ({ id }: Choice) => sameId(id, value);
  // Undefined while no item has the id in `value`; the placeholder then stands in the box.
  const chosen = items.find(isSelected)?.label;
  // The labels get the trimmed name, while the placeholder in the box is drawn as given.
  const name = placeholder.trim();
  return (
    <>
      <Tap
        label={chosen ? `${name}: ${chosen}` : name}
        state={{ expanded: isOpen }}
        onPress={() => setOpen(true)}
        style={styles.box}
      >
        <Text numberOfLines={1} style={styles.text}>
          {chosen ?? placeholder}
        </Text>
        <FontAwesome name="chevron-down" size={16} color={ThemeColors.white} />
      </Tap>
      <ChoiceWindow
        label={name}
        visible={isOpen}
        items={items}
        isSelected={isSelected}
        onChoose={({ id }) => {
          // A choice closes the window by itself. The id is passed on without comparing it with
          // `value`, so `onChange` has to bear the same id again.
          setOpen(false);
          onChange(id);
        }}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    marginTop: 10,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: ThemeColors.green4,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    flex: 1,
    color: ThemeColors.white,
  },
});
