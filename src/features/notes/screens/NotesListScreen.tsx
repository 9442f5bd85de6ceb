/*
 * Shows the user's notes from the store and lets him search, star, open, create and delete them.
 * Requests go out from here, but the rows are drawn from the store's `data`, so changes reach the
 * screen through the reducer. Searching filters what is already held and asks the server nothing.
 * While notes are being chosen, the frame gets the selection bar and the create button disappears.
 */
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, onlyPage } from '@/core/store/lists';
import { holds } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useFreshBoard } from '@/ui/board/useBoard';
import { useSelection } from '@/ui/board/useSelection';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useOwnSearch } from '@/ui/frame/TitleSearch';
import { useBusy } from '@/ui/hooks/useBusy';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { NoteCard } from '../components/NoteCard';
import * as NotesActions from '../requests';
import type { Note } from '../requests';
import type { StateWithNotes } from '../slice';

const { NOTES, NOTES_CREATE, NOTES_DETAIL } = RouteNames;

/**
 * Defined outside the component so that the memoised cards get the same function on every render.
 */
const open = (id: Id) => navigateTo(NOTES_DETAIL, { id });

/** The notes that the user keeps for himself. */
export function NotesListScreen() {
  const { name_plural, name_singular } = useModuleNames(NOTES);
  const { data, search: stored } = useSelector(({ notes }: StateWithNotes) => notes);
  const { getNotes, deleteNotes, postInteractionSocialNote, enabledSearchNote } =
    useActions(NotesActions);

  const loaded = useLoaded();
  // Search text and page number are ignored because the request takes neither: the answer is
  // treated as the one and only page. Undefined tells `usePages` that there was nothing to take.
  const ask: AskPage<Note> = async (_search, _page, signal) => {
    const answer = await getNotes(signal);
    return loaded(answer, name_plural) ? onlyPage(answer.data) : undefined;
  };
  // The store's notes are what the pages hold, so notes from an earlier visit can be shown while
  // the new answer is under way.
  const pages = usePages(ask, { autoload: true, held: { ...emptyList, data } });
  useFreshBoard(NOTES, pages);

  // Whether the search is open lives in the store, while the text comes from the hook.
  const search = useOwnSearch(stored.enabled, enabledSearchNote);
  // The line break keeps the end of the title and the start of the body from running together:
  // with "ab" and "cd", the text contains no "bc".
  const found = ({ title = '', body = '' }: Note) => holds(`${title}\n${body}`, search.value);

  // The cards are memoised, so this function needs a stable identity. `void` drops the result, as
  // the new mark is read from the store.
  const star = useStable(
    async (id: Id) =>
      void succeeded(await postInteractionSocialNote(id, 'HIGHLIGHTED'), name_plural),
  );
  const { selecting, selected, ...selection } = useSelection(ActionTypes.NOTES_SELECTED);
  // Choosing ends only after a success; when the deletion fails, the ticks remain and the user can
  // try again.
  const [deleting, remove] = useBusy(async () => {
    if (succeeded(await deleteNotes(selected), name_plural)) selection.stop();
  });

  return (
    <ModuleFrame
      title={name_plural}
      search={search}
      hidesHeader={search.enabled}
      selection={
        selecting && {
          title: 'Seleccionar notas',
          onPressLeft: selection.stop,
          onPressRight: remove,
          loading: deleting,
        }
      }
      tab={{ route: NOTES }}
    >
      <BoardList
        pages={pages}
        items={search.enabled ? data.filter(found) : data}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <NoteCard
            item={item}
            star={star}
            open={open}
            selected={selecting ? selected.includes(item.id) : undefined}
            toggle={selection.toggle}
            onLongPress={selection.begin}
          />
        )}
      />
      {!selecting && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          color={ThemeColors.green}
          search={search}
          onPress={() => navigateTo(NOTES_CREATE)}
        />
      )}
    </ModuleFrame>
  );
}
