import { succeeded } from '@/core/alerts';
import type { Outcome } from '@/core/server/request';
import type { LocalFile } from '@/platform/upload';
import { useSending } from '@/ui/publishing/useSending';

interface Options {
  /** Sends the status; without a text the user has not touched the one to begin with. */
  save: (signal: AbortSignal, text?: string, photo?: LocalFile) => Promise<Outcome>;
  /** What it does belongs to the saving: until then nobody can save a second time. */
  onSaved: () => unknown;
}

/** How a `StatusForm` is sent. */
export const useStatusSaving = ({ save, onSaved }: Options) =>
  useSending(async (signal, text?: string, photo?: LocalFile) => {
    const answer = await save(signal, text, photo);
    if (succeeded(answer, 'Estados', 'Error al editar estado')) await onSaved();
  });
