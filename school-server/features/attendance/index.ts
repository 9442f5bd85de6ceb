/*
 * Keeps today's attendance and tells which absent students' families are still to hear of it.
 * callRoll stores one Roll per group in school.rolls; the absence list reads from it through
 * untold, and reporting the absences marks the rolls as notified. A group's roll must therefore be
 * called before its absences can be listed or reported.
 */
import { staff } from '../../people/permissions.ts';
import { allGroups } from '../../tools/audience.ts';
import { personOf } from '../../tools/content.ts';
import { studiesOf } from '../../tools/profiles.ts';
import { allows, insist } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  Denial,
  found,
  headquarter,
  json,
  Refusal,
  token,
} from '../../tools/table.ts';

/**
 * Holds the absent students' ids alone. A group without a Roll has not been called, which differs
 * from a Roll with nobody absent.
 */
interface Roll {
  absent: number[];
  /** The families have been told. */
  notified: boolean;
}

/** Today's rolls by group. */
export const seed = () => ({ rolls: new Map<number, Roll>() });

/**
 * All checks come before the one write, so a refused roll leaves nothing behind.
 */
function callRoll(ask: Ask) {
  const { school, params, json: sent } = ask;
  // One of the staff roles is enough.
  insist(staff.some((role) => allows(ask, `can_be_${role}`)));
  const group = found(allGroups(school), params.group);
  const students = sent.students as { id: number; attend: boolean }[];
  // One student from outside the group, or one attend that is not a boolean, refuses the whole
  // roll. Members missing from the list are not noticed and do not count as absent.
  const isOdd = students.find(
    ({ id, attend }) => !group.students.includes(id) || typeof attend !== 'boolean',
  );
  if (isOdd) throw new Refusal(400, `No student ${JSON.stringify(isOdd)} in ${group.name}`);
  // A group is called once; a second call would replace the absences and reset notified.
  if (school.rolls.has(group.id)) throw new Denial(400, 'The roll has been called today');
  const absent = students.filter(({ attend }) => !attend).map(({ id }) => id);
  school.rolls.set(group.id, { absent, notified: false });
  return {};
}

/** Those who are absent today and still to be told of. */
const untold = ({ school }: Ask) =>
  [...school.rolls.values()].flatMap(({ absent, notified }) => (notified ? [] : absent));

const base = '/es/api/v1/headquarters/';

export const answers: Answers = {
  [`GET ${base}covid_module_enable/`]: token(() => ({ covid_module_enable: true })),
  [`POST ${base}:headquarter/groups/:group/attendance/`]: headquarter(json('students'), callRoll),
  [`GET ${base}all_groups/students_absence/?users&group_id?`]: token((ask) => ({
    students: untold(ask)
      .map((id) => ({ ...personOf(ask.school, id), group: studiesOf(ask.school, id)! }))
      .filter(({ group }) => [String(group.id), undefined].includes(ask.query.group_id)),
  })),
  [`POST ${base}:headquarter/groups/:group/absence/`]: headquarter(json('students'), (ask) => {
    found(allGroups(ask.school), ask.params.group);
    const told = ask.json.students as number[];
    // Each student named must still be untold. Once a roll is marked, its students leave that
    // list, so reporting them a second time is denied.
    const stranger = told.find((id) => !untold(ask).includes(id));
    if (stranger) throw new Denial(400, `Student ${stranger} is not absent`);
    // The mark belongs to the roll, not to the student: if 5 and 9 are absent from one group,
    // telling of 5 takes both off the untold list.
    for (const roll of ask.school.rolls.values()) {
      if (roll.absent.some((id) => told.includes(id))) roll.notified = true;
    }
    return {};
  }),
};
