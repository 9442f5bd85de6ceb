import { useState } from 'react';

import { showAlert } from '@/core/alerts';
import type { TimedResult } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { LocalFile } from '@/platform/upload';
import { useBusy } from '@/ui/hooks/useBusy';

/** The chosen file of a certificate, and how it gets to the server. */
export function useCertificateSaving(send: (photo?: LocalFile) => Promise<TimedResult>) {
  const { getProfile } = useActions();
  const [photo, setPhoto] = useState<LocalFile>();
  const [isSaved, setSaved] = useState(false);
  const [busy, save] = useBusy(async () => {
    const answer = await send(photo);
    if (answer.isError) return showAlert('Vacunación', 'Error al modificar');
    setPhoto(undefined);
    setSaved(true);
    void getProfile();
  });
  return { photo, setPhoto, busy, save, isSaved, closeSaved: () => setSaved(false) };
}
