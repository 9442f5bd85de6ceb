import { type ReactNode, useContext, useRef } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Standstill } from './Standstill';

interface Props {
  /** What a screen reader says; needed when the content has no text that says it. */
  label?: string;
  onPress?: () => void;
  onLongPress?: (event: GestureResponderEvent) => void;
  /** For what lasts as long as the finger stays down, wherever it moves. */
  onPressIn?: () => void;
  onPressOut?: () => void;
  role?: AccessibilityRole;
  state?: AccessibilityState;
  disabled?: boolean;
  /** Whoever writes goes on writing after it: it takes no focus from the field. */
  leavesFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const HELD = { cancelable: false, pressRetentionOffset: 10000 };

/** Only browsers hear of it, where a press else moves the focus. */
const LEAVES_FOCUS = { onMouseDown: (event: Event) => event.preventDefault() };

/** A keyboard has no long press: its key opens what otherwise only a long press does. */
const byKey =
  (onLongPress: NonNullable<Props['onLongPress']>) => (event: GestureResponderEvent) => {
    const { key, detail } = (event.nativeEvent ?? event) as { key?: string; detail?: number };
    if (key || detail === 0) onLongPress(event);
  };

/** Everything that the user presses. */
export function Tap({
  label,
  role = 'button',
  state,
  disabled: isOff,
  leavesFocus,
  style,
  ...rest
}: Props) {
  const standsStill = useContext(Standstill);
  const disabled = standsStill || isOff;
  // Another finger can lie on it already when the form is sent.
  const { onPress, onLongPress }: Pick<Props, 'onPress' | 'onLongPress'> = standsStill ? {} : rest;
  const { onPressOut } = rest;
  const wasLong = useRef(false);

  const pressLong = (event: GestureResponderEvent) => {
    wasLong.current = true;
    onLongPress?.(event);
  };
  const lift = (event: GestureResponderEvent) => {
    // A browser would now click on what the long press has opened under the finger.
    if (wasLong.current) event.preventDefault();
    wasLong.current = false;
    onPressOut?.();
  };

  return (
    <Pressable
      {...rest}
      onPress={onPress ?? (onLongPress && byKey(onLongPress))}
      onLongPress={onLongPress && pressLong}
      onPressOut={lift}
      {...(onPressOut && HELD)}
      {...(leavesFocus && LEAVES_FOCUS)}
      accessibilityLabel={label}
      accessibilityRole={role}
      aria-disabled={disabled ?? state?.disabled}
      aria-checked={state?.checked}
      aria-selected={state?.selected}
      aria-expanded={state?.expanded}
      aria-busy={state?.busy}
      disabled={disabled}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    />
  );
}
