import { showAlert } from '@/core/alerts';
import { GLOBAL_STRS } from '@/core/strings';

import { useHardwareBack } from '../hooks/useHardwareBack';
import { useOpenForm } from '../hooks/useOpenForm';
import { useWayBack } from '../hooks/useWayBack';

import type { Sending } from './useSending';

interface Options {
  /** How the form is sent, for a page that sends it. */
  sending?: Sending;
  /** What was written lies on this page and would go with it. */
  holdsForm?: boolean;
  /**
   * False before anything is written, and once all of it is sent or decided: then anybody may close the
   * page, not only its author. It is never closed while it is sent.
   */
  isOpen?: boolean;
  /** Where it leads; by default to the screen that opened the page. */
  leave?: () => void;
}

/** As `useFormBack`, for pages on which the hardware back button does something else. */
export function useFormLeave({ sending, holdsForm = false, isOpen = true, leave }: Options) {
  const close = useWayBack();
  useOpenForm((isOpen || Boolean(sending?.busy)) && (holdsForm || Boolean(sending)));
  return async () => {
    if (sending?.busy) {
      if (!sending.hangs) return;
      // What was sent before the request that hangs can be enough to close the form.
      if (await sending.breakOff()) showAlert('', GLOBAL_STRS.UNSURE);
      if (holdsForm) return;
    }
    (leave ?? close)();
  };
}

/**
 * Leaves a page of a form, but not while it is sent: the author would send it a second time. A
 * request that hangs is broken off, and what was written is kept.
 */
export function useFormBack(options: Options) {
  const goBack = useFormLeave(options);
  useHardwareBack(goBack);
  return goBack;
}
