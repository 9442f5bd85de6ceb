/*
 * Lists the polls and opens one on a press. usePages asks for them through getPolls, while the
 * cards are drawn from the slice's data and not from the answer itself, so a change made in the
 * slice, such as a poll marked as answered, shows without another request. The button for a new
 * poll depends on a permission.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { PollPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { emptyList, onlyPage } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard, useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { PollCard } from '../components/PollCard';
import * as PollsActions from '../requests';
import type { Poll } from '../requests';
import type { StateWithPolls } from '../slice';

const { POLLS, POLLS_CREATE, POLLS_DETAIL } = RouteNames;

export function PollsListScreen() {
  const { name_plural, name_singular } = useMenuNames(POLLS);
  const { viewMenu, popup } = useBoard({ route: POLLS, receiver: 'poll', counter: 'polls' });
  const mayCreate = useMay(PollPermissions.CAN_CREATE_POLL);
  const data = useSelector(({ polls }: StateWithPolls) => polls.data);
  const { getPolls, pollsSelected } = useActions(PollsActions);

  const loaded = useLoaded();
  // The request takes neither the search nor the page number, so the whole answer is handed on as
  // the only page. When loaded turns the answer down, the result is undefined instead of a page.
  const ask: AskPage<Poll> = async (_search, _page, signal) => {
    const answer = await getPolls(signal);
    return loaded(answer, name_plural) ? onlyPage(answer.data) : undefined;
  };
  // The polls already in the store are laid over the fields of an empty list, so the pages begin
  // with them.
  const pages = usePages(ask, { autoload: true, held: { ...emptyList, data } });
  useFreshBoard(POLLS, pages);
  // void drops what viewMenu returns, since an effect may return only a cleanup function or
  // nothing.
  useEffect(() => void viewMenu(), [viewMenu]);

  // The id is stored as selected before the route changes, and travels as the poll_id parameter
  // too.
  const open = useStable((id: Id) => {
    pollsSelected(id);
    navigateTo(POLLS_DETAIL, { poll_id: id });
  });

  return (
    <ModuleFrame title={name_plural} tab={{ route: POLLS }}>
      <BoardList
        pages={pages}
        items={data}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <PollCard poll={item} msg={name_singular} onPress={open} />}
        empty={null}
      />
      {mayCreate && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          color={ThemeColors.green}
          onPress={() => navigateTo(POLLS_CREATE)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
