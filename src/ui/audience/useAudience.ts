import { useCallback, useEffect, useState } from 'react';

import { showAlert } from '@/core/alerts';
import type { Audience, MemberKinds } from '@/core/audience';
import type { FreeGroup } from '@/core/notifications/requests';
import type { TimedResult } from '@/core/server/http';
import type { FoundUser } from '@/core/server/search';
import { useActions } from '@/core/store/actions';

import { useAnswer } from '../hooks/useLoad';
import { type AskPage, SEARCH_PAUSE, usePages } from '../hooks/usePages';

import { type LevelTreeOptions, useLevelTree } from './useLevelTree';
import { useTicks } from './useTicks';

interface Options extends LevelTreeOptions {
  /** The kinds of members that a free group begins with when it is ticked. */
  startKinds?: (group: FreeGroup) => MemberKinds;
}

const NO_ITEMS: never[] = [];

const noKinds = () => ({});
const kindsOfRoute = () => ({ students: false, parents: false, collaborator: false });
const kindsOfFreeGroup = () => ({ students: false, parents: false, teachers: false });

/** Loads a list of choices when the form opens; a failure is told. */
function useChoices<Item>(ask: () => Promise<TimedResult<Item[]>>, failure: string) {
  const { data, loading, failed } = useAnswer(ask);
  useEffect(() => {
    if (failed) showAlert('Notificaciones', failure);
  }, [failed, failure]);
  return { items: data ?? NO_ITEMS, loading };
}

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
