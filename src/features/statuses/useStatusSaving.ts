import { showAlert } from '@/core/alerts';
import type { LocalFile } from '@/platform/upload';
import { useSending } from '@/ui/publishing/useSending';

interface Saved {
  isError: boolean;
  isCancel?: boolean;
}

interface Options {
  /** Sends the status; without a text the user has not touched the one to begin with. */
  save: (signal: AbortSignal, text?: string, photo?: LocalFile) => Promise<Saved>;
  /** What it does belongs to the saving: until then nobody can save a second time. */
  onSaved: () => unknown;
}

/** How a `StatusForm` is sent. */
export const useStatusSaving = ({ save, onSaved }: Options) =>
  useSending(async (signal, text?: string, photo?: LocalFile) => {
    const answer = await save(signal, text, photo);
    if (!answer.isError) await onSaved();
    else if (!answer.isCancel) showAlert('Estados', 'Error al editar estado');
  });
