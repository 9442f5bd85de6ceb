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

const nothingBefore = () => undefined;

/**
 * Holds what the user ticks in a list. `startKinds` are the kinds that a fresh tick begins with,
 * `kindsBefore` those of an item that was chosen before and so starts out ticked.
 */
export function useTicks<Item extends Listed>(
  items: Item[],
  startKinds: (item: Item) => MemberKinds,
  kindsBefore: (item: Item) => MemberKinds | undefined = nothingBefore,
): Ticks<Item> {
  // An item that the user has unticked stays here without kinds.
  const [changed, setChanged] = useState<Record<string, { item: Item; kinds?: MemberKinds }>>({});
  const listed = items.map(keyOf);
  const place = ({ item }: Ticked<Item>) => {
    const index = listed.indexOf(keyOf(item));
    return index < 0 ? listed.length : index;
  };
  const kindsIn = (now: typeof changed, item: Item) => {
    const change = now[keyOf(item)];
    return change ? change.kinds : kindsBefore(item);
  };
  const change = (item: Item, newKinds: (kinds?: MemberKinds) => MemberKinds | undefined) =>
    setChanged((now) => ({
      ...now,
      [keyOf(item)]: { item, kinds: newKinds(kindsIn(now, item)) },
    }));

  const untouched = items.filter((item) => !changed[keyOf(item)]).map((item) => ({ item }));
  return {
    items,
    ticked: [...untouched, ...Object.values(changed)]
      .flatMap(({ item }) => {
        const kinds = kindsIn(changed, item);
        return kinds ? [{ item, kinds }] : [];
      })
      .sort((a, b) => place(a) - place(b)),
    kindsOf: (item) => kindsIn(changed, item),
    toggle: (item) => change(item, (kinds) => (kinds ? undefined : startKinds(item))),
    toggleKind: (item, kind) => change(item, (kinds) => ({ ...kinds, [kind]: !kinds?.[kind] })),
  };
}
