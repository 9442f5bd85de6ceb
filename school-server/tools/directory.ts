/*
 * Builds a member's directory entry from the account's profile. The inner profile is spread first,
 * so the fields written after it win, among them the avatar, which gets the server's origin in
 * front. Without recorded interests the list of free groups is empty.
 */
import { found, type Ask } from './table.ts';

/** A member of the school as the directory shows them to the others. */
export function directoryPerson(
  { school, origin }: Pick<Ask, 'school' | 'origin'>,
  userId: number,
) {
  const people = school.accounts.map((account) => account.profile);
  const { id, first_name, last_name, username, email, bio, user_bio, profile } = found(
    people,
    userId,
  );
  return {
    ...profile,
    user_id: id,
    first_name,
    last_name,
    username,
    email,
    occupation: bio,
    bio,
    user_bio,
    avatar: origin + profile.avatar,
    groups_free_asociation_public: school.freeGroups
      .filter(({ pk }) => school.interests.get(id)?.includes(pk))
      .map(({ name }) => ({ name })),
  };
}
