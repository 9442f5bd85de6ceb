import type { UserBadge } from '@/core/awards';
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import type { Id } from '@/core/server/http';
import type { ProfileBadge } from '@/core/session/types';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** `set_notification`: the user has come for what is new there. */
    [R.PROFILE]: { set_notification?: boolean; count_badge?: number };
    /** `ok`: the user has confirmed the present password and may choose another. */
    [R.PROFILE_EDIT]: { ok?: boolean };
    /** The picture of the user's QR code. */
    [R.PROFILE_CARNET]: { url_qr?: string | null };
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
      from_chat?: boolean;
    };
    [R.DIRECTORY_DETAIL]: { user?: DirectoryPerson; user_id?: Id };
    /** `is_edit`: not the choice that a first sign-in asks for. */
    [R.HOME_ASSOCIATE_GROUPS]: { is_edit?: boolean };
    [R.HOME_STATE]: { refresh?: boolean };
    [R.HOME_DETAIL]: { pk: Id; my_perfil?: boolean };
  }
}

export const profileRoutes: RouteTable = {
  [R.PROFILE]: () => import('./screens/ProfileScreen').then((file) => file.ProfileScreen),
  [R.PROFILE_QR]: () => import('./screens/ProfileQrScreen').then((file) => file.ProfileQrScreen),
};
