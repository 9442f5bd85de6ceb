import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { usePages } from '@/ui/hooks/usePages';

import * as ComplaintsActions from './requests';
import type { StateWithComplaints } from './slice';

/** The user's own complaints, page by page; the screens that show them share one list. */
export function useComplaints(name_plural: string) {
  const { getComplaints } = useActions(ComplaintsActions);
  const held = useSelector(({ complaints }: StateWithComplaints) => complaints);
  const viewMenu = useMenuViewed({ route: RouteNames.COMPLAINTS, receiver: 'complaintstatuslog' });
  useEffect(() => void viewMenu(), [viewMenu]);

  return usePages(
    async (_search, page, signal) => {
      const answer = await getComplaints(page, signal);
      return succeeded(answer, name_plural) ? answer.data : undefined;
    },
    { autoload: true, held },
  );
}
