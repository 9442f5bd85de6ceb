import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import type { ModalProps } from 'react-native';

import { QueuedModal, useIsInWindow } from '@/platform/QueuedModal';

/** Whether the user sees the screen that this stands in, or the window; else it is always seen. */
export function useIsSeen() {
  const ownScreen = useContext(NavigationContext);
  const screen = useIsInWindow() ? undefined : ownScreen;
  const follow = useCallback(
    (onChange: () => void) => {
      const endings = [
        screen?.addListener('focus', onChange),
        screen?.addListener('blur', onChange),
      ];
      return () => endings.forEach((end) => end?.());
    },
    [screen],
  );
  return useSyncExternalStore(follow, () => screen?.isFocused() ?? true);
}

interface Props extends ModalProps {
  /** Its name, for a screen reader. */
  label: string;
  /** Also lies over other screens than its own. */
  everywhere?: boolean;
}

/**
 * What every window is made of. It opens when no other is open; one that shall lie over another is
 * drawn inside that one. While another screen is shown, such as that of a notification, it hides.
 */
export function ScreenModal({ visible = true, label, everywhere = false, ...window }: Props) {
  const isSeen = useIsSeen();
  return <QueuedModal {...window} aria-label={label} visible={visible && (isSeen || everywhere)} />;
}
