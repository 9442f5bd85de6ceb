/*
 * Keeps today's celebrations and, if wanted, the recent activity in one state, and opens what a
 * row stands for. Both lists load side by side, each under its own signal name, so neither breaks
 * off the other. Opening something navigates first and then reports it to the server; a report
 * that succeeds loads the lists again.
 */
import { useCallback, useRef, useState } from 'react';

import { succeeded } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useStable } from '@/ui/hooks/useStable';

import { type Celebration, isOrphan } from './activity';
import type { Opening } from './openings';
import * as TimelineActions from './requests';
import type { People } from './rows';
import { useNewest } from './useNewest';

const nobody: People = { birth_date: [], anniversary: [], interaction2: [] };

/**
 * Keyed by the kind of celebration as the server spells it; `key` is what the view is reported as.
 */
const BOARDS = {
  Cumpleaños: { route: R.ANNIVERSARY_BIRTHDAY, key: 'views_birth_date' },
  Aniversario: { route: R.ANNIVERSARY_BIRTHDAY_FIVE_YEAR, key: 'views_aniversary' },
};

/** Who celebrates today and, where it is wanted, what the other members did lately. */
export function usePeople(withActivity: boolean) {
  const { getCelebrations, getActivity, addInteraction, ...actions } = useActions(TimelineActions);
  const [people, setPeople] = useState(nobody);
  const newest = useNewest();

  const loadCelebrations = useCallback(async () => {
    const { data } = await getCelebrations(newest('celebrations'));
    if (!data) return;
    const of = (kind: Celebration['model']) => data.filter(({ model }) => model === kind);
    // Built on the state of the moment, because the activity may have arrived in the meantime and
    // must not be overwritten.
    setPeople((now) => ({ ...now, birth_date: of('Cumpleaños'), anniversary: of('Aniversario') }));
  }, [getCelebrations, newest]);

  const reported = useRef(new Set<string>());
  const loadActivity = useCallback(async () => {
    const { data } = await getActivity(newest('activity'));
    if (!data) return;
    setPeople((now) => ({ ...now, interaction2: data.filter((entry) => !isOrphan(entry)) }));
    // Once each: the server can go on sending them.
    for (const { id } of data.filter(isOrphan)) {
      // Ids are compared as text, so 7 and "7" count as one.
      if (reported.current.has(String(id))) continue;
      // Noted before the answer comes, so a second load cannot report the same entry again. The
      // report goes straight to `addInteraction`, not through `interaction`, and so starts no
      // further load.
      reported.current.add(String(id));
      void addInteraction(id, 'badges_interaction_like');
    }
  }, [addInteraction, getActivity, newest]);

  const load = useCallback(() => {
    void loadCelebrations();
    if (withActivity) void loadActivity();
  }, [loadActivity, loadCelebrations, withActivity]);

  /** What was seen may be gone when the lists come anew. */
  const interaction = async (id: Id, key: string) => {
    if (succeeded(await addInteraction(id, key), 'Interacciones', 'Error')) load();
  };

  return {
    people,
    load,
    /** Opens the month of a kind of celebrations. */
    openBoard: useStable((board: Celebration['model'], celebration?: Celebration) => {
      const { route, key } = BOARDS[board];
      navigateTo(route);
      if (celebration) void interaction(celebration.id, key);
    }),
    openEntry: useStable(({ target, id, instance, award, key, seen }: Opening) => {
      const open = {
        news: () => navigateTo(R.NEWS_DETAIL, { new_id: id }),
        event: () => navigateTo(R.EVENTS_DETAIL, { event_id: id }),
        circular: () => navigateTo(R.MAILSHOTS_DETAIL, { id }),
        coffeeshop: () => navigateTo(R.COFFEESHOPS_DETAIL, { id }),
        album: () => navigateTo(R.GALLERY_ALBUM_INTERNAL, { id }),
        classified: () => navigateTo(R.WORKOFFERS_DETAIL, { id }),
        // The screen gets the id of the award itself, not that of the opening, which can be the
        // grant: 5 rather than 71, for instance.
        badge: () => navigateTo(R.DIRECTORY_AWARD, { award, award_id_data: award?.id }),
        status: () => navigateTo(R.HOME_DETAIL, { pk: id }),
      };
      // Set before navigating, so that the screen opens with the right instance in the store.
      // Without one the present instance stays.
      if (instance !== undefined) {
        if (target === 'news') actions.setNewsInstance(instance);
        if (target === 'coffeeshop') actions.setCoffeeshopInstance(instance);
        if (target === 'classified') actions.setWorkOffersInstance(instance);
      }
      open[target]();
      // `seen` can differ from the `id` that was opened: a comment with id 33 on event 4 opens 4
      // and reports 33.
      void interaction(seen, key);
    }),
  };
}
