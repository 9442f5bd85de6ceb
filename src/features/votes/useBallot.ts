/*
 * Holds everything entered on a ballot and decides which step may follow which. A user who can
 * vote for guests and has not voted yet starts by saying whose vote it is; others start at the
 * form. From there `toCandidates` checks the form and the consent, `toggle` builds the choice, and
 * `send` posts it. A vote that has gone through empties the choice and leaves the screen once its
 * message is dismissed.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, tellAlreadyHas, tellFailure } from '@/core/alerts';
import { VotePermissions } from '@/core/constants';
import { recordOf } from '@/core/server/answers';
import type { Id, RequestFailure } from '@/core/server/http';
import type { UserProfile } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { useMounted } from '@/ui/hooks/useMounted';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import * as VotesActions from './requests';
import type { Vote, Voter } from './requests';
import { fewestChosen } from './rules';

/** For whom the ballot is, who that is, what the privacy policy says, and the choice. */
type Step = 'voter' | 'form' | 'policy' | 'candidates';

const nobody: Voter = { first_name: '', last_name: '', identification: '', email: '' };

/**
 * Missing profile fields become empty strings, which `toCandidates` later treats as not filled in.
 * A numeric identification such as 123 becomes '123'.
 */
const voterOf = (profile: UserProfile): Voter => ({
  first_name: profile.first_name ?? '',
  last_name: profile.last_name ?? '',
  identification: String(profile.identification_id ?? ''),
  email: profile.email ?? '',
});

/**
 * The error's shape is unknown, so each level is checked on the way down. A missing level gives
 * undefined, and `send` then falls back to its own text.
 */
const refusalOf = (error: unknown) =>
  recordOf<{ message?: unknown }>(recordOf<RequestFailure>(error)?.response?.data)?.message;

/** The ballot that the user fills in, step by step; `title` stands over every message. */
export function useBallot(vote: Vote, title: string) {
  // Without `vote_number` one candidate may be chosen, and without `filled` the user counts as not
  // having voted.
  const { id, vote_number = 1, filled = false } = vote;
  const profile = useSelector(({ user }: CoreState) => user.profile);
  const votesForGuests = useMay(VotePermissions.CAN_VOTE_INVITATE);
  const asksForVoter = votesForGuests && !filled;
  // Who has voted can only go on for a guest.
  const [invited, setInvited] = useState(asksForVoter ? undefined : filled);
  const [step, setStep] = useState<Step>(asksForVoter ? 'voter' : 'form');
  const [voter, setVoter] = useState(filled ? nobody : voterOf(profile));
  const [consent, setConsent] = useState<boolean>();
  const [chosen, setChosen] = useState<Id[]>([]);
  const entries = [invited, step, voter, consent, chosen];
  // State keeps the array of the first render, against which `isBegun` compares by position and
  // identity. Ticking a candidate and unticking it again leaves a new empty array, so the ballot
  // still counts as begun.
  const [atFirst] = useState(entries);
  const { getVote, postVote } = useActions(VotesActions);
  const leave = useWayBack();
  const mounted = useMounted();

  const toForm = () => {
    if (invited === undefined) return;
    // Coming from the voter step refills the form and withdraws the consent, since both belong to
    // the person chosen before.
    setVoter(invited ? nobody : voterOf(profile));
    setConsent(undefined);
    setStep('form');
  };

  const toCandidates = () => {
    const { first_name, last_name, identification } = voter;
    if (!first_name || !last_name || !identification)
      return showAlert(title, 'Debes completar el formulario para registrar tu voto');
    if (!consent)
      return showAlert(
        title,
        'Debes aceptar la política de privacidad para continuar con la votación',
      );
    // Each entry into this step starts with no candidate ticked, so going back to the form gives
    // up the choice.
    setChosen([]);
    setStep('candidates');
  };

  // With `vote_number` 2 and [4, 7] chosen, pressing 7 leaves [4], while pressing 9 changes
  // nothing and shows the limit.
  const toggle = (candidate: Id) => {
    if (chosen.includes(candidate)) setChosen(chosen.filter((one) => one !== candidate));
    else if (chosen.length < vote_number) setChosen([...chosen, candidate]);
    else showAlert(title, `Puedes escoger máximo ${vote_number} candidato(s)`);
  };

  const finish = () => {
    // A notification can have put another vote in this one's place.
    if (mounted.current) leave();
  };

  const isComplete = chosen.length >= fewestChosen(vote);
  const sendOnce = useSendOnce();
  const [voting, send] = useBusy(async () => {
    if (!isComplete)
      return showAlert(
        title,
        vote.vote_number_required
          ? `Debes escoger ${vote_number} candidato(s)`
          : 'Debes elegir al menos un candidato',
      );
    const ballot = { vote: id, ...voter, invited: Boolean(invited), candidates: chosen };
    // `postVote` sends the ballot, while `ask` and `find` look at the election itself to tell
    // whether the user's own vote is already there.
    const answer = await sendOnce({
      send: () => postVote(ballot),
      ask: () => getVote(id),
      // Of a guest's vote the election tells nothing.
      find: (now) => !invited && now.filled,
      ifFound: () => tellAlreadyHas(title, 'tu voto', finish),
    });
    if (answer.status === 'fail') {
      const reason = refusalOf(answer.error) || 'Upps hubo un error al registra el voto';
      return tellFailure(answer, title, String(reason));
    }
    // A late answer ends here without a message, and the choice stays as it was.
    if (answer.status === 'late') return;
    // Whoever went on meanwhile finds nothing here that could be sent again.
    setChosen([]);
    showAlert(title, '¡Gracias por participar! Tu voto fue registrado con éxito', finish);
  });

  const goBack = () => {
    // Going back is ignored while the ballot is being sent, so the step does not change under a
    // running request.
    if (voting) return;
    // Both steps lead back to the form: the candidates do not return by way of the policy, even if
    // it was read.
    if (step === 'policy' || step === 'candidates') setStep('form');
    else if (step === 'form' && asksForVoter) setStep('voter');
    else leave();
  };

  return {
    isBegun: entries.some((entry, index) => entry !== atFirst[index]),
    step,
    goBack,
    invited,
    setInvited,
    toForm,
    voter,
    // Merges into the newest state, so two fields changed before the next render are both kept.
    changeVoter: (entry: Partial<Voter>) => setVoter((now) => ({ ...now, ...entry })),
    consent,
    setConsent,
    showPolicy: () => setStep('policy'),
    toCandidates,
    chosen,
    toggle,
    isComplete,
    voting,
    send,
  };
}
