import type { Profile } from '../people/people.ts';
import type { School } from '../school.ts';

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

/** A profile with what the school knows of its owner, as the owner gets it. */
export function sentProfile(school: School, profile: Profile) {
  const studies = studiesOf(school, profile.id);
  return {
    ...profile,
    grade: studies?.grade ?? '',
    group_info: studies && { id: studies.id, name: studies.name },
    badges: badgesOf(school, profile.id),
    childrens: profile.childrens.map((child) => ({
      ...child,
      group: studiesOf(school, child.id),
      badges: badgesOf(school, child.id),
    })),
  };
}
