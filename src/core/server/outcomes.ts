import { isUnsure, type Outcome, success } from './request';

/**
 * Whether something can have been saved although its sender heard nothing of it: no answer came, or
 * he has broken it off after it had arrived.
 */
export const canBeSaved = (outcome: Outcome) => outcome.status === 'late' || isUnsure(outcome);

/**
 * What has become of several things that were sent together. One that can have been saved goes before
 * one that was refused: whoever repeats them must know of it.
 */
export const endOf = (outcomes: Outcome[]): Outcome =>
  outcomes.find(canBeSaved) ?? outcomes.find(({ status }) => status === 'fail') ?? success([]);
