import type { UserBadge } from '@/core/awards';
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import type { Id } from '@/core/server/http';
import type { ProfileBadge } from '@/core/session/types';

import type { Liked } from './requests';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** The record of an award, or the id by which it is asked for. */
    [R.DIRECTORY_AWARD]: {
      award?: UserBadge | ProfileBadge;
      award_id_data?: Id;
      /** There is only the id that a notification has brought. */
      award_notification?: boolean;
      /** An award as `grant_to` has it; by default the signed-in user. */
      award_id?: Id;
      grant_to?: Id;
      title?: string;
      set_to_comments?: boolean;
      /** Told when the user has liked it. */
      getDetail?: () => void;
    };
    [R.DIRECTORY_DETAIL]: { user?: DirectoryPerson; user_id?: Id };
    [R.DIRECTORY_OTHERS_LIKE]: Liked;
  }
}

export const peopleRoutes: RouteTable = {
  [R.DIRECTORY_AWARD]: namedBy(['award', 'award_id', 'award_id_data'], () =>
    import('./screens/UserBadgeDetailScreen').then((file) => file.UserBadgeDetailScreen),
  ),
  [R.DIRECTORY_DETAIL]: namedBy(['user', 'user_id'], () =>
    import('./screens/DirectoryProfileScreen').then((file) => file.DirectoryProfileScreen),
  ),
  [R.DIRECTORY_OTHERS_LIKE]: namedBy(['id', 'userbadge_id'], () =>
    import('./screens/OthersLikeScreen').then((file) => file.OthersLikeScreen),
  ),
};
