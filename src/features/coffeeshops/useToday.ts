import { useEffect, useState } from 'react';

import { onAppState } from '@/platform/appState';

import { today } from './periods';

/** The present day; a phone can keep the app from one day to the next. */
export function useToday() {
  const [day, setDay] = useState(today);
  useEffect(() => onAppState(() => setDay(today())), []);
  return day;
}
