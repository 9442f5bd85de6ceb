/*
 * Builds the starting data of the academic platform from the school's accounts. Subjects come
 * first, because the divisions with their grades are derived from the subjects' student lists.
 * Days are counted from a relative number, and grades from a formula, so neither needs a table.
 * Besides returning the data, the builder marks some of the given accounts as platform users,
 * which the sign-in relies on.
 */
import { type Account, idOf } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

/** A subject that a teacher gives to one group. */
interface Subject {
  /**
   * The code, such as "CN07", by which absences, divisions and meetings refer to the subject.
   */
  id: string;
  name: string;
  teacher: number;
  grade: string;
  group: number;
  /**
   * Profile ids; an absence is refused for a student who is not among them.
   */
  students: number[];
}

export interface Absence {
  student: number;
  subject: string;
  kind: number;
  note: string;
  /**
   * A number in the seed, but kept as the app sends it when a teacher notes an absence.
   */
  hours: number | string;
  /** As "YYYY-MM-DD". */
  day: string;
}

/** A part of the grade of a subject and period. */
export interface Division {
  id: number;
  subject: string;
  period: number;
  name: string;
  percentage: number;
  /** Each student's grades by the names of the items; "-1.00" for none. */
  grades: Map<number, Record<string, string>>;
}

/** An hour in which a teacher has time for parents. */
interface Slot {
  id: number;
  teacher: number;
  day: string;
  hour: string;
}

/**
 * Copies teacher, day and hour from the slot, because booking removes the slot itself. The id is
 * numbered among the meetings and has nothing to do with the slot's.
 */
export interface Meeting extends Omit<Slot, 'id'> {
  id: number;
  subject: string;
  parent: number;
  topic: string;
  /**
   * A booked meeting starts as "P"; its teacher sets the later state together with the
   * observation.
   */
  state: 'P' | 'F' | 'C';
  observation: string;
}

export interface Invoice {
  id: number;
  student: number;
  paid: boolean;
  /** Until when it costs no more, and until when it can be paid. */
  due: string;
  last: string;
  items: { Nombre: string; Valor: number }[];
}

/** The accounts on the platform, by the names in the school's app. */
const platformUsers: Record<string, string> = {
  rectora: 'mrestrepo',
  profesor: 'acardenas',
  mama: 'lgomez',
  estudiante: 'sruiz',
};

/** Name, teacher, grade, group and whom the students' records say they belong to. */
const subjects: [string, string, string, string, number, string][] = [
  ['CN07', 'Ciencias Naturales', 'profesor', 'Séptimo', 1, 'séptimo A'],
  ['CN08', 'Ciencias Naturales', 'profesor', 'Séptimo', 2, 'séptimo B'],
  ['LAB7', 'Laboratorio', 'profesor', 'Séptimo', 1, 'séptimo A'],
  ['MA07', 'Matemáticas', 'beatriz.nunez', 'Séptimo', 1, 'séptimo A'],
  ['LE02', 'Lenguaje', 'diana.salazar', 'Segundo', 5, 'segundo B'],
  ['EF02', 'Educación Física', 'camilo.ortiz', 'Segundo', 5, 'segundo B'],
];

/**
 * Name, percentage and items of the divisions that each subject has in each period. The
 * percentages add up to 100.
 */
const parts: [string, number, string[]][] = [
  ['Saber', 50, ['Evaluación escrita', 'Exposición', 'Taller en clase']],
  ['Hacer', 30, ['Informe', 'Proyecto']],
  ['Ser', 20, ['Participación']],
];

const PERIODS = [1, 2, 3];

/** Believable grades that are the same at every start. */
const gradeOf = (seed: number) => (3 + ((seed * 7) % 20) / 10).toFixed(2);

/**
 * Makes one division for each subject, period and part. The place counts the pairs of subject and
 * period: "MA07" in period 2 has place 3 * 3 + 1 = 10, so its "Ser" gets the id 9101 + 10 * 3 + 2
 * = 9133. Grades run from 3.00 to 4.90; a seed of 5 gives 35 % 20 = 15 and so "4.50". In the last
 * period just the first item of a part has a grade.
 */
