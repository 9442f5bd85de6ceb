import { dayjs } from '@/core/dates';
import { sameId } from '@/core/store/lists';
import { sameText } from '@/core/text';

import type { Ride } from './requests';
import type { TransportNote, TransportNotice } from './types';

type Pair = [held: string | undefined, written: string];

/** Whether a note or a notice is the one that was written, by its ride, its text and its days. */
export const isFiled = (
  { route, passenger }: TransportNote | TransportNotice,
  { route_id, passenger_id }: Ride,
  [held, written]: Pair,
  ...days: Pair[]
) =>
  sameId(route?.id, route_id) &&
  sameId(passenger?.id, passenger_id) &&
  sameText(held, written) &&
  days.every(([day, chosen]) => dayjs(day).isSame(chosen, 'day'));
