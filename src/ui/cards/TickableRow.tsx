import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { TickIcon } from '../fields/TickRow';

export interface TickableRowOptions {
  open: (id: Id) => void;
  /** While the user chooses several: whether this one is chosen, and the change of that. */
  selected?: boolean;
  toggle?: (id: Id) => void;
  /** Begins to choose several. */
  onLongPress?: (id: Id) => void;
}

interface Props extends TickableRowOptions {
  id: Id;
  title: string;
  style?: StyleProp<ViewStyle>;
  /** What else the user can do with the item. */
  controls: ReactNode;
  children: ReactNode;
}

/** An item of a list in which the user can choose several. */
export const TickableRow = ({
  id,
  title,
  open,
  selected,
  toggle,
  onLongPress,
  style,
  controls,
  children,
}: Props) => (
  <View style={[styles.row, style]}>
    {selected !== undefined && (
      <Tap
        label={`Seleccionar ${title}`}
        role="checkbox"
        state={{ checked: selected }}
        onPress={() => toggle?.(id)}
        style={styles.tick}
      >
        <TickIcon checked={selected} />
      </Tap>
    )}
    <Tap
      onPress={() => open(id)}
      onLongPress={onLongPress && (() => onLongPress(id))}
      style={styles.content}
    >
      {children}
    </Tap>
    {controls}
  </View>
);

const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.list_row,
    minHeight: 60,
    paddingLeft: 15,
    paddingRight: 5,
    backgroundColor: ThemeColors.white,
  },
  tick: { ...GlobalStyles.xy_center, width: 44, height: 44, marginLeft: -12 },
  content: { flex: 1, justifyContent: 'center', minHeight: 44, paddingVertical: 8 },
});
