import { navigateToBack } from '@/core/navigation';

import { useHardwareBack } from '../hooks/useHardwareBack';

import type { Sending } from './useSending';

interface Options {
  /** How the form is sent, for a page that sends it. */
  sending?: Sending;
  /** What was written lies on this page and would go with it. */
  holdsForm?: boolean;
  /** Where it leads; by default to the screen that opened the page. */
  leave?: () => void;
}

/**
 * Leaves a page of a form, but not while it is sent: the author would send it a second time. A
 * request that hangs is broken off, and what was written is kept.
 */
export function useFormBack({ sending, holdsForm = false, leave = navigateToBack }: Options) {
  const goBack = () => {
    if (sending?.busy) {
      if (!sending.hangs) return;
      sending.breakOff();
      if (holdsForm) return;
    }
    leave();
  };
  useHardwareBack(goBack);
  return goBack;
}
