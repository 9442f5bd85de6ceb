/*
 * Runs the daily health questions: it hands out the questions, stores the answers as polls and
 * reports on people. The answer function reduces what was sent to two flags, is_awareness and
 * can_assist, and people later filters by them to find who is absent. Reports are built from
 * profiles, groups and the last poll. Reminders are a separate list, kept per user.
 */
import type { Profile } from '../../people/people.ts';
import type { Permissions } from '../../people/permissions.ts';
import { profileOf } from '../../tools/accounts.ts';
import { allGroups, belongsTo } from '../../tools/audience.ts';
import { dayOf } from '../../tools/days.ts';
import { lastPollOf } from '../../tools/profiles.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
  Refusal,
  token,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import { messageOf, questions } from './seed.ts';

export { seed } from './seed.ts';

export const permissions: Permissions = {
  can_fill_as_collaborator: ['rector', 'teacher'],
  can_fill_as_student: ['student'],
  can_see_report_teacher: ['rector', 'teacher'],
  can_see_report_admin: ['rector'],
  can_show_dont_go: ['rector'],
  can_set_remainder_covid: ['rector'],
};

const base = '/es/api/v1/polls_covid/';

/**
 * The questions of the different sets in one list, so that an answer can be looked up by id
 * whichever set it came from.
 */
const everyQuestion = Object.values(questions).flat();

/** What each kind of answer has beside its question and its type. */
const answerMembers: Record<string, string> = {
  Boolean: 'answer',
  Open: 'answer',
  Option_question: 'options',
  Contact_people: 'responses',
};

/**
 * Checks everything before the poll is stored, so a refused request leaves nothing behind. A
 * parent may answer for a child by naming it as son; without it the answers are the user's own.
 */
function answer({ school, user, json: body }: Ask) {
  const given = body.answers as { question: number; type: string; answer?: unknown }[];
  // True when some question of the given types was answered with exactly true; texts and other
  // values do not count.
  const says = (...types: string[]) =>
    given.some(
      ({ question, answer: entry }) =>
        entry === true && types.includes(found(everyQuestion, question).question_type),
    );
  // An 'Option_question' must carry options and an 'Open' one answer. An unknown type is refused
  // as well.
  for (const one of given) {
    const member = answerMembers[one.type];
    if (!member || !(member in one)) throw new Refusal(400, `Bad answer of type "${one.type}"`);
  }
  const own = user.profile.id;
  const isAllowed = [own, ...user.profile.childrens.map(({ id }) => id)].includes(
    Number(body.son ?? own),
  );
  if (!isAllowed) throw new Refusal(403, `No child ${body.son}`);
  // Symptoms outweigh the rest: with them both flags are false, whatever else was answered.
  // Awareness together with a suspicious contact gives is_awareness true and can_assist false.
  const isIll = says('symptoms');
  // New polls go to the front, so the list runs from the newest to the oldest. Here user is the
  // person the poll is about and by the one who filled it in.
  school.healthPolls.unshift({
    user: Number(body.son ?? own),
    by: own,
    created_date: new Date().toISOString(),
    is_awareness: says('awareness_question') && !isIll,
    can_assist: !isIll && !says('contact_suspicious_covid', 'person_you_live_with_symptoms'),
    answers: given,
  });
  return created({ status: 'success' });
}

/**
 * Without a person the result is undefined, so callers can pass on a failed lookup.
 */
const named = (person?: Pick<Profile, 'first_name' | 'last_name'>) =>
  person && { first_name: person.first_name, last_name: person.last_name };

/**
 * Calls itself for each child, so a parent's report holds full reports of the children, and it
 * ends at people without any. It asks for no more than the school, which lets the inner call do
 * without a request. Each child listed must have a profile.
 */
function report({ school }: Pick<Ask, 'school'>, person: Profile): object {
  const { id, identification_id, member, parents, childrens } = person;
  const group = allGroups(school).find(({ students }) => students.includes(id));
  const poll = lastPollOf(school, id);
  // The same account is given as the director of each group.
  const teacher = school.accounts.find(({ profile }) => profile.username === 'profesor')?.profile;
  return {
    id,
    ...named(person),
    identification_id,
    member,
    group: group && {
      name: group.name,
      headquarters: { name: found(school.headquarters, group.headquarter).name },
      director: { ...named(teacher), email: teacher?.email },
    },
    parents: parents.map(named),
    last_poll: poll && {
      created_date: poll.created_date,
      is_awareness: poll.is_awareness,
      can_assist: poll.can_assist,
      collaborator_guardian_data: named(profileOf(school, poll.by)),
    },
    childrens: childrens.map((child) => report({ school }, profileOf(school, child.id)!)),
  };
}

