/*
 * Shows the academic groups as a board of coloured cards and sends a press to the permissions
 * screen. The groups live in the store: the request comes from useActions, the selector reads the
 * data it left, and useModuleList ties the two together as the pages that BoardList draws. Nothing
 * is kept in the component itself.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { IcomoonIcon } from '@/ui/base/icons';
import { BoardList } from '@/ui/board/BoardList';
import { BlockCard } from '@/ui/cards/BlockCard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';

import * as PermissionActions from '../requests';
import type { StateWithStudentPermissions } from '../slice';
import { useModuleList } from '../usePermissions';

const { STUDENT_PERMISSION_ADMIN, STUDENT_PERMISSION_ADMIN_PERMISSIONS } = RouteNames;

/** The academic groups that the user looks after; each leads to the permissions. */
export function StudentPermissionGroupsScreen() {
  const { getStudentPermissionAdminGroups } = useActions(PermissionActions);
  // Selects the bare array, so this screen renders again when the groups are replaced and not when
  // the permissions in the same slice change.
  const groups = useSelector(
    ({ student_permission }: StateWithStudentPermissions) => student_permission.groups.data,
  );
  // The held groups go in beside the request, and the route names the board to keep fresh. A
  // successful answer also marks the menu as viewed.
  const pages = useModuleList(STUDENT_PERMISSION_ADMIN, getStudentPermissionAdminGroups, groups);
  return (
    <ModuleFrame title="Permisos por Grupos" tab={{ route: STUDENT_PERMISSION_ADMIN }}>
      <BoardList
        pages={pages}
        items={groups}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <BlockCard
              title={item.name ?? ''}
              color={item.grade?.color}
              icon={<IcomoonIcon name="clipboard-list" size={40} color={ThemeColors.white} />}
              onPress={() => navigateTo(STUDENT_PERMISSION_ADMIN_PERMISSIONS)}
            />
          </View>
        )}
      />
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: 15, marginBottom: 12 } });
