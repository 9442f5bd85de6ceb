/*
 * Merges the answers about resources and bookings into one table for the feature.
 */
import type { Answers } from '../../tools/table.ts';

import { bookingAnswers } from './bookings.ts';
import { resourceAnswers } from './resources.ts';

export { seed } from './seed.ts';

export const answers: Answers = { ...resourceAnswers, ...bookingAnswers };
