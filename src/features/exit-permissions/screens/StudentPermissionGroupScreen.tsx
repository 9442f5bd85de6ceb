/*
 * Lists the school's exit permissions beneath a filter card. A change on the card updates the
 * shown filter and is turned into a query string, which `pages.change` takes to load the list
 * anew. The query, not the filter object, is what reaches the request.
 */
import { useState } from 'react';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';

import { PermissionCard } from '../components/PermissionCard';
import { PermissionFilterCard } from '../components/PermissionFilterCard';
import * as PermissionActions from '../requests';
import { type PermissionFilter, queryOf } from '../requests';
import { usePermissions } from '../usePermissions';

const EVERYTHING: PermissionFilter = { search: '', state: null };

/** The exit permissions of the school, which receives them here. */
export function StudentPermissionGroupScreen() {
  const { getStudentPermissionAdminGroupsPermissions } = useActions(PermissionActions);
  const [filter, setFilter] = useState(EVERYTHING);
  // An empty query stands for the unfiltered list, so it is replaced by the query made from
  // `EVERYTHING`.
  const pages = usePermissions('school', RouteNames.STUDENT_PERMISSION_ADMIN, (signal, query) =>
    getStudentPermissionAdminGroupsPermissions(query || queryOf(EVERYTHING), signal),
  );
  const narrow = (change: Partial<PermissionFilter>) => {
    // Computed once for both uses, because `filter` keeps its old value until the next render.
    // With state 2 chosen, typing "ana" gives `{ search: 'ana', state: 2 }`, and a query built
    // from `filter` would lag one change behind.
    const next = { ...filter, ...change };
    setFilter(next);
    pages.change(queryOf(next));
  };
  return (
    <ModuleFrame withoutTabs title="Permisos">
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        banner={<PermissionFilterCard filter={filter} onChange={narrow} />}
        renderItem={({ item }) => <PermissionCard permission={item} />}
      />
    </ModuleFrame>
  );
}
