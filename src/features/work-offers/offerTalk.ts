import { RouteNames } from '@/core/navigation/routeNames';
import type { BoardTalk } from '@/core/publications/types';
import { APIRoutes } from '@/core/server/config';
import { useBoardNames } from '@/ui/hooks/useModuleNames';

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
