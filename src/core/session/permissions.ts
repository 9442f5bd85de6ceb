import type { CoreState, Step } from '../store/store';

import type { Permission, Role, UserProfile } from './types';

const permissionsOf = (roles: Role[] = []) => roles.flatMap((role) => role.permissions ?? []);

const includes = (permissions: Permission[], codename: string) =>
  permissions.some((permission) => permission.codename === codename);

/** Whether the signed-in user may do something at the selected headquarter. */
export const mayUser = ({ user: { member, profile } }: Pick<CoreState, 'user'>, codename: string) =>
  includes([...permissionsOf(member?.roles), ...(profile.user_permissions ?? [])], codename);

/** Whether somebody is signed in who belongs to a headquarter; all others are visitors. */
export const isMember = ({ user: { logged, member } }: Pick<CoreState, 'user'>) =>
  logged && member !== null;

export const userHasPermission =
  (codename: string): Step<boolean> =>
  (_, getState) =>
    mayUser(getState(), codename);

/** Another user, as chat groups carry their members. */
export interface OtherUser {
  superuser?: boolean;
  member?: UserProfile['member'];
  profile?: { user_permissions?: Permission[] } | null;
}

export const userHasPermissionUser =
  (codename: string, user?: OtherUser): Step<boolean> =>
  () =>
    user?.superuser === true ||
    includes(
      [...permissionsOf(user?.member?.[0]?.roles), ...(user?.profile?.user_permissions ?? [])],
      codename,
    );
