/*
 * Lists the folders of circulars page by page and files the given circular in the one that is
 * ticked. The outer component waits for an id and the inner one holds the choice, which stays
 * local until "Hecho" starts the sending. A successful answer leaves the screen; otherwise the
 * form stays with the choice intact.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { NoContent } from '@/ui/base/NoContent';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { TickRow } from '@/ui/fields/TickRow';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, isWhole, usePages } from '@/ui/hooks/usePages';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';

import * as MailshotsActions from '../requests';
import type { MailshotFolder } from '../requests';

const { MAILSHOTS, MAILSHOTS_ADD_TO_FOLDER } = RouteNames;

export function MailshotAddToFolderScreen() {
  const opened = useParams(MAILSHOTS_ADD_TO_FOLDER);
  // The key remounts the inner component for another circular, so a folder ticked for the previous
  // one is not carried over.
  return useIsGiven(opened.id) && <FolderChoice key={String(opened.id)} {...opened} />;
}

/** Files a circular in one of the folders. */
function FolderChoice({ id }: ParamsOf<typeof MAILSHOTS_ADD_TO_FOLDER>) {
  const { name_plural } = useMenuNames(MAILSHOTS);
  const { getMailshotFolders, addToFolder } = useActions(MailshotsActions);
  const leave = useBackToBoard();
  // At most one folder is chosen, and ticking it again clears the choice. Its value comes from the
  // listed items themselves, so `===` is enough to compare the ids.
  const [chosen, choose] = useState<Id>();

  // Only the page is passed on. With neither instance nor search, the request covers the folders
  // of every module.
  const ask: AskPage<MailshotFolder> = async (_, page, signal) =>
    (await getMailshotFolders({ page }, signal)).data;
  const folders = usePages(ask, { autoload: true });

  const sending = useSending(async (signal) => {
    if (chosen === undefined) return showAlert(name_plural, 'Por favot seleccione una carpeta');
    // Folder first, circular second: both are of type `Id`, so the compiler would not notice a
    // swap.
    const answer = await addToFolder(chosen, id, signal);
    if (succeeded(answer, name_plural, 'Error al modificar')) leave();
  });

  return (
    <FormPage title={name_plural} done="Hecho" onDone={sending.start} sending={sending}>
      <View>
        {folders.items.map((folder) => (
          <TickRow
            key={folder.id}
            label={folder.name}
            checked={folder.id === chosen}
            onPress={() => choose(folder.id === chosen ? undefined : folder.id)}
          />
        ))}
        {folders.items.length === 0 && isWhole(folders) && <NoContent />}
        <PagesFoot pages={folders} more="Cargar Más" />
      </View>
    </FormPage>
  );
}
