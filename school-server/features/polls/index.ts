/*
 * Lists, shows, creates and deletes polls and takes their answers. `isOwn` and `isAsked` decide
 * what a user sees and may do: authors reach their own polls, others those they are asked to
 * answer. A person's answers are stored once per poll, and that record both blocks a second
 * attempt and marks the chosen options when the poll is shown again.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { type Permissions, staff } from '../../people/permissions.ts';
import { receiversOf } from '../../tools/audience.ts';
import { isFuture, moment } from '../../tools/days.ts';
import { count, interacted } from '../../tools/interactions.ts';
import { allows, insist, kept } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  json,
  nextId,
  Refusal,
  remove,
} from '../../tools/table.ts';

import { draft, type Poll, type Question } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/polls/';

export const counters: BadgeCounter[] = [{ model: 'polls', instance: null, dcount: 1 }];

export const permissions: Permissions = { add_poll: staff };

const isOwn = ({ user }: Ask, { created_by }: Poll) => created_by === user.profile.id;

/**
 * A draft asks nobody, and authors are not asked about their own poll. A poll without an
 * `audience` asks everybody else; an empty one asks nobody.
 */
const isAsked = (ask: Ask, poll: Poll) =>
  poll.status !== draft &&
  !isOwn(ask, poll) &&
  (poll.audience?.includes(ask.user.profile.id) ?? true);

const pollsOf = (ask: Ask) =>
  ask.school.polls.filter(
    (poll) => poll.headquarter === ask.headquarter?.id && (isOwn(ask, poll) || isAsked(ask, poll)),
  );

/**
 * The key joins person and poll, as in '105 12', and has to be built the same way where the
 * answers are stored.
 */
const answersTo = ({ school, user }: Ask, { id }: Poll) =>
  school.pollAnswers.get(`${user.profile.id} ${id}`);

/**
 * Takes the request first and returns a function of the poll, so that it can be handed straight to
 * `map`.
 */
const sentPoll = (ask: Ask) => (poll: Poll) => ({
  id: poll.id,
  name: poll.name,
  reception_date: poll.reception_date,
  user_answered: Boolean(answersTo(ask, poll)),
  need_to_answer: isAsked(ask, poll),
  is_owner: isOwn(ask, poll),
  viewed: interacted(ask, 'VIEWED', 'poll', poll.id),
});

function sentDetail(ask: Ask, poll: Poll) {
  // Before the user has answered, the empty list leaves every option unmarked.
  const given = answersTo(ask, poll) ?? [];
  const isGiven = (question: Question, id: number) =>
    given.some((one) => one.question === question.id && one.answer === id);
  return {
    ...sentPoll(ask)(poll),
    image: poll.image,
    questions: poll.questions.map((question) => ({
      ...question,
      answers: question.answers.map((answer) => ({
        ...answer,
        user_answered: isGiven(question, answer.id),
      })),
    })),
  };
}

export const opened = {
  poll: (ask: Ask, id: string) => {
    // Only the first viewing lowers the badge, so this has to run before that viewing is recorded.
    if (!interacted(ask, 'VIEWED', 'poll', id)) count(ask.user.counters, 'polls', -1);
  },
};

/** Refuses what leaves a question open or does not fit it. */
function checkAnswers({ questions }: Poll, given: Record<string, unknown>[]) {
  questions.forEach((question, index) => {
    // Answers are matched by position, and each must also name its question's id. A missing one
    // becomes an empty object, whose undefined id fails the check below.
    const { question: id, type, answer } = given[index] ?? {};
    // With options, the answer must be the id of one of them. Without options it must be text that
    // is not empty.
    const fits = question.answers.length
      ? question.answers.some((one) => one.id === answer)
      : typeof answer === 'string' && answer !== '';
    if (id !== question.id || type !== question.question_type || !fits)
      throw new Refusal(400, `Question ${question.id} is not answered`);
  });
}

/** A new poll's questions with ids, as the school keeps them. */
function questionsIn(text: string, poll: number) {
  const questions = JSON.parse(text) as Omit<Question, 'id'>[];
  return questions.map((question, place) => {
    // Question ids are built from the poll's: in poll 12 the second question is 1201 and its third
    // answer 120102. They stay distinct up to 100 questions in a poll and 100 answers in a
    // question.
    const id = poll * 100 + place;
    const answers = question.answers.map(({ title }, index) => ({ id: id * 100 + index, title }));
    return { ...question, id, answers };
  });
}

export const answers: Answers = {
  [`GET ${base}`]: headquarter((ask) => pollsOf(ask).map(sentPoll(ask))),
  [`GET ${base}:id/`]: headquarter((ask) => sentDetail(ask, found(pollsOf(ask), ask.params.id))),
  [`POST ${base}:id/answer-survey/`]: headquarter(json('answers'), (ask) => {
    const poll = found(pollsOf(ask), ask.params.id);
    const given = ask.json.answers as { question: number; type: string; answer: unknown }[];
    // Cut to the minute, 16 characters, so '2030-05-01T18:00:00' is read as '2030-05-01T18:00'. If
    // no moment comes out of it, the poll does not close.
    const closes = moment(poll.reception_date.slice(0, 'YYYY-MM-DDTHH:mm'.length));
    // The user must be asked, must not have answered yet and must be in time. This comes before
    // the answers are checked, and nothing is stored unless both pass.
    insist(isAsked(ask, poll) && !answersTo(ask, poll) && (!closes || isFuture(closes)));
    checkAnswers(poll, given);
    ask.school.pollAnswers.set(`${ask.user.profile.id} ${poll.id}`, given);
    return { status: 'success' };
  }),
  [`POST ${base}`]: headquarter(
    form(
      'name',
      'questions',
      'groups',
      'globals',
      'routes',
      'receivers',
      'groups_free_asociation',
      'status',
      'reception_date',
      'body',
      'image@?',
    ),
    (ask) => {
      insist(allows(ask, 'add_poll'));
      const { school, form: sent, user } = ask;
      // Needed before the poll is put together, because the ids of its questions derive from it.
      const id = nextId(school.polls);
      const poll: Poll = {
        id,
        name: sent.text('name'),
        body: sent.text('body'),
        image: '',
        headquarter: ask.headquarter!.id,
        created_by: user.profile.id,
        status: Number(sent.text('status')),
        reception_date: sent.text('reception_date'),
        audience: receiversOf(ask, {
          users: JSON.parse(sent.text('receivers')) as unknown[],
          globals: sent.text('globals'),
          groups: sent.text('groups'),
          routes: sent.text('routes'),
          free: sent.text('groups_free_asociation'),
        }),
        questions: questionsIn(sent.text('questions'), id),
        ...kept(ask, 'image'),
      };
      school.polls.unshift(poll);
      return created(sentPoll(ask)(poll));
    },
  ),
  [`DELETE ${base}:id/`]: headquarter((ask) => {
    // People who are asked can find the poll too, so finding it is not enough: only its author may
    // delete it.
    insist(isOwn(ask, found(pollsOf(ask), ask.params.id)));
    return remove(ask.school.polls, ask.params.id);
  }),
};
