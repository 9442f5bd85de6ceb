import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { succeeded } from '@/core/alerts';
import type { Id } from '@/core/http';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as NewsRequests from './requests';
import type { StateWithNews } from './slice';

/** The news item of a detail, and its marks. `reload_index` loads the list that opened it. */
export function useNewsItem(id: Id | undefined, name_plural: string, reload_index?: () => void) {
  const { getNewsDetail, postInteractionSocialNews, likeNews } = useActions(NewsRequests);
  const { item, loading } = useOpenItem({
    id,
    held: useSelector((state: StateWithNews) => state.news.new),
    load: getNewsDetail,
    receiver: 'news',
    onSeen: reload_index,
  });
  return {
    item,
    loading,
    /** Tells whether it worked. */
    like: async () => {
      if (item.id === undefined || !succeeded(await likeNews(item.id), name_plural)) return false;
      reload_index?.();
      return true;
    },
    highlight: async () => {
      if (item.id === undefined) return;
      const answer = await postInteractionSocialNews(item.id, 'HIGHLIGHTED');
      if (succeeded(answer, name_plural)) reload_index?.();
    },
  };
}
