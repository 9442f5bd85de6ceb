/*
 * Shows all saved items in one board, lets the user open them or toggle their bookmarks, and
 * refreshes when another board reports a change. Pages are asked for through usePages and land in
 * the store, from which the list is drawn. Toggling goes to the server too, and the store's
 * reducer then changes the item in place.
 */
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { useAnnouncement } from '@/core/announcements';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';
import { useStable } from '@/ui/hooks/useStable';

import { FavoriteCard } from '../components/FavoriteCard';
import * as FavoriteSteps from '../openFavorite';
import * as FavoritesActions from '../requests';
import type { Favorite } from '../requests';
import type { StateWithFavorites } from '../slice';

const { COFFEESHOPS, FAVORITES, GALLERY, MAILSHOTS, NEWS, NOTES } = RouteNames;
/** The boards whose items can be changed or deleted from here. */
const BOARDS: string[] = [COFFEESHOPS, GALLERY, MAILSHOTS, NEWS, NOTES];

/** Everything that the user has saved in the other modules. */
export function FavoritesScreen() {
  const { name_plural } = useModuleNames(FAVORITES);
  // The list request is taken out by name; the rest stays together for the table of marks below.
  const { getFavorites, ...actions } = useActions(FavoritesActions);
  const { openFavorite } = useActions(FavoriteSteps);
  const loaded = useLoaded();
  // Gives back the page's data, or undefined when loaded turns the answer down.
  const ask: AskPage<Favorite> = async (_, page) => {
    const answer = await getFavorites(page);
    return loaded(answer, name_plural) ? answer.data : undefined;
  };
  const held = useSelector(({ favorites }: StateWithFavorites) => favorites);
  // What has lost its bookmark is still shown, but counts no more on the server's pages.
  const saved = held.data.filter(({ highlighted }) => highlighted);
  // Paging is given only the items that still have a bookmark, while BoardList gets them all. With
  // 20 held and 3 unmarked since, paging counts 17, matching the server, whose later pages have
  // moved up by those 3.
  const pages = usePages(ask, { autoload: true, held: { ...held, data: saved } });
  useFreshBoard(FAVORITES, pages);
  useAnnouncement('boardChanged', (changed) => {
    // Announcements from other boards, such as the forms, are ignored.
    if (BOARDS.includes(changed)) void pages.refresh();
  });
  const popup = useSchoolPopup(FAVORITES);

  // Kept stable because FavoriteCard is memoized: a new function on each render would make all
  // cards draw again.
  const highlight = useStable(async ({ id, model }: Favorite) => {
    // Each entry is a function, so building the table sends nothing and only the entry for the
    // item's model is called. Albums and media share one request and differ in its last argument.
    const mark = {
      album: () => actions.postInteractionSocialGallery(id, 'HIGHLIGHTED'),
      media: () => actions.postInteractionSocialGallery(id, 'HIGHLIGHTED', 'media'),
      news: () => actions.postInteractionSocialNews(id, 'HIGHLIGHTED'),
      mailshot: () => actions.postInteractionSocialMailShot(id),
      note: () => actions.postInteractionSocialNote(id, 'HIGHLIGHTED'),
      coffeeshop: () => actions.postInteractionSocialCoffeshops(id, 'HIGHLIGHTED'),
    };
    void succeeded(await mark[model](), name_plural);
  });

  return (
    <ModuleFrame title={name_plural} tab={{ route: FAVORITES }}>
      <BoardList
        pages={pages}
        items={held.data}
        keyOf={({ model, id }) => `${model} ${id}`}
        renderItem={({ item }) => (
          <FavoriteCard item={item} open={openFavorite} highlight={highlight} />
        )}
      />
      {popup}
    </ModuleFrame>
  );
}
