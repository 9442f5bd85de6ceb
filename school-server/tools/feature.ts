import type { Account, BadgeCounter, Banner } from '../people/people.ts';
import type { Permissions } from '../people/permissions.ts';

import type { Conversation } from './conversations.ts';
import type { Answers, Ask } from './table.ts';

export interface TimelineItem {
  id: number;
  model: string;
  created_date: string;
  /** The user has saved it. */
  highlighted?: boolean;
}

/** What a feature's folder exports; all but the answers may be absent. */
export interface Feature {
  answers: Answers;
  /** Its share of the school's data, made anew at every reset; answers find it in `ask.school`. */
  seed?: (everybody: Account[]) => object;
  /** The badges that everybody has, with their numbers. */
  counters?: BadgeCounter[];
  /** Counts, by its model, what a badge says: of what has come since the user last saw the module. */
  unseen?: Record<string, (ask: Ask, since: string) => number>;
  /** What its boards show on top, at each headquarter. */
  banners?: Banner[];
  permissions?: Permissions;
  /** What the user sees of its boards on the home, with the `model` that the app knows it by. */
  timeline?: (ask: Ask) => TimelineItem[];
  /** What else users can save, in the same form. */
  favorites?: (ask: Ask) => TimelineItem[];
  /** What changes when a user opens an item, by the receiver that the interaction names. */
  opened?: Record<string, (ask: Ask, id: string) => void>;
  /** The same for an item that has reached a user's device. */
  received?: Record<string, (ask: Ask, id: string) => void>;
  /** The path before an item's id, by the type under which the app asks who likes the item. */
  liked?: Record<string, string>;
  /** What people wrote under its items, and who likes them. */
  conversations?: Conversation[];
}
