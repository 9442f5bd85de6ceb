import { type Audience, nobody, receiverNames, receiversForm } from '@/core/audience';
import { fullName } from '@/core/person';
import type { FoundUser } from '@/core/server/search';

/** The server gives an award either to chosen people or to groups: the people come first. */
const reached = <Chosen extends Audience>(chosen: Chosen) =>
  chosen.users.length > 0 ? { ...nobody, users: chosen.users } : chosen;

const MOST = 60;
export const inBrief = (names: string) => `${names.slice(0, MOST)}...`;

/** Names exactly those who get the award. */
export const granteeNames = (chosen: Audience & { users: FoundUser[] }) =>
  inBrief(receiverNames(chosen.users.map(fullName), reached(chosen)));

/** What the server is told about them; a message goes only to people. */
export function granteeForm(chosen: Audience, body: string) {
  const { receivers, ...groups } = receiversForm(reached(chosen));
  return receivers.length > 0 ? { receivers, body } : groups;
}