const divisionsOf = (taught: Subject[]): Division[] =>
  taught
    .flatMap((subject) => PERIODS.map((period) => ({ subject, period })))
    .flatMap(({ subject, period }, place) =>
      parts.map(([name, percentage, items], part) => ({
        id: 9101 + place * parts.length + part,
        subject: subject.id,
        period,
        name,
        percentage,
        grades: new Map(
          subject.students.map((student) => [
            student,
            Object.fromEntries(
              items.map((item, index) => [
                item,
                // The last period has only begun.
                period === PERIODS.length && index > 0
                  ? '-1.00'
                  : gradeOf(student + place + part * 3 + index),
              ]),
            ),
          ]),
        ),
      })),
    );

/**
 * Needs accounts whose user names and bios are already filled in, and changes the profiles of
 * those listed as platform users.
 */
export function academicPlatform(everybody: Account[]) {
  for (const { profile } of everybody) {
    const name = platformUsers[profile.username];
    if (!name) continue;
    profile.is_user_zunda = true;
    profile.username_zunda = name;
    profile.password_user_zunda = `${name}-2025`;
  }
  const id = (username: string) => idOf(everybody, username);
  // Students belong to a subject when their bio ends with its room, after a space. Subjects in the
  // same room thus share their students: "CN07", "LAB7" and "MA07" all get those of "séptimo A". A
  // bio with more text behind the room would leave its student out.
  const taught = subjects.map(([code, name, teacher, grade, group, room]) => ({
    id: code,
    name,
    teacher: id(teacher),
    grade,
    group,
    students: everybody
      .filter(({ profile }) => profile.bio.endsWith(` ${room}`))
      .map(({ profile }) => profile.id),
  }));
  // Takes how many days ago it was and turns the sign: 3 becomes day(-3).
  const absent = (
    username: string,
    subject: string,
    kind: number,
    hours: number,
    ago: number,
    note: string,
  ): Absence => ({ student: id(username), subject, kind, hours, day: day(-ago), note });

  // Slot ids leave ten numbers for each teacher: the third hour of "diana.salazar" gets 9501 + 2 *
  // 10 + 2 = 9523. The hours mix numbers and text in one array, hence the conversions back to a
  // number and a string.
  return {
    subjects: taught,
    absences: [
      absent('tomas.ibarra', 'CN07', 2, 2, 0, 'Cita médica'),
      absent('samuel.henao', 'CN07', 3, 1, 3, 'Llegó tarde la ruta 4'),
      absent('samuel.henao', 'CN07', 4, 2, 8, ''),
    ],
    divisions: divisionsOf(taught),
    slots: ['profesor', 'beatriz.nunez', 'diana.salazar'].flatMap((teacher, index) =>
      [
        [2, '07:00'],
        [2, '07:30'],
        [5, '14:00'],
      ].map(([ahead, hour], place) => ({
        id: 9501 + index * 10 + place,
        teacher: id(teacher),
        day: day(Number(ahead)),
        hour: String(hour),
      })),
    ),
    meetings: [
      meeting(9601, 'CN07', id('profesor'), id('mama'), 1, 'P', 'Refuerzo para el segundo período'),
      meeting(9602, 'CN07', id('profesor'), id('carolina.ibarra'), -6, 'F', 'Convivencia'),
      meeting(9603, 'MA07', id('beatriz.nunez'), id('mama'), -12, 'C', 'Evaluación de álgebra'),
    ],
    invoices: [
      invoice(9701, id('estudiante'), false, 12, [
        ['Pensión', 780000],
        ['Ruta escolar', 210000],
      ]),
      invoice(9702, id('estudiante'), true, -18, [['Pensión', 780000]]),
      invoice(9703, id('mateo.ruiz'), false, 12, [
        ['Pensión', 690000],
        ['Restaurante', 185000],
      ]),
    ],
  };
}

/**
 * A negative number of days puts the meeting in the past. This constant stands below the function
 * that uses it, so that function must not run before the module has loaded.
 */
const meeting = (
  id: number,
  subject: string,
  teacher: number,
  parent: number,
  ahead: number,
  state: Meeting['state'],
  topic: string,
): Meeting => ({
  id,
  subject,
  teacher,
  parent,
  day: day(ahead),
  hour: '07:00',
  topic,
  state,
  observation: '',
});

/**
 * Payment stays possible for ten days after the due day: 12 days ahead gives day(12) and day(22).
 */
const invoice = (
  id: number,
  student: number,
  paid: boolean,
  ahead: number,
  items: [string, number][],
): Invoice => ({
  id,
  student,
  paid,
  due: day(ahead),
  last: day(ahead + 10),
  items: items.map(([Nombre, Valor]) => ({ Nombre, Valor })),
});
