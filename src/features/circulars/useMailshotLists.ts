import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import type { ModuleInstance } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { type AskPage, usePages } from '@/ui/hooks/usePages';

import * as MailshotsActions from './requests';
import type { Mailshot, MailshotFolder } from './requests';
import type { StateWithMailshots } from './slice';

interface Options {
  instance: ModuleInstance;
  name_plural: string;
  /** Runs whenever circulars have come. */
  onLoaded: () => void;
}

/** The folders and the loose circulars of a module. One search and one refresh serve both. */
export function useMailshotLists({ instance, name_plural, onLoaded }: Options) {
  const { getMailshots, getMailshotFolders } = useActions(MailshotsActions);
  const held = useSelector(({ mailshots }: StateWithMailshots) => mailshots);

  const askMailshots: AskPage<Mailshot> = async (search, page, signal) => {
    const answer = await getMailshots({ page, search, instance }, signal);
    if (!succeeded(answer, name_plural)) return undefined;
    onLoaded();
    return answer.data;
  };
  const askFolders: AskPage<MailshotFolder> = async (search, page, signal) =>
    (await getMailshotFolders({ page, search, instance }, signal)).data;

  const mailshots = usePages(askMailshots, { autoload: true, held });
  const folders = usePages(askFolders, { autoload: true });

  return {
    mailshots: {
      ...mailshots,
      change: (text: string, delay?: number) => {
        folders.change(text, delay);
        mailshots.change(text, delay);
      },
      loadFirst: async () => {
        await Promise.all([folders.loadFirst(), mailshots.loadFirst()]);
      },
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
