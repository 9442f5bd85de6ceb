import type { AlbumItem } from '@/core/media/types';
import { type ChangeItem, likeMarked } from '@/core/publications/marks';
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import type { ModuleInstance } from '@/core/session/types';
import { ActionTypes } from '@/core/store/actionTypes';
import { withMixed } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';
import type { ListedMenu } from '@/ui/cards/CoffeeshopRow';
import type { ListedEvent } from '@/ui/cards/EventRow';
import type { ListedNews } from '@/ui/cards/NewsRow';
import type { ListedOffer } from '@/ui/cards/WorkOfferRow';

/** What the carousel of menu layout "2" shows. */
export interface Slide {
  id: Id;
  key: string;
  image: string;
}

/** A publication of any feature; its id is its own only among those of its model. */
export type RecentItem = { instance?: ModuleInstance } & (
  | ({ model: 'news' } & ListedNews)
  | ({ model: 'event' } & ListedEvent)
  | ({ model: 'album'; home_image?: string | null } & AlbumItem)
  | ({ model: 'workoffer' } & ListedOffer)
  | ({ model: 'coffeeshop' } & ListedMenu)
);

interface HomeState {
  recents: RecentItem[];
  slides: Slide[];
}

export interface StateWithHome {
  home: HomeState;
}

/** Changes an item of a model among the recent ones. */
const changeRecent =
  (model: string): ChangeItem<HomeState> =>
  (state, id, change) => ({
    ...state,
    recents: withMixed(state.recents, model, id, change),
  });

interface Interacted extends SuccessAction<{ value: boolean }> {
  /** The receiver is the item's model; photos and comments have ids of their own. */
  params: { interaction: string; receiver: string; receiver_id: Id };
}

const marked =
  (marks: Record<string, 'highlighted' | 'liked'>) =>
  (state: HomeState, { data, params }: Interacted) => {
    const mark = marks[params.interaction];
    if (!mark) return state;
    return changeRecent(params.receiver)(state, params.receiver_id, { [mark]: data.data.value });
  };

const bookmarked = marked({ HIGHLIGHTED: 'highlighted' });

/** What the home shows of the features. It follows the likes and bookmarks given elsewhere. */
export const home = buildReducer<HomeState>(
  { recents: [], slides: [] },
  {
    [ActionTypes.HOME_RECENTS_REQUEST_SUCCESS]: (state, { data }: SuccessAction<RecentItem[]>) => ({
      ...state,
      recents: data.data,
    }),
    [ActionTypes.HOME_SLIDE_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Slide[]>) => ({
      ...state,
      slides: data.data,
    }),
    [ActionTypes.NEWS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked,
    [ActionTypes.EVENTS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked,
    [ActionTypes.COFFESHOPS_INTERACTION_SOCIAL_REQUEST_SUCCESS]: bookmarked,
    [ActionTypes.GALLERY_INTERACTION_SOCIAL_REQUEST_SUCCESS]: marked({
      HIGHLIGHTED: 'highlighted',
      LIKE: 'liked',
    }),
    [ActionTypes.NEWS_LIKE_REQUEST_SUCCESS]: likeMarked('new', changeRecent('news')),
    [ActionTypes.COFFEESHOPS_LIKE_REQUEST_SUCCESS]: likeMarked(
      'coffeeshop',
      changeRecent('coffeeshop'),
    ),
    [ActionTypes.GALLERY_ALBUM_LIKE_REQUEST_SUCCESS]: likeMarked('album', changeRecent('album')),
  },
);
