import { navigateTo, navigateToBackInit } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

/**
 * The hardware back button leads from an offer to the board. One that the home shows is closed:
 * the board's own way back would lead to it again.
 */
export const useBackToOffers = () =>
  useHardwareBack(() => {
    navigateToBackInit();
    navigateTo(RouteNames.WORKOFFERS);
  });
