import { ActionTypes } from '@/core/actionTypes';
import type { Id } from '@/core/http';
import { sameId } from '@/core/lists';
import { buildReducer } from '@/core/reducer';
import type { SuccessAction } from '@/core/request';

/** What the carousel of menu layout "2" shows. */
export interface Slide {
  id: Id;
  key: string;
  image: string;
}

/** A publication of any feature; its id is its own only among those of its model. */
export interface RecentItem {
  id: Id;
  model: 'news' | 'event' | 'album' | 'workoffer' | 'coffeeshop';
  highlighted?: boolean;
  liked?: boolean;
}

export interface HomeState {
  recents: RecentItem[];
  slides: Slide[];
}

export interface StateWithHome {
  home: HomeState;
}

function withRecent(
  state: HomeState,
  model: string,
  id: unknown,
  change: (item: RecentItem) => Partial<RecentItem>,
): HomeState {
  const found = state.recents.find((item) => item.model === model && sameId(item.id, id));
  if (!found) return state;
  const recents = state.recents.map((item) =>
    item === found ? { ...item, ...change(item) } : item,
  );
  return { ...state, recents };
}

interface Interacted extends SuccessAction<{ value: boolean }> {
  /** The receiver is the item's model; photos and comments have ids of their own. */
  params: { interaction: string; receiver: string; receiver_id: Id };
}

const marked =
  (marks: Record<string, 'highlighted' | 'liked'>) =>
  (state: HomeState, { data, params }: Interacted) => {
    const mark = marks[params.interaction];
    if (!mark) return state;
    return withRecent(state, params.receiver, params.receiver_id, () => ({
      [mark]: data.data.value,
    }));
  };

const bookmarked = marked({ HIGHLIGHTED: 'highlighted' });

const likeFlipped =
  (model: string, answeredId: string) =>
  (state: HomeState, { data }: SuccessAction<Record<string, unknown>>) =>
    withRecent(state, model, data.data[answeredId], ({ liked }) => ({ liked: !liked }));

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
    [ActionTypes.NEWS_LIKE_REQUEST_SUCCESS]: likeFlipped('news', 'new'),
    [ActionTypes.COFFEESHOPS_LIKE_REQUEST_SUCCESS]: likeFlipped('coffeeshop', 'coffeeshop'),
    [ActionTypes.GALLERY_ALBUM_LIKE_REQUEST_SUCCESS]: likeFlipped('album', 'album'),
  },
);
