import { Fragment, type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { Backdrop } from '../base/Backdrop';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { ScreenModal } from '../windows/ScreenModal';

export interface MenuEntry {
  title: string;
  icon?: ReactNode;
  onPress: () => void;
}

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Props {
  visible: boolean;
  /** The menu opens beside this view. */
  anchor: RefObject<View | null>;
  items: MenuEntry[];
  onClose: () => void;
  /** Draws a thin line between the entries. */
  lined?: boolean;
}

type Size = Pick<Place, 'width' | 'height'>;

const EDGE = 5;

const measure = (view: View | null, keep: (place: Place) => void) =>
  view?.measureInWindow((x, y, width, height) => keep({ x, y, width, height }));

/** Lines the menu up with the edge of the anchor that is farther from the middle of the window. */
function along(start: number, length: number, menu: number, window: number) {
  const place = start + length / 2 > window / 2 ? start + length - menu : start;
  return Math.max(EDGE, Math.min(place, window - menu - EDGE));
}

const besides = (anchor: Place, menu: Size, window: Place) => ({
  left: along(anchor.x - window.x, anchor.width, menu.width, window.width),
  top: along(anchor.y - window.y, anchor.height, menu.height, window.height),
});

/** A small menu of actions over the page. A choice, a tap beside it or the back button closes it. */
export function PopoverMenu({ visible, anchor, items, onClose, lined = false }: Props) {
  const [place, setPlace] = useState<ReturnType<typeof besides>>();
  const windowView = useRef<View>(null);

  const settle = (menu: Size) =>
    measure(windowView.current, (window) =>
      measure(anchor.current, (button) => setPlace(besides(button, menu, window))),
    );

  return (
    <ScreenModal
      transparent
      label="Menú"
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      onRequestClose={onClose}
    >
      <View ref={windowView} style={GlobalStyles.container}>
        <View
          accessibilityRole="menu"
          onLayout={({ nativeEvent }) => settle(nativeEvent.layout)}
          style={[styles.menu, place ?? styles.unplaced]}
        >
          {items.map(({ title, icon, onPress }, position) => (
            <Fragment key={title}>
              {lined && position > 0 && <View style={GlobalStyles.hr_xs} />}
              <Tap
                role="menuitem"
                onPress={() => {
                  onPress();
                  onClose();
                }}
                style={styles.item}
              >
                {icon && <View style={styles.icon}>{icon}</View>}
                <Text style={styles.title}>{title}</Text>
              </Tap>
            </Fragment>
          ))}
        </View>
        {/* Behind the menu, yet after it, so that the focus comes to the first entry. */}
        <Backdrop clear label="Cerrar menú" onPress={onClose} />
      </View>
    </ScreenModal>
  );
}

const styles = StyleSheet.create({
  menu: {
    ...GlobalStyles.shadow_bottom,
    position: 'absolute',
    zIndex: 1,
    minWidth: 150,
    maxWidth: '90%',
    paddingVertical: 5,
    borderRadius: 6,
    shadowRadius: 6,
    elevation: 6,
    backgroundColor: ThemeColors.white,
  },
  unplaced: { opacity: 0 },
  item: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 15 },
  icon: { width: 30 },
  title: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
});
