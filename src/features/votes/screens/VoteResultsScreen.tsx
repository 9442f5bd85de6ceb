/*
 * Shows a vote's results as a searchable, paged list in which each candidate gets a bar, a share
 * and a number of votes. The route parameter supplies the vote, `useCandidates` turns the fetcher
 * built here into the list's state, and `CandidateList` calls back for each row. The `total` of
 * the shown page goes down to the rows as the whole against which a candidate's own `total` is
 * measured.
 */
import { useCallback, useEffect } from 'react';
import { type DimensionValue, StyleSheet, Text, View } from 'react-native';

import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';

import { CandidateFace, candidateCard } from '../components/CandidateFace';
import { CandidateList } from '../components/CandidateList';
import * as VotesActions from '../requests';
import { shareOf } from '../rules';
import { useCandidates } from '../useCandidates';

const { VOTES, VOTES_RESULTS } = RouteNames;

/** How many votes each candidate has received. */
export function VoteResultsScreen() {
  const { vote } = useParams(VOTES_RESULTS);
  const { getCandidateResults } = useActions(VotesActions);
  // `useCandidates` builds its loader from this function, so a new identity means a new loader.
  // The memo keeps one function until the action or the vote's id changes.
  const ask = useCallback(
    (page: number, search: string) => getCandidateResults(vote.id, page, search),
    [getCandidateResults, vote.id],
  );
  const list = useCandidates(ask);
  const viewMenu = useMenuViewed({ route: VOTES, receiver: 'countnotifications' });
  // An effect may return only a cleanup function or nothing, so `void` drops whatever `viewMenu`
  // returns.
  useEffect(() => void viewMenu(), [viewMenu]);

  return (
    <InnerPage title={vote.title} onPressLeft={navigateToBack}>
      <KeyboardScroll contentStyle={styles.content}>
        <Text style={styles.text}>Consulta de resultados</Text>
        <CandidateList
          list={list}
          renderCandidate={(candidate) => (
            <Result key={candidate.id} candidate={candidate} all={list.total} />
          )}
        />
      </KeyboardScroll>
    </InnerPage>
  );
}

interface ResultProps {
  candidate: VotesActions.Candidate;
  /**
   * The list's `total`, which is 0 until the first page has come.
   */
  all: number;
}

function Result({ candidate, all }: ResultProps) {
  // A candidate that comes without a `total` counts as having 0 votes.
  const { total = 0 } = candidate;
  // One value serves as both the bar's width within its track and the text below it, so it must be
  // something React Native accepts as a width, such as '25%'. The cast below silences the type
  // checker on this point.
  const share = shareOf(total, all);
  return (
    <View style={candidateCard}>
      <CandidateFace candidate={candidate}>
        <View style={styles.track}>
          <View style={[styles.bar, { width: share as DimensionValue }]} />
        </View>
        <View style={styles.numbers}>
          <Text style={styles.text}>{share}</Text>
          <Text style={[styles.text, GlobalStyles.fw_bold]}>{total} Votos</Text>
        </View>
      </CandidateFace>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  track: {
    height: 30,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: ThemeColors.grayLight1,
  },
  bar: { height: 30, backgroundColor: ThemeColors.green },
  numbers: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
});
