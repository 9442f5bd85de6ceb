import type { SavedAudience } from '@/core/audience';
import type { Id } from '@/core/server/http';
import type { UserProfile } from '@/core/session/types';
import type { LocalFile } from '@/platform/upload';

/** A member of a chat, or the author of a message. */
export interface ChatPerson extends Pick<UserProfile, 'first_name' | 'last_name' | 'email'> {
  id: Id;
  profile?: { avatar?: string | null };
}

/** A conversation: of two people, or of a group. */
export interface ChatGroup extends SavedAudience {
  id: Id;
  /** Two people's conversation needs none. */
  name?: string | null;
  image?: string | null;
  email?: string;
  is_single_chat?: boolean;
  users?: ChatPerson[];
  created_by?: ChatPerson | null;
  last_message?: string;
  /** The list's order. */
  last_message_moment?: string | null;
  /** The moment as the list shows it. */
  created_updated?: string;
  pending_messages?: number;
  viewed?: boolean;
  /** Somebody asked for a response, who is named, and whether it has come. */
  required_response?: boolean;
  has_response?: boolean;
  user_required_response?: { id: Id } | null;
  /** The newest messages that the others have viewed and received. */
  last_message_read?: number | null;
  last_message_received?: number | null;
  leave_the_group?: boolean;
  /** The user wants no notifications of it. */
  silenced_notifications?: boolean;
  /** The creator does not let the user write. */
  im_silenced?: boolean;
  /** Only the creator may write. */
  block_response?: boolean;
  /** 2 for groups whose members can be silenced. */
  version_group?: number;
  /** The newest message that came live, for the count of the unread ones. */
  newest?: Id;
}

/** A message as the server keeps it. */
export interface ChatMessage {
  id: Id;
  group_chat: Id;
  body?: string;
  document?: string | null;
  document_name?: string | null;
  created_at: string;
  /** Nobody, when the school has deleted the author. */
  created_by: ChatPerson | null;
  reply?: ChatMessage | null;
  /** Set while the message is highlighted. */
  highlight_time?: unknown;
  group_chat_info?: ChatGroup;
  /** It was written since its conversation was opened. */
  live?: boolean;
  temp_id?: undefined;
}

/** A message as it comes live: one of the user's own names the copy whose place it takes. */
export type LiveMessage = Omit<ChatMessage, 'temp_id'> & { temp_id?: string };

/** A file as the pickers give it. */
export interface ChatFile extends Partial<LocalFile> {
  uri: string;
  /** In the gallery; it is sent under a new one. */
  filename?: string;
  /** In bytes. */
  size?: number;
}

/** The copy of a message that is being sent, or could not be. */
export interface TempMessage {
  temp_id: string;
  group_chat: Id;
  /** The one at which it was written. */
  headquarter?: Id | null;
  body: string;
  created_at: string;
  created_by: ChatPerson;
  /** The attachment's address on this device, and the file itself. */
  document?: string;
  document_original?: ChatFile;
  audio_time?: string;
  /** The message that it answers. */
  reply?: ChatMessage;
  fail_send?: boolean;
  /** Only messages after this one can be it; unknown where newer ones may be missing. */
  after?: number;
}

export type ShownMessage = ChatMessage | TempMessage;

export const isTemporary = (message: ShownMessage): message is TempMessage =>
  message.temp_id !== undefined;
