import { useCallback, useState } from 'react';

import { showAlert } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useBusy } from '@/ui/hooks/useBusy';

import * as StatusActions from './requests';

/** The user's like of a status; `ask` finds out whether there is one. */
export function useStatusLike(id: Id | undefined, onChange: () => void) {
  const { isStatusLiked, likeStatus, notifyOfStatus } = useActions(StatusActions);
  const [known, setKnown] = useState<{ id: Id; liked: boolean }>();
  const liked = known && known.id === id ? known.liked : undefined;

  const ask = useCallback(async () => {
    if (id === undefined) return undefined;
    const { data } = await isStatusLiked(id);
    if (data) setKnown({ id, liked: data.status });
    return data?.status;
  }, [id, isStatusLiked]);

  const [, like] = useBusy(async () => {
    if (id === undefined) return;
    const before = liked ?? (await ask());
    if ((await likeStatus(id)).isError) return showAlert('error al deshabilitar usuario');
    onChange();
    const asked = ask();
    if (!before && (await notifyOfStatus(id, { modelslug: 'status_like' })).isError)
      showAlert('error notificacion');
    await asked;
  });
  return { liked, ask, like };
}
