/*
 * Holds the children, the permissions and the groups of the module, and updates them as requests
 * succeed. The family list and the school list share one place, so a scope is stored with the data
 * to tell readers whose list it is. A load replaces list and scope together, while a creation or a
 * change works on whatever list is there and leaves the scope alone.
 */
import type { SuccessAction } from '@/core/server/request';
import type { Child } from '@/core/session/types';
import { ActionTypes } from '@/core/store/actionTypes';
import { withNewer } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { PermissionGroup, StudentPermission } from './requests';

/** Whose permissions are listed: the user's own children's, or the whole school's. */
export type PermissionScope = 'family' | 'school';

interface StudentPermissionState {
  childrens: { data: Child[] };
  /** Both lists are kept here, one at a time. */
  permissions: { data: StudentPermission[]; scope: PermissionScope | null };
  groups: { data: PermissionGroup[] };
}

export interface StateWithStudentPermissions {
  student_permission: StudentPermissionState;
}

/**
 * Makes the reducer for one scope. Data and scope have to change in the same step, or
 * usePermissions would show one list under the other's name.
 */
const loaded =
  (scope: PermissionScope) =>
  (state: StudentPermissionState, { data }: SuccessAction<StudentPermission[]>) => ({
    ...state,
    permissions: { data: data.data, scope },
  });

/**
 * Serves both the family's update and the school's receipt, since either answers with the
 * permission in its new form. An answer without one returns the same state object, so nothing
 * renders again.
 */
const changed = (
  state: StudentPermissionState,
  { data: { data: newer } }: SuccessAction<StudentPermission | null>,
) => {
  const { permissions } = state;
  if (!newer) return state;
  return { ...state, permissions: { ...permissions, data: withNewer(permissions.data, newer) } };
};

export const student_permission = buildReducer<StudentPermissionState>(
  {
    childrens: { data: [] },
    permissions: { data: [], scope: null },
    groups: { data: [] },
  },
  {
    [ActionTypes.STUDENT_PERMISSION_PARENT_REQUEST_SUCCESS]: loaded('family'),
    [ActionTypes.STUDENT_PERMISSION_ADMIN_GROUPS_PERMISSIONS_REQUEST_SUCCESS]: loaded('school'),
    [ActionTypes.STUDENT_PERMISSION_PARENT_CREATE_REQUEST_SUCCESS]: (
      state,
      { data: { data: created } }: SuccessAction<StudentPermission | null>,
    ) => {
      const { data, scope } = state.permissions;
      // A new permission is appended only to a loaded family list. With scope 'family' and two
      // items the list grows to three; with 'school' or null it is left alone, and the family list
      // is loaded when its screen is next shown.
      if (!created || scope !== 'family') return state;
      return { ...state, permissions: { scope, data: [...data, created] } };
    },
    [ActionTypes.STUDENT_PERMISSION_PARENT_UPDATE_REQUEST_SUCCESS]: changed,
    [ActionTypes.STUDENT_PERMISSION_ADMIN_PERMISSION_RECEIVED_REQUEST_SUCCESS]: changed,
    [ActionTypes.STUDENT_PERMISSION_PARENT_CHILDRENS_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<Child[]>,
    ) => ({ ...state, childrens: { data: data.data } }),
    [ActionTypes.STUDENT_PERMISSION_ADMIN_GROUPS_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<PermissionGroup[]>,
    ) => ({ ...state, groups: { data: data.data } }),
  },
);
