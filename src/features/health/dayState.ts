/*
 * Turns a health questionnaire into one of a fixed set of display states, each with its text, icon
 * and colour. resultOf judges the answers alone, and dayStateOf first makes sure that they are
 * from today.
 */
import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';

import type { LastPoll } from './requests';

/** Stands apart from the colours of yes and no. */
export const AWARENESS_COLOR = '#ffc107';

/** How somebody's questionnaire of today stands. */
export const dayStates = {
  canAttend: { text: 'Puede Asistir', icon: 'check', color: ThemeColors.green },
  cannotAttend: { text: 'No Puede Asistir', icon: 'close', color: ThemeColors.red },
  unanswered: {
    text: 'Hoy no se ha diligenciado',
    icon: 'minus',
    color: ThemeColors.grayLight7,
  },
  awareness: { text: 'A conciencia', icon: 'exclamation-circle', color: AWARENESS_COLOR },
} as const;

export type HealthDayState = keyof typeof dayStates;

/**
 * Awareness is tested first, so it wins even when can_assist is true. A missing can_assist counts
 * as cannotAttend.
 */
export function resultOf({ is_awareness, can_assist }: Partial<LastPoll>): HealthDayState {
  if (is_awareness) return 'awareness';
  return can_assist ? 'canAttend' : 'cannotAttend';
}

/**
 * A poll from yesterday gives unanswered whatever its result was, and so does null or undefined.
 */
export const dayStateOf = (poll?: LastPoll | null) =>
  poll && dayjs(poll.created_date).isSame(dayjs(), 'day') ? resultOf(poll) : 'unanswered';
