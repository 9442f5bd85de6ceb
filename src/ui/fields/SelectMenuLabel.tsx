import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { Backdrop } from '../base/Backdrop';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';
import { ScreenModal } from '../windows/ScreenModal';

interface Entry {
  id: Id;
  label: string;
}

interface Props<Item extends Entry> {
  label?: string;
  /** The field's text while nothing is chosen, and the heading of the list. */
  placeholder?: string;
  items?: Item[];
  /** Receives the whole selection after every change. */
  onChange?: (selected: Item[]) => void;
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

const NO_ITEMS: never[] = [];

/** A field whose choices open in a window over the page. */
export function SelectMenuLabel<Item extends Entry>({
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
  const [selected, setSelected] = useState<Item[]>([]);
  const [modal_visible, setModalVisible] = useState(false);
  const close = () => setModalVisible(false);
  const isSelected = ({ id }: Entry, among = selected) => among.some((one) => sameId(one.id, id));

  const choose = (before: Item[], item: Item) => {
    let now = [item];
    if (multi) {
      now = isSelected(item, before)
        ? before.filter(({ id }) => !sameId(id, item.id))
        : [...before, item];
    }
    onChange?.(now);
    setSelected(now);
    if (autoClose) close();
    return now;
  };

  useImperativeHandle(ref, () => ({
    setSelectedInitialize: (ids) => {
      ids.flatMap((id) => items.find((item) => sameId(item.id, id)) ?? []).reduce(choose, selected);
    },
  }));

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
      <ScreenModal
        transparent
        label={placeholder}
        visible={modal_visible}
        onRequestClose={close}
        animationType="fade"
      >
        <View style={styles.window}>
          <Backdrop onPress={close} />
          <View style={styles.sheet}>
            <View style={styles.header}>
              <Text accessibilityRole="header" style={styles.heading}>
                {placeholder}
              </Text>
              <Tap label={GLOBAL_STRS.CLOSE} onPress={close} style={GlobalStyles.pxy_15}>
                <FontAwesome name="close" size={20} color={ThemeColors.grayDark7} />
              </Tap>
            </View>
            <ScrollView contentContainerStyle={GlobalStyles.pxy_10}>
              {items.map((item) => (
                <Tap
                  key={item.id}
                  label={item.label}
                  role={multi ? 'checkbox' : 'radio'}
                  state={{ checked: isSelected(item) }}
                  onPress={() => choose(selected, item)}
                  style={styles.choice}
                >
                  <Text style={[styles.text, GlobalStyles.fz_14]}>{item.label}</Text>
                  <FontAwesome
                    name={isSelected(item) ? 'check-square' : 'square'}
                    size={20}
                    color={isSelected(item) ? ThemeColors.green : ThemeColors.grayLight7}
                  />
                </Tap>
              ))}
              {items.length === 0 && (
                <Text style={[styles.text, GlobalStyles.fz_14]}>{GLOBAL_STRS.NO_DATA}</Text>
              )}
            </ScrollView>
          </View>
        </View>
      </ScreenModal>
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
  window: { flex: 1, justifyContent: 'center', paddingVertical: 20, paddingHorizontal: 15 },
  sheet: {
    flexShrink: 1,
    minHeight: 100,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_medium,
    flex: 1,
    marginVertical: 20,
    marginLeft: 10,
    color: ThemeColors.grayDark7,
  },
  choice: {
    ...GlobalStyles.hr_xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingVertical: 10,
  },
});
