import { useAnnouncement } from '@/core/announcements';
import type { Id } from '@/core/server/http';

/** Runs when a menu or a notification opens the module, or the record of it that is then named. */
export const useModuleOpened = (module: string, renew: (record?: Id) => unknown) =>
  useAnnouncement('moduleOpened', ({ route, record }) => {
    if (route === module) void renew(record);
  });
