import { dayjs, today } from '@/core/dates';

import type { HealthFillWindow } from './requests';

/** Whether the questionnaire can be answered now; a school without windows leaves it open. */
export function isOpenNow(windows: HealthFillWindow[]) {
  const now = dayjs();
  const at = (time: string) => dayjs(`${today()} ${time}`);
  return (
    windows.length === 0 ||
    windows.some(({ start, end }) => now.isAfter(at(start)) && now.isBefore(at(end)))
  );
}

export const windowsText = (windows: HealthFillWindow[]) =>
  windows.map(({ start, end }) => `${start} - ${end}`).join(', ');
