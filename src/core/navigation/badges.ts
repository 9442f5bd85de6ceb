import type { BadgeCounter } from '../notifications/slice';
import type { MenuItem } from '../school/types';

/**
 * Which counter stands on a menu item. The menus of the app differ in it: "own" wants the counter
 * of the item's instance, "none" one without instance, and "any" takes the first of the model.
 */
export type MenuBadgeTable = Record<string, [model: string, instance: 'own' | 'none' | 'any']>;

const asText = (instance: unknown) => (instance == null ? null : String(instance));

export function badgeOf(table: MenuBadgeTable, counters: BadgeCounter[], item: MenuItem): number {
  const [model, instance] = table[item.route] ?? [];
  const wanted = instance === 'own' ? asText(item.instance) : null;
  const counter = counters.find(
    (each) => each.model === model && (instance === 'any' || asText(each.instance) === wanted),
  );
  return counter?.dcount ?? 0;
}
