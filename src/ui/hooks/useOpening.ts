import { useState } from 'react';

/**
 * Numbers the openings of a screen by its parameters: as a key, the same that is opened again begins
 * anew, also where it lay in its stack.
 */
export function useOpening(opened: object) {
  const [opening, setOpening] = useState({ opened, number: 0 });
  if (opening.opened !== opened) setOpening({ opened, number: opening.number + 1 });
  return opening.number;
}
