import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';

import { onWindowBack } from './hardwareBack';
import { KeyboardRoom } from './KeyboardRoom';
import { OwnScroll } from './OwnScroll';
import { ANIMATION, takeTurn, type Turn } from './windowQueue';

const SurroundingWindow = createContext<Turn | undefined>(undefined);

export const useIsInWindow = () => useContext(SurroundingWindow) !== undefined;

/** Says when a window that wants to be open may be; `closing` is the time that it takes to vanish. */
export function useTurn(wanted: boolean, closing: number) {
  const parent = useContext(SurroundingWindow);
  const [hasTurn, setHasTurn] = useState(false);
  const [turn] = useState<Turn>(() => ({ parent, open: () => setHasTurn(true) }));
  useEffect(() => {
    if (!wanted) return;
    const leave = takeTurn(turn);
    return () => {
      setHasTurn(false);
      leave(closing);
    };
  }, [wanted, turn, closing]);
  return { turn, isOpen: wanted && hasTurn };
}

/** React Native's `Modal`, which opens when its turn has come. */
export function QueuedModal({ visible = true, children, ...modal }: ModalProps) {
  const { animationType = 'none', onRequestClose } = modal;
  const isSlow = Platform.OS === 'ios' && animationType !== 'none';
  const { turn, isOpen } = useTurn(visible, isSlow ? ANIMATION : 0);
  // In the browser a window on its way out would take the focus from what is pressed next.
  const vanishes = Platform.OS === 'web' && !isOpen;

  const close = useEffectEvent(() => onRequestClose?.({} as never));
  useEffect(() => (isOpen ? onWindowBack(() => close()) : undefined), [isOpen]);

  return (
    <Modal {...modal} animationType={vanishes ? 'none' : animationType} visible={isOpen}>
      <SurroundingWindow value={turn}>
        <KeyboardRoom>
          <OwnScroll>{children}</OwnScroll>
        </KeyboardRoom>
      </SurroundingWindow>
    </Modal>
  );
}
