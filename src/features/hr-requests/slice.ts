/*
 * Keeps the chosen category in the store, where the request form reads it as permissions.detail.
 * selectPermission builds the action that the reducer answers; until the first choice detail is
 * null, and each later choice replaces the one before.
 */
import { ActionTypes } from '@/core/store/actionTypes';
import { buildReducer } from '@/core/store/reducer';

import type { RequestCategory } from './types';

interface PermissionsState {
  /** The category that the user has chosen last. */
  detail: RequestCategory | null;
}

export interface StateWithPermissions {
  permissions: PermissionsState;
}

export const selectPermission = (detail: RequestCategory) => ({
  type: ActionTypes.PERMISSIONS_SELECT_PERMISSION_DETAIL,
  detail,
});

export const permissions = buildReducer<PermissionsState>(
  { detail: null },
  {
    [ActionTypes.PERMISSIONS_SELECT_PERMISSION_DETAIL]: (
      state,
      { detail }: ReturnType<typeof selectPermission>,
    ) => ({ ...state, detail }),
  },
  { keepOnLogout: true },
);
