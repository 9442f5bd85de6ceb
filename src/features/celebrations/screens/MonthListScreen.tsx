/*
 * Lists the month's birthdays or anniversaries in two cards with faces, the days to come above
 * those passed. Both lists load as soon as the screen mounts, and a refresh reads both again.
 */
import { useDay } from '@/ui/hooks/useNewDay';

import { CelebrantsCard } from '../components/CelebrantsCard';
import { CelebrationsPage } from '../components/CelebrationsPage';
import { anniversaries, birthdays, type Kind } from '../kinds';
import { useCelebrants, useThisMonth } from '../useCelebrants';

export function BirthdayMonthListScreen() {
  // A new day changes the key, so both lists are read afresh instead of keeping yesterday's
  // division.
  return <MonthList key={useDay()} kind={birthdays} />;
}

export function AnniversaryMonthListScreen() {
  return <MonthList key={useDay()} kind={anniversaries} />;
}

/** The celebrations of the present month, and those that have passed. */
function MonthList({ kind }: { kind: Kind }) {
  const toCome = useThisMonth(kind);
  const passed = useCelebrants(kind.passed);
  // Both reads run side by side, and the page's refresh ends with the later one.
  const refresh = () => Promise.all([toCome.refresh(), passed.refresh()]);
  const { texts, onlyToCome } = kind;
  return (
    <CelebrationsPage onRefresh={refresh}>
      <CelebrantsCard
        dated
        withFace
        kind={kind}
        title={texts.toCome}
        people={toCome}
        always={!onlyToCome}
      />
      <CelebrantsCard
        always
        dated
        opens
        withFace
        kind={kind}
        title={texts.passed}
        people={passed}
      />
    </CelebrationsPage>
  );
}
