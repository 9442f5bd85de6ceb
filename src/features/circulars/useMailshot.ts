import { useCallback, useEffect } from 'react';

import { succeeded } from '@/core/alerts';
import { emit } from '@/core/announcements';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useBusy } from '@/ui/hooks/useBusy';
import { useAnswer } from '@/ui/hooks/useLoad';

import * as MailshotsActions from './requests';

/**
 * One circular, which counts as seen once it is there. What the user does with it loads it again; if
 * that fails, it stays as it was.
 */
export function useMailshot(id: Id, name_plural: string) {
  const { getMailshotsDetail, postInteractionSocialMailShot } = useActions(MailshotsActions);
  const ask = useCallback(() => getMailshotsDetail(id), [getMailshotsDetail, id]);
  const { data: mailshot, loading, failed, reload } = useAnswer(ask);

  const isThere = Boolean(mailshot);
  useEffect(() => {
    if (!isThere) return;
    void postInteractionSocialMailShot(id, 'VIEWED').then(() => {
      emit('notificationCountReload');
      // Only now does the circular name the user among its readers.
      void reload();
    });
  }, [id, isThere, postInteractionSocialMailShot, reload]);

  const [confirming, confirm] = useBusy(async () => {
    if (succeeded(await postInteractionSocialMailShot(id, 'READ'), name_plural)) await reload();
  });

  return {
    mailshot,
    loading: loading && !isThere,
    failed: failed && !isThere,
    reload,
    /** Tells the author that the user has read it. */
    confirming,
    confirm,
  };
}
