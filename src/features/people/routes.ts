import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

import type { Liked } from './requests';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.DIRECTORY_OTHERS_LIKE]: Liked;
  }
}

export const peopleRoutes: RouteTable = {
  [R.DIRECTORY_OTHERS_LIKE]: () =>
    import('./screens/OthersLikeScreen').then((file) => file.OthersLikeScreen),
};
