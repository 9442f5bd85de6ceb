import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

interface State {
  /** Whether the store holds what the page shows. */
  isHeld: boolean;
  loading: boolean;
  failed?: boolean;
}

/**
 * Loads again what another page of the same kind has replaced in the store while this one was out of
 * sight.
 */
export function useHeldAgain({ isHeld, loading, failed = false }: State, reload: () => unknown) {
  const isReplaced = useIsFocused() && !isHeld && !loading && !failed;
  const renew = useEffectEvent(() => void reload());
  useEffect(() => {
    if (isReplaced) renew();
  }, [isReplaced]);
}
