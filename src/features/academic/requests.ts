/*
 * Holds the requests to the academic platform, each a step to dispatch that goes through `consume`
 * and resolves to an `Outcome`. Lists that the store keeps go through `kept`; other reads hand
 * their data to the caller alone. Grades load in two stages: `choosePeriod` fetches the
 * evaluations, then `getEvaluationsDetail` adds the students of each division as they arrive.
 * Writes change the store after the answer, reading the state anew so that changes made meanwhile
 * are not lost.
 */
import { RouteNames } from '@/core/navigation/routeNames';
import { listOf, listWith, recordOf, webAddressOf } from '@/core/server/answers';
import type { Id } from '@/core/server/http';
import { canBeSaved } from '@/core/server/outcomes';
import { isUnsure, type Outcome } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { sameId } from '@/core/store/lists';
import type { Step } from '@/core/store/store';
import { onceOnline } from '@/platform/connection';

import {
  setAbsencesToday,
  setAcademicAssignments,
  setEvaluations,
  setEvaluationsDetail,
  setPeriodoSelected,
} from './choices';
import { consume, forget } from './consume';
import { NO_GRADE, withGrades } from './grades';
import { rollCallOf, withNoted } from './rollCall';
import { zundaOf } from './slice';
import type {
  ZundaAbsenceStudent,
  ZundaAbsenceSubmission,
  ZundaAppointment,
  ZundaAvailabilitySlot,
  ZundaCitationRequest,
  ZundaDivisionStudent,
  ZundaGradeSubmission,
  ZundaInvoice,
  ZundaInvoiceDetail,
  ZundaPartialGrades,
  ZundaStudentAssignment,
} from './types';

export * from './choices';

/** Asks for a list that the store keeps; after a failure it is empty. */
const kept =
  <Item extends object>(
    query: string,
    set: (items: Item[]) => { type: string },
  ): Step<Promise<Outcome<Item[]>>> =>
  async (dispatch) => {
    // The action is built just to read its type and is not dispatched. That type names the
    // question for `latest`, so a newer request for the same list makes the older one late.
    const { type } = set([]);
    const answer = await dispatch(consume(query, { take: listOf<Item>, latest: type }));
    // A late answer leaves the list alone, because it now belongs to a newer question or has been
    // cleared.
    if (answer.status !== 'late') dispatch(set(answer.status === 'success' ? answer.data : []));
    return answer;
  };

export const getAcademicAssignmentTeacher = () =>
  kept('?url_api=api/DocentePlanAcademico/Get', setAcademicAssignments);

/**
 * All children share one action type, so after a quick change of child the answer for the former
 * one is dropped.
 */
export const getAcademicAssignmentStudent = (enrolment: Id) =>
  kept(
    `?url_api=/api/EstudianteAcudienteConsultarAsignacionAcademica/Get?codigoMat=${enrolment}`,
    (assignments: ZundaStudentAssignment[]) => ({
      type: ActionTypes.SET_ACADEMIC_ASSIGNMENT_STUDENT,
      assignments,
    }),
  );

export const getDisponibilityTeacher = (teacher: Id) =>
  kept(
    `?url_api=/api/EstudianteAcudienteDisponibilidadCitas/Get?codigoprofesor=${teacher}`,
    (disponibility: ZundaAvailabilitySlot[]) => ({
      type: ActionTypes.SET_DISPONIBILITY_TEACHER,
      disponibility,
    }),
  );

interface AbsencesAsked {
  codigoasignatura?: Id;
  codigoGrupo?: Id;
  /** Both as "YYYY/MM/DD". */
  fechainicio: string;
  fechafinal: string;
}

/**
 * `latest` keeps the two callers apart: a question for one student's absences does not make a
 * running roll call late. Students without `Inasistencia` get an empty list, so that readers can
 * go through it without a check.
 */
