/*
 * Runs the surveys on the work environment: creating them, listing them for the people asked,
 * taking answers, and summing up results. Surveys live in school.surveys, each with its questions
 * and the answers given so far. An answer is stored with its day only; periodOf turns that day
 * into a period whenever the code must know if someone has answered already or which answers
 * belong to a result. Days are ISO strings, so comparing them as text also puts them in order of
 * time.
 */
import type { Permissions } from '../../people/permissions.ts';
import { receiversOf } from '../../tools/audience.ts';
import { day } from '../../tools/days.ts';
import {
  anyone,
  type Answers,
  type Ask,
  created,
  file,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
  Refusal,
  token,
} from '../../tools/table.ts';

import { pieChart } from './chart.ts';
import {
  DAILY,
  MONTHLY,
  type Question,
  scales,
  SINGLE,
  type Survey,
  terms,
  TEXT,
  WEEKLY,
} from './seed.ts';

export { seed } from './seed.ts';

export const permissions: Permissions = {
  can_create_work_environment: ['rector'],
  can_view_results_work_environment: ['rector'],
};

export const counters = [{ model: 'work_environment', instance: null, dcount: 2 }];

const base = '/es/api/v1/working_environment/';

/**
 * In milliseconds, the unit of Date.parse.
 */
const DAY = 86_400_000;

/** The first day of the period of a survey that holds the day. */
function periodOf({ type_poll, since }: Survey, date: string) {
  // A single survey has one period, named by its first day, so one answer closes it to that person
  // for good.
  if (type_poll === SINGLE) return since;
  if (type_poll === MONTHLY) return `${date.slice(0, 7)}-01`;
  if (type_poll === DAILY) return date;
  // Counts from Monday as 0, where getUTCDay has Sunday as 0: a Wednesday gives (3 + 6) % 7 = 2
  // and goes back two days, a Sunday gives 6. A string with only a date is read as UTC, so the UTC
  // getters keep the day from shifting with the server's time zone.
  const weekday = (new Date(date).getUTCDay() + 6) % 7;
  return new Date(Date.parse(date) - weekday * DAY).toISOString().slice(0, 10);
}

/**
 * Expects the first day of a period, as periodOf returns it. For a monthly survey that is the 1st,
 * so adding a month cannot spill over into the one after, and December rolls on to January.
 */
function nextPeriod({ type_poll }: Survey, first: string) {
  const next = new Date(first);
  if (type_poll === MONTHLY) next.setUTCMonth(next.getUTCMonth() + 1);
  else next.setUTCDate(next.getUTCDate() + (type_poll === WEEKLY ? 7 : 1));
  return next.toISOString().slice(0, 10);
}

/**
 * Tells one user what they can do with a survey now. The last day still counts, as a survey is
 * over only once until lies before today. The next date is set only for someone who has answered a
 * repeating survey that still runs: after a weekly answer it is the coming Monday.
 */
function sent({ user }: Ask, survey: Survey) {
  const period = periodOf(survey, day());
  const isAnswered = survey.answers.some(
    (answer) => answer.user === user.profile.id && periodOf(survey, answer.day) === period,
  );
  const isOver = survey.until < day();
  const { id, name, type_poll, since, description } = survey;
  const { terms: short, body } = found(terms, survey.terms);
  return {
    id,
    name,
    type_poll,
    since: `${since}T00:00:00-05:00`,
    description,
    terms_and_conditions_info: { terms: short, body },
    can_response_poll: !isAnswered && !isOver,
    next_can_response:
      isAnswered && !isOver && type_poll !== SINGLE
        ? `${nextPeriod(survey, period)}T00:00:00-05:00`
        : null,
  };
}

/**
 * A survey without receivers is for everybody, while one with an empty list is for nobody.
 */
const own = ({ school, user }: Ask) =>
  school.surveys.filter(({ receivers }) => !receivers || receivers.includes(user.profile.id));

const isScale = (type: number): type is keyof typeof scales => type in scales;

/**
 * Gives one object with seven numbered titles and images, filled with empty strings beyond the
 * captions. The image name holds the position and the length of the scale, so the second of three
 * faces is 2-3.svg.
 */
function optionsOf({ origin }: Ask, type: number) {
  if (!isScale(type)) return [];
  const { title, captions } = scales[type]!;
  const faces = Array.from({ length: 7 }, (_, index) => [
    [`title_${index + 1}`, captions[index] ?? ''],
    [
      `image_${index + 1}`,
      captions[index] ? `${origin}/media/faces/${index + 1}-${captions.length}.svg` : '',
    ],
  ]);
  return [{ id: type, title, ...Object.fromEntries(faces.flat()) }];
}

const kindOf = (type: number) => (isScale(type) ? 'multichoice' : 'open');

const surveyForm = json(
  'name',
  'terms_and_conditions',
  'type_poll',
  'since',
  'since_time',
  'until',
  'receivers',
  'limit_hour',
  'limit_time',
  'reminder_days_id',
  'groups',
  'globals',
  'groups_free_asociation',
  'questions',
);

/**
 * Builds the whole survey before storing it, so an unknown question type or missing terms stop the
 * request with nothing saved. The author joins the receivers and thus sees the survey too. Dates
 * are cut to their first ten characters because the comparisons elsewhere work on plain days.
 */
