import { useState } from 'react';

import { succeeded } from '@/core/alerts';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { LocalFile } from '@/platform/upload';
import { useBusy } from '@/ui/hooks/useBusy';

/** The chosen file of a certificate, and how it gets to the server. */
export function useCertificateSaving(send: (photo?: LocalFile) => Promise<Outcome>) {
  const { getProfile } = useActions();
  const [photo, setPhoto] = useState<LocalFile>();
  const [isSaved, setSaved] = useState(false);
  const [busy, save] = useBusy(async () => {
    const answer = await send(photo);
    if (!succeeded(answer, 'Vacunación', 'Error al modificar')) return;
    setPhoto(undefined);
    setSaved(true);
    void getProfile();
  });
  return { photo, setPhoto, busy, save, isSaved, closeSaved: () => setSaved(false) };
}
