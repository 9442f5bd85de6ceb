import type { Id } from '@/core/server/http';
import { ActionTypes } from '@/core/store/actionTypes';
import { buildReducer } from '@/core/store/reducer';
import type { CoreState } from '@/core/store/store';

import type {
  ZundaAssignment,
  ZundaAvailabilitySlot,
  ZundaChild,
  ZundaChildSelection,
  ZundaDivisionDetail,
  ZundaEvaluationDivision,
  ZundaGradeStudentRef,
  ZundaPartialGrades,
  ZundaRollCallRecord,
  ZundaStudentAssignment,
  ZundaTeacher,
} from './types';

interface ZundaState {
  teacher: ZundaTeacher;
  childrens: ZundaChild[];
  children_selected: ZundaChildSelection;
  assignments: ZundaAssignment[];
  /** The one being worked on. */
  assignment_selected: Partial<ZundaAssignment>;
  /** The subjects of the chosen child. */
  assignment_student: ZundaStudentAssignment[];
  disponibility_teachers: ZundaAvailabilitySlot[];
  /** The roll call that is being taken. */
  absences_today: ZundaRollCallRecord[];
  /** The student opened last, from the roll call or from the grades. */
  student_selected: Partial<ZundaRollCallRecord & ZundaGradeStudentRef>;
  /** The chosen period; 0 for none. */
  evaluation: { periodo?: number };
  evaluations: ZundaEvaluationDivision[];
  evaluations_detail: ZundaDivisionDetail[];
  /** The grades of the chosen child in a subject and period. */
  matter_detail: ZundaPartialGrades[];
  /** The invoices whose payment page the user has opened. */
  begun_payments: Id[];
}

export interface StateWithZunda {
  zunda: ZundaState;
}

/** The slice as steps see it, which only know the core's state. */
export const zundaOf = (state: CoreState) => (state as CoreState & StateWithZunda).zunda;

const initial: ZundaState = {
  teacher: {},
  childrens: [],
  children_selected: {},
  assignments: [],
  assignment_selected: {},
  assignment_student: [],
  disponibility_teachers: [],
  absences_today: [],
  student_selected: {},
  evaluation: {},
  evaluations: [],
  evaluations_detail: [],
  matter_detail: [],
  begun_payments: [],
};

/** Puts what the action carries under `member` into a field. */
const replaces =
  (field: keyof ZundaState, member: string = field) =>
  (state: ZundaState, action: Record<string, never>): ZundaState => ({
    ...state,
    [field]: action[member],
  });

export const zunda = buildReducer<ZundaState>(initial, {
  // Nothing of an earlier user of the platform may stay, but an invoice can be paid whoever opens it.
  [ActionTypes.SET_TEACHER_ZUNDA]: (
    { begun_payments },
    { teacher }: Pick<ZundaState, 'teacher'>,
  ) => ({ ...initial, begun_payments, teacher }),
  // A sign-in can follow one that was broken off, with no sign-out between them.
  [ActionTypes.LOGIN_REQUEST_SUCCESS]: () => initial,
  [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: ({ begun_payments }) => ({
    ...initial,
    begun_payments,
  }),
  [ActionTypes.ZUNDA_PAYMENT_BEGUN]: (state, { invoice }: { invoice: Id }) => ({
    ...state,
    begun_payments: [...state.begun_payments, invoice],
  }),
  [ActionTypes.SET_CHILDRENS]: replaces('childrens'),
  [ActionTypes.SET_CHILDREN_SELECTED]: (state, { data }: { data: ZundaChildSelection }) => ({
    ...state,
    children_selected: { ...state.children_selected, ...data },
  }),
  [ActionTypes.SET_ACADEMIC_ASSIGNMENT]: replaces('assignments'),
  [ActionTypes.SET_ACADEMIC_ASSIGNMENT_SELECTED]: replaces('assignment_selected'),
  [ActionTypes.SET_ACADEMIC_ASSIGNMENT_STUDENT]: replaces('assignment_student', 'assignments'),
  [ActionTypes.SET_DISPONIBILITY_TEACHER]: replaces('disponibility_teachers', 'disponibility'),
  [ActionTypes.SET_ABSENCES_TODAY]: replaces('absences_today', 'absences'),
  [ActionTypes.SET_STUDENT_SELECTED]: replaces('student_selected'),
  [ActionTypes.SET_PERIODO_EVALUATIONS]: (state, { periodo }: { periodo: number }) => ({
    ...state,
    evaluation: { periodo },
  }),
  [ActionTypes.SET_EVALUATIONS]: replaces('evaluations'),
  [ActionTypes.SET_EVALUATIONS_DETAIL]: replaces('evaluations_detail', 'evaluation'),
  [ActionTypes.SET_MATTER_DETAIL]: replaces('matter_detail'),
});

/** Whoever has to sign in again is still asked before he pays one of these a second time. */
export const begunInvoices = ({ zunda }: StateWithZunda) =>
  zunda.begun_payments.map((invoice) => ({ type: ActionTypes.ZUNDA_PAYMENT_BEGUN, invoice }));
