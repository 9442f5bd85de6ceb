import type { ReactNode } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

interface Props {
  /** What a screen reader says; needed when the content has no text that says it. */
  label?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  role?: AccessibilityRole;
  state?: AccessibilityState;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Everything that the user presses. */
export function Tap({ label, role = 'button', state, disabled, style, ...rest }: Props) {
  return (
    <Pressable
      {...rest}
      accessibilityLabel={label}
      accessibilityRole={role}
      accessibilityState={{ disabled, ...state }}
      disabled={disabled}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    />
  );
}
