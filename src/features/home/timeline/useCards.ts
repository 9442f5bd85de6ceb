/*
 * Ties what the user does with a card to the server call and to the lists that show the card.
 * Likes and highlights change the local item only after the server took them, and then fresh data
 * is read for it.
 */
import { wait } from '@/platform/wait';
import { useStable } from '@/ui/hooks/useStable';

import type { Model, TimelineItem } from './items';
import type { useItems } from './useItems';
import type { useNames } from './useNames';
import { usePublications } from './usePublications';

/** The server counts a like a moment after it has taken it. */
const COUNTING = 1000;

/** What the user does with the cards of the timeline, and how these follow. */
export function useCards(
  names: ReturnType<typeof useNames>,
  { change, loadFirst, readAgain, readLikes, renewLater }: ReturnType<typeof useItems>,
) {
  const publications = usePublications<Model>(names);

  const reload = useStable((model: Model) => {
    void loadFirst(model);
    void renewLater();
  });

  return {
    open: useStable((item: TimelineItem, set_to_comments?: boolean) =>
      publications.open(item, {
        set_to_comments,
        reload_index: () => reload(item.model),
        onSeen: () => change('album', item.id, { viewed: true }),
      }),
    ),

    like: useStable(async ({ id, model, liked }: TimelineItem) => {
      // Events take no likes here. The server is asked for the opposite of the present state, and
      // a refusal leaves the card as it was.
      if (model === 'event' || !(await publications.like(model, id, !liked))) return;
      change(model, id, { liked: !liked });
      if (model === 'news') return readAgain(model, id);
      // This renews only the first page of the kind. An item among the later pages gets its likes
      // from `readLikes`, once the server has had time to count.
      void loadFirst(model);
      await wait(COUNTING);
      await readLikes(model, id);
    }),

    highlight: useStable(async (item: TimelineItem) => {
      const { id, model } = item;
      const marked = await publications.highlight(item);
      if (!marked) return;
      change(model, id, { highlighted: marked.value });
      if (model === 'news' || model === 'event') await readAgain(model, id);
    }),
  };
}

export type CardSteps = ReturnType<typeof useCards>;
