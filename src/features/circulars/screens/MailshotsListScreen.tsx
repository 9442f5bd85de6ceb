/*
 * Shows the module's start page: folders above loose circulars, with search, selection for
 * deletion and a button to create. useMailshotLists supplies both lists, and its paging object for
 * circulars also drives the folders, so one search field serves both. A long press begins a
 * selection, the cards then toggle ids, and the header deletes what is ticked. The whole board is
 * remounted when its key changes.
 */
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { MailshotPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ActionTypes } from '@/core/store/actionTypes';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard, useBoardKey, useBoardTab } from '@/ui/board/useBoard';
import { useSelection } from '@/ui/board/useSelection';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useTitleSearch } from '@/ui/frame/TitleSearch';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

import { FolderList } from '../components/FolderList';
import { MailshotCard } from '../components/MailshotCard';
import * as MailshotsActions from '../requests';
import type { StateWithMailshots } from '../slice';
import { useMailshotLists } from '../useMailshotLists';

const { MAILSHOTS, MAILSHOTS_CREATE_SELECT, MAILSHOTS_DETAIL, MAILSHOTS_FOLDER_DETAIL } =
  RouteNames;

/** The menus empty the module before they open it: it then begins anew. */
export function MailshotsListScreen() {
  const board = useBoardKey(MAILSHOTS);
  const openings = useSelector((state: StateWithMailshots) => state.mailshots.openings);
  // Each MAILSHOTS_CLEAR raises openings by one, say from 2 to 3. The new key discards the old
  // board with its search text and pages, and the fresh one loads from the start.
  return <MailshotsBoard key={`${board} ${openings}`} />;
}

/**
 * These two stand outside the component so that they stay the same functions on each render and
 * cards and folders do not get new props for them.
 */
const openFolder = (id: Id) => navigateTo(MAILSHOTS_FOLDER_DETAIL, { id });
const open = (id: Id) => navigateTo(MAILSHOTS_DETAIL, { id });

function MailshotsBoard() {
  const names = useMenuNames(MAILSHOTS);
  const { name_plural, name_singular } = names;
  const { instance, viewMenu, popup } = useBoard({
    route: MAILSHOTS,
    receiver: 'note',
    counter: 'mailshots',
  });
  const tab = useBoardTab(MAILSHOTS);
  const mayCreate = useMay(MailshotPermissions.CAN_CREATE_MAILSHOTS);
  const mayDelete = useMay(MailshotPermissions.CAN_DELETE_MAILSHOTS);

  const { mailshots, folders } = useMailshotLists({
    instance,
    name_plural,
    // viewMenu runs after a page of circulars was accepted, not when the board is merely mounted;
    // a failed answer does not reach it.
    onLoaded: () => void viewMenu(),
  });
  const search = useTitleSearch(mailshots);

  const { selecting, selected, ...selection } = useSelection(ActionTypes.MAILSHOTS_SELECTED);
  const { deleteMailshots } = useActions(MailshotsActions);
  // The ticks are dropped only after a successful deletion. If it fails, the selection stays and
  // the user can try again without ticking anew. The slice takes the deleted ids out of the lists
  // by itself, so nothing is reloaded here.
  const [deleting, remove] = useBusy(async () => {
    if (succeeded(await deleteMailshots(selected), name_plural)) selection.stop();
  });

  // Outside a selection the cards get undefined for selected, which is distinct from false, an
  // unticked card. The long press is withheld from users who may not delete, as deletion is what
  // the selection serves. When there are folders, empty is null, so a module with folders but no
  // loose circulars is not presented as empty.
  return (
    <ModuleFrame
      title={name_plural}
      search={search}
      hidesHeader={search.enabled}
      selection={
        selecting && {
          title: `Seleccionar ${name_singular.toLowerCase()}`,
          onPressLeft: selection.stop,
          onPressRight: remove,
          loading: deleting,
        }
      }
      tab={tab}
    >
      <BoardList
        pages={mailshots}
        items={mailshots.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <MailshotCard
            item={item}
            names={names}
            open={open}
            selected={selecting ? selected.includes(item.id) : undefined}
            toggle={selection.toggle}
            onLongPress={mayDelete ? selection.begin : undefined}
          />
        )}
        listAbove={
          <FolderList
            folders={folders.items}
            pages={folders}
            name_singular={name_singular}
            open={openFolder}
          />
        }
        empty={folders.items.length > 0 ? null : undefined}
        more="Cargar Más"
      />
      {mayCreate && !selecting && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          search={search}
          onPress={() => navigateTo(MAILSHOTS_CREATE_SELECT)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