const absencesBetween = (asked: AbsencesAsked, latest: string) =>
  consume(
    `?url_api=/api/Inasistencia/Get&codigoasignatura=${asked.codigoasignatura}` +
      `&codigoGrupo=${asked.codigoGrupo}` +
      `&fechainicio=${asked.fechainicio}&fechafinal=${asked.fechafinal}`,
    {
      take: listWith<ZundaAbsenceStudent>((student) => ({
        ...student,
        Inasistencia: student.Inasistencia ?? [],
      })),
      latest,
    },
  );

/** Begins a roll call on the first of the days; after a failure the present one stays. */
export const getAbsences =
  (asked: AbsencesAsked): Step<Promise<Outcome<ZundaAbsenceStudent[]>>> =>
  async (dispatch) => {
    const answer = await dispatch(absencesBetween(asked, 'roll call'));
    // The roll call is built for `fechainicio`, though the answer may span several days up to
    // `fechafinal`.
    if (answer.status === 'success')
      dispatch(setAbsencesToday(rollCallOf(answer.data, asked.fechainicio)));
    return answer;
  };

/** The same for the screen of one student; the roll call stays as it is. */
export const getStudentAbsences = (asked: AbsencesAsked) => absencesBetween(asked, 'absences');

/**
 * Accepts whatever body confirms a write, even none. `consume` does not ask it when the result
 * carries a `Message`, so a refusal still ends as a failure.
 */
const written = () => true;

/** The roll call knows the absence once the platform can have noted it. */
export const submitAbsence =
  (absence: ZundaAbsenceSubmission, signal?: AbortSignal): Step<Promise<Outcome<boolean>>> =>
  async (dispatch, getState) => {
    const json = { ...absence, url_api: '/api/Inasistencia/IngresarInasistencias' };
    // Has no `latest`, since absences of several students may be on their way at once and each
    // answer counts.
    const answer = await dispatch(consume('', { take: written, json, signal }));
    if (answer.status === 'success' || canBeSaved(answer))
      dispatch(setAbsencesToday(withNoted(zundaOf(getState()).absences_today, absence)));
    return answer;
  };

interface EvaluationsAsked {
  codigoasignatura?: Id;
  codigogrado?: Id;
  codigogrupo?: Id;
  periodo: number;
}

/**
 * `kept` stores the list before this resolves, which `choosePeriod` relies on.
 */
export const getEvaluations = (asked: EvaluationsAsked) =>
  kept(
    `?url_api=/api/DocenteEvaluacionParcial/Get&codigoasignatura=${asked.codigoasignatura}` +
      `&codigogrado=${asked.codigogrado}&codigogrupo=${asked.codigogrupo}&periodo=${asked.periodo}`,
    setEvaluations,
  );

/** Empties the evaluations, also of what is still on its way. */
export const clearEvaluations = (): Step<void> => (dispatch) => {
  // Must name the type that `setEvaluations` puts into its action, since `kept` registered the
  // question under it. Without this step an answer still on its way would fill the list again.
  forget(ActionTypes.SET_EVALUATIONS);
  // The new empty array also differs by identity from the one that running `getEvaluationsDetail`
  // calls remember, so their answers are dropped too.
  dispatch(setEvaluations([]));
  dispatch(setEvaluationsDetail([]));
};

