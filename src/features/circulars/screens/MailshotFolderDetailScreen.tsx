/*
 * Shows one folder of circulars and lets the user walk into its subfolders without leaving the
 * screen. The route supplies the first folder, useFolderPath keeps the way down from it, and the
 * folder at the end of that way is drawn with its subfolders above its circulars. Opening a
 * subfolder lengthens the way, and going back shortens it until the first folder is reached, where
 * back closes the screen. The circulars come from the store through useMailshotLists, while the
 * folder's own record is loaded here.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { currentInstance } from '@/core/session/instances';
import { useActions } from '@/core/store/actions';
import { ActionTypes } from '@/core/store/actionTypes';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { shorten } from '@/core/text';
import { BoardList } from '@/ui/board/BoardList';
import { useTicked } from '@/ui/board/useSelection';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';

import { FolderList } from '../components/FolderList';
import { MailshotCard } from '../components/MailshotCard';
import * as MailshotsActions from '../requests';
import { TITLE_LENGTH } from '../titles';
import { useFolderPath } from '../useFolderPath';
import { useMailshotLists } from '../useMailshotLists';

const {
  MAILSHOTS,
  MAILSHOTS_CREATE,
  MAILSHOTS_CREATE_FOLDER,
  MAILSHOTS_DETAIL,
  MAILSHOTS_FOLDER_DETAIL,
} = RouteNames;

export function MailshotFolderDetailScreen() {
  const opened = useParams(MAILSHOTS_FOLDER_DETAIL);
  // The walk is mounted once useIsGiven accepts the id, so the state in useFolderPath starts from
  // an id that has passed this check.
  return useIsGiven(opened.id) && <FolderWalk opened={opened} />;
}

/** Goes down into folders and up again on one screen. */
function FolderWalk({ opened }: { opened: ParamsOf<typeof MAILSHOTS_FOLDER_DETAIL> }) {
  const { id, enter, leave } = useFolderPath(opened);
  const close = useWayBack();
  useHardwareBack(leave);
  // The key mounts a new Folder for each id, so local state of one folder does not carry over into
  // the next. With the path [5, 8], leave leads back to [5]; there leave is undefined and the
  // header falls back to close.
  return <Folder key={String(id)} id={id} enter={enter} goBack={leave ?? close} />;
}

interface Props {
  id: Id;
  /** Opens a folder that lies in this one. */
  enter: (id: Id) => void;
  goBack: () => void;
}

function Folder({ id, enter, goBack }: Props) {
  const names = useMenuNames(MAILSHOTS);
  const { name_plural, name_singular } = names;
  const instance = useSelector(({ user }: CoreState) => currentInstance(user, MAILSHOTS) ?? null);
  const me = useSelector(({ user }: CoreState) => user.profile.id);

  const { getMailshotFolder } = useActions(MailshotsActions);
  const { data: folder, reload } = useAnswer(
    useCallback(() => getMailshotFolder(id), [getMailshotFolder, id]),
  );
  const { mailshots, folders } = useMailshotLists({ folder: id, instance, name_plural });
  // The loadFirst of mailshots already loads subfolders and circulars; this one adds the folder's
  // own record, so that its name and creator are renewed as well.
  const loadFirst = async () => {
    await Promise.all([reload(), mailshots.loadFirst()]);
  };
  // The ticks are shared with the module's list through the same action type. Cards here can
  // toggle them, but get no long press with which to begin a selection.
  const { selecting, selected, toggle } = useTicked(ActionTypes.MAILSHOTS_SELECTED);

  // Both forms receive this folder's id, one as id and the other as pk. The page gets these
  // options when the folder's creator is the present user, otherwise an empty array.
  const options = [
    {
      title: `Agregar ${name_singular}`,
      onPress: () => navigateTo(MAILSHOTS_CREATE, { id }),
    },
    {
      title: 'Agregar carpeta',
      onPress: () => navigateTo(MAILSHOTS_CREATE_FOLDER, { pk: id }),
    },
  ];
  const name = folder?.name ?? '';
  const open = useCallback(
    (mailshot: Id) => navigateTo(MAILSHOTS_DETAIL, { id: mailshot, name }),
    [name],
  );
  // As long as the folder's record has not come, the first comparison is undefined === 0 and thus
  // false, so the list is not called empty too early.
  const isEmpty = folder?.parent_folder?.length === 0 && folders.items.length === 0;

  return (
    <DetailPage
      title={shorten(name, TITLE_LENGTH)}
      onBack={goBack}
      options={sameId(folder?.created_by?.id, me) ? options : []}
    >
      <BoardList
        pages={{ ...mailshots, loadFirst }}
        items={mailshots.items.filter(({ folder_note }) => folder_note)}
        keyOf={(item) => String(item.id)}
        renderItem={({ item }) => (
          <MailshotCard
            item={item}
            names={names}
            open={open}
            selected={selecting ? selected.includes(item.id) : undefined}
            toggle={toggle}
          />
        )}
        listAbove={
          <FolderList
            folders={folders.items}
            pages={folders}
            name_singular={name_singular}
            open={enter}
          />
        }
        empty={isEmpty ? undefined : null}
        more="Cargar Más"
      />
    </DetailPage>
  );
}
