import { useAnnouncement } from '@/core/announcements';

/** Runs when something on the board was published, changed or deleted. */
export const useBoardChanged = (board: string, reload: () => unknown) =>
  useAnnouncement('boardChanged', (changed) => {
    if (changed === board) void reload();
  });
