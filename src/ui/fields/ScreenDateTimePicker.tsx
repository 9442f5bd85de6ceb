import type { ComponentProps } from 'react';

import { DateTimePicker } from '@/platform/DateTimePicker';

import { useIsSeen } from '../windows/ScreenModal';

/** A picker that hides with its screen, as a `ScreenModal` does. */
export function ScreenDateTimePicker({
  visible,
  ...picker
}: ComponentProps<typeof DateTimePicker>) {
  const isSeen = useIsSeen();
  return <DateTimePicker {...picker} visible={visible && isSeen} />;
}
