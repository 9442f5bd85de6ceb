/*
 * Draws one answered question for reading, with a branch for each question type inside the same
 * card. Only the branch that fits the type draws something, and the observation follows whatever
 * the type. Empty texts need no test here, since ReportText draws nothing for them.
 */
import { View } from 'react-native';

import type { DailyReportQuestion } from '../types';

import { ChosenFace, OptionPicture, QuestionCard, questionStyles } from './QuestionCard';
import { ReportText } from './ReportText';

/** What the teacher answered to a question. */
export function AnsweredQuestion({ question }: { question: DailyReportQuestion }) {
  const { body, question_type, answer, show_answer, options = [], observation } = question;
  // An open answer skips options whose report is 0, "0" or null, as Number turns all three into 0;
  // 12 stays, and so does a missing report, which becomes NaN. Pictures need an answer of exactly
  // true, so a text in that field does not count as chosen.
  return (
    <QuestionCard title={body}>
      {question_type === 'open_answer' &&
        options
          .filter(({ report }) => Number(report) !== 0)
          .map((option, index) => <ReportText key={index} text={String(option.answer ?? '')} />)}
      {question_type === 'unique_answer' && answer && (
        <View style={questionStyles.face}>
          <ChosenFace question={question} face={answer} />
          <ReportText text={show_answer} />
        </View>
      )}
      {question_type === 'multiple_answer' && (
        <View style={questionStyles.options}>
          {options
            .filter((option) => option.answer === true)
            .map((option) => (
              <View key={option.title} style={questionStyles.option}>
                <OptionPicture {...option} />
              </View>
            ))}
        </View>
      )}
      <ReportText label="Observación" text={observation} />
    </QuestionCard>
  );
}
