import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import type { Id } from '@/core/http';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as NewsRequests from './requests';
import type { StateWithNews } from './slice';

/** The news item of a detail, and its marks. `reload_index` loads the list that opened it. */
export function useNewsItem(id: Id | undefined, reload_index?: () => void) {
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
    like: async () => {
      if (item.id === undefined) return;
      const { status } = await likeNews(item.id);
      if (status === 'success') reload_index?.();
    },
    highlight: async () => {
      if (item.id === undefined) return;
      const { status } = await postInteractionSocialNews(item.id, 'HIGHLIGHTED');
      if (status === 'success') reload_index?.();
    },
  };
}
