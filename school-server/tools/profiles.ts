import type { Profile } from '../people/people.ts';
import type { School } from '../school.ts';

import { day, dayOf } from './days.ts';
import { found } from './table.ts';

/** The level, the grade and the group in which somebody studies. */
export const studiesOf = ({ groups }: School, student: number) =>
  groups
    .flatMap(({ name: level, grades }) =>
      grades.flatMap(({ name: grade, groups: all }) =>
        all.map((group) => ({ level, grade, ...group })),
      ),
    )
    .find(({ students }) => students.includes(student));

/** What somebody has been awarded, as profiles list it. */
export const badgesOf = ({ awards, grantedAwards }: School, userId: number) =>
  grantedAwards
    .filter(({ user }) => user === userId)
    .map(({ userbadge_id, award }) => ({
      ...found(awards, award),
      userbadge_id,
      deleted_at: null,
    }));

export const lastPollOf = ({ healthPolls }: School, userId: number) =>
  healthPolls.find(({ user }) => user === userId);

/** How somebody's daily health questionnaire stands. */
function surveyStatusOf(school: School, userId: number) {
  const last = lastPollOf(school, userId);
  const isToday = last !== undefined && dayOf(last.created_date) === day();
  return {
    poll_covid_complete_today: isToday,
    date_last_poll: last?.created_date ?? null,
    is_awareness: isToday && last.is_awareness,
    can_assist: isToday && last.can_assist,
  };
}

/** The same as the rolls tell it: not answered, can attend, cannot attend. */
export function covidPollOf(school: School, userId: number) {
  const { poll_covid_complete_today: isDone, can_assist } = surveyStatusOf(school, userId);
  if (!isDone) return 0;
  return can_assist ? 1 : 2;
}

/** A profile with what the school knows of its owner, as the owner gets it. */
export function sentProfile(school: School, profile: Profile) {
  const studies = studiesOf(school, profile.id);
  return {
    ...profile,
    ...surveyStatusOf(school, profile.id),
    grade: studies?.grade ?? '',
    group_info: studies && { id: studies.id, name: studies.name },
    badges: badgesOf(school, profile.id),
    childrens: profile.childrens.map((child) => ({
      ...child,
      ...surveyStatusOf(school, child.id),
      group: studiesOf(school, child.id),
      badges: badgesOf(school, child.id),
    })),
  };
}
