/*
 * Shows today's birthdays and anniversaries, each with its own request, and above them a line for
 * the user whose own day it is. That line is worked out from the stored profile and needs no
 * request. Pulling to refresh repeats both requests, while the error view of a section repeats
 * just its own.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo, navigateToFirst } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { MoreButton } from '@/ui/base/PagesFoot';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useDay } from '@/ui/hooks/useNewDay';

import { CelebrantRow } from '../components/CelebrantRow';
import { ListCard } from '../components/CelebrantsCard';
import { CelebrationsPage } from '../components/CelebrationsPage';
import { Heading } from '../components/Heading';
import { isToday } from '../days';
import { anniversaries, birthdays, type Kind } from '../kinds';
import * as CelebrationActions from '../requests';

/**
 * The most people a section names; the others are reached through the board.
 */
const SHOWN = 2;

const goHome = () => navigateToFirst(RouteNames.HOME);

function useToday({ today: { path } }: Kind) {
  const { getToday } = useActions(CelebrationActions);
  // useCallback keeps the function the same between renders while the action and the path stay the
  // same.
  return useAnswer(useCallback(() => getToday(path), [getToday, path]));
}

/** Who has a birthday or a work anniversary today. */
export function AnniversaryHomeScreen() {
  // A change of the key makes React mount the content anew, so answers of the day before are
  // dropped and both lists are asked for again.
  return <Celebrations key={useDay()} />;
}

function Celebrations() {
  const birthday = useToday(birthdays);
  const anniversary = useToday(anniversaries);
  const reload = () => Promise.all([birthday.reload(), anniversary.reload()]);
  return (
    <CelebrationsPage title="Volver al Inicio" onBack={goHome} onRefresh={reload}>
      <OwnDay kind={birthdays} />
      <OwnDay kind={anniversaries} />
      <Today kind={birthdays} people={birthday} />
      <Today kind={anniversaries} people={anniversary} />
    </CelebrationsPage>
  );
}

/** Leads the user to what the others wish him. */
function OwnDay({ kind }: { kind: Kind }) {
  const { id, ...profile } = useSelector(({ user }: CoreState) => user.profile);
  // Without an id there is no detail to open, so nothing is drawn, as on a day that isn't the
  // user's own.
  if (id === undefined || !isToday(kind.dateOf(profile))) return null;
  return (
    <Heading
      framed
      kind={kind}
      text={kind.texts.ownToday}
      onPress={() => navigateTo(kind.detail, { id })}
    />
  );
}

interface TodayProps {
  kind: Kind;
  people: ReturnType<typeof useToday>;
}

function Today({ kind, people: { data, loading, failed, reload } }: TodayProps) {
  const openBoard = () => navigateTo(kind.board);
  const heading = <Heading kind={kind} text={kind.texts.todayAtHome} onPress={openBoard} />;
  // No answer is held yet. The heading is added only after a failure, to tell which of the two
  // sections it concerns.
  if (!data)
    return (
      <View>
        {failed && heading}
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
      </View>
    );
  const people = data.results.slice(0, SHOWN);
  // Not a failure: `getToday` turns the server's refusal into an empty page, so a day without
  // celebrations ends up here and still leads to the board.
  if (people.length === 0)
    return <Heading framed kind={kind} text={kind.texts.nobodyToday} onPress={openBoard} />;
  return (
    <View>
      {heading}
      <ListCard>
        {people.map((person) => (
          <CelebrantRow key={person.id} opens kind={kind} person={person} />
        ))}
        <MoreButton label="Ver más" onPress={openBoard} />
      </ListCard>
    </View>
  );
}
