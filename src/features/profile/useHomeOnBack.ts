import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

/** In the profile the hardware back button leads home. */
export const useHomeOnBack = () => useHardwareBack(() => navigateTo(RouteNames.HOME));
