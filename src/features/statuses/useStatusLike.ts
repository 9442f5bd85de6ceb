import type { Id } from '@/core/server/http';
import { useTopicLike } from '@/ui/comments/useTopicLike';

/** The user's like of a status. */
export const useStatusLike = (id: Id | undefined, onChange: () => void) =>
  useTopicLike('state', id, {
    notice: 'status_like',
    failure: 'error al deshabilitar usuario',
    onChange,
  });
