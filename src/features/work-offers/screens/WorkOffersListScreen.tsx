/*
 * Shows the board of work offers page by page, with a search, and leads to an offer's detail or to
 * the form for a new one. The outer component only chooses a key, and the inner one does the work.
 * usePages calls ask for each page it needs; the request also fills the store, whose state is
 * handed back to usePages as held. Opening an offer notes its id in the store and then navigates.
 */
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { WorkOfferPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { BoardBanner } from '@/ui/board/BoardBanner';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard, useBoardKey, useFreshBoard } from '@/ui/board/useBoard';
import { WorkOfferRow } from '@/ui/cards/WorkOfferRow';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useTitleSearch } from '@/ui/frame/TitleSearch';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useMembersOnly } from '@/ui/hooks/useMembersOnly';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import * as WorkOffersActions from '../requests';
import type { WorkOffer } from '../requests';
import type { StateWithWorkOffers } from '../slice';

const { WORKOFFERS, WORKOFFERS_CREATE, WORKOFFERS_DETAIL } = RouteNames;

/** The menus empty the board before they open it: it then loads again. */
export function WorkOffersListScreen() {
  const board = useBoardKey(WORKOFFERS);
  const openings = useSelector((state: StateWithWorkOffers) => state.workoffers.openings);
  // Clearing the board raises openings, for example from 3 to 4. That changes the key, so React
  // mounts a new board, which starts with fresh state and loads again.
  return <WorkOffersBoard key={`${board} ${openings}`} />;
}

function WorkOffersBoard() {
  const { name_plural, name_singular } = useBoardNames(WORKOFFERS);
  // The instance chosen here goes into each page request, so the list shows the offers of that
  // instance; null stands for the default board.
  const { instance, layout, viewMenu, popup } = useBoard({
    route: WORKOFFERS,
    receiver: 'news',
    counter: 'workoffers',
  });
  const logged = useSelector(({ user }: CoreState) => user.logged);
  const held = useSelector((state: StateWithWorkOffers) => state.workoffers);
  const membersOnly = useMembersOnly();
  const mayCreate = useMay(WorkOfferPermissions.CAN_CREATE_WORKOFFERS);

  const { getWorkOffers, postInteractionSocialWorkOffer, workoffersSelected } =
    useActions(WorkOffersActions);
  const loaded = useLoaded();
  // usePages gives the search before the page, while getWorkOffers takes them the other way round.
  // A failed answer gives undefined in place of a page.
  const ask: AskPage<WorkOffer> = async (search, page) => {
    const answer = await getWorkOffers(page, search, instance);
    if (!loaded(answer, name_plural)) return undefined;
    // Runs for logged-in users only, after a page has come. It is not awaited, so the page does
    // not have to wait for it.
    if (logged) void viewMenu();
    return answer.data;
  };
  const pages = usePages(ask, { wait: SEARCH_PAUSE, autoload: true, held });
  useFreshBoard(WORKOFFERS, pages);
  const search = useTitleSearch(pages);

  // The store remembers the id as the one selected last, but the detail goes by the id in its
  // route parameters. The false opens it without going to the comments.
  const open = useStable((id: Id) => {
    workoffersSelected(id);
    navigateTo(WORKOFFERS_DETAIL, { id, set_to_comments: false });
  });
  const highlight = useStable((id: Id) =>
    membersOnly(async () => {
      succeeded(await postInteractionSocialWorkOffer(id, 'HIGHLIGHTED'), name_plural);
    }),
  );
  const naming = {
    module_name: name_plural,
    message_share: `La ${name_singular} fue compartida`,
  };

  // The create button appears only with the permission for it. It opens the form without a
  // newobject, which makes the form start a new offer instead of editing one.
  return (
    <ModuleFrame
      title={name_plural}
      search={search}
      hidesHeader={search.enabled && layout !== '3'}
      tab={{ route: WORKOFFERS }}
    >
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <WorkOfferRow offer={item} open={open} highlight={highlight} {...naming} />
        )}
        banner={<BoardBanner route={WORKOFFERS} screen="workoffers" />}
        empty={null}
      />
      {mayCreate && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          color={ThemeColors.green}
          search={search}
          onPress={() => navigateTo(WORKOFFERS_CREATE)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
