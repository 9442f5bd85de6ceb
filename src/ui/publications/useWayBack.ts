import { navigateToBack, useParams } from '@/core/navigation';

/** Leaves a detail for the screen below it, or for the one that its opener wants to see next. */
export function useWayBack() {
  const { functionToBack, toBack } = useParams<{ functionToBack: boolean; toBack: () => void }>();
  return () => {
    navigateToBack();
    if (functionToBack) toBack?.();
  };
}
