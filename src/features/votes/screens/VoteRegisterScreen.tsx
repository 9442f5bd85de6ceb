/*
 * Opens one vote and shows its ballot once the vote is known, until then a page with the loading
 * or error state. The vote comes with the route or is asked for by id, and a save elsewhere
 * replaces it with a fresh copy. Someone who has voted and may not vote for guests gets an alert
 * instead, with the way back attached.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { VotePermissions } from '@/core/constants';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useSavedElsewhere } from '@/ui/hooks/useSavedElsewhere';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { BallotSteps } from '../components/BallotSteps';
import * as VotesActions from '../requests';
import type { Vote } from '../requests';
import { useCandidates } from '../useCandidates';

const { VOTES, VOTES_REGISTER_VOTE } = RouteNames;

/** Where the user votes. */
export function VoteRegisterScreen() {
  const { vote, vote_id } = useParams(VOTES_REGISTER_VOTE);
  const id = vote?.id ?? vote_id;
  // The key gives another id a new OpenedVote, so no state is carried over from the vote before.
  // The assertion on id rests on useIsGiven having checked it.
  return useIsGiven(id) && <OpenedVote key={String(id)} id={id!} given={vote} />;
}

function OpenedVote({ id, given }: { id: Id; given?: Vote }) {
  const { name_plural } = useModuleNames(VOTES);
  const { getVote, getCandidates, getVotingTerms } = useActions(VotesActions);
  // A notification about the vote that is open already must not begin it anew.
  const [listed, setListed] = useState(given);
  const askVote = useCallback(() => getVote(id), [getVote, id]);
  const { data, loading, failed, reload } = useAnswer(listed ? nothingAsked : askVote);
  const vote = listed ?? data;
  // As listed comes before data, setting it updates the open ballot without a remount. An answer
  // without data leaves the old vote in place.
  useSavedElsewhere(VOTES, async () => {
    const { data: newest } = await askVote();
    if (newest) setListed(newest);
  });
  // Binds the id, so that useCandidates supplies just the page and the search.
  const askCandidates = useCallback(
    (page: number, search: string) => getCandidates(id, page, search),
    [getCandidates, id],
  );
  const candidates = useCandidates(askCandidates);
  const terms = useAnswer(getVotingTerms).data?.terms;

  const viewMenu = useMenuViewed({ route: VOTES, receiver: 'countnotifications' });
  useEffect(() => void viewMenu(), [viewMenu]);

  const votesForGuests = useMay(VotePermissions.CAN_VOTE_INVITATE);
  // False while the vote is still unknown, so nobody is turned away before its answer is there.
  const isOver = Boolean(vote?.filled) && !votesForGuests;
  const leave = useWayBack();
  // An effect event reads the latest name and way back without making them dependencies, so the
  // alert comes when isOver turns true and not again when the name changes.
  const turnAway = useEffectEvent(() =>
    showAlert(name_plural, 'Ya participaste en esta votación', leave),
  );
  useEffect(() => {
    if (isOver) turnAway();
  }, [isOver]);

  if (vote && !isOver)
    return <BallotSteps vote={vote} title={name_plural} candidates={candidates} terms={terms} />;
  // Also drawn behind the alert when the vote is over; a vote at hand suppresses the loading
  // state.
  return (
    <InnerPage title={vote?.title} onPressLeft={navigateToBack}>
      <View style={styles.state}>
        <ConnectionErrorView loading={loading && !vote} show={failed && !loading} action={reload} />
      </View>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ state: { margin: 15 } });
