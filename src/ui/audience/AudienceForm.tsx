import { View } from 'react-native';

import { AppConstants } from '@/core/constants';

import { ConnectionErrorView } from '../base/ConnectionErrorView';
import { PagesFoot } from '../base/PagesFoot';
import { PagesSearch } from '../frame/SearchBar';
import { useMay } from '../hooks/useMay';

import { Section } from './Section';
import { StudentLevelSelector } from './StudentLevelSelector';
import { TickList } from './TickList';
import type { AudienceChoice } from './useAudience';
import { UsersField, type UsersFieldOptions } from './UsersField';

export interface AudienceFormProps extends UsersFieldOptions {
  /** The state, from `useAudience`. */
  audience: AudienceChoice;
  /** Offers no groups of any kind. */
  onlyUsers?: boolean;
  /** Offers no single users. */
  withoutUsers?: boolean;
  /** Offers no groups of the school's levels. */
  withoutLevels?: boolean;
  withoutRoles?: boolean;
  withoutFreeGroups?: boolean;
  /** Collaborators choose among the groups of the levels and the free ones too. */
  collaboratorsChooseGroups?: boolean;
  /** Everybody chooses among the groups of the levels and the transport routes. */
  openToAll?: boolean;
}

const { can_be_rector, can_be_teacher, can_be_collaborator } = AppConstants.PERMISSIONS_GLOBAL;

const KINDS_OF_ROUTE: [string, string][] = [
  ['parents', 'Padres'],
  ['students', 'Estudiantes'],
  ['collaborator', 'Colaborador'],
];

/** Chooses who receives something; which kinds of receivers it offers depends on the user. */
export function AudienceForm({
  audience,
  onlyUsers = false,
  withoutUsers = false,
  withoutLevels = false,
  withoutRoles = false,
  withoutFreeGroups = false,
  collaboratorsChooseGroups = false,
  openToAll = false,
  ...picker
}: AudienceFormProps) {
  const isRector = useMay(can_be_rector);
  const isTeacher = useMay(can_be_teacher);
  const isCollaborator = useMay(can_be_collaborator);
  const choosesRoutes = !onlyUsers && (isRector || isTeacher);
  const choosesGroups =
    choosesRoutes || (!onlyUsers && collaboratorsChooseGroups && isCollaborator);
  const { users, setUsers, levels, roles, routes, freeGroups } = audience;
  return (
    <View>
      {!withoutUsers && <UsersField {...picker} users={users} onChange={setUsers} />}
      {!withoutLevels && (openToAll || choosesGroups) && <StudentLevelSelector tree={levels} />}
      {isRector && !onlyUsers && !withoutRoles && (
        <Section label="Roles:" loading={roles.loading}>
          <TickList ticks={roles} />
        </Section>
      )}
      {choosesGroups && !withoutFreeGroups && <FreeGroups {...freeGroups} />}
      {(openToAll || choosesRoutes) && (
        <>
          {routes.loading && <ConnectionErrorView loading />}
          {routes.items.length > 0 && (
            <Section label="Rutas:">
              <TickList ticks={routes} kindsIn={() => KINDS_OF_ROUTE} />
            </Section>
          )}
        </>
      )}
    </View>
  );
}

/** Stays hidden at a school without such groups, but not after a search that finds none. */
function FreeGroups({ pages, canSearch, ...ticks }: AudienceChoice['freeGroups']) {
  const mayList = pages.loading || pages.failed || pages.search;
  if (ticks.items.length === 0 && !mayList) return null;
  return (
    <Section label="Otros Grupos:">
      {canSearch && <PagesSearch label="Buscar otros grupos" placeholder="Buscar" pages={pages} />}
      <TickList ticks={ticks} kindsIn={({ groups }) => groups.map((name) => [name, name])} />
      <PagesFoot pages={pages} more="Cargar Más" />
    </Section>
  );
}
