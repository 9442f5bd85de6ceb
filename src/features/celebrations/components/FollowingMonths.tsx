/*
 * Loads the next three months side by side and shows a folding card for each, or one line when
 * there is nobody.
 */
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';

import { monthName, monthWord } from '../days';
import type { Kind } from '../kinds';
import { useCelebrants } from '../useCelebrants';

import { CelebrantsCard } from './CelebrantsCard';
import { Heading } from './Heading';

/** The celebrations of the next three months. */
export function FollowingMonths({ kind }: { kind: Kind }) {
  // Written out one by one because hooks must run in the same number and order on each render.
  const months = [
    useCelebrants(kind.monthOf(monthWord(1))),
    useCelebrants(kind.monthOf(monthWord(2))),
    useCelebrants(kind.monthOf(monthWord(3))),
  ];
  // A failed month doesn't count as empty, so its card stays.
  const isEmpty = months.every(({ items, failed }) => items.length === 0 && !failed);
  if (isEmpty && months.some(({ loading }) => loading)) return <ConnectionErrorView loading />;
  if (isEmpty) return <Heading kind={kind} text={kind.texts.noMore} />;
  return months.map((people, index) => (
    <CelebrantsCard
      key={index}
      dated
      folds
      kind={kind}
      title={people.month || monthName(index + 1)}
      people={people}
    />
  ));
}
