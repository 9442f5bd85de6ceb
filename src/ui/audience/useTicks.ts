import { useState } from 'react';

import type { MemberKinds, Ticked } from '@/core/audience';
import type { Id } from '@/core/server/http';

interface Listed {
  pk?: Id;
  id?: Id;
  name: string;
}

const keyOf = ({ pk, id, name }: Listed) => String(pk ?? id ?? name);

export interface Ticks<Item> {
  items: Item[];
  /** What is ticked, also while a search does not list it. */
  ticked: Ticked<Item>[];
  kindsOf: (item: Item) => MemberKinds | undefined;
  toggle: (item: Item) => void;
  toggleKind: (item: Item, kind: string) => void;
}

/** Holds what the user ticks in a list; `startKinds` are the kinds that a fresh tick begins with. */
export function useTicks<Item extends Listed>(
  items: Item[],
  startKinds: (item: Item) => MemberKinds,
): Ticks<Item> {
  const [ticks, setTicks] = useState<Record<string, Ticked<Item>>>({});
  const listed = items.map(keyOf);
  const place = ({ item }: Ticked<Item>) => {
    const index = listed.indexOf(keyOf(item));
    return index < 0 ? listed.length : index;
  };

  return {
    items,
    ticked: Object.values(ticks).sort((a, b) => place(a) - place(b)),
    kindsOf: (item) => ticks[keyOf(item)]?.kinds,
    toggle: (item) =>
      setTicks(({ [keyOf(item)]: before, ...others }) =>
        before ? others : { ...others, [keyOf(item)]: { item, kinds: startKinds(item) } },
      ),
    toggleKind: (item, kind) =>
      setTicks((now) => {
        const kinds = now[keyOf(item)]?.kinds ?? {};
        return { ...now, [keyOf(item)]: { item, kinds: { ...kinds, [kind]: !kinds[kind] } } };
      }),
  };
}
