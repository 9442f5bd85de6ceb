/*
 * Lists the yearbooks from the store as a two-column board and opens, likes or highlights them.
 * Requests write their results into the slice, and the board draws from there, so a mark shows up
 * without loading the list again. The create button depends on a gallery permission.
 */
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { GalleryPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { emptyList, onlyPage } from '@/core/store/lists';
import { BoardBanner } from '@/ui/board/BoardBanner';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useFreshBoard } from '@/ui/board/useBoard';
import { AlbumCell } from '@/ui/cards/AlbumCell';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';
import { useWasSeen } from '@/ui/hooks/useWasSeen';

import * as YearbookActions from '../requests';
import type { Yearbook } from '../requests';
import type { StateWithYearbooks } from '../slice';

const { YEARBOOK, YEARBOOK_CREATE, YEARBOOK_DETAIL } = RouteNames;

/** The school's yearbooks. */
export const YearBookListScreen = () => useWasSeen() && <Yearbooks />;

/**
 * Kept apart from the exported screen so that these hooks, and with them the automatic first load,
 * start only after the screen was seen.
 */
function Yearbooks() {
  const { name_plural, name_singular } = useModuleNames(YEARBOOK);
  const mayCreate = useMay(GalleryPermissions.CAN_CREATE_GALLERY);
  const data = useSelector(({ yearbooks }: StateWithYearbooks) => yearbooks.data);
  const { getYearBooks, postInteractionSocialYearbook, yearbookSelected } =
    useActions(YearbookActions);

  const loaded = useLoaded();
  // The request takes no page number and answers with the whole list, so it is wrapped as a single
  // page to fit the paging hook.
  const ask: AskPage<Yearbook> = async () => {
    const answer = await getYearBooks();
    return loaded(answer, name_plural) ? onlyPage(answer.data) : undefined;
  };
  // The slice keeps a bare array here; spreading emptyList around it supplies the pagination
  // fields that the hook expects.
  const pages = usePages(ask, { autoload: true, held: { ...emptyList, data } });
  useFreshBoard(YEARBOOK, pages);

  // Selects before navigating, so the album screen finds its yearbook selected on its first render
  // instead of drawing nothing until its own effect has run. Opening the same yearbook again keeps
  // its loaded media.
  const open = useStable((id: Id) => {
    yearbookSelected(id);
    navigateTo(YEARBOOK_DETAIL, { id });
  });
  // Sends one mark and lets succeeded deal with the answer; its result is dropped because the
  // reducer, not this function, changes the yearbook in the list.
  const mark = async (id: Id, how: 'LIKE' | 'HIGHLIGHTED') =>
    void succeeded(await postInteractionSocialYearbook(id, how), name_plural);
  const like = useStable((id: Id) => mark(id, 'LIKE'));
  const highlight = useStable((id: Id) => mark(id, 'HIGHLIGHTED'));

  return (
    <ModuleFrame title={name_plural}>
      <BoardList
        pages={pages}
        items={data}
        columns={2}
        keyOf={({ id }) => String(id)}
        banner={<BoardBanner route={YEARBOOK} screen="yearbook" />}
        renderItem={({ item }) => (
          <AlbumCell album={item} coversAll open={open} like={like} highlight={highlight} />
        )}
      />
      {mayCreate && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          onPress={() => navigateTo(YEARBOOK_CREATE)}
        />
      )}
    </ModuleFrame>
  );
}