function create(ask: Ask) {
  const { school, user, json: body } = ask;
  const text = (name: string) => String(body[name]);
  const receivers = receiversOf(ask, {
    users: body.receivers as number[],
    groups: text('groups'),
    globals: text('globals'),
    free: text('groups_free_asociation'),
  });
  const id = nextId(school.surveys);
  const questions = (body.questions as { question: string; question_type: number }[]).map(
    ({ question, question_type: type }, index): Question => {
      if (type !== TEXT && !isScale(type)) throw new Refusal(400, `No question type ${type}`);
      // Survey 7340 numbers its questions from 73400, which leaves room for ten before the numbers
      // of the next survey begin.
      return { pk: id * 10 + index, question, type };
    },
  );
  const survey: Survey = {
    id,
    name: text('name'),
    type_poll: Number(body.type_poll),
    since: text('since').slice(0, 10),
    until: text('until').slice(0, 10),
    description: '',
    terms: found(terms, body.terms_and_conditions).id,
    receivers: [...receivers, user.profile.id],
    questions,
    answers: [],
  };
  school.surveys.unshift(survey);
  return created({ id, name: survey.name });
}

function remind({ school, form: sentForm }: Ask) {
  school.surveyReminders.push({
    survey: found(school.surveys, sentForm.text('work_environment')).id,
    days: sentForm.all('reminder_days_id').map(Number),
    time: sentForm.text('reminder_time'),
    message: sentForm.text('reminder_message'),
  });
  return created({ status: 'success' });
}

/**
 * The request names no survey, so each entry finds its own through the question's pk, which
 * therefore has to be unique across the school's surveys. The comparison is strict: a pk sent as a
 * string finds no question and is refused with 404.
 */
function answer({ school, user, json: body }: Ask) {
  for (const entry of body.answers as Record<string, unknown>[]) {
    const survey = school.surveys.find(({ questions }) =>
      questions.some(({ pk }) => pk === entry.question),
    );
    if (!survey) throw new Refusal(404, `No question ${entry.question}`);
    survey.answers.push({
      user: user.profile.id,
      day: day(),
      question: Number(entry.question),
      answer: entry.answer as number | string,
      comment: entry.answer_to_face_comment as string | undefined,
    });
  }
  return created({ status: 'success' });
}

/** The periods between two days, the latest first. */
function periods({ school, query }: Ask) {
  const survey = found(school.surveys, query.work_environment_id);
  const dates: string[] = [];
  const { start_date = '', end_date = '' } = query;
  // Starts no earlier than the survey itself; an empty start date sorts before any day and gives
  // way to since.
  const first = start_date > survey.since ? start_date : survey.since;
  // Begins with the first day of the period, which can lie before the date asked for: a weekly
  // survey asked from a Wednesday lists that week's Monday. An empty end date gives an empty list.
  for (let date = periodOf(survey, first); date <= end_date; date = nextPeriod(survey, date))
    dates.unshift(date);
  return { status: 'success', data: dates };
}

const colours = ['#C1272D', '#ED6E3A', '#D9902F', '#2A9D8F', '#227A31'];

function results({ school, params, query: { cut = '' } }: Ask) {
  const survey = found(school.surveys, params.id);
  // The cut may be any day of the wanted period, since both sides are brought to the first day
  // before they are compared.
  const given = survey.answers.filter((one) => periodOf(survey, one.day) === periodOf(survey, cut));
  return survey.questions.map(({ pk, question, type }) => {
    const answers = given.filter((one) => one.question === pk).map((one) => one.answer);
    if (!isScale(type)) return { question, responses: { type: 'list', data: answers } };
    // Answers number the faces from 1 while captions start at 0, hence the + 1: an answer of 4 on
    // the mood scale counts for 'Bien'. A face that nobody chose stays in the list with count 0.
    const data = scales[type]!.captions.map((name, index) => ({
      name,
      count: answers.filter((one) => one === index + 1).length,
      color: colours[index],
    }));
    return { question, responses: { type: 'option', data } };
  });
}

/**
 * A user's list, a single survey and its questions all go through own, so a survey meant for
 * others is not found there.
 */
export const answers: Answers = {
  [`GET ${base}?page`]: headquarter((ask) => ({
    status: 'success',
    data: page(
      own(ask).map((survey) => sent(ask, survey)),
      ask.query,
    ),
  })),
  [`POST ${base}`]: headquarter(surveyForm, create),
  [`POST ${base}reminder/crud/`]: headquarter(
    form('work_environment', 'reminder_days_id*', 'reminder_time', 'reminder_message'),
    remind,
  ),
  [`GET ${base}terms-conditions/list/`]: token((ask) => ({
    status: 'success',
    data: page(
      terms.map(({ id, title }) => ({ id, title })),
      ask.query,
    ),
  })),
  [`GET ${base}reminder_days/`]: token(() => ({
    status: 'success',
    data: Array.from({ length: 7 }, (_, name) => ({ pk: 7341 + name, name })),
  })),
  [`GET ${base}questions_types/`]: token((ask) => ({
    status: 'success',
    data: [...Object.keys(scales).map(Number), TEXT].map((pk) => ({
      pk,
      question_type: kindOf(pk),
      options: optionsOf(ask, pk),
    })),
  })),
  [`GET ${base}:id/`]: token((ask) => ({
    ...sent(ask, found(own(ask), ask.params.id)),
    image: '/media/scenes/sala-de-profesores.svg',
  })),
  [`GET ${base}questions/?work_environment_id`]: token((ask) => ({
    status: 'success',
    data: found(own(ask), ask.query.work_environment_id).questions.map(
      ({ pk, question, type }) => ({
        pk,
        question,
        question_type: kindOf(type),
        options: optionsOf(ask, type),
      }),
    ),
  })),
  [`POST ${base}answers/`]: token(json('answers'), answer),
  [`GET ${base}filters_results/?work_environment_id&start_date&end_date`]: token(periods),
  [`GET ${base}results_poll/:id/?cut`]: token(results),
  'GET /es/working_environment/pie_chart/?option?&name?&color?': anyone(({ query }) =>
    file('text/html; charset=utf-8', pieChart(query)),
  ),
};
