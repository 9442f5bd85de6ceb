import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import { isMember } from '@/core/session/permissions';
import { useActions } from '@/core/store/actions';

import { useBackToBoard } from './useBackToBoard';
import { useMounted } from './useMounted';

/**
 * The way back of a screen that can close by itself. Where the user has gone on already he stays, and
 * does not find the screen again. At another record in the same screen nothing happens.
 */
export function useWayBack() {
  const { isFocused } = useNavigation();
  const closeUnseen = useBackToBoard(1);
  const mounted = useMounted();
  return () => {
    if (!mounted.current) return;
    if (isFocused()) navigateToBack();
    else closeUnseen();
  };
}

/** The same for a screen on which something can have changed that the home shows. */
export function useWayBackWithRecents() {
  const { getHomeRecent } = useActions();
  const hasHome = useSelector(isMember);
  const leave = useWayBack();
  return () => {
    if (hasHome) void getHomeRecent();
    leave();
  };
}
