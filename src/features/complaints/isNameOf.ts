import type { UserProfile } from '@/core/session/types';

/** Whether a text is one of the names under which the user signs in. */
export const isNameOf = (text: string, profile: UserProfile) =>
  [profile.username, profile.identification_id, profile.email].some((name: unknown) =>
    typeof name === 'number' ? text.trim() !== '' && Number(text) === name : text === name,
  );
