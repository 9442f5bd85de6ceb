/*
 * Ties the profile check's route to its screen, which is imported only on demand.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

export const verifyProfileRoutes: RouteTable = {
  [R.VERIFY_PROFILE]: () =>
    import('./screens/VerifyProfileScreen').then((file) => file.VerifyProfileScreen),
};
