import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { ZundaAppointment, ZundaAvailabilitySlot, ZundaChild } from './types';

interface ChosenStudent {
  CodigoInscripcion?: Id;
  CodigoMatricula: Id;
}

interface ChosenTeacher extends ChosenStudent {
  codigoProfesor: Id;
  nombreProfesor?: string;
  nombreAsignatura?: string;
  codigoAsignatura: Id;
}

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.ZUNDA_CREATE_APPOINTMENT_SELECT_TEACHER]: ChosenStudent;
    [R.ZUNDA_CREATE_APPOINTMENT_SELECT_TURN]: ChosenTeacher;
    [R.ZUNDA_CREATE_APPOINTMENT_RESERVE]: ChosenTeacher & {
      dataHourSelected: ZundaAvailabilitySlot;
    };
    [R.ZUNDA_CITATIONS_DETAIL]: { cita: ZundaAppointment };
    [R.ZUNDA_PARENT_DETAIL_PAYMENT]: { children_selected: ZundaChild[]; invoice_id: Id };
    [R.ZUNDA_PAY]: { url_pay_online: string };
  }
}

export const zundaRoutes: RouteTable = {
  [R.ZUNDA]: () => import('./screens/ZundaLoginScreen').then((file) => file.ZundaLoginScreen),
  [R.ZUNDA_TEACHER]: () =>
    import('./screens/ZundaTeacherHome').then((file) => file.ZundaTeacherHome),
  [R.ZUNDA_TEACHER_ACADEMIC_ASSIGNMENT]: () =>
    import('./screens/AcademicAssignmentList').then((file) => file.AcademicAssignmentList),
  [R.ZUNDA_TEACHER_MATTER]: () =>
    import('./screens/ZundaSubjectDetail').then((file) => file.ZundaSubjectDetail),
  [R.ZUNDA_TEACHER_ABSENCE]: () =>
    import('./screens/ZundaRollCall').then((file) => file.ZundaRollCall),
  [R.ZUNDA_TEACHER_ABSENCE_STUDENT]: () =>
    import('./screens/ZundaStudentAbsences').then((file) => file.ZundaStudentAbsences),
  [R.ZUNDA_TEACHER_CITATIONS]: () =>
    import('./screens/AppointmentList').then((file) => file.AppointmentList),
  [R.ZUNDA_CREATE_APPOINTMENT_SELECT_STUDENT]: () =>
    import('./screens/CreateAppointmentSelectStudent').then(
      (file) => file.CreateAppointmentSelectStudent,
    ),
  [R.ZUNDA_CREATE_APPOINTMENT_SELECT_TEACHER]: () =>
    import('./screens/CreateAppointmentSelectTeacher').then(
      (file) => file.CreateAppointmentSelectTeacher,
    ),
  [R.ZUNDA_CREATE_APPOINTMENT_SELECT_TURN]: () =>
    import('./screens/CreateAppointmentSelectTurn').then(
      (file) => file.CreateAppointmentSelectTurn,
    ),
  [R.ZUNDA_CREATE_APPOINTMENT_RESERVE]: () =>
    import('./screens/CreateAppointmentReserve').then((file) => file.CreateAppointmentReserve),
  [R.ZUNDA_TEACHER_EVALUATIONS]: () =>
    import('./screens/ZundaEvaluations').then((file) => file.ZundaEvaluations),
  [R.ZUNDA_TEACHER_EVALUATIONS_STUDENT]: () =>
    import('./screens/GradeEntry').then((file) => file.GradeEntry),
  [R.ZUNDA_PARENT]: () => import('./screens/ZundaParentHome').then((file) => file.ZundaParentHome),
  [R.ZUNDA_PARENT_CHILDRENS]: () =>
    import('./screens/ZundaChildrenList').then((file) => file.ZundaChildrenList),
  [R.ZUNDA_PARENT_CHILDRENS_DETAIL]: () =>
    import('./screens/ZundaChildDetail').then((file) => file.ZundaChildDetail),
  [R.ZUNDA_PARENT_MATTER]: () =>
    import('./screens/ZundaSubjectGrades').then((file) => file.ZundaSubjectGrades),
  [R.ZUNDA_CITATIONS_DETAIL]: () =>
    import('./screens/AppointmentDetail').then((file) => file.AppointmentDetail),
  [R.ZUNDA_PARENT_PAYMENTS]: () =>
    import('./screens/ZundaInvoiceListScreen').then((file) => file.ZundaInvoiceListScreen),
  [R.ZUNDA_PARENT_DETAIL_PAYMENT]: () =>
    import('./screens/ZundaInvoiceDetailScreen').then((file) => file.ZundaInvoiceDetailScreen),
  [R.ZUNDA_PAY]: () =>
    import('./screens/ZundaPaymentWebView').then((file) => file.ZundaPaymentWebView),
  [R.ZUNDA_CITATIONS_NEWS]: () =>
    import('./screens/AppointmentList').then((file) => file.AppointmentList),
};