/** Adds the grades of a division, unless another period has been chosen meanwhile. */
export const getEvaluationsDetail =
  (id: Id, name?: string, porcentaje?: Id): Step<Promise<Outcome<ZundaDivisionStudent[]>>> =>
  async (dispatch, getState) => {
    // Remembered as a mark of the chosen period: the check after the wait compares by identity, so
    // even a reload with equal contents makes this answer late.
    const { evaluations } = zundaOf(getState());
    // Has no `latest`, because the divisions of a period load side by side and must not displace
    // each other. An item without a grade gets `NO_GRADE`, which the filters in the grade lists
    // look for.
    const answer = await dispatch(
      consume(`?url_api=/api/DocenteCalificacionesDetalladasxEvpar/Get&evparconsecutivo=${id}`, {
        take: listWith<ZundaDivisionStudent>((student) => ({
          ...student,
          CalPar: (student.CalPar ?? []).map((item) => ({
            ...item,
            EscalaDet: item.EscalaDet ?? NO_GRADE,
          })),
        })),
      }),
    );
    const now = zundaOf(getState());
    if (answer.status === 'late' || now.evaluations !== evaluations) return { status: 'late' };
    // After a failure the students loaded earlier stay; if there were none, `students` is
    // undefined and the division shows as failed.
    const held = now.evaluations_detail.find((one) => sameId(one.id, id));
    const students = answer.status === 'success' ? answer.data : held?.students;
    const others = now.evaluations_detail.filter((one) => !sameId(one.id, id));
    const arrived = [...others, { students, id, name, porcentaje }];
    // Sorts by the evaluations and not by arrival. With evaluations 7, 8, 9 and the answers coming
    // for 9 and then 7, the store holds [9] and then [7, 9]; 8 yields an empty array, which
    // `flatMap` drops until it arrives.
    const inOrder = evaluations.flatMap(
      ({ EvaparConsecutivo }) => arrived.find((one) => sameId(one.id, EvaparConsecutivo)) ?? [],
    );
    dispatch(setEvaluationsDetail(inOrder));
    return answer;
  };

/** Loads the grades of a period; until then, and after a failure, none is chosen. */
export const choosePeriod =
  (periodo: number): Step<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const { CodigoAsignatura, CodigoGrado, CodigoGrupo } = zundaOf(getState()).assignment_selected;
    dispatch(clearEvaluations());
    // 0 stands for no chosen period.
    dispatch(setPeriodoSelected(0));
    const answer = await dispatch(
      getEvaluations({
        codigoasignatura: CodigoAsignatura,
        codigogrado: CodigoGrado,
        codigogrupo: CodigoGrupo,
        periodo,
      }),
    );
    if (answer.status !== 'success') return answer;
    dispatch(setPeriodoSelected(periodo));
    // The evaluations are in the store by now, and each call takes them as its mark when it
    // starts. Nothing is awaited, so the returned outcome speaks of the evaluations alone, and a
    // division that fails shows it in its own place.
    for (const { EvaparConsecutivo, Nombre, Porcentaje } of answer.data)
      void dispatch(getEvaluationsDetail(EvaparConsecutivo, Nombre, Porcentaje));
    return answer;
  };

/**
 * Goes out both in the query and in the body.
 */
const GRADES = '/api/DocenteIngresarCalificacion/Post';

/**
 * Looks the division up when it runs, not when the write failed. If another period has been chosen
 * by then, the division is gone and nothing is asked.
 */
const reloadDivision =
  (id: Id): Step<void> =>
  (dispatch, getState) => {
    const held = zundaOf(getState()).evaluations_detail.find((one) => sameId(one.id, id));
    if (held) void dispatch(getEvaluationsDetail(held.id, held.name, held.porcentaje));
  };

/**
 * The store has the grades once the platform has them. Where that is not known, the division is asked
 * for again.
 */
export const submitEvaluations =
  (grades: ZundaGradeSubmission, signal?: AbortSignal): Step<Promise<Outcome<boolean>>> =>
  async (dispatch, getState) => {
    const json = { ...grades, url_api: GRADES };
    const answer = await dispatch(consume(`?url_api=${GRADES}`, { take: written, json, signal }));
    // `withGrades` also sets the division's own grade from the average sent: items of 4 and 3.5
    // were sent as 3.75 and are stored as "3.75".
    if (answer.status === 'success')
      dispatch(setEvaluationsDetail(withGrades(zundaOf(getState()).evaluations_detail, grades)));
    // Not awaited, so the caller learns the outcome at once and does not wait for the connection.
    if (isUnsure(answer))
      void onceOnline(() => dispatch(reloadDivision(grades.idEvalucionParcial)));
    return answer;
  };

/**
 * Takes the enrolment of the selected child from the store when it is dispatched, so the child
 * must be chosen first.
 */
