import { showAlert } from '@/core/alerts';

/** What a form must hold, in the order in which the author is told. */
export type Requirement = [holds: unknown, message: string];

const isBlank = (entry: unknown) => !(typeof entry === 'string' ? entry.trim() : entry);

/** Tells the author the first thing that is missing; true when nothing is. */
export function isComplete(title: string, requirements: Requirement[]) {
  const missing = requirements.find(([holds]) => isBlank(holds));
  if (missing) showAlert(title, missing[1]);
  return !missing;
}
