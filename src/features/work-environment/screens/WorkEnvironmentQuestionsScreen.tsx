/*
 * Collects the questions of a new survey and passes them on with the form that came as a
 * navigation parameter. The questions live in local state, a list that starts with one blank
 * question and is replaced by a new list at each edit. The fields and both buttons appear once the
 * question types have been fetched; a failed fetch can be tried again through `reload`. `goOn`
 * checks the whole list and opens the recipients step only when it is complete.
 */
import { useState } from 'react';

import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { PillButton } from '@/ui/base/PillButton';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';

import { QuestionFields } from '../components/QuestionFields';
import { type DraftQuestion, newQuestion } from '../draft';
import { questionKinds } from '../questionKinds';
import * as WorkEnvironmentActions from '../requests';

const { WORK_ENVIROEMNT, WORK_ENVIROEMNT_CREATE_FILTER, WORK_ENVIROEMNT_CREATE_QUESTIONS } =
  RouteNames;

/**
 * Pairs a condition with the message for when it does not hold. A titled question of type
 * 'multiple' without an option meets the first two and fails the third; with type 'open' the third
 * holds whatever the option is. `!= null` covers undefined as well as null, so an id of 0 would
 * count as chosen.
 */
const requirementsOf = ({ title, type, question_options_id }: DraftQuestion) =>
  [
    [title !== '', 'Todas las preguntas deben tener titulo'],
    [type !== null, 'Todas las preguntas deben tener tipo'],
    [
      type !== 'multiple' || question_options_id != null,
      'Si la pregunta es tipo multiple debes de seleccionar una opción',
    ],
  ] as [boolean, string][];

/** The second step of a new survey: what it asks. */
export function WorkEnvironmentQuestionsScreen() {
  const { form } = useParams(WORK_ENVIROEMNT_CREATE_QUESTIONS);
  const { name_plural } = useModuleNames(WORK_ENVIROEMNT);
  const { getQuestionTypes } = useActions(WorkEnvironmentActions);
  const { data: types, loading, failed, reload } = useAnswer(getQuestionTypes);
  const [questions, setQuestions] = useState([newQuestion]);

  const goOn = () => {
    // The pairs of all questions follow the count check, so two questions give 1 + 2 × 3 = 7
    // pairs. An empty list adds none, which leaves the first pair to stop an author who has
    // deleted every question.
    const complete = isComplete(name_plural, [
      [questions.length > 0, 'Debes de tener minimo una pregunta'],
      ...questions.flatMap(requirementsOf),
    ]);
    // `questions` stands after the spread, so it replaces a list that the form already carries.
    if (complete) navigateTo(WORK_ENVIROEMNT_CREATE_FILTER, { form: { ...form, questions } });
  };

  return (
    <FormPage title={name_plural} closes={false}>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {types &&
        questions.map((question, index) => (
          <QuestionFields
            key={index}
            number={index + 1}
            question={question}
            kinds={questionKinds(types)}
            onChange={(changed) =>
              setQuestions(questions.map((one, place) => (place === index ? changed : one)))
            }
            onDelete={() => setQuestions(questions.filter((_, place) => place !== index))}
          />
        ))}
      {types && (
        <>
          <PillButton
            outlined
            label="Agregar Pregunta"
            icon="plus"
            onPress={() => setQuestions([...questions, newQuestion])}
          />
          <PillButton label="SIGUIENTE" onPress={goOn} />
        </>
      )}
    </FormPage>
  );
}
