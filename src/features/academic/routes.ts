/*
 * Maps the feature's route names to their screens and declares the parameters that some of them
 * are given. The table holds a loader for each route, which imports the screen's module when it is
 * called and picks the component out of it by name. The parameter types are merged into the
 * navigation core's interface under the same route names. While an appointment is booked the
 * parameters grow from page to page: first the student, then the teacher and subject, then the
 * hour.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { ZundaAppointment, ZundaAvailabilitySlot, ZundaChild } from './types';

interface ChosenStudent {
  /**
   * Can be absent: the reserve page then sends undefined as codigoInscripcionEstudiante, while
   * CodigoMatricula has to be given.
   */
  CodigoInscripcion?: Id;
  CodigoMatricula: Id;
}

/**
 * Extends the student's codes, so whoever opens the next page has to pass those on as well. The
 * names are optional, the codes are not.
 */
interface ChosenTeacher extends ChosenStudent {
  codigoProfesor: Id;
  nombreProfesor?: string;
  nombreAsignatura?: string;
  codigoAsignatura: Id;
}

/**
 * This merges with the existing interface because the file has imports and so counts as a module.
 * The computed keys need literal types, so the route names must not widen to plain string.
 */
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
  [R.ZUNDA]: () => import('./screens/Login').then((file) => file.Login),
  [R.ZUNDA_TEACHER]: () => import('./screens/TeacherHome').then((file) => file.TeacherHome),
  [R.ZUNDA_TEACHER_ACADEMIC_ASSIGNMENT]: () =>
    import('./screens/AssignmentList').then((file) => file.AssignmentList),
  [R.ZUNDA_TEACHER_MATTER]: () =>
    import('./screens/SubjectDetail').then((file) => file.SubjectDetail),
  [R.ZUNDA_TEACHER_ABSENCE]: () => import('./screens/RollCall').then((file) => file.RollCall),
  [R.ZUNDA_TEACHER_ABSENCE_STUDENT]: () =>
    import('./screens/StudentAbsences').then((file) => file.StudentAbsences),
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
    import('./screens/Evaluations').then((file) => file.Evaluations),
  [R.ZUNDA_TEACHER_EVALUATIONS_STUDENT]: () =>
    import('./screens/GradeEntry').then((file) => file.GradeEntry),
  [R.ZUNDA_PARENT]: () => import('./screens/ParentHome').then((file) => file.ParentHome),
  [R.ZUNDA_PARENT_CHILDRENS]: () =>
    import('./screens/ChildrenList').then((file) => file.ChildrenList),
  [R.ZUNDA_PARENT_CHILDRENS_DETAIL]: () =>
    import('./screens/ChildDetail').then((file) => file.ChildDetail),
  [R.ZUNDA_PARENT_MATTER]: () =>
    import('./screens/SubjectGrades').then((file) => file.SubjectGrades),
  [R.ZUNDA_CITATIONS_DETAIL]: () =>
    import('./screens/AppointmentDetail').then((file) => file.AppointmentDetail),
  [R.ZUNDA_PARENT_PAYMENTS]: () => import('./screens/InvoiceList').then((file) => file.InvoiceList),
  [R.ZUNDA_PARENT_DETAIL_PAYMENT]: () =>
    import('./screens/InvoiceDetail').then((file) => file.InvoiceDetail),
  [R.ZUNDA_PAY]: () => import('./screens/PaymentWebView').then((file) => file.PaymentWebView),
  // The same screen as under ZUNDA_TEACHER_CITATIONS, so a change to AppointmentList shows on both
  // routes.
  [R.ZUNDA_CITATIONS_NEWS]: () =>
    import('./screens/AppointmentList').then((file) => file.AppointmentList),
};
