/*
 * Joins the news item held in the store with its loading and the two marks a reader can set. One
 * callback serves both the seen and the marked event, so the caller is told of either.
 */
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as NewsActions from './requests';
import type { StateWithNews } from './slice';

/** The news item of a detail, and its marks. `reload_index` loads the list that opened it. */
export function useNewsItem(id: Id | undefined, name_plural: string, reload_index?: () => void) {
  const { getNewsDetail, postInteractionSocialNews, likeNews } = useActions(NewsActions);
  const { item, loading, mark } = useOpenItem({
    id,
    held: useSelector((state: StateWithNews) => state.news.new),
    load: getNewsDetail,
    receiver: 'news',
    onSeen: reload_index,
    name_plural,
    onMarked: reload_index,
  });
  return {
    item,
    loading,
    // `mark` calls `likeNews` itself, which is why the action is passed and not run here.
    like: () => mark(likeNews),
    highlight: () => mark((marked) => postInteractionSocialNews(marked, 'HIGHLIGHTED')),
  };
}
