/*
 * Builds the plain actions that put loaded lists and the user's choices into the store. Each
 * function only joins its argument to a type: nothing changes until the result is dispatched, and
 * no request is made. The field that carries the argument differs between actions, so a reducer
 * has to read it under the name used here.
 */
import { ActionTypes } from '@/core/store/actionTypes';

import type {
  ZundaAssignment,
  ZundaChild,
  ZundaChildSelection,
  ZundaDivisionDetail,
  ZundaEvaluationDivision,
  ZundaGradeStudentRef,
  ZundaRollCallRecord,
  ZundaTeacher,
} from './types';

export const setTeacherZunda = (teacher: ZundaTeacher) => ({
  type: ActionTypes.SET_TEACHER_ZUNDA,
  teacher,
});
export const setChildrens = (childrens: ZundaChild[]) => ({
  type: ActionTypes.SET_CHILDRENS,
  childrens,
});
/** What is not given stays as it was. */
export const setChildrenSelected = (data: ZundaChildSelection) => ({
  type: ActionTypes.SET_CHILDREN_SELECTED,
  data,
});
export const setAcademicAssignments = (assignments: ZundaAssignment[]) => ({
  type: ActionTypes.SET_ACADEMIC_ASSIGNMENT,
  assignments,
});
export const setAcademicAssignmentSelected = (assignment_selected: ZundaAssignment) => ({
  type: ActionTypes.SET_ACADEMIC_ASSIGNMENT_SELECTED,
  assignment_selected,
});
export const setAbsencesToday = (absences: ZundaRollCallRecord[]) => ({
  type: ActionTypes.SET_ABSENCES_TODAY,
  absences,
});
/**
 * Takes a row of the roll call or a reference from the grades, so a reader can count only on the
 * fields that both have.
 */
export const setStudentSelected = (
  student_selected: ZundaRollCallRecord | ZundaGradeStudentRef,
) => ({ type: ActionTypes.SET_STUDENT_SELECTED, student_selected });
export const setPeriodoSelected = (periodo: number) => ({
  type: ActionTypes.SET_PERIODO_EVALUATIONS,
  periodo,
});
export const setEvaluations = (evaluations: ZundaEvaluationDivision[]) => ({
  type: ActionTypes.SET_EVALUATIONS,
  evaluations,
});
/**
 * The whole list travels as `evaluation`, in the singular, unlike the `evaluations` of the action
 * above.
 */
export const setEvaluationsDetail = (evaluation: ZundaDivisionDetail[]) => ({
  type: ActionTypes.SET_EVALUATIONS_DETAIL,
  evaluation,
});
