import { useCallback, useState } from 'react';

import type { Audience, MemberKinds } from '@/core/audience';
import type { FreeGroup } from '@/core/notifications/requests';
import type { FoundUser } from '@/core/server/search';
import { useActions } from '@/core/store/actions';

import { useChoices } from '../hooks/useChoices';
import { type AskPage, SEARCH_PAUSE, usePages } from '../hooks/usePages';

import { type LevelTreeOptions, useLevelTree } from './useLevelTree';
import { useTicks } from './useTicks';

interface Options extends LevelTreeOptions {
  /** The kinds of members that a free group begins with when it is ticked. */
  startKinds?: (group: FreeGroup) => MemberKinds;
}

const noKinds = () => ({});
const kindsOfRoute = () => ({ students: false, parents: false, collaborator: false });
const kindsOfFreeGroup = () => ({ students: false, parents: false, teachers: false });

/**
 * Who receives something: the lists to choose from and what is chosen. `chosen` goes to
 * `receiversForm`, which writes it as the requests carry it. Keep the hook in the screen, so that
 * the choice stays while the form is hidden.
 */
export function useAudience({ startKinds = kindsOfFreeGroup, ...options }: Options = {}) {
  const activeRolesOnly = options.exclude_not_rol_active;
  const { getRoles, getRoutesTransport, getGroupsFreeAsociationPaginated } = useActions();

  const [users, setUsers] = useState<FoundUser[]>([]);
  const levels = useLevelTree(options);

  const roleList = useChoices(
    useCallback(() => getRoles(activeRolesOnly), [getRoles, activeRolesOnly]),
    'Ha ocurrido un error cargando los roles de los usuarios',
  );
  const roles = useTicks(roleList.items, noKinds);

  const routeList = useChoices(
    getRoutesTransport,
    'Ha ocurrido un error cargando las rutas de los usuarios',
  );
  const routes = useTicks(routeList.items, kindsOfRoute);

  const askFreeGroups: AskPage<FreeGroup> = async (search, page, signal) => {
    const answer = await getGroupsFreeAsociationPaginated(search, page, activeRolesOnly, signal);
    if (answer.isError) return undefined;
    const { data: results, has_next: hasNextPage } = answer.data;
    return { results, hasNextPage, pageCurrent: page, count: results.length };
  };
  const pages = usePages(askFreeGroups, { wait: SEARCH_PAUSE, autoload: true });
  const freeGroups = useTicks(pages.items, startKinds);

  const chosen: Audience = {
    users,
    groups: levels.groups,
    roles: roles.ticked.map(({ item }) => item),
    routes: routes.ticked,
    freeGroups: freeGroups.ticked,
  };
  return {
    chosen,
    users,
    setUsers,
    levels,
    roles: { ...roles, loading: roleList.loading },
    routes: { ...routes, loading: routeList.loading },
    freeGroups: { ...freeGroups, pages },
  };
}

export type AudienceChoice = ReturnType<typeof useAudience>;
