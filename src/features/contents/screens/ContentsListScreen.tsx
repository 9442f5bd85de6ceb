/*
 * Shows the shared files as a list and leads to the detail and create screens. The rows drawn come
 * from the store, while usePages runs the request and tracks how it went, so a change in the
 * contents slice shows here without another request. Pressing a row hands its id to the store and
 * then navigates; the popup is drawn last, after the list and the button.
 */
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { getExtUpper } from '@/core/server/files';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { emptyList, onlyPage } from '@/core/store/lists';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';
import { useStable } from '@/ui/hooks/useStable';

import { ContentRow } from '../components/ContentRow';
import * as ContentsActions from '../requests';
import type { ContentItem } from '../requests';
import type { StateWithContents } from '../slice';

const { CONTENTS, CONTENTS_CREATE, CONTENTS_DETAIL } = RouteNames;

/** The files that the school shares with everybody. */
export function ContentsListScreen() {
  const { name_plural, name_singular } = useModuleNames(CONTENTS);
  const data = useSelector(({ contents }: StateWithContents) => contents.data);
  const { getContents, contentsSelected } = useActions(ContentsActions);
  const popup = useSchoolPopup(CONTENTS);

  const loaded = useLoaded();
  // getContents takes neither a search text nor a page number, so both are ignored and the whole
  // answer counts as a single page.
  const ask: AskPage<ContentItem> = async (_search, _page, signal) => {
    const answer = await getContents(signal);
    // When the answer does not pass loaded, undefined goes back instead of a page, and answer.data
    // is not read.
    return loaded(answer, name_singular) ? onlyPage(answer.data) : undefined;
  };
  // The rows of the store are laid over emptyList, so what the pages hold follows the slice, for
  // instance when it drops a deleted item.
  const pages = usePages(ask, { autoload: true, held: { ...emptyList, data } });
  useFreshBoard(CONTENTS, pages);

  // The route gets no parameters, so the id has to be handed over through contentsSelected, and
  // before the move.
  const open = useStable((id: Id) => {
    contentsSelected(id);
    navigateTo(CONTENTS_DETAIL);
  });

  return (
    <ModuleFrame title={name_plural} tab={{ route: CONTENTS }}>
      <BoardList
        pages={pages}
        items={data}
        keyOf={({ id }) => String(id)}
        renderItem={({ item: { id, title, file = '', created_date } }) => (
          <ContentRow
            id={id}
            title={title}
            description={getExtUpper(file)}
            date={created_date}
            onPress={open}
          />
        )}
      />
      <CreateButton
        label={`Crear ${name_singular.toLowerCase()}`}
        onPress={() => navigateTo(CONTENTS_CREATE)}
      />
      {popup}
    </ModuleFrame>
  );
}
