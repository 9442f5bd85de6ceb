import { recordOf } from '@/core/server/answers';
import type { Id } from '@/core/server/http';
import type { UserProfile } from '@/core/session/types';

/** Somebody who writes or receives a message. */
interface Person extends Pick<UserProfile, 'first_name' | 'last_name'> {
  id: Id;
  profile?: { avatar?: string | null };
}

/** A thread as another part of the app opens it: a notification knows no more of it. */
export interface OpenThread {
  id?: Id;
  title?: string;
  /** With several receivers it is no record. */
  user_receiver?: unknown;
  user_send?: Person;
  /** Only its sender may write on. */
  block_response?: boolean;
}

export interface MessengerThread extends OpenThread {
  id: Id;
  last_message?: string | null;
  created_date?: string;
  required_response?: boolean;
  has_response?: boolean;
  viewed?: boolean;
}

/** One message of a thread. */
export interface MessengerReply {
  id: Id;
  body?: string;
  document?: string | null;
  created_date: string;
  /** Nobody, when the school has deleted the author. */
  user_send: Person | null;
}

/** The receiver of a thread that has only one. */
export const onlyReceiver = ({ user_receiver }: OpenThread) => recordOf<Person>(user_receiver);
