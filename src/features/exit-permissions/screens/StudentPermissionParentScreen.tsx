/*
 * Lists the permissions of the user's own children and offers a button that opens the form for a
 * new one. The rows come from the store through usePermissions, and each PermissionRow carries its
 * own actions, so this screen only joins list, button and frame.
 */
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';

import { PermissionRow } from '../components/PermissionRow';
import * as PermissionActions from '../requests';
import { usePermissions } from '../usePermissions';

const { STUDENT_PERMISSION_PARENT, STUDENT_PERMISSION_PARENT_CREATE } = RouteNames;

/** The exit permissions that the user has asked for. */
export function StudentPermissionParentScreen() {
  const { getStudentPermissionParent } = useActions(PermissionActions);
  // The scope 'family' matters: while the store holds the 'school' list, pages.items is empty and
  // the list is asked for again once the screen has focus.
  const pages = usePermissions('family', STUDENT_PERMISSION_PARENT, getStudentPermissionParent);
  return (
    <ModuleFrame keepsMenu title="Permisos" tab={{ route: STUDENT_PERMISSION_PARENT }}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <PermissionRow permission={item} />}
      />
      <CreateButton
        label="Crear permiso"
        onPress={() => navigateTo(STUDENT_PERMISSION_PARENT_CREATE)}
      />
    </ModuleFrame>
  );
}
