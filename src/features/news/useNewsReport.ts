import { confirm, showAlert } from '@/core/alerts';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';

import type { OpenNews } from './slice';

/** Reports the item to the school, once the user is sure. */
export function useNewsReport({ id }: OpenNews, { key, name_plural }: ModuleDisplayName) {
  const { reportContent } = useActions();
  const report = async () => {
    if (id === undefined) return;
    const { status } = await reportContent(id, key);
    showAlert(
      name_plural,
      status === 'success' ? 'Se ha reportado la pubicación' : 'error al reportar publicación',
    );
  };
  return () => confirm('Chat', '¿Seguro que desea reportar esta publicación?', () => void report());
}
