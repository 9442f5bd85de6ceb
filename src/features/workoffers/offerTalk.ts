import { APIRoutes } from '@/core/config';
import type { BoardTalk } from '@/core/publications/types';
import { RouteNames } from '@/core/routeNames';
import { useBoardNames } from '@/ui/useModuleNames';

const { NEWS, WORKOFFERS } = RouteNames;

/** The server keeps offers as news. */
export const offerTalk: BoardTalk = {
  base: APIRoutes.NEWS,
  comments: NEWS,
  likes: WORKOFFERS,
  type: 'news',
  commentsAlone: true,
};

/** What the school calls the offers; one that shows them among its news calls them so. */
export const useOfferNames = () => useBoardNames(WORKOFFERS, NEWS);
