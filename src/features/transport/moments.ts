import { dayjs } from '@/core/dates';

/** How the feature shows the server's days and moments; nothing for one that is missing. */
export const momentOf = (moment?: string) =>
  moment ? dayjs(moment).format('YYYY-MM-DD HH:mm') : '';
