import { useAnnouncement } from '@/core/announcements';
import { RouteNames as R } from '@/core/navigation/routeNames';

import type { RecentItem } from '../slice';

const MODELS = new Map<string, RecentItem['model']>([
  [R.NEWS, 'news'],
  [R.EVENTS, 'event'],
  [R.GALLERY, 'album'],
  [R.COFFEESHOPS, 'coffeeshop'],
  [R.WORKOFFERS, 'workoffer'],
]);

/** Runs when something of a kind that the home shows was published, changed or deleted. */
export function usePublished(renew: (model: RecentItem['model']) => void) {
  useAnnouncement('boardChanged', (board) => {
    const model = MODELS.get(board);
    if (model) renew(model);
  });
}
