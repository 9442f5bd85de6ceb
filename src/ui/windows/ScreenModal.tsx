import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { Modal, type ModalProps } from 'react-native';

/** Whether the user sees the screen that this stands in; what stands in none is always seen. */
export function useIsSeen() {
  const screen = useContext(NavigationContext);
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

/**
 * A window that belongs to its screen: it hides while another one is shown, such as that of a
 * notification, and is back with it.
 */
export function ScreenModal({ visible = true, ...window }: ModalProps) {
  const isSeen = useIsSeen();
  return <Modal {...window} visible={visible && isSeen} />;
}
