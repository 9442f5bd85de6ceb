import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { usePages } from '@/ui/hooks/usePages';

import * as ComplaintsActions from './requests';
import type { StateWithComplaints } from './slice';

/**
 * The user's own complaints, page by page; the screens that show them share one list. `isShown` is false
 * where something else of the page hides it.
 */
export function useComplaints(name_plural: string, isShown = true) {
  const { getComplaints } = useActions(ComplaintsActions);
  const held = useSelector(({ complaints }: StateWithComplaints) => complaints);
  const viewMenu = useMenuViewed({ route: RouteNames.COMPLAINTS, receiver: 'complaintstatuslog' });
  useEffect(() => void viewMenu(), [viewMenu]);

  const loaded = useLoaded(isShown);
  return usePages(
    async (_search, page, signal) => {
      const answer = await getComplaints(page, signal);
      return loaded(answer, name_plural) ? answer.data : undefined;
    },
    { autoload: true, held },
  );
}
