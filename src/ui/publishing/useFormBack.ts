import { navigateToBack } from '@/core/navigation';

import { useHardwareBack } from '../hooks/useHardwareBack';

/** Leaves a form, but not while it is sent: the author would send it a second time. */
export function useFormBack(saving: boolean) {
  const goBack = () => {
    if (!saving) navigateToBack();
  };
  useHardwareBack(goBack);
  return goBack;
}
