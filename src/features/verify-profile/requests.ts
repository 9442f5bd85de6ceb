import { itemOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';

/** What the school's records say of a member, beside the profile. */
interface ProfileInfo {
  id: Id;
  identification_id?: string;
  student_level?: string | null;
}

export const getProfileInfo = (id: Id) =>
  lookUp(`${APIRoutes.PROFILE_INFO}${id}/`, { as: 'user', take: itemOf<ProfileInfo> });
