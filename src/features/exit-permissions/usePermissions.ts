import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import type { Outcome } from '@/core/server/request';
import { useFreshBoard } from '@/ui/board/useBoard';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useStable } from '@/ui/hooks/useStable';
import { useWholeList } from '@/ui/hooks/useWholeList';

import type { StudentPermission } from './requests';
import type { PermissionScope, StateWithStudentPermissions } from './slice';

/** What the server calls the module's items. */
const RECEIVER = 'studentspermission';

const NO_PERMISSIONS: never[] = [];

/** A list of the module; the server hears that the user has seen it each time it has come. */
export function useModuleList<Item>(
  route: string,
  ask: (signal: AbortSignal, search: string) => Promise<Outcome<Item[]>>,
  held: Item[],
) {
  const viewMenu = useMenuViewed({ route, receiver: RECEIVER });
  const pages = useWholeList(async (signal, search) => {
    const answer = await ask(signal, search);
    if (answer.status === 'success') void viewMenu();
    return answer;
  }, held);
  useFreshBoard(route, pages);
  return pages;
}

/**
 * One of the two lists of permissions. The store keeps only the one that was loaded last, so the
 * other one loads again when the user returns to it.
 */
export function usePermissions(
  scope: PermissionScope,
  route: string,
  ask: (signal: AbortSignal, search: string) => Promise<Outcome<StudentPermission[]>>,
) {
  const { data, scope: loaded } = useSelector(
    ({ student_permission }: StateWithStudentPermissions) => student_permission.permissions,
  );
  const items = loaded === scope ? data : NO_PERMISSIONS;
  const pages = useModuleList(route, ask, items);

  const isFocused = useIsFocused();
  const isGone = loaded !== scope;
  const reload = useStable(pages.loadFirst);
  useEffect(() => {
    if (isFocused && isGone) void reload();
  }, [isFocused, isGone, reload]);
  return pages;
}
