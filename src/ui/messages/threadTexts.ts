import { fullName, initials } from '@/core/person';
import { shorten } from '@/core/text';

/** Who a conversation is with: a person or a group, or a ready title. */
export type ThreadName = string | { name?: string; first_name?: string; last_name?: string };

export type LastMessage = string | { body?: string | null; created_date?: string };

const MOST = 37;

export function titleOf(name: ThreadName) {
  if (typeof name === 'string') return name;
  if (name.name) return name.name;
  return name.first_name ? fullName(name) : '';
}

export const initialsOf = (name: ThreadName) => (typeof name === 'string' ? '' : initials(name));

export const beginningOf = (message: LastMessage) =>
  shorten((typeof message === 'string' ? message : message.body) ?? '', MOST);

interface Response {
  required_response?: boolean;
  has_response?: boolean;
  me?: boolean;
}

/** Where the conversation stands when it asks for an answer. */
export function responseLine({ required_response, has_response, me }: Response) {
  if (!required_response) return '';
  if (me) return has_response ? 'Con respuesta' : 'Sin respuesta';
  return has_response ? '' : 'Pendiente de respuesta';
}
