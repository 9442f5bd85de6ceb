/*
 * Builds the handler that asks before reporting an item and announces the outcome under the
 * module's plural name.
 */
import { confirm, showAlert, succeeded } from '@/core/alerts';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';

/** Reports the item to the school, once the user is sure. */
export function useNewsReport(id: Id, { key, name_plural }: ModuleDisplayName) {
  const { reportContent } = useActions();
  const report = async () => {
    const answer = await reportContent(id, key);
    // The error text is handed to `succeeded`, and the confirmation below appears only when that
    // returns true.
    if (succeeded(answer, name_plural, 'error al reportar publicación'))
      showAlert(name_plural, 'Se ha reportado la pubicación');
  };
  return () => confirm('Chat', '¿Seguro que desea reportar esta publicación?', () => void report());
}
