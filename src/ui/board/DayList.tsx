import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';

import { dayjs } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

import { BoardList } from './BoardList';

type Line<Item> = { day: string; item?: never } | { item: Item; day?: never };

interface Props<Item> extends Pick<ComponentProps<typeof BoardList>, 'pages' | 'banner' | 'empty'> {
  items: Item[];
  /** The day under which an item stands, as "YYYY-MM-DD". */
  dayOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
}

/**
 * The lines of the list: each day, when an item first has it, and the items of that day; undated
 * ones stand alone.
 */
export function underDays<Item>(items: Item[], dayOf: (item: Item) => string): Line<Item>[] {
  const days = [...new Set(items.map(dayOf))];
  return days.flatMap((day) => [
    ...(day ? [{ day }] : []),
    ...items.filter((item) => dayOf(item) === day).map((item) => ({ item })),
  ]);
}

/** A board whose items stand under their days. */
export const DayList = <Item extends { id: Id }>({
  items,
  dayOf,
  renderItem,
  ...list
}: Props<Item>) => (
  <BoardList
    {...list}
    items={underDays(items, dayOf)}
    keyOf={({ day, item }) => day ?? String(item.id)}
    renderItem={({ item: { day, item } }) =>
      item ? (
        renderItem(item)
      ) : (
        <Text accessibilityRole="header" style={styles.day}>
          {dayjs(day).format('dddd DD [de] MMMM [del] YYYY')}
        </Text>
      )
    }
  />
);

const styles = StyleSheet.create({
  day: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    paddingHorizontal: 15,
    paddingBottom: 10,
    color: ThemeColors.grayDark7,
  },
});
