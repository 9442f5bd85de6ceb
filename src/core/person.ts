import type { Id } from './server/http';
import type { AttentionWindow } from './session/types';
import { firstCharacter } from './text';

interface Person {
  first_name?: string | null;
  last_name?: string | null;
}

/** Empty for somebody whom the school has deleted. */
export const fullName = (person?: Person | null) =>
  `${person?.first_name ?? ''} ${person?.last_name ?? ''}`.trim();

/** How forms list chosen people. */
export const usernameOf = (person: Person & { username?: string }) =>
  person.username ?? fullName(person);

/** Stand for the picture of whoever has none. */
export const initials = ({ first_name, last_name }: Person = {}) =>
  first_name ? (firstCharacter(first_name) + firstCharacter(last_name ?? '')).toUpperCase() : '';

/** A member of the school as the directory shows them to the others. */
export interface DirectoryPerson extends Person {
  user_id: Id;
  username?: string;
  avatar?: string | null;
  occupation?: string;
  email?: string;
  birth_date?: string | null;
  phone?: string;
  extension?: string;
  scheduleAttention?: AttentionWindow[];
  bio?: string;
  user_bio?: string;
  instagram?: string;
  twitter?: string;
  facebook?: string;
  linkedin?: string;
  /** The groups outside the academic tree that everybody may know of. */
  groups_free_asociation_public?: { name: string }[];
}

/** Not every member has told the school a name. */
export const shownName = (person: DirectoryPerson) =>
  person.first_name ? fullName(person) : (person.username ?? '');
