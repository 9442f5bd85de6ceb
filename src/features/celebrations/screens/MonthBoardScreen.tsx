/*
 * Draws the month's board of birthdays or anniversaries in cards for today, the days to come and
 * those passed. Today's list loads at once; the other two wait for a timer, and the cards appear
 * when the days to come have been read. Later months are mounted only after a press on their
 * heading. A user whose own day was of late also gets a link to his own celebration.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { useDay } from '@/ui/hooks/useNewDay';

import { CelebrantsCard } from '../components/CelebrantsCard';
import { CelebrationsPage } from '../components/CelebrationsPage';
import { FollowingMonths } from '../components/FollowingMonths';
import { Heading } from '../components/Heading';
import { isOfLate } from '../days';
import { anniversaries, birthdays, type Kind } from '../kinds';
import { useCelebrants, useThisMonth } from '../useCelebrants';

export function BirthdayMonthBoardScreen() {
  // The day is the key: when it changes, the board is mounted anew, and lists, timer and opened
  // months start over.
  return <MonthBoard key={useDay()} kind={birthdays} />;
}

export function AnniversaryMonthBoardScreen() {
  return <MonthBoard key={useDay()} kind={anniversaries} />;
}

/** Those of today are asked for first. */
const PAUSE = 500;

/** Who celebrates today, in the rest of the month and, when the user asks for it, after that. */
function MonthBoard({ kind }: { kind: Kind }) {
  const { texts } = kind;
  const today = useCelebrants(kind.today);
  // With autoload off these two stay idle until loadRest calls loadFirst.
  const toCome = useThisMonth(kind, { autoload: false });
  const passed = useCelebrants(kind.passed, { autoload: false });
  const [isReady, setReady] = useState(false);
  const [withOthers, setWithOthers] = useState(false);

  // An effect event sees the lists of the latest render without being a dependency, so the effect
  // below can run once per mount. The passed days are only started here; the board waits for the
  // days to come alone.
  const loadRest = useEffectEvent(async () => {
    void passed.loadFirst();
    await toCome.loadFirst();
    setReady(true);
  });
  // The cleanup stops the timer, so a board that is left within the pause never asks for the rest.
  useEffect(() => {
    const timer = setTimeout(() => void loadRest(), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  // Settles when all three lists have been read again, so the page's refresh lasts as long as the
  // slowest.
  const refresh = () => Promise.all([today, toCome, passed].map((list) => list.refresh()));
  // Until isReady is set, the loading view replaces every card, even today's, whose list may have
  // arrived by then.
  return (
    <CelebrationsPage onRefresh={refresh}>
      {isReady ? (
        <>
          <OwnMessages kind={kind} />
          <CelebrantsCard folds opens kind={kind} title={texts.today} people={today} />
          <CelebrantsCard dated folds kind={kind} title={texts.toCome} people={toCome} />
          <CelebrantsCard
            dated
            folds
            opens
            kind={kind}
            title={texts.passed}
            people={passed}
            always={kind.alwaysPassed}
          />
          {withOthers ? (
            <FollowingMonths kind={kind} />
          ) : (
            <Heading
              framed
              kind={kind}
              text="Ver otros meses"
              onPress={() => setWithOthers(true)}
            />
          )}
        </>
      ) : (
        <ConnectionErrorView loading />
      )}
    </CelebrationsPage>
  );
}

function OwnMessages({ kind }: { kind: Kind }) {
  // The id is split off because the rest of the profile is enough for the kind's date. An
  // undefined id means there is no celebration to open, so no link is drawn.
  const { id, ...profile } = useSelector(({ user }: CoreState) => user.profile);
  if (id === undefined || !isOfLate(kind.dateOf(profile))) return null;
  return (
    <Heading
      framed
      kind={kind}
      text={kind.texts.own}
      onPress={() => navigateTo(kind.detail, { id })}
    />
  );
}
