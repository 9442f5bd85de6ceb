/*
 * Lists the links of the school with search, paging and a button for new ones. The pages are asked
 * for by `usePages`, but the rows are read from the store, where the links reducer puts each
 * loaded page. Links that are added, changed or deleted elsewhere therefore reach this list
 * through the same state. The search drives `pages`, and the permission to create decides whether
 * the button is there.
 */
import { useSelector } from 'react-redux';

import { LinkPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { menuLayout } from '@/core/school/menu';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useTitleSearch } from '@/ui/frame/TitleSearch';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';

import { LinkRow } from '../components/LinkRow';
import * as LinksActions from '../requests';
import type { LinkRecord } from '../requests';
import type { StateWithLinks } from '../slice';

const { LINKS, LINKS_CREATE } = RouteNames;

/** The addresses of the web that the school recommends. */
export function LinksScreen() {
  const names = useModuleNames(LINKS);
  const { name_plural, name_singular } = names;
  // The whole paged list, not just its rows: `usePages` gets it as `held`, and `BoardList` reads
  // its `data`.
  const held = useSelector(({ links }: StateWithLinks) => links);
  const layout = useSelector(menuLayout);
  const mayCreate = useMay(LinkPermissions.CAN_CREATE);
  const popup = useSchoolPopup(LINKS);

  const { getLinks } = useActions(LinksActions);
  const loaded = useLoaded();
  // `usePages` passes the text first and the page second, while `getLinks` wants them the other
  // way round.
  const ask: AskPage<LinkRecord> = async (text, page, signal) => {
    const answer = await getLinks(page, text, signal);
    // An answer that `loaded` turns down becomes undefined, so no page is handed on.
    return loaded(answer, name_plural) ? answer.data : undefined;
  };
  const pages = usePages(ask, { wait: SEARCH_PAUSE, autoload: true, held });
  // `loadFirst` stands after the spread so that it replaces the one in `pages`; a refresh of this
  // board then runs `loadAll`. In the other order the override would be lost.
  useFreshBoard(LINKS, { ...pages, loadFirst: pages.loadAll });
  const search = useTitleSearch(pages);

  // The header gives way only while the search is enabled, and not in layout '3', which is
  // compared as text.
  return (
    <ModuleFrame
      title={name_plural}
      search={search}
      hidesHeader={search.enabled && layout !== '3'}
      onPressRight={{ label: 'Abrir la búsqueda', press: search.open }}
      tab={{ route: LINKS }}
    >
      <BoardList
        pages={pages}
        items={held.data}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <LinkRow item={item} names={names} />}
      />
      {mayCreate && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          search={search}
          onPress={() => navigateTo(LINKS_CREATE)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
