/*
 * Gathers the highlighted items of every feature's timeline and favorites into one paged list. A
 * feature may lack either function and then adds nothing.
 */
import type { TimelineItem } from '../../tools/feature.ts';
import { type Answers, type Ask, headquarter, page } from '../../tools/table.ts';

/**
 * Items of a model not named here are dropped, even when highlighted.
 */
const models = ['album', 'media', 'news', 'mailshot', 'note', 'coffeeshop'];

/** What the user has saved anywhere, the newest first. */
const saved = (ask: Ask) =>
  ask.features
    .flatMap(({ timeline, favorites }) => [...(timeline?.(ask) ?? []), ...(favorites?.(ask) ?? [])])
    .filter((item: TimelineItem) => item.highlighted && models.includes(item.model))
    .sort((one, other) => Date.parse(other.created_date) - Date.parse(one.created_date));

export const answers: Answers = {
  'GET /es/api/v1/social/favorites/?page': headquarter((ask) => ({
    status: 'success',
    data: page(saved(ask), ask.query),
  })),
};
