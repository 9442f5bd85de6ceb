/*
 * Shows the name of the chosen view on a button and opens a popover with all the views. The
 * component keeps just whether the menu is open; the choice belongs to the parent, which gets the
 * picked key through onChoose and must pass it back as chosen before the button's text changes.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import { PopoverMenu } from '../menu/PopoverMenu';

/**
 * Object.entries sets the menu's order, so keys that look like whole numbers would come first,
 * ascending.
 */
interface Props<Name extends string> {
  /** The views with their names, in the order of the menu. */
  views: Record<Name, string>;
  chosen: Name;
  onChoose: (view: Name) => void;
}

/** Chooses what a board shows, such as the days. */
export function ViewMenu<Name extends string>({ views, chosen, onChoose }: Props<Name>) {
  const [isOpen, setOpen] = useState(false);
  // The popover's anchor; collapsable={false} keeps Android from flattening away the native view
  // behind it.
  const button = useRef<View>(null);
  return (
    <View ref={button} collapsable={false}>
      <Tap state={{ expanded: isOpen }} onPress={() => setOpen(true)} style={styles.button}>
        <Text style={styles.text}>{views[chosen]}</Text>
        <FontAwesome name="caret-down" size={18} color={ThemeColors.accent} />
      </Tap>
      <PopoverMenu
        visible={isOpen}
        anchor={button}
        items={Object.entries<string>(views).map(([view, title]) => ({
          title,
          onPress: () => onChoose(view as Name),
        }))}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingLeft: 15 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
});
