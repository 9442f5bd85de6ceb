import { useState } from 'react';

import type { Id } from '@/core/server/http';

import type { ChatParticipant, Silencing } from './requests';

interface Choice {
  /** The members that the user has decided on. */
  ticks: Map<Id, boolean>;
  /** Everybody was ticked, or unticked, and nobody singly since. */
  everybody?: boolean;
}

const withAll = (ticks: Choice['ticks'], members: ChatParticipant[], ticked: boolean) =>
  new Map([...ticks, ...members.map(({ id }) => [id, ticked] as const)]);

/** Whom the creator of a group silences. A member that he has not touched stays as the server has him. */
export function useSilencing() {
  const [{ ticks, everybody }, setChoice] = useState<Choice>({ ticks: new Map() });
  const isTicked = ({ id, silenced }: ChatParticipant) => ticks.get(id) ?? Boolean(silenced);

  return {
    isBegun: ticks.size > 0 || everybody !== undefined,
    isTicked,
    isAllTicked: everybody === true,
    toggle: (member: ChatParticipant) =>
      setChoice({ ticks: withAll(ticks, [member], !isTicked(member)) }),
    toggleAll: (members: ChatParticipant[]) =>
      setChoice({ ticks: withAll(new Map(), members, !everybody), everybody: !everybody }),
    /** Members that come while everybody is ticked, or unticked, are so too. */
    include: (members: ChatParticipant[]) =>
      setChoice((now) =>
        now.everybody === undefined
          ? now
          : { ...now, ticks: withAll(now.ticks, members, now.everybody) },
      ),
    /** The listed members, and those of earlier searches on whom the user has decided. */
    of: (members: ChatParticipant[]): Silencing => {
      const decided = [
        ...new Map([...members.map((one) => [one.id, isTicked(one)] as const), ...ticks]),
      ];
      const idsOf = (silenced: boolean) =>
        decided.filter(([, ticked]) => ticked === silenced).map(([id]) => id);
      return {
        silence_users: idsOf(true),
        unsilence_users: idsOf(false),
        silence_all: everybody === true,
        unsilence_all: everybody === false,
      };
    },
  };
}
