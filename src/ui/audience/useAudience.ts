import { useCallback, useState } from 'react';

import { succeeded } from '@/core/alerts';
import type { Audience, MemberKinds, SavedAudience } from '@/core/audience';
import type { Section } from '@/core/common/requests';
import type { FreeGroup } from '@/core/notifications/requests';
import type { FoundUser } from '@/core/server/search';
import { useActions } from '@/core/store/actions';
import { onlyPage, sameId } from '@/core/store/lists';

import { useChoices } from '../hooks/useChoices';
import { nothingAsked } from '../hooks/useLoad';
import { type AskPage, SEARCH_PAUSE, usePages } from '../hooks/usePages';
import type { Requirement } from '../publishing/isComplete';

import { type LevelTreeOptions, useLevelTree } from './useLevelTree';
import { useTicks } from './useTicks';

interface Options extends Omit<LevelTreeOptions, 'inputData'> {
  /** The kinds of members that a free group begins with when it is ticked. */
  startKinds?: (group: FreeGroup) => MemberKinds;
  /** What was chosen before, which starts out ticked. */
  saved?: SavedAudience;
  /** Only the first of the free groups can be chosen, without a search. */
  fewFreeGroups?: boolean;
  /** Offers no transport routes. */
  withoutRoutes?: boolean;
  /** The title of the alerts about lists that could not be loaded. */
  alertTitle?: string;
}

const noKinds = () => ({});
const kindsOfRoute = () => ({ students: false, parents: false, collaborator: false });
const kindsOfFreeGroup = () => ({ students: false, parents: false, teachers: false });

/** For `startKinds`: whoever ticks a free group means all of its members to begin with. */
export const everyKind = ({ groups }: FreeGroup): MemberKinds => ({
  ...kindsOfFreeGroup(),
  ...Object.fromEntries(groups.map((kind) => [kind, true])),
});

/** The kinds of members that were chosen of a free group before. */
const savedKinds =
  (saved?: SavedAudience) =>
  ({ pk }: FreeGroup) => {
    const entry = saved?.groups_free_asociation?.find((one) =>
      sameId(one.group_free_asociation, pk),
    );
    if (!entry?.selected_all && !entry?.roles?.length) return undefined;
    const chosen = entry.roles?.map(({ name }) => [name, true]) ?? [];
    return { ...kindsOfFreeGroup(), ...Object.fromEntries(chosen) };
  };

/** A group of which no kind of members is ticked would receive nothing, and nobody would notice. */
const reachesAll = (unreached?: Section): Requirement => [
  !unreached,
  `Elige quiénes de ${unreached?.name} lo reciben, o desmarca el grupo`,
];

/**
 * Who receives something: the lists to choose from and what is chosen. `chosen` goes to
 * `receiversForm`, which writes it as the requests carry it, once the form holds the `requirement`.
 * Keep the hook in the screen, so that the choice stays while the form is hidden.
 */
export function useAudience({
  startKinds = kindsOfFreeGroup,
  saved,
  fewFreeGroups = false,
  withoutRoutes = false,
  alertTitle = 'Notificaciones',
  ...options
}: Options = {}) {
  const activeRolesOnly = options.exclude_not_rol_active;
  const {
    getRoles,
    getRoutesTransport,
    getGroupsFreeAsociation,
    getGroupsFreeAsociationPaginated,
  } = useActions();

  const [users, setUsers] = useState<FoundUser[]>([]);
  const levels = useLevelTree({ ...options, inputData: saved?.groups });

  const roleList = useChoices(
    useCallback(() => getRoles(activeRolesOnly), [getRoles, activeRolesOnly]),
    'Ha ocurrido un error cargando los roles de los usuarios',
    alertTitle,
  );
  const roles = useTicks(roleList.items, noKinds, ({ pk, id }) =>
    saved?.roles?.some((role) => sameId(role, pk ?? id)) ? noKinds() : undefined,
  );

  const routeList = useChoices(
    withoutRoutes ? nothingAsked : getRoutesTransport,
    'Ha ocurrido un error cargando las rutas de los usuarios',
    alertTitle,
  );
  const routes = useTicks(routeList.items, kindsOfRoute);

  const askFreeGroups: AskPage<FreeGroup> = async (search, page, signal) => {
    if (fewFreeGroups) {
      const answer = await getGroupsFreeAsociation(search, page, signal);
      const failure = 'Ha ocurrido un error cargando los otros grupos';
      return succeeded(answer, alertTitle, failure) ? onlyPage(answer.data) : undefined;
    }
    const answer = await getGroupsFreeAsociationPaginated(search, page, activeRolesOnly, signal);
    if (answer.status !== 'success') return undefined;
    const { data: results, has_next: hasNextPage } = answer.data;
    return { results, hasNextPage, pageCurrent: page, count: results.length };
  };
  const pages = usePages(askFreeGroups, { wait: SEARCH_PAUSE, autoload: true });
  const freeGroups = useTicks(pages.items, startKinds, savedKinds(saved));

  const chosen = {
    users,
    groups: levels.groups,
    roles: roles.ticked.map(({ item }) => item),
    routes: routes.ticked,
    freeGroups: freeGroups.ticked,
  } satisfies Audience;
  return {
    chosen,
    requirement: reachesAll(levels.unreached),
    users,
    setUsers,
    levels,
    roles: { ...roles, loading: roleList.loading },
    routes: { ...routes, loading: !withoutRoutes && routeList.loading },
    freeGroups: { ...freeGroups, pages, canSearch: !fewFreeGroups },
  };
}

export type AudienceChoice = ReturnType<typeof useAudience>;
