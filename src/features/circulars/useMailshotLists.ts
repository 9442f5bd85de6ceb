import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import type { ModuleInstance } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useHeldAgain } from '@/ui/hooks/useHeldAgain';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';

import * as MailshotsActions from './requests';
import type { Mailshot, MailshotFolder } from './requests';
import { inFolder, type StateWithMailshots } from './slice';

interface Options {
  /** Shows what lies in this folder. */
  folder?: Id;
  instance: ModuleInstance;
  name_plural: string;
  /** Runs whenever circulars have come. */
  onLoaded?: () => void;
}

/**
 * The folders and the loose circulars of a module, or those in one of its folders. One search and
 * one refresh serve both, and they load anew when something was added to the module.
 */
export function useMailshotLists({ folder, instance, name_plural, onLoaded }: Options) {
  const { getMailshots, getMailshotFolders, getSubfolders } = useActions(MailshotsActions);
  const held = useSelector(({ mailshots }: StateWithMailshots) =>
    folder === undefined ? mailshots : inFolder(mailshots, folder),
  );

  const loaded = useLoaded();
  const askMailshots: AskPage<Mailshot> = async (search, page, signal) => {
    const answer = await getMailshots({ page, search, folder, instance }, signal);
    if (!loaded(answer, name_plural)) return undefined;
    onLoaded?.();
    return answer.data;
  };
  const askFolders: AskPage<MailshotFolder> = async (search, page, signal) => {
    const answer =
      folder === undefined
        ? await getMailshotFolders({ page, search, instance }, signal)
        : await getSubfolders({ page, folder }, signal);
    return answer.data;
  };

  const mailshots = usePages(askMailshots, { autoload: true, held });
  const folders = usePages(askFolders, { autoload: true });
  const loadFirst = async () => {
    await Promise.all([folders.loadFirst(), mailshots.loadFirst()]);
  };
  useBoardChanged(RouteNames.MAILSHOTS, loadFirst);

  // Below a form, another folder or board can have taken the folder's place in the store.
  const isHeld = useSelector(
    ({ mailshots: { folder: last } }: StateWithMailshots) =>
      folder === undefined || sameId(last.id, folder),
  );
  useHeldAgain({ ...mailshots, isHeld }, mailshots.loadFirst);

  const refresh = (record?: Id) =>
    Promise.all([folders.refresh(record), mailshots.refresh(record)]);
  useModuleOpened(RouteNames.MAILSHOTS, refresh);
  useNewDay(() => refresh());

  return {
    mailshots: {
      ...mailshots,
      change: (text: string, delay?: number) => {
        folders.change(text, delay);
        mailshots.change(text, delay);
      },
      loadFirst,
      retry: () => {
        if (folders.failed) folders.retry();
        return mailshots.retry();
      },
    },
    folders: {
      ...folders,
      // Both at once are said once, by the circulars.
      loading: folders.loading && !mailshots.loading,
      failed: folders.failed && !mailshots.failed,
    },
  };
}
