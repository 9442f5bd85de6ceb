/*
 * Loads the votes page by page and draws a row for each of them. `usePages` calls `ask` for a page
 * and holds the items, and the same `pages` object is shared with `useFreshBoard` and `BoardList`.
 */
import { useEffect, useReducer } from 'react';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { onAppState } from '@/platform/appState';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';

import { VoteRow } from '../components/VoteRow';
import * as VotesActions from '../requests';
import type { Vote } from '../requests';

const { VOTES } = RouteNames;

/** The elections of the school. */
export function VotesListScreen() {
  const { name_plural } = useModuleNames(VOTES);
  const popup = useSchoolPopup(VOTES);
  const { getVotes } = useActions(VotesActions);
  // Unwraps the answer to its `data` and hands the signal on, so that the request can be cancelled
  // from outside.
  const ask: AskPage<Vote> = async (_, page, signal) => (await getVotes(page, signal)).data;
  const pages = usePages(ask, { autoload: true });
  useFreshBoard(VOTES, pages);
  // An election can have opened or closed while the app lay in the background.
  const [, drawAnew] = useReducer((times: number) => times + 1, 0);
  // The counter's value is never read; changing it is what makes React render again. `drawAnew`
  // keeps its identity, so the empty dependency list is enough for one subscription, and what
  // `onAppState` returns becomes the effect's cleanup.
  useEffect(() => onAppState(drawAnew), []);

  const viewMenu = useMenuViewed({ route: VOTES, receiver: 'countnotifications', counter: VOTES });
  useEffect(() => void viewMenu(), [viewMenu]);

  return (
    <ModuleFrame title={name_plural} tab={{ route: VOTES }}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <VoteRow vote={item} />}
        more="Cargar Más"
      />
      {popup}
    </ModuleFrame>
  );
}