function people(ask: Ask) {
  const { school, headquarter: place, query } = ask;
  // With user_id the answer is one bare report, without the status and page around the list.
  if (query.user_id) return report(ask, profileOf(school, Number(query.user_id))!);
  // Empty pieces are dropped, so "12,,15" gives 12 and 15, and a missing value gives no groups,
  // which later means no filter by group.
  const groups = (query.group_id ?? '').split(',').filter(Boolean).map(Number);
  const inGroups = allGroups(school)
    .filter(({ id }) => groups.includes(id))
    .flatMap(({ students }) => students);
  // Days are compared as text, with both ends included. The end is needed to find anybody, since
  // no day comes before an empty text.
  const { start_date = '', end_date = '' } = query;
  // Absent means at least one poll in the period that forbids coming and is not marked as
  // awareness.
  const isAbsent = ({ id }: Profile) =>
    school.healthPolls.some(
      ({ user, can_assist, is_awareness, created_date }) =>
        user === id &&
        !can_assist &&
        !is_awareness &&
        dayOf(created_date) >= start_date &&
        dayOf(created_date) <= end_date,
    );
  const listed = school.accounts
    .map(({ profile }) => profile)
    .filter(belongsTo(place))
    .filter(({ first_name, last_name }) => matches(`${first_name} ${last_name}`, query.search_text))
    .filter(({ id }) => groups.length === 0 || inGroups.includes(id))
    .filter((person) => !query.cannot_attend || isAbsent(person));
  // Reports are made after the page is cut, so people outside it cost no lookups.
  const { results, ...rest } = page(listed, query);
  return { status: 'success', data: { ...rest, results: results.map((one) => report(ask, one)) } };
}

const reminderForm = form('week_days_id*', 'hour', 'is_active');

/**
 * The days are stored as the pk values that reminder_days offers, 9031 to 9037. Seconds are set to
 * zero, so "06:30:45" becomes "06:30:00", and any text but 'true' switches the reminder off.
 */
const reminderIn = ({ form: sent }: Ask) => ({
  days: sent.all('week_days_id').map(Number),
  hour: `${sent.text('hour').slice(0, 5)}:00`,
  is_active: sent.text('is_active') === 'true',
});

export const answers: Answers = {
  [`GET ${base}message/?fix_id`]: token(({ query }) => {
    // The app gets a list in both cases, empty when there is no message for the id.
    const message = messageOf(query.fix_id);
    return message ? [message] : [];
  }),
  [`GET ${base}hour_to_fill/`]: token(({ school }) => school.healthWindows),
  [`GET ${base}question_header/list/`]: token(() => [
    { body: 'Responde por cómo está la persona esta mañana.' },
  ]),
  [`GET ${base}questions/?page_poll&collaborator?`]: token(({ query }) => {
    // The second page is the same for everybody; on the others, any value of collaborator that is
    // not empty selects that set.
    if (query.page_poll === '2') return questions.contact;
    return query.collaborator ? questions.collaborator : questions.student;
  }),
  [`POST ${base}answers/`]: token(json('answers', 'son?'), answer),
  [`GET ${base}students/?page?&search_text?&group_id?&cannot_attend?&start_date?&end_date?&user_id?`]:
    headquarter(people),
  [`GET ${base}reminder_days/`]: token(() => ({
    data: Array.from({ length: 7 }, (_, name) => ({ pk: 9031 + name, name })),
  })),
  [`GET ${base}my_reminder/?user_id`]: token(({ school, user }) => ({
    data: school.healthReminders
      .filter((reminder) => reminder.user === user.profile.id)
      .map(({ id, is_active, hour, days }) => ({
        id,
        is_active,
        hour,
        week_days: days.map((pk) => ({ pk })),
      })),
  })),
  [`POST ${base}reminder/crud/`]: headquarter(reminderForm, (ask) => {
    const id = nextId(ask.school.healthReminders);
    ask.school.healthReminders.push({ id, user: ask.user.profile.id, ...reminderIn(ask) });
    return created({ id });
  }),
  [`PUT ${base}reminder/crud/:id/`]: headquarter(reminderForm, (ask) => {
    const reminder = found(ask.school.healthReminders, ask.params.id);
    // Replaces the days, the hour and the switch; id and user are not among the new values and
    // stay.
    Object.assign(reminder, reminderIn(ask));
    return { id: reminder.id };
  }),
};