export const getCalificationsMatter =
  (asked: {
    codigo_asignatura?: Id;
    periodo: number;
  }): Step<Promise<Outcome<ZundaPartialGrades[]>>> =>
  (dispatch, getState) =>
    dispatch(
      kept(
        `?url_api=/api/MovilCalificacionesParciales/Get?codigomatricula=${zundaOf(getState()).children_selected.codigo_matricula}` +
          `&codigoasignatura=${asked.codigo_asignatura}&periodo=${asked.periodo}`,
        (matter_detail: ZundaPartialGrades[]) => ({
          type: ActionTypes.SET_MATTER_DETAIL,
          matter_detail,
        }),
      ),
    );

/**
 * Takes the whole list or nothing: [1, 2] passes, as does an empty list, but [1, "2"] gives
 * undefined, which `consume` turns into a failure.
 */
const numbersOf = (answer: unknown) =>
  Array.isArray(answer) && answer.every((one) => typeof one === 'number')
    ? (answer as number[])
    : undefined;

/** The periods for which a child has grades. */
export const getPeriods = (enrolment?: Id) =>
  consume(`?url_api=api/MovilPeriodos/Get?codigomatricula=${enrolment}`, {
    take: numbersOf,
    latest: 'periods',
  });

/**
 * Stores nothing and has no `latest`; the caller can abort the signal, and the outcome is then
 * late.
 */
export const getCitationsTeacher = (signal?: AbortSignal) =>
  consume('?url_api=api/Cita/Get', { take: listOf<ZundaAppointment>, signal });

export const submitCitations = (appointment: ZundaCitationRequest, signal?: AbortSignal) =>
  consume('?url_api=/api/IngresarCita/Post', {
    take: written,
    json: { ...appointment, url_api: 'api/IngresarCita/Post' },
    changes: RouteNames.ZUNDA_CITATIONS_NEWS,
    signal,
  });

/** Ends an appointment with what was agreed there. */
export const finishCitation = (codigoCita: Id, observacion: string, signal?: AbortSignal) =>
  consume('?url_api=/api/Cita/Put', {
    take: written,
    replaces: true,
    json: { codigoCita, observacion, estadoCita: 'F', url_api: 'api/Cita/Put' },
    changes: RouteNames.ZUNDA_CITATIONS_NEWS,
    signal,
  });

/**
 * The name "invoices" differs from the "invoice" of a single one, so opening an invoice does not
 * make the list's answer late.
 */
export const getInvoices = (enrolment: Id) =>
  consume(`?url_api=api/ListaRecibos/Get?codigomatricula=${enrolment}`, {
    take: listOf<ZundaInvoice>,
    latest: 'invoices',
  });

export const getInvoice = (invoice: Id) =>
  consume(`?url_api=api/ReciboPagoDetalle/Get?CodigoRecibo=${invoice}`, {
    take: recordOf<ZundaInvoiceDetail>,
    latest: 'invoice',
  });

/**
 * All gateways share one name, so beginning another payment makes the address asked for before
 * come too late to be opened.
 */
const paymentPage = (query: string) => consume(query, { take: webAddressOf, latest: 'payment' });

/** Where an invoice is paid, by the payment gateway. */
export const paymentPages: Record<
  string,
  (invoice: Id, payer?: Id) => Step<Promise<Outcome<string>>>
> = {
  // Needs the payer as well as the invoice; the other gateway is asked with the invoice alone.
  PAYU: (invoice, payer) =>
    paymentPage(
      `?url_api=api/PagarRecibo/Get?datos.codigoRecibo=${invoice}&datos.codigoTerceroPago=${payer}`,
    ),
  AVISOR: (invoice) => paymentPage(`?url_api=api/PagarRecibo/GetAvisor?codigoRecibo=${invoice}`),
};

/**
 * A plain action that sends no request; it only tells the store which invoice is concerned.
 */
export const beginPayment = (invoice: Id) => ({
  type: ActionTypes.ZUNDA_PAYMENT_BEGUN,
  invoice,
});
