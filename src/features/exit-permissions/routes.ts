/*
 * Maps route names to functions that load their screens, in one table for families and one for the
 * school. A screen's module is imported when its function is called, and `then` picks the named
 * export, as these modules are not read through a default one.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

/** For the families. */
export const studentPermissionParentRoutes: RouteTable = {
  [R.STUDENT_PERMISSION_PARENT]: () =>
    import('./screens/StudentPermissionParentScreen').then(
      (file) => file.StudentPermissionParentScreen,
    ),
  [R.STUDENT_PERMISSION_PARENT_CREATE]: () =>
    import('./screens/StudentPermissionCreateScreen').then(
      (file) => file.StudentPermissionCreateScreen,
    ),
};

/** For the school. The menu item opens the permissions, and from there the groups. */
export const studentPermissionAdminRoutes: RouteTable = {
  // The two screens below differ by one letter: this route opens the single "Group" screen, the
  // next one the "Groups" screen.
  [R.STUDENT_PERMISSION_ADMIN_PERMISSIONS]: () =>
    import('./screens/StudentPermissionGroupScreen').then(
      (file) => file.StudentPermissionGroupScreen,
    ),
  [R.STUDENT_PERMISSION_ADMIN]: () =>
    import('./screens/StudentPermissionGroupsScreen').then(
      (file) => file.StudentPermissionGroupsScreen,
    ),
};
