/*
 * Draws a row of equally wide tabs and marks the current one with a line in the school's
 * `primary_color`. It holds no state: a press passes the tab to `onOpen`, and the line moves only
 * when the parent passes a new `shown`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

/**
 * Generic so that `onOpen` gives back the caller's own tab type, with whatever it carries besides
 * the title.
 */
interface Props<Tab extends { title: string }> {
  tabs: Tab[];
  /**
   * Must be the very object that stands in `tabs`: it is compared by identity, so an equal copy
   * would select nothing.
   */
  shown: Tab;
  onOpen: (tab: Tab) => void;
}

/** The parts of a module's main screen, side by side; the open one is underlined. */
export function TabStrip<Tab extends { title: string }>({ tabs, shown, onOpen }: Props<Tab>) {
  const color = useSelector(({ school }: CoreState) => school.primary_color);
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map((tab, index) => (
        <Tap
          key={index}
          role="tab"
          state={{ selected: tab === shown }}
          onPress={() => onOpen(tab)}
          style={[styles.tab, tab === shown && { borderColor: color }]}
        >
          <Text numberOfLines={2} style={styles.title}>
            {tab.title}
          </Text>
        </Tap>
      ))}
    </View>
  );
}

/**
 * Tabs that aren't shown keep a transparent 2 point border, so the text doesn't shift when the
 * selection moves.
 */
const styles = StyleSheet.create({
  tabs: { ...GlobalStyles.border_bottom, flexDirection: 'row' },
  tab: {
    ...GlobalStyles.xy_center,
    flex: 1,
    minHeight: 44,
    paddingHorizontal: 5,
    borderBottomWidth: 2,
    borderColor: ThemeColors.transparent,
  },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
