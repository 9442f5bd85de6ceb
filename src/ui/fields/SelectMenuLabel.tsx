/*
 * Shows a field with the labels of the chosen entries and opens a window to change them. The
 * selection lives here and not in the parent, which hears of it through `onChange` and can add to
 * it through the ref. Taps and the ref both end in `choose`, so they follow the same rules.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

import { type Choice, ChoiceWindow } from './ChoiceWindow';

interface Props<Item extends Choice> {
  /**
   * Drawn only once something is chosen, but a screen reader gets it from the start.
   */
  label?: string;
  /** The field's text while nothing is chosen, and the heading of the list. */
  placeholder?: string;
  items?: Item[];
  /** Receives the whole selection after every change. */
  onChange?: (selected: Item[]) => void;
  /**
   * Shows a spinner and reports the field as busy, but the list can still be opened.
   */
  loading?: boolean;
  multi?: boolean;
  /** The list closes after each choice. */
  autoClose?: boolean;
  container_style?: StyleProp<ViewStyle>;
  ref?: Ref<SelectMenuHandle>;
}

export interface SelectMenuHandle {
  /** Chooses the entries as if the user had tapped them one after the other. */
  setSelectedInitialize: (ids: Id[]) => void;
}

/**
 * One shared array, so that a missing `items` doesn't give a new one at every render.
 */
const NO_ITEMS: never[] = [];

/** A field whose choices open in a window over the page. */
export function SelectMenuLabel<Item extends Choice>({
  label = 'Sin título',
  placeholder = 'Seleccione',
  items = NO_ITEMS,
  onChange,
  loading = false,
  multi = false,
  autoClose = true,
  container_style,
  ref,
}: Props<Item>) {
  // Holds whole entries in the order they were chosen. They stay as they were when `items` changes
  // later.
  const [selected, setSelected] = useState<Item[]>([]);
  const [modal_visible, setModalVisible] = useState(false);
  const close = () => setModalVisible(false);
  // `among` lets `choose` test a selection that isn't in the state yet; the window passes only the
  // item.
  const isSelected = ({ id }: Choice, among = selected) => among.some((one) => sameId(one.id, id));

  // Takes the selection to start from and returns the new one, so that several choices can be
  // chained before React renders again.
  const choose = (before: Item[], item: Item) => {
    let now = [item];
    if (multi) {
      // A second tap removes an entry: from [Tres, Uno, Dos], tapping Tres leaves [Uno, Dos]. A
      // single choice skips this and simply replaces what was there.
      now = isSelected(item, before)
        ? before.filter(({ id }) => !sameId(id, item.id))
        : [...before, item];
    }
    onChange?.(now);
    setSelected(now);
    if (autoClose) close();
    return now;
  };

  // Without a list of dependencies the handle is made anew at each render, so it works with the
  // current `items` and `selected`.
  useImperativeHandle(ref, () => ({
    setSelectedInitialize: (ids) => {
      // `flatMap` drops ids without an entry. `reduce` then hands each result to the next call,
      // since `selected` itself doesn't change within this render. With [2, 9, 0] and `multi`,
      // `onChange` gets [Tres] and then [Tres, Uno]; without `multi` the last entry wins.
      ids.flatMap((id) => items.find((item) => sameId(item.id, id)) ?? []).reduce(choose, selected);
    },
  }));

  // An empty selection joins to an empty string, which gives way to the placeholder.
  const text = selected.map((item) => item.label).join(', ') || placeholder;
  return (
    <View style={[styles.container, container_style]}>
      {/* A screen reader has it from the field itself. */}
      <Text aria-hidden style={styles.label}>
        {(selected.length > 0 && label) || ' '}
      </Text>
      <Tap
        label={[label, text].filter(Boolean).join(': ')}
        state={{ expanded: modal_visible, busy: loading }}
        onPress={() => setModalVisible(true)}
        style={styles.field}
      >
        <Text numberOfLines={1} style={[styles.text, GlobalStyles.fz_14]}>
          {text}
        </Text>
        {loading ? (
          <Spinner style={GlobalStyles.height_20} />
        ) : (
          <FontAwesome name="caret-down" size={20} color={ThemeColors.grayLight9} />
        )}
      </Tap>
      <ChoiceWindow
        label={placeholder}
        visible={modal_visible}
        items={items}
        multi={multi}
        isSelected={isSelected}
        onChoose={(item) => choose(selected, item)}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginBottom: 20 },
  label: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.green },
  field: {
    ...GlobalStyles.container_input,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 10,
    paddingRight: 10,
  },
  text: { ...GlobalStyles.ff_roboto, flex: 1, color: ThemeColors.grayDark2 },
});
