import { useState } from 'react';

import type { ChatParticipant, Silencing } from './requests';

interface Choice {
  /** The members that the user has decided on, by their ids. */
  ticks: Record<string, boolean>;
  /** Everybody was ticked, or unticked, and nobody singly since. */
  everybody?: boolean;
}

const allAs = (members: ChatParticipant[], ticked: boolean) =>
  Object.fromEntries(members.map(({ id }) => [id, ticked]));

/** Whom the creator of a group silences. A member that he has not touched stays as the server has him. */
export function useSilencing() {
  const [{ ticks, everybody }, setChoice] = useState<Choice>({ ticks: {} });
  const isTicked = ({ id, silenced = false }: ChatParticipant) => ticks[id] ?? silenced;

  return {
    isTicked,
    isAllTicked: everybody === true,
    toggle: (member: ChatParticipant) =>
      setChoice({ ticks: { ...ticks, [member.id]: !isTicked(member) } }),
    toggleAll: (members: ChatParticipant[]) =>
      setChoice({ ticks: allAs(members, !everybody), everybody: !everybody }),
    /** Members that come while everybody is ticked, or unticked, are so too. */
    include: (members: ChatParticipant[]) =>
      setChoice((now) =>
        now.everybody === undefined
          ? now
          : { ...now, ticks: { ...now.ticks, ...allAs(members, now.everybody) } },
      ),
    of: (members: ChatParticipant[]): Silencing => ({
      silence_users: members.filter(isTicked).map(({ id }) => id),
      unsilence_users: members.filter((member) => !isTicked(member)).map(({ id }) => id),
      silence_all: everybody === true,
      unsilence_all: everybody === false,
    }),
  };
}
