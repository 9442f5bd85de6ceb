import { useCallback, useRef, useState } from 'react';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { onlyPage, sameId } from '@/core/store/lists';
import { useStable } from '@/ui/hooks/useStable';

import {
  type ItemChange,
  type LaterPages,
  type Model,
  MODELS,
  noItems,
  type TimelineItem,
  withChange,
  withPages,
} from './items';
import * as TimelineActions from './requests';
import { useNewest } from './useNewest';

const idle = { loading: false, failed: false };

/** The publications of the timeline: the first page of each kind, and the later pages. */
export function useItems() {
  const { getTimelinePage, getTimelineItem, getItemLikes } = useActions(TimelineActions);
  const [items, setItems] = useState(noItems);
  const [first, setFirst] = useState({ loading: true, failed: false });
  const [later, setLater] = useState(idle);
  const newest = useNewest();
  const goesOn = useRef(false);

  const change = useCallback(
    (model: Model, id: Id, changed: ItemChange) =>
      setItems((now) => withChange(now, model, id, changed)),
    [],
  );

  const loadFirst = useCallback(
    async (model: Model) => {
      const signal = newest(model);
      const { data } = await getTimelinePage(model, 1, signal);
      if (!data) return signal.aborted;
      const results = data.results.map((item) => ({ ...item, model }));
      setItems((now) => ({ ...now, first: { ...now.first, [model]: results } }));
      return true;
    },
    [getTimelinePage, newest],
  );

  /** Asks for the next page of each kind, one after the other; `anew` begins with the second ones. */
  const loadLater = useStable(async (anew: boolean) => {
    const signal = newest('later');
    const { pages } = anew ? noItems : items;
    const arrived: LaterPages = {};
    goesOn.current = !anew;
    setLater({ loading: true, failed: false });
    for (const model of MODELS) {
      const page = pages[model].page + 1;
      const answer = await getTimelinePage(model, page, signal);
      if (signal.aborted) return;
      if (answer.status === 'success') arrived[model] = answer.data;
      // Small schools have no second page, and some servers refuse it.
      else if (answer.status === 'fail' && answer.error.response?.status === 404)
        arrived[model] = { ...onlyPage<TimelineItem>([]), pageCurrent: page };
    }
    const failed = Object.keys(arrived).length === 0;
    goesOn.current = false;
    if (!failed) setItems((now) => withPages(now, arrived, anew));
    setLater({ loading: false, failed });
  });

  /** The news come first, and the others even when these fail. */
  const loadAll = useCallback(async () => {
    setFirst({ loading: true, failed: false });
    const succeeded = await loadFirst('news');
    setFirst({ loading: false, failed: !succeeded });
    for (const model of MODELS) if (model !== 'news') void loadFirst(model);
  }, [loadFirst]);

  return {
    items,
    first,
    later: {
      ...later,
      hasMore: MODELS.some((model) => items.pages[model].hasNext),
    },
    change,
    loadAll,
    loadFirst,
    loadLater,
    /** Loads them for the first time, unless the user was faster. */
    beginLater: useStable(async () => {
      if (later === idle) await loadLater(true);
    }),
    /** Brings the later pages up to date, unless the user is waiting for one more. */
    renewLater: useStable(async () => {
      if (!goesOn.current) await loadLater(true);
    }),
    /** Brings an item up to date. */
    readAgain: async (model: 'news' | 'event', id: Id) => {
      const { data } = await getTimelineItem(model, id, newest(`${model} ${id}`));
      if (data) change(model, id, { ...data, model });
    },
    /** The first pages come anew with their likes. */
    readLikes: useStable(async (model: 'album' | 'coffeeshop', id: Id) => {
      if (!items.more.some((item) => item.model === model && sameId(item.id, id))) return;
      const { data: likes } = await getItemLikes(model, id, newest(`${model} ${id}`));
      if (likes) change(model, id, { likes, count_likes: likes.length });
    }),
  };
}
