import { RouteNames } from '@/core/navigation/routeNames';
import { doneWith, itemOf, listOf, recordOf, successOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { request } from '@/core/server/request';
import type { Child } from '@/core/session/types';
import { serializeToGetParams } from '@/core/text';

const { PROFILE, STUDENT_PERMISSION } = APIRoutes;
const PARENT = `${STUDENT_PERMISSION}parent/`;
const ADMIN_GROUPS = `${STUDENT_PERMISSION}admin/groups/`;
const ADMIN_PERMISSIONS = `${ADMIN_GROUPS}permissions/`;

/** That a student may leave the school on one day. */
export interface StudentPermission {
  id: Id;
  student?: Child;
  /** Who asked for it. */
  parent?: Pick<Child, 'first_name' | 'last_name'>;
  /** The day, and when it was asked for. */
  special_permission_date?: string;
  created_date?: string;
  comments?: string;
  /** One of `STUDENTS_PERMISSION_STATUS`, with its name. */
  permission_status?: { id: Id; name?: string };
  /** The school has received it. */
  received?: boolean;
}

/** The permissions that the user has asked for. */
export const getStudentPermissionParent = request(
  'STUDENT_PERMISSION_PARENT',
  (signal?: AbortSignal) => ({ get: PARENT, take: successOf(listOf<StudentPermission>), signal }),
);

export interface PermissionForm {
  student_id: Id;
  /** "YYYY-MM-DD" */
  special_permission_date: string;
  comments: string;
}

export const postStudentPermissionParent = request(
  'STUDENT_PERMISSION_PARENT_CREATE',
  (json: PermissionForm, signal?: AbortSignal) => ({
    post: PARENT,
    changes: RouteNames.STUDENT_PERMISSION_PARENT,
    json,
    take: doneWith(itemOf<StudentPermission>),
    signal,
  }),
);

/** Has the e-mail sent again with which a parent confirms a permission. */
export const postStudentPermissionParentToken = request(
  'STUDENT_PERMISSION_PARENT_TOKEN',
  (permission_id: Id) => ({ post: PARENT, json: { permission_id }, take: doneWith(recordOf) }),
);

export const putStudentPermissionParent = request(
  'STUDENT_PERMISSION_PARENT_UPDATE',
  (permission_id: Id, permission_status: Id) => ({
    put: PARENT,
    changes: RouteNames.STUDENT_PERMISSION_PARENT,
    json: { permission_id, permission_status },
    take: doneWith(itemOf<StudentPermission>),
  }),
);

export const getStudentPermissionParentChildrens = request(
  'STUDENT_PERMISSION_PARENT_CHILDRENS',
  () => ({ get: `${PROFILE}childrens/`, take: successOf(listOf<Child>) }),
);

export interface PermissionGroup {
  id: Id;
  name?: string;
  grade?: { color?: string } | null;
}

export const getStudentPermissionAdminGroups = request(
  'STUDENT_PERMISSION_ADMIN_GROUPS',
  (signal?: AbortSignal) => ({
    get: ADMIN_GROUPS,
    take: successOf(listOf<PermissionGroup>),
    signal,
  }),
);

/** What narrows the list of the whole school; without a state all of them are wanted. */
export interface PermissionFilter {
  search: string;
  state: Id | null;
}

export const queryOf = ({ search, state }: PermissionFilter) =>
  serializeToGetParams({ search, state });

/** The permissions of the whole school, narrowed by a query from `queryOf`. */
export const getStudentPermissionAdminGroupsPermissions = request(
  'STUDENT_PERMISSION_ADMIN_GROUPS_PERMISSIONS',
  (query: string, signal?: AbortSignal) => ({
    get: `${ADMIN_PERMISSIONS}?${query}`,
    take: successOf(listOf<StudentPermission>),
    latest: true,
    signal,
  }),
);

/** Tells that the school has received a permission. */
export const postStudentPermissionAdminGroupsPermissionsReceived = request(
  'STUDENT_PERMISSION_ADMIN_PERMISSION_RECEIVED',
  (permission_id: Id) => ({
    post: ADMIN_PERMISSIONS,
    changes: RouteNames.STUDENT_PERMISSION_ADMIN,
    json: { permission_id },
    take: doneWith(itemOf<StudentPermission>),
  }),
);
