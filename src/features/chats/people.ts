/*
 * Reads the user's own id from the store, and names a chat after its partner or, without one, by
 * its own name.
 */
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import type { CoreState } from '@/core/store/store';

import { partnerIn } from './conversation';
import type { ChatGroup } from './types';

export const ownId = ({ user }: Pick<CoreState, 'user'>) => user.profile.id;

export function chatName(chat: ChatGroup, me?: Id) {
  const partner = partnerIn(chat, me);
  return partner ? fullName(partner) : (chat.name ?? '');
}
