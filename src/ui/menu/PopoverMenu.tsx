/*
 * Fills a popover with pressable entries, each with its own action. Position, visibility and
 * closing are left to the popover, whose props are passed straight on.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { Popover, type PopoverProps } from '../windows/Popover';

export interface MenuEntry {
  /**
   * Serves as the React key too, so titles must differ within one menu.
   */
  title: string;
  icon?: ReactNode;
  onPress: () => void;
}

interface Props extends Pick<PopoverProps, 'visible' | 'anchor' | 'onClose'> {
  items: MenuEntry[];
  /** Draws a thin line between the entries. */
  lined?: boolean;
}

/** A small menu of actions over the page; a choice closes it too. */
export const PopoverMenu = ({ items, lined = false, ...popover }: Props) => (
  <Popover {...popover} label="Menú" role="menu">
    {items.map(({ title, icon, onPress }, position) => (
      <Fragment key={title}>
        {lined && position > 0 && <View style={GlobalStyles.hr_xs} />}
        <Tap
          role="menuitem"
          onPress={() => {
            // The action runs before the menu closes, so an action that throws leaves the menu
            // open.
            onPress();
            popover.onClose();
          }}
          style={styles.item}
        >
          {icon && <View style={styles.icon}>{icon}</View>}
          <Text style={styles.title}>{title}</Text>
        </Tap>
      </Fragment>
    ))}
  </Popover>
);

/**
 * The icon column exists only for entries with an icon, so a title without one starts 30 further
 * left.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 15 },
  icon: { width: 30 },
  title: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
});
