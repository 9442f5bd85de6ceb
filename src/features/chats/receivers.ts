import type { Audience, MemberKinds } from '@/core/audience';

/** What the window offers in which the receivers of a chat are chosen. */
export const receiversWindow = {
  windowTitle: 'Agregar al chat',
  title: 'Destinatarios',
  filter_accept_messages: true,
  is_chat: true,
  show_parents: true,
} as const;

const withKinds = (name: string, { selected, ...kinds }: MemberKinds) =>
  `${name}/${Object.keys(kinds).filter((kind) => kinds[kind])}`;

/** Names the receivers of a chat, the groups with the kinds of members that are meant. */
export const receiverNames = (users: string[], { groups, roles, freeGroups, routes }: Audience) =>
  [
    ...users,
    ...groups.flatMap((group) =>
      'selected_type_user' in group ? withKinds(group.name, group.selected_type_user) : [],
    ),
    ...roles.map(({ name }) => name),
    ...[...freeGroups, ...routes].map(({ item, kinds }) => withKinds(item.name, kinds)),
  ].join(', ');
