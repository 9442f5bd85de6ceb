/*
 * Lists the news of the current board with search, paging and a button for new items. `usePages`
 * calls `ask` for pages, and `ask` sends the request for the board that `useBoard` names. Items
 * from the store are offered as `held` only when they belong to that same board. Rows send their
 * taps back through callbacks that take the item's id, and an opened detail receives a function to
 * reload this list.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { NewsPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { sameInstance } from '@/core/session/instances';
import { useActions } from '@/core/store/actions';
import { emptyList } from '@/core/store/lists';
import { BoardBanner } from '@/ui/board/BoardBanner';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard, useBoardKey, useBoardTab, useFreshBoard } from '@/ui/board/useBoard';
import { NewsRow } from '@/ui/cards/NewsRow';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useTitleSearch } from '@/ui/frame/TitleSearch';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import * as NewsActions from '../requests';
import type { NewsItem } from '../requests';
import type { StateWithNews } from '../slice';

const { NEWS, NEWS_CREATE, NEWS_DETAIL } = RouteNames;

export function NewsListScreen() {
  // A changed key makes React mount a new `NewsBoard`, so the search, the pages and the requests
  // of the former board are not carried over.
  return <NewsBoard key={useBoardKey(NEWS)} />;
}

function NewsBoard() {
  const { name_plural, name_singular } = useBoardNames(NEWS);
  const { instance, layout, viewMenu, popup } = useBoard({
    route: NEWS,
    receiver: 'news',
    counter: 'news',
  });
  const mayCreate = useMay(NewsPermissions.CAN_CREATE_NEWS);
  const tab = useBoardTab(NEWS);

  const { getNewsBoard, likeNews, postInteractionSocialNews } = useActions(NewsActions);
  const loaded = useLoaded();
  // Undefined tells `usePages` that no page came. `loaded` judges the answer and gets the error
  // text for the user.
  const ask: AskPage<NewsItem> = async (search, page, signal) => {
    // Page 2 of instance 5 with the search "a b" asks for
    // `?page=2&news_instance=5&search_text=a%20b`. A null instance and an empty search add nothing
    // to the address.
    const answer = await getNewsBoard({ page, search, instance, signal });
    return loaded(answer, name_plural, `Error al cargar ${name_plural}`) ? answer.data : undefined;
  };
  // What the store still holds of another board is not shown on this one.
  const held = useSelector(({ news }: StateWithNews) =>
    sameInstance(news.instance, instance) ? news : emptyList,
  );
  const pages = usePages(ask, { wait: SEARCH_PAUSE, autoload: true, held });
  const search = useTitleSearch(pages);

  // `void` discards the result of `viewMenu`, since React would take a returned value for the
  // effect's cleanup.
  useEffect(() => void viewMenu(), [viewMenu]);

  // Goes along as a route param, so the detail can refresh this list while it lies over it.
  const reload_index = useStable(pages.loadFirst);
  useFreshBoard(NEWS, pages);

  // The three callbacks take the id as an argument, so one set serves all rows and `renderItem`
  // creates none per row.
  const open = useStable((id: Id, set_to_comments?: boolean) =>
    navigateTo(NEWS_DETAIL, { new_id: id, set_to_comments, reload_index }),
  );
  // `wanted` is the state to reach, not a toggle, and is passed on as the row gives it.
  const like = useStable(
    async (id: Id, wanted: boolean) => void succeeded(await likeNews(id, wanted), name_plural),
  );
  const highlight = useStable(
    async (id: Id) =>
      void succeeded(await postInteractionSocialNews(id, 'HIGHLIGHTED'), name_plural),
  );
  const naming = {
    module_name: name_plural,
    message_share: `La ${name_singular} fue compartida`,
  };

  // An active search removes the banner and the create button; the header goes too, but only in
  // layout '1'.
  return (
    <ModuleFrame
      title={name_plural}
      search={search}
      hidesHeader={search.enabled && layout === '1'}
      tab={tab}
    >
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <NewsRow item={item} open={open} like={like} highlight={highlight} {...naming} />
        )}
        banner={search.enabled ? null : <BoardBanner route={NEWS} screen="news" />}
      />
      {mayCreate && !search.enabled && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          onPress={() => navigateTo(NEWS_CREATE)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
