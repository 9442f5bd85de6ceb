import type { Id } from '@/core/server/http';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';

/**
 * Closes a form that has added something to the module: back to the folder that it belongs to, which
 * lies below the form, else to the list.
 */
export const useFormEnd = (folder?: Id) => useBackToBoard(folder === undefined ? undefined : 1);
