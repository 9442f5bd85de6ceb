import { useState } from 'react';
import { PanResponder } from 'react-native';

import { useStable } from './useStable';

const BEGINS = 15;
const COUNTS = 50;

/** Turns pages with a finger: gets 1 for the next one and -1 for the one before. */
export function useSwipe(onSwipe: (step: 1 | -1) => void) {
  const turn = useStable(onSwipe);
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // The page may still be scrolled up and down.
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > BEGINS && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_, { dx }) => {
        if (Math.abs(dx) > COUNTS) turn(dx < 0 ? 1 : -1);
      },
    }),
  );
  return panHandlers;
}
