/*
 * Keeps the chosen photo until the caller's send function has delivered it, under the signal that
 * useSending provides. Success clears the photo, raises isSaved until closeSaved lowers it, and
 * fetches the profile again.
 */
import { useState } from 'react';

import { succeeded } from '@/core/alerts';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { LocalFile } from '@/platform/upload';
import { useSending } from '@/ui/publishing/useSending';

/** The chosen file of a certificate, and how it gets to the server. */
export function useCertificateSaving(
  send: (signal: AbortSignal, photo?: LocalFile) => Promise<Outcome>,
) {
  const { getProfile } = useActions();
  const [photo, setPhoto] = useState<LocalFile>();
  const [isSaved, setSaved] = useState(false);
  const sending = useSending(async (signal) => {
    const answer = await send(signal, photo);
    // After a failure the photo stays chosen, so it can be sent again.
    if (!succeeded(answer, 'Vacunación', 'Error al modificar')) return;
    setPhoto(undefined);
    setSaved(true);
    // Not awaited, so the sending ends without waiting for the profile.
    void getProfile();
  });
  return { photo, setPhoto, sending, isSaved, closeSaved: () => setSaved(false) };
}
