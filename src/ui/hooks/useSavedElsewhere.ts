import { useBoardChanged } from './useBoardChanged';

/**
 * Runs when another page can have saved the record that is answered or ticked on this one. What this
 * page is sending itself, it hears of by its answer.
 */
export const useSavedElsewhere = (board: string, isSending: boolean, renew: () => unknown) =>
  useBoardChanged(board, () => {
    if (!isSending) void renew();
  });
