/*
 * Loads the questions of one survey, collects the acceptance of the terms and the entries in local
 * state, and posts them together as one list of answers. Each card reports a partial entry, which
 * is merged into what is already held under the pk of its question. Nothing is posted until the
 * button starts the sending, and that goes through its checks in a fixed order: terms, questions,
 * complete answers. The post is handed to useSendOnce along with a way to look the survey up
 * again, so that answers already registered can be recognised.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { showAlert, succeeded, tellAlreadyHas } from '@/core/alerts';
import { pictureOf } from '@/core/server/addresses';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { HtmlDocument } from '@/ui/base/HtmlDocument';
import { PillButton } from '@/ui/base/PillButton';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useAnswer } from '@/ui/hooks/useLoad';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { answersOf, type Entries, type Entry } from '../answers';
import * as WorkEnvironmentActions from '../requests';
import type { WorkEnvironmentSurvey } from '../requests';

import { QuestionCard } from './QuestionCard';
import { TermsAcceptance } from './TermsAcceptance';

interface Props {
  survey: WorkEnvironmentSurvey;
  name_plural: string;
}

/** A survey that takes no answers, and names no day on which it will again, can also just be over. */
const keptOf = ({ next_can_response }: WorkEnvironmentSurvey) =>
  next_can_response ? 'tu respuesta' : 'tu respuesta, salvo que la encuesta haya finalizado antes';

/** Asks the questions of a survey; they are answered once its terms are accepted. */
export function SurveyForm({ survey, name_plural }: Props) {
  const { id, name, description, terms_and_conditions_info: terms, image } = survey;
  const { getSurveyQuestions, getWorkEnvironment, postSurveyAnswers } =
    useActions(WorkEnvironmentActions);
  const backToBoard = useBackToBoard();
  // Memoised because each change in a card renders the form again; useAnswer then still receives
  // the same function, and a new one only for another survey id.
  const ask = useCallback(() => getSurveyQuestions(id), [getSurveyQuestions, id]);
  // Until there is data the list is empty, so the page shows no cards and the sending stops at its
  // length check.
  const { data: questions = [], loading, failed, reload } = useAnswer(ask);
  const [accepted, setAccepted] = useState(false);
  const [entries, setEntries] = useState<Entries>({});

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    // Comes before the check of the answers, so a user who has done neither is told about the
    // terms first.
    if (!accepted) return showAlert(name_plural, 'Nos has aceptado los términos y condiciones');
    // Without its questions nothing can have been answered.
    if (questions.length === 0) return showAlert(name_plural);
    // A falsy result means that the entries do not make a full set of answers yet; nothing is
    // posted then.
    const answers = answersOf(questions, entries);
    if (!answers)
      return showAlert(name_plural, 'Debes de responder todas las pregunta para guardar');
    const answer = await sendOnce({
      send: () => postSurveyAnswers(answers, signal),
      ask: () => getWorkEnvironment(id),
      // The field is optional, so the comparison is strict: false yields the survey itself, which
      // ifFound receives, while true or undefined yields false and does not count as already
      // answered.
      find: (now) => now.can_response_poll === false && now,
      ifFound: (now) => tellAlreadyHas(name_plural, keptOf(now), backToBoard),
    });
    // Leaving here touches neither the tick nor the entries, so the user keeps what he filled in.
    if (!succeeded(answer, name_plural)) return;
    showAlert(name_plural, 'Se ha guardado exitosamente la encuesta', backToBoard);
  });

  // The page counts as open from the first tick or entry. A question's key is never removed from
  // the entries, so a card that was changed and then emptied still counts, whereas a tick taken
  // back with no entries does not.
  return (
    <FormPage
      title={name_plural}
      closes={false}
      sending={sending}
      isOpen={accepted || Object.keys(entries).length > 0}
      banner={image && <CachedImage source={pictureOf(image)} style={GlobalStyles.height_200} />}
    >
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
      {Boolean(description) && <HtmlDocument body={description!} title="Descripción" />}
      <TermsAcceptance terms={terms} accepted={accepted} onChange={setAccepted} />
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {questions.map((question) => (
        <QuestionCard
          key={question.pk}
          question={question}
          entry={entries[question.pk] ?? noEntry}
          onChange={(entry) =>
            setEntries((now) => ({ ...now, [question.pk]: { ...now[question.pk], ...entry } }))
          }
        />
      ))}
      <PillButton label="SIGUIENTE" busy={sending.busy} onPress={sending.start} />
    </FormPage>
  );
}

/**
 * One shared object for all cards without an entry, so that their prop stays the same between
 * renders; a literal in the JSX would be a new object each time.
 */
const noEntry: Entry = {};

const styles = StyleSheet.create({
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_18,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.accent,
  },
});
