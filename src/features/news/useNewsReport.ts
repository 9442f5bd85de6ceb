import { confirm, showAlert } from '@/core/alerts';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';

/** Reports the item to the school, once the user is sure. */
export function useNewsReport(id: Id, { key, name_plural }: ModuleDisplayName) {
  const { reportContent } = useActions();
  const report = async () => {
    const { status } = await reportContent(id, key);
    showAlert(
      name_plural,
      status === 'success' ? 'Se ha reportado la pubicación' : 'error al reportar publicación',
    );
  };
  return () => confirm('Chat', '¿Seguro que desea reportar esta publicación?', () => void report());
}
