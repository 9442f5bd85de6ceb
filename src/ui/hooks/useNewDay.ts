import { useRef, useState } from 'react';

import { today } from '@/core/dates';

import { useSight } from './useSight';

/** Runs when the user sees the screen on another day than before; a phone can keep it for days. */
export function useNewDay(begin: () => unknown) {
  const seen = useRef(today());
  useSight(() => {
    if (seen.current === today()) return;
    seen.current = today();
    begin();
  });
}

/** The day for which a screen stands: on another one it begins anew. */
export function useDay() {
  const [day, setDay] = useState(today);
  useNewDay(() => setDay(today()));
  return day;
}
