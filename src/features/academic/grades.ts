import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';

import type { ZundaDivisionDetail, ZundaGradeItem, ZundaGradeSubmission } from './types';

type Student = Id | undefined;

/** How the platform writes that an item has no grade yet. */
export const NO_GRADE = '-1.00';

const isGraded = ({ EscalaDet }: ZundaGradeItem) => EscalaDet !== NO_GRADE;

/** The items of a student in a division that have a grade. */
export const gradedItems = (items: ZundaGradeItem[]) => items.filter(isGraded);

/** A grade with as many decimals as the platform shows; as received when it does not say how many. */
export function shownGrade(grade: string, decimals?: number) {
  const point = grade.search(/[.,]/);
  if (decimals === undefined || point < 0) return grade;
  return grade.slice(0, decimals === 0 ? point : point + 1 + decimals);
}

export const studentIn = ({ students = [] }: ZundaDivisionDetail, student: Student) =>
  students.find(({ CodigoMat }) => sameId(CodigoMat, student));

/** How the platform writes the grade of a division. */
const divisionGrade = (grade: number) => grade.toFixed(2);

/** The divisions with what the platform was told of a student's grades in one of them. */
export const withGrades = (
  divisions: ZundaDivisionDetail[],
  {
    idEvalucionParcial,
    codigoMatricula,
    notaEvaluacionParcial,
    detalleNotas,
  }: ZundaGradeSubmission,
): ZundaDivisionDetail[] =>
  divisions.map((division) =>
    sameId(division.id, idEvalucionParcial)
      ? {
          ...division,
          students: division.students?.map((one) =>
            sameId(one.CodigoMat, codigoMatricula)
              ? {
                  ...one,
                  EscalaCalPar: divisionGrade(notaEvaluacionParcial),
                  CalPar: one.CalPar.map((grade) => ({
                    ...grade,
                    EscalaDet: detalleNotas[grade.NombreDet] ?? grade.EscalaDet,
                  })),
                }
              : one,
          ),
        }
      : division,
  );

/** What the teacher has typed and the platform does not have yet, by division and item. */
export type TypedGrades = Record<string, string>;

export const gradeKey = (division: ZundaDivisionDetail, item: string) => `${division.id} ${item}`;

const withPoint = (grade: string) => grade.trim().replace(',', '.');

/**
 * What the platform is told of a student's grades, a division at a time. Without a grade a division
 * stays as it is. Nothing is sent when one of the texts is no number.
 */
export function submissionsOf(
  divisions: ZundaDivisionDetail[],
  codigoMatricula: Id,
  typed: TypedGrades = {},
): ZundaGradeSubmission[] | undefined {
  const submissions = divisions.flatMap((division) => {
    const student = studentIn(division, codigoMatricula);
    const graded = gradedItems(student?.CalPar ?? []).map(
      ({ NombreDet, EscalaDet }) =>
        [NombreDet, withPoint(typed[gradeKey(division, NombreDet)] ?? EscalaDet)] as const,
    );
    if (graded.length === 0) return [];
    return {
      idEvalucionParcial: division.id,
      codigoMatricula,
      notaEvaluacionParcial:
        graded.reduce((sum, [, grade]) => sum + Number(grade), 0) / graded.length,
      detalleNotas: Object.fromEntries(graded),
      name: division.name,
      notaEvaluacionParcialx: student?.EscalaCalPar,
    };
  });
  const texts = submissions.flatMap(({ detalleNotas }) => Object.values(detalleNotas));
  return texts.every((text) => /^\d+(\.\d+)?$/.test(text)) ? submissions : undefined;
}
