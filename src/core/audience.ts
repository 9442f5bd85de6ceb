import { dialog } from '@/platform/dialog';

import { showAlert } from './alerts';
import type { Section } from './common/requests';
import type { FreeGroup, RoleGroup, TransportRoute } from './notifications/requests';
import type { Id } from './server/http';
import type { FoundUser } from './server/search';

/** Which kinds of members are meant, by the names that the server gives them. */
export type MemberKinds = Record<string, boolean>;

/** A chosen group of the academic tree: either way of choosing its members, as the server reads it. */
export type LevelGroup =
  | (Section & { selected_type_user: MemberKinds })
  | { id: Id; teachers: boolean; students: boolean; parents: boolean };

/** An entry that was ticked, with the kinds of its members that were ticked below it. */
export interface Ticked<Item> {
  item: Item;
  kinds: MemberKinds;
}

/** Who receives a publication, a message or a share, as the user chose it. */
export interface Audience {
  users: Pick<FoundUser, 'id'>[];
  groups: LevelGroup[];
  roles: RoleGroup[];
  routes: Ticked<TransportRoute>[];
  freeGroups: Ticked<FreeGroup>[];
}

/** The groups that a record on the server was made for. */
export interface SavedAudience {
  roles?: Id[];
  groups?: { group: Id; roles?: { name: string }[] }[];
  groups_free_asociation?: {
    group_free_asociation: Id;
    selected_all?: boolean;
    roles?: { name: string }[];
  }[];
}

export const nobody: Audience = { users: [], groups: [], roles: [], routes: [], freeGroups: [] };

/** The audience as requests carry it: the groups as JSON texts, the users as ids. */
export interface ReceiversForm {
  groups: string;
  globals: string;
  routes_transport: string;
  groups_free_asociation: string;
  receivers: Id[];
}

const withKinds = ({ item, kinds }: Ticked<{ pk: Id }>) => ({ id: item.pk, ...kinds });

export const receiversForm = (audience: Audience): ReceiversForm => ({
  groups: JSON.stringify({ groups: audience.groups }),
  globals: JSON.stringify(audience.roles.map((role) => ({ ...role, check: true }))),
  routes_transport: JSON.stringify({ routes: audience.routes.map(withKinds) }),
  groups_free_asociation: JSON.stringify({
    groups_free_asociation: audience.freeGroups.map(withKinds),
  }),
  receivers: audience.users.map(({ id }) => id),
});

/** Whether anything is chosen. */
export const hasReceivers = (audience: Audience) =>
  Object.values(audience).some((chosen) => chosen.length > 0);

/** As `hasReceivers`, but a group counts only when a kind of its members is ticked too. */
export const hasReceiversOfSomeKind = ({ groups, routes, freeGroups, ...others }: Audience) => {
  const hasKind = ({ kinds }: Ticked<unknown>) => Object.values(kinds).includes(true);
  return hasReceivers({
    ...others,
    // The server takes a group that brings its own kinds as it is.
    groups: groups.filter(
      (group) => 'selected_type_user' in group || group.teachers || group.students || group.parents,
    ),
    routes: routes.filter(hasKind),
    freeGroups: freeGroups.filter(hasKind),
  });
};

const nameWithKinds = (name: string, { selected, ...kinds }: MemberKinds) =>
  `${name}/${Object.keys(kinds).filter((kind) => kinds[kind])}`;

/** Names the receivers, the groups with the kinds of members that are meant. */
export const receiverNames = (users: string[], { groups, roles, freeGroups, routes }: Audience) =>
  [
    ...users,
    ...groups.flatMap((group) =>
      'selected_type_user' in group ? nameWithKinds(group.name, group.selected_type_user) : [],
    ),
    ...roles.map(({ name }) => name),
    ...[...freeGroups, ...routes].map(({ item, kinds }) => nameWithKinds(item.name, kinds)),
  ].join(', ');

/** Goes on once the user is sure, when the audience mixes people and groups. */
export function confirmFilters({ users, groups, freeGroups }: Audience, goOn: () => void) {
  const filters = [users, groups, freeGroups].filter((chosen) => chosen.length > 0);
  if (filters.length < 2) return goOn();
  dialog('Filtros', 'Haz escogido dos filtros, ¿Estas seguro de enviar el mensaje?', [
    { text: 'Continuar', onPress: goOn },
    { text: 'Cancelar' },
  ]);
}

const minute = (time: string) => time.slice(0, 'HH:mm'.length);

/** The hours in which a user answers, when the present moment ("HH:mm") lies in none of them. */
export function missedHours({ profile }: Pick<FoundUser, 'profile'>, now: string) {
  const hours = (profile?.scheduleAttention ?? []).flatMap(({ time_start, time_end }) =>
    time_start && time_end ? { start: minute(time_start), end: minute(time_end) } : [],
  );
  return hours.some(({ start, end }) => start <= now && now <= end) ? [] : hours;
}

/** Names the receivers whom the server found outside their attention hours, then goes on. */
export function tellOutOfSchedule(title: string, names: string[] = [], goOn: () => void) {
  if (names.length === 0) return goOn();
  showAlert(
    title,
    `Uno o más usuarios se encuentran fuera de su horario de atención: ${names.join(', ')}`,
    goOn,
  );
}
