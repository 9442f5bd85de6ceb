/*
 * Describes the calls about who belongs to a chat: reading its members, removing or silencing
 * them, and leaving, hiding or deleting a group. Ids and flags become form pairs, and `take`,
 * where given, turns the raw answer into a typed result. Taking a chat off one's own list and
 * deleting it for everybody post to the same address; only the field beside `group_id` tells them
 * apart.
 */
import { RouteNames } from '@/core/navigation/routeNames';
import { idOf, pageOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp, request } from '@/core/server/request';
import type { OtherUser } from '@/core/session/permissions';
import type { ProfileDetails } from '@/core/session/types';

import type { ChatPerson } from './types';

const { CHATS } = APIRoutes;

/** A member of a chat as its panel and its administration show them. */
export interface ChatParticipant extends Omit<ChatPerson, 'profile'>, Omit<OtherUser, 'profile'> {
  /**
   * Left out of both parents above, so that their two `profile` types do not clash in one
   * interface; null stands for a member without one.
   */
  profile?: (ProfileDetails & OtherUser['profile']) | null;
  user_bio?: string;
  is_creator?: boolean;
  silenced?: boolean;
  menu_awards_enable?: boolean;
  badges?: { id: Id; name?: string; image?: string | null }[];
}

/**
 * Without `text` the parameter is left out, while an empty string is still sent as `text=`.
 * Encoding keeps an "&" in the search from starting another parameter: group 8, "a&b", page 2
 * gives `users/8/?text=a%26b&page=2`.
 */
export const getParticipants = (group: Id, page: number, text?: string, signal?: AbortSignal) =>
  lookUp(
    `${CHATS}users/${group}/?` +
      (text === undefined ? '' : `text=${encodeURIComponent(text)}&`) +
      `page=${page}`,
    { take: pageOf<ChatParticipant>, as: 'user', signal },
  );

/**
 * The field `users` is repeated for each id, so [3, 4] becomes two pairs and not one list.
 */
export const removeParticipants = (group: Id, users: Id[]) =>
  lookUp(`${CHATS}remove_users_group/${group}/`, {
    form: users.map((id) => ['users', id]),
    // Only the exact message 'ok' counts as done; any other answer gives undefined.
    take: (answer) =>
      recordWith<{ message: string }>({})(answer)?.message === 'ok' ? ('ok' as const) : undefined,
    as: 'user',
  });

export interface Silencing {
  silence_users: Id[];
  unsilence_users: Id[];
  silence_all: boolean;
  unsilence_all: boolean;
}

/**
 * Each id becomes a pair of its own, so an empty list adds nothing to the form, whereas both flags
 * are sent even when false.
 */
export const silenceParticipants = (group: Id, wanted: Silencing) =>
  lookUp(`${CHATS}silence_users_group/${group}/`, {
    form: [
      ...wanted.silence_users.map((id) => ['silence_users', id] as const),
      ...wanted.unsilence_users.map((id) => ['unsilence_users', id] as const),
      ['silence_all', wanted.silence_all],
      ['unsilence_all', wanted.unsilence_all],
    ],
    changes: RouteNames.CHATS,
    as: 'user',
  });

const leftGroup = recordWith<{ group_id: Id }>({ group_id: idOf });

export const leaveChatGroup = request('CHATS_LEAVE_GROUP', (group_id: Id) => ({
  post: `${CHATS}leave_group/`,
  form: [['group_id', group_id]],
  take: leftGroup,
  changes: RouteNames.CHATS,
}));

/** Takes a chat out of the user's own list. */
export const removeChatGroup = request('CHATS_REMOVE_GROUP', (group_id: Id) => ({
  post: `${CHATS}remove_group/`,
  form: [
    ['group_id', group_id],
    ['deleted_all', false],
  ],
  take: recordWith<{ group_id: Id | Id[] }>({
    // The answer may name one id or a list. A single id is tried first, and the elements of a list
    // are passed on as they come.
    group_id: (answer) => idOf(answer) ?? (Array.isArray(answer) ? (answer as Id[]) : undefined),
  }),
  changes: RouteNames.CHATS,
}));

/**
 * Deletes a group for everybody in it, which only its creator can. Whoever has it open leaves it before
 * the list loads again, or it would be looked for.
 */
export const deleteGroupForAll = (group_id: Id) =>
  lookUp(`${CHATS}remove_group/`, {
    form: [
      ['group_id', group_id],
      ['delete_group', true],
    ],
    as: 'user',
  });

/** Turns a chat's notifications off, or on again. */
export const switchNotifications = (group: Id) =>
  lookUp(`${CHATS}silenced/`, {
    form: [['group', group]],
    changes: RouteNames.CHATS,
    as: 'user',
  });
