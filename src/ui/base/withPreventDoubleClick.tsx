import { type ComponentType, memo, useRef } from 'react';

const PAUSE = 300;

/**
 * The same component for steps that a restless finger must not take twice: a press counts only when
 * none came shortly before it.
 */
export function withPreventDoubleClick<Props extends { onPress?: () => void }>(
  Pressed: ComponentType<Props>,
) {
  function Guarded(props: Props) {
    const last = useRef(-Infinity);
    const press = () => {
      const now = performance.now();
      const isFirst = now - last.current >= PAUSE;
      last.current = now;
      if (isFirst) props.onPress?.();
    };
    return <Pressed {...props} onPress={press} />;
  }
  const GuardedOnce = memo(Guarded);
  GuardedOnce.displayName = `withPreventDoubleClick(${Pressed.displayName ?? Pressed.name})`;
  return GuardedOnce;
}
