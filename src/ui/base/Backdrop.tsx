import { Pressable, StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

interface Props {
  onPress: () => void;
  /** What a screen reader says; without it the window has a control of its own that closes it. */
  label?: string;
  /** The page behind stays as bright as it is. */
  clear?: boolean;
}

/** Lies behind a window that stands over the page; a tap beside the window closes it. */
export const Backdrop = ({ onPress, label, clear = false }: Props) => (
  <Pressable
    accessible={Boolean(label)}
    accessibilityLabel={label}
    accessibilityRole={label ? 'button' : undefined}
    aria-hidden={!label}
    focusable={Boolean(label)}
    onPress={onPress}
    style={[StyleSheet.absoluteFill, !clear && { backgroundColor: ThemeColors.black30 }]}
  />
);
