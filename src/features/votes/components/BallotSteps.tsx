/*
 * Shows one step of a ballot at a time, as told by the step that useBallot holds: for whom it is,
 * the voter's data with the consent, the policy, and the candidates. The buttons call back into
 * that hook, and the next render swaps the content. The candidates and their search come from the
 * parent, so they outlast a change of step.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { fullName } from '@/core/person';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardPage } from '@/ui/base/KeyboardPage';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { TickIcon } from '@/ui/fields/TickRow';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useOpenForm } from '@/ui/hooks/useOpenForm';
import { RenderedPage } from '@/ui/publications/PublicationBody';

import type { Vote } from '../requests';
import { useBallot } from '../useBallot';
import type { Candidates } from '../useCandidates';

import { CandidateFace, candidateCard, nameOf } from './CandidateFace';
import { CandidateList } from './CandidateList';
import { Consent } from './Consent';
import { VoterChoice } from './VoterChoice';
import { VoterForm } from './VoterForm';

interface Props {
  vote: Vote;
  /** What the school calls its votes. */
  title: string;
  candidates: Candidates;
  /**
   * Undefined as long as the parent has no answer with the terms; the form is shown all the same.
   */
  terms?: string;
}

/** Leads a voter from the own data to the choice of the candidates. */
export function BallotSteps({ vote, title, candidates, terms }: Props) {
  const ballot = useBallot(vote, title);
  const { step, invited, chosen, toggle } = ballot;
  const profile = useSelector(({ user }: CoreState) => user.profile);
  // The device's back button takes the same way as the arrow in the bar, so both have to go on
  // using goBack.
  useHardwareBack(ballot.goBack);
  useOpenForm(ballot.isBegun);
  const scroll = useRef<ScrollView>(null);
  // Pressed on the policy itself, the link brings no new step and so no new key; the scroll view
  // stays mounted and has to be moved to the top by hand.
  const showPolicy = () => {
    ballot.showPolicy();
    // From its foot the same link leads back to its beginning.
    scroll.current?.scrollTo({ y: 0 });
  };

  // The consent stands under both the form and the policy, so the voter can answer right after
  // reading. An incomplete ballot merely grays VOTAR; its handler stays ballot.send.
  return (
    <KeyboardPage>
      <NavbarInternal title={vote.title} onPressLeft={ballot.goBack} />
      {/* Each step begins at its top. */}
      <KeyboardScroll ref={scroll} key={step} contentStyle={styles.content}>
        {step === 'voter' && (
          <VoterChoice name={fullName(profile)} invited={invited} choose={ballot.setInvited} />
        )}
        {step === 'form' && (
          <VoterForm
            voter={ballot.voter}
            change={invited ? ballot.changeVoter : undefined}
            terms={terms}
          />
        )}
        {step === 'policy' && (
          <RenderedPage id={1} type="term_condition_votes" title="Política de privacidad" />
        )}
        {(step === 'form' || step === 'policy') && (
          <>
            <Consent given={ballot.consent} answer={ballot.setConsent} showPolicy={showPolicy} />
            <PillButton label="SIGUIENTE" onPress={ballot.toCandidates} />
          </>
        )}
        {step === 'candidates' && (
          <>
            <Text style={styles.text}>
              En esta votación puedes elegir {vote.vote_number ?? 1} candidato(s)
            </Text>
            <CandidateList
              list={candidates}
              renderCandidate={(candidate) => {
                // Derived from chosen in each render, so no row holds a state of its own and the
                // tick follows the hook.
                const checked = chosen.includes(candidate.id);
                // The key has to be set here, since CandidateList renders the returned elements as
                // an array. The rows are disabled during the sending so that the choice does not
                // change under way.
                return (
                  <Tap
                    key={candidate.id}
                    label={nameOf(candidate)}
                    role="checkbox"
                    state={{ checked }}
                    disabled={ballot.voting}
                    onPress={() => toggle(candidate.id)}
                    style={candidateCard}
                  >
                    <TickIcon checked={checked} />
                    <CandidateFace candidate={candidate} />
                  </Tap>
                );
              }}
            />
          </>
        )}
      </KeyboardScroll>
      {step === 'voter' && (
        <PillButton label="SIGUIENTE" onPress={ballot.toForm} style={GlobalStyles.my_10} />
      )}
      {step === 'candidates' && (
        <PillButton
          label="VOTAR"
          color={ballot.isComplete ? undefined : ThemeColors.grayDark7}
          busy={ballot.voting}
          onPress={ballot.send}
          style={GlobalStyles.my_10}
        />
      )}
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
