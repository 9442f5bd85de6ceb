import type {
  DailyReport,
  DailyReportOpenAnswer,
  DailyReportQuestion,
  QuestionOption,
} from './types';

/** A question of the form, with what was written where it is answered in words. */
export type AskedQuestion = DailyReportQuestion & { response?: string };

const inOrder = <Question extends DailyReportQuestion>(questions: Question[]) =>
  [...questions].sort((a, b) => a.order - b.order);

const isOpen = ({ question_type }: DailyReportQuestion) => question_type === 'open_answer';

/** The questions as a new report begins with them. */
export const unanswered = (questions: DailyReportQuestion[]): AskedQuestion[] =>
  inOrder(questions).map((question) => ({
    ...question,
    answer: null,
    options: question.options?.map((option) => ({
      ...option,
      answer: isOpen(question) ? '' : false,
    })),
  }));

/** What a report says already, to be edited. */
export function answersOf({ questions = [], questions2 }: DailyReport): AskedQuestion[] {
  const written = ({ id, options = [] }: DailyReportQuestion) =>
    questions2?.find(({ question }) => String(question) === String(id))?.response ??
    options.find(({ report, answer }) => Number(report) !== 0 && answer)?.answer;
  return inOrder(questions).map((question) => {
    const response = isOpen(question) && written(question);
    return response ? { ...question, response: String(response) } : question;
  });
}

/** The school wants its questions back with null where nothing is said. */
const asItCame = <Question extends object>(question: Question): Question =>
  JSON.parse(JSON.stringify(question, (_, value) => (value === undefined ? null : value)));

/** How the answers are sent: those in words apart from the others. */
export const sentAnswers = (questions: AskedQuestion[]) => ({
  questions: questions.filter((question) => !isOpen(question)).map(asItCame),
  questions2: questions.flatMap(({ id: question, response }): DailyReportOpenAnswer[] =>
    response === undefined ? [] : [{ question, response }],
  ),
});

const holdsAnswer = ({ answer }: Pick<QuestionOption, 'answer'>) => Boolean(answer);

/** The questions of a report that the teacher answered. */
export const answered = (questions: DailyReportQuestion[] = []) =>
  inOrder(questions).filter(
    ({ answer, options = [] }) => Boolean(answer) || options.some(holdsAnswer),
  );

/** Those where something was observed about a choice that nobody made. */
export const withoutChoice = (questions: AskedQuestion[]) =>
  questions.filter(
    ({ question_type, observation, options = [] }) =>
      question_type === 'multiple_answer' && observation && !options.some(holdsAnswer),
  );
