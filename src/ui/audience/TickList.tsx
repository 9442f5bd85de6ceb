import { View } from 'react-native';

import { TickRow } from '../fields/TickRow';

import type { Ticks } from './useTicks';

interface Props<Item> {
  ticks: Ticks<Item>;
  /** The kinds of members that an entry offers, each with its label. */
  kindsIn?: (item: Item) => [kind: string, label: string][];
}

/** The entries of one list of receivers, with the kinds of members under each ticked one. */
export const TickList = <Item extends { name: string }>({ ticks, kindsIn }: Props<Item>) => (
  <View>
    {ticks.items.map((item, index) => {
      const kinds = ticks.kindsOf(item);
      return (
        <TickRow
          key={index}
          label={item.name}
          checked={Boolean(kinds)}
          onPress={() => ticks.toggle(item)}
          nested={kindsIn?.(item).map(([kind, label]) => ({
            label,
            checked: Boolean(kinds?.[kind]),
            onPress: () => ticks.toggleKind(item, kind),
          }))}
        />
      );
    })}
  </View>
);
