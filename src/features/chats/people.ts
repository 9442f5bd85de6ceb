import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';

import type { ChatGroup } from './types';

export const ownId = ({ user }: Pick<CoreState, 'user'>) => user.profile.id;

/** The one with whom the user talks in a chat of two people. */
export const partnerIn = ({ is_single_chat, users = [] }: ChatGroup, me?: Id) =>
  is_single_chat ? users.find(({ id }) => !sameId(id, me)) : undefined;

export function chatName(chat: ChatGroup, me?: Id) {
  const partner = partnerIn(chat, me);
  return partner ? fullName(partner) : (chat.name ?? '');
}
