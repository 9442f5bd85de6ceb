import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { type AccessibilityRole, StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { Backdrop } from '../base/Backdrop';
import { GlobalStyles } from '../base/GlobalStyles';

import { ScreenModal } from './ScreenModal';

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface PopoverProps {
  /** Its name, for a screen reader. */
  label: string;
  role?: AccessibilityRole;
  visible: boolean;
  /** It opens beside this view. */
  anchor: RefObject<View | null>;
  onClose: () => void;
  children: ReactNode;
}

type Size = Pick<Place, 'width' | 'height'>;

const EDGE = 5;

const measure = (view: View | null, keep: (place: Place) => void) =>
  view?.measureInWindow((x, y, width, height) => keep({ x, y, width, height }));

/** Lines the box up with the edge of the anchor that is farther from the middle of the window. */
function along(start: number, length: number, box: number, window: number) {
  const place = start + length / 2 > window / 2 ? start + length - box : start;
  return Math.max(EDGE, Math.min(place, window - box - EDGE));
}

const besides = (anchor: Place, box: Size, window: Place) => ({
  left: along(anchor.x - window.x, anchor.width, box.width, window.width),
  top: along(anchor.y - window.y, anchor.height, box.height, window.height),
});

/** A small box over the page, beside what opens it. A tap next to it or the back button closes it. */
export function Popover({ label, role, visible, anchor, onClose, children }: PopoverProps) {
  const [place, setPlace] = useState<ReturnType<typeof besides>>();
  const windowView = useRef<View>(null);

  const settle = (box: Size) =>
    measure(windowView.current, (window) =>
      measure(anchor.current, (button) => setPlace(besides(button, box, window))),
    );

  return (
    <ScreenModal
      transparent
      label={label}
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      onRequestClose={onClose}
    >
      <View ref={windowView} style={GlobalStyles.container}>
        <View
          accessibilityRole={role}
          onLayout={({ nativeEvent }) => settle(nativeEvent.layout)}
          style={[styles.box, place ?? styles.unplaced]}
        >
          {children}
        </View>
        {/* Behind the box, yet after it, so that the focus comes to the first entry. */}
        <Backdrop clear label={`Cerrar ${label.toLowerCase()}`} onPress={onClose} />
      </View>
    </ScreenModal>
  );
}

const styles = StyleSheet.create({
  box: {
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
});
