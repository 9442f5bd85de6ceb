/*
 * Lists the survey questions, with a header above them and the declaration of truth below. The
 * questions, their answers and the accepted flag belong to the survey object that is passed in;
 * changes go back through answer and setAccepted, and nothing is copied into local state. The
 * header is loaded separately from the questions, so either can arrive first. One question can act
 * as a gate that holds back the symptom questions until it is answered with yes.
 */
import { StyleSheet, Text } from 'react-native';

import { HealthReportPermissions } from '@/core/constants';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { TickRow } from '@/ui/fields/TickRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';

import * as HealthActions from '../requests';
import { gateOf, isSymptom } from '../survey';
import type { useSurvey } from '../useSurvey';

import { QuestionField } from './QuestionField';

/**
 * Stands in once loading is over and no body has come. An empty string still counts as a body,
 * because ?? replaces only null and undefined.
 */
const USUAL_HEADER = '¿Presentas algunos de los siguientes síntomas?';

/**
 * Taken from the hook itself, so a change in what useSurvey returns shows up here as a type error
 * instead of at run time.
 */
export type Survey = ReturnType<typeof useSurvey>;

/** The questions, and the user's word that the answers are true. */
export function QuestionsPage({ survey: { list, accepted, setAccepted } }: { survey: Survey }) {
  const { questions, answer, loading, failed, reload } = list;
  const { getSurveyHeader } = useActions(HealthActions);
  const header = useAnswer(getSurveyHeader);
  const isStudent = useMay(HealthReportPermissions.CAN_FILL_AS_STUDENT);
  // Without a gate every question is shown and none is ticked. With one, symptoms appear as tick
  // rows, and only while gate.answer is exactly true; false, null or a missing answer hides them.
  // Hiding does not clear what they already hold.
  const gate = gateOf(questions);
  return (
    <>
      <Text style={styles.header}>{header.loading ? '' : (header.data?.body ?? USUAL_HEADER)}</Text>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {loading && <Text style={styles.text}>Cargando, Espere por favor</Text>}
      {!loading &&
        questions
          .filter((question) => !gate || !isSymptom(question) || gate.answer === true)
          .map((question) => (
            <QuestionField
              key={question.id}
              question={question}
              text={(isStudent && question.body_student) || question.body}
              ticked={Boolean(gate) && isSymptom(question)}
              onAnswer={(entry) => answer(question.id, entry)}
            />
          ))}
      <TickRow
        label="Declaro que he leído y he entendido cada una de las preguntas y que las respuestas se ajustan a la verdad."
        checked={accepted}
        onPress={() => setAccepted(!accepted)}
      />
    </>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  header: { ...text, ...GlobalStyles.text_center },
  text: { ...text, ...GlobalStyles.text_center, color: ThemeColors.grayDark7 },
});
