/*
 * Answers what the app reads from the academic platform, under the platform's own field names.
 * `reads` maps an address to a handler, which gets the request and the values of the address as
 * text. Reads about a class go through `taughtBy` or `subjectOf`, and reads about a student or an
 * invoice through `childOf`, which refuses anybody the user isn't in charge of. Outside, a student
 * is known by an enrolment number and inside by a profile id; `enrolmentOf` and `studentOf`
 * convert between them.
 */
import type { School } from '../../school.ts';
import { profileOf } from '../../tools/accounts.ts';
import { type Ask, found, Refusal } from '../../tools/table.ts';

import type { Absence, Invoice, Meeting } from './seed.ts';

/** Students have numbers of their own on the platform. */
const ENROLMENTS = 20_250_000;
/**
 * Student 104 has the enrolment 20250104, and `studentOf` takes the same amount off again.
 */
export const enrolmentOf = (student: number) => ENROLMENTS + student;
/**
 * Accepts the text of an address as well as a number. Text that is no number gives NaN, which is
 * nobody's id, so `childOf` refuses it.
 */
export const studentOf = (enrolment: unknown) => Number(enrolment) - ENROLMENTS;

export const nameOf = (school: School, id: number) => {
  const person = profileOf(school, id);
  return `${person?.first_name} ${person?.last_name}`;
};

/** As on a list: the last name first. */
const listed = (school: School, id: number) => {
  const person = profileOf(school, id);
  return `${person?.last_name} ${person?.first_name}`.toUpperCase();
};

/**
 * An invoice without items totals 0. The items already carry the platform's field name `Valor`,
 * since the invoice detail sends them as they are.
 */
export const totalOf = ({ items }: Invoice) => items.reduce((sum, { Valor }) => sum + Valor, 0);

/**
 * Grades are stored as text. Those that are negative or no number are left out of both the sum and
 * the count: '4.0', '3.5' and '-1' give 7.5 / 2, sent as '3.75'. With nothing left the divisor
 * falls back to 1, and the mean is '0.00' instead of NaN.
 */
const meanOf = (grades: Record<string, string>) => {
  const given = Object.values(grades)
    .map(Number)
    .filter((grade) => grade >= 0);
  return (given.reduce((sum, grade) => sum + grade, 0) / (given.length || 1)).toFixed(2);
};

/**
 * Brings '2025/03/14' to '2025-03-14', the form of the stored days, so that the two can be
 * compared as text.
 */
export const dayOf = (text: unknown) => String(text).replaceAll('/', '-');

const taughtBy = ({ school, user }: Ask) =>
  school.academic.subjects.filter(({ teacher }) => teacher === user.profile.id);

/**
 * Looks among the user's own subjects only, so it serves as a permission check as well as a
 * lookup.
 */
export const subjectOf = (ask: Ask, id: unknown) => found(taughtBy(ask), id);

/** Children of the user, or the user as a student. */
export const inChargeOf = ({ profile }: Ask['user']) =>
  profile.childrens.length ? profile.childrens.map(({ id }) => id) : [profile.id];

/**
 * The gate for what concerns one student: it takes the enrolment from the address and hands back
 * the profile id to search with. A user with children is in charge of them and not of themselves;
 * one without children only of themselves.
 */
function childOf({ user }: Ask, enrolment: unknown) {
  const student = studentOf(enrolment);
  if (!inChargeOf(user).includes(student)) throw new Refusal(403, `Not a child: ${enrolment}`);
  return student;
}

const sentAbsence = ({ kind, note, hours, day }: Absence) => ({
  Tipo: kind,
  Observacion: note,
  Cantidad: hours,
  Fecha: `${day}T00:00:00`,
});

/**
 * The address names just the invoice, so it is looked up first and its student checked afterwards.
 * The id is turned into an enrolment because that is what `childOf` takes; its result isn't
 * needed.
 */
const invoiceOf = (ask: Ask, id: unknown) => {
  const invoice = found(ask.school.academic.invoices, id);
  childOf(ask, enrolmentOf(invoice.student));
  return invoice;
};

/**
 * Has two kinds of answer: an object with a message for a paid invoice, and otherwise the bare
 * address of the payment page. Both come after the check in `invoiceOf`.
 */
const paymentPage = (ask: Ask, id: unknown) => {
  const invoice = invoiceOf(ask, id);
  return invoice.paid
    ? { Message: 'Este recibo ya fue pagado.' }
    : `${ask.origin}/academic/payment/${invoice.id}/`;
};

/** What the platform is asked, with the names of the values as the address must hold them. */
export const reads: Record<string, (ask: Ask, given: Record<string, string>) => unknown> = {
  'api/DocentePlanAcademico/Get': (ask) =>
    taughtBy(ask).map(({ id, name, grade, group }) => ({
      Nombre: name,
      CodigoAsignatura: id,
      CodigoGrado: grade,
      CodigoGrupo: group,
      AnoLectivo: 2025,
    })),
  '/api/Inasistencia/Get&codigoasignatura&codigoGrupo&fechainicio&fechafinal': (ask, given) => {
    const { id, group, students } = subjectOf(ask, given.codigoasignatura);
    // The stored group is turned into text, as the address holds no numbers.
    if (String(group) !== given.codigoGrupo) throw new Refusal(400, 'Another group');
    // Both ends count. Days written as year, month and day with leading zeros sort as text in the
    // order of time, so no dates need parsing.
    const [first, last] = [dayOf(given.fechainicio), dayOf(given.fechafinal)];
    // Goes through the students and not the absences, so that a student who missed nothing is
    // still listed, with an empty `Inasistencia`.
    return students.map((student) => ({
      CodigoMatricula: enrolmentOf(student),
      NombreEstudiante: listed(ask.school, student),
      Inasistencia: ask.school.academic.absences
        .filter((one) => one.student === student && one.subject === id)
        .filter(({ day }) => first <= day && day <= last)
        .map(sentAbsence),
    }));
  },
  '/api/DocenteEvaluacionParcial/Get&codigoasignatura&codigogrado&codigogrupo&periodo': (
    ask,
    given,
  ) => {
    const { id } = subjectOf(ask, given.codigoasignatura);
    return ask.school.academic.divisions
      .filter(({ subject, period }) => subject === id && String(period) === given.periodo)
      .map((one) => ({
        EvaparConsecutivo: one.id,
        Nombre: one.name,
        Porcentaje: one.percentage,
      }));
  },
  '/api/DocenteCalificacionesDetalladasxEvpar/Get&evparconsecutivo': (ask, given) => {
    const division = found(ask.school.academic.divisions, given.evparconsecutivo);
    // Called for its check alone: the division is found by its own number, so its subject must
    // still prove to be one that the user teaches.
    subjectOf(ask, division.subject);
    // `grades` is a Map from student id to that student's named grades, hence the spread into
    // pairs before mapping.
    return [...division.grades].map(([student, grades]) => ({
      CodigoMat: enrolmentOf(student),
      NombreEstudiant: listed(ask.school, student),
      EscalaCalPar: meanOf(grades),
      CalPar: Object.entries(grades).map(([NombreDet, EscalaDet]) => ({ NombreDet, EscalaDet })),
    }));
  },
  '/api/EstudianteAcudienteConsultarAsignacionAcademica/Get?codigoMat': (ask, given) => {
    const student = childOf(ask, given.codigoMat);
    return ask.school.academic.subjects
      .filter(({ students }) => students.includes(student))
      .map(({ id, name, teacher }) => ({
        codigoAsignatura: id,
        nombreAsignatura: name,
        codigoProfesor: teacher,
        nombreProfesor: nameOf(ask.school, teacher),
      }));
  },
  'api/MovilPeriodos/Get?codigomatricula': (ask, given) => {
    const student = childOf(ask, given.codigomatricula);
    const own = ask.school.academic.divisions.filter(({ grades }) => grades.has(student));
    // Several divisions share a period; the Set keeps one of each, in the order in which they
    // first appear.
    return [...new Set(own.map(({ period }) => period))];
  },
  '/api/MovilCalificacionesParciales/Get?codigomatricula&codigoasignatura&periodo': (
    ask,
    given,
  ) => {
    // A student without grades in a division still gets its name, with an empty list of details,
    // thanks to the `{}` below.
    const student = childOf(ask, given.codigomatricula);
    return ask.school.academic.divisions
      .filter(({ subject }) => subject === given.codigoasignatura)
      .filter(({ period }) => String(period) === given.periodo)
      .map(({ name, grades }) => ({
        Nombre: name,
        CalificacionesDetalladas: Object.entries(grades.get(student) ?? {}).map(
          ([Nombre, Escala]) => ({ Nombre, Escala }),
        ),
      }));
  },
  '/api/EstudianteAcudienteDisponibilidadCitas/Get?codigoprofesor': (ask, given) =>
    ask.school.academic.slots
      .filter(({ teacher }) => String(teacher) === given.codigoprofesor)
      .map(({ id, day, hour }) => ({
        fecha: `${day}T00:00:00`,
        horaInicio: hour,
        CodigoHorario: id,
      })),
  'api/Cita/Get': (ask) =>
    ask.school.academic.meetings
      .filter(({ teacher, parent }) => [teacher, parent].includes(ask.user.profile.id))
      .map((one) => sentMeeting(ask, one)),
  'api/ListaRecibos/Get?codigomatricula': (ask, given) => {
    const child = childOf(ask, given.codigomatricula);
    return ask.school.academic.invoices
      .filter(({ student }) => student === child)
      .map((one) => ({ Codigo: one.id, Estado: one.paid ? 'P' : 'L', Valor: totalOf(one) }));
  },
  'api/ReciboPagoDetalle/Get?CodigoRecibo': (ask, given) => {
    const invoice = invoiceOf(ask, given.CodigoRecibo);
    return {
      Codigo: invoice.id,
      FechaSinRecargo: `${invoice.due}T00:00:00`,
      FechaConRecargo: `${invoice.last}T00:00:00`,
      CuentasxCobrar: invoice.items,
      Valor: totalOf(invoice),
    };
  },
  'api/PagarRecibo/Get?datos.codigoRecibo&datos.codigoTerceroPago': (ask, given) => {
    // The payer in the address has to be the signed-in user. The invoice itself is checked
    // afterwards, in `paymentPage`.
    if (given['datos.codigoTerceroPago'] !== String(ask.user.profile.id))
      throw new Refusal(400, 'Somebody else pays');
    return paymentPage(ask, given['datos.codigoRecibo']);
  },
  'api/PagarRecibo/GetAvisor?codigoRecibo': (ask, given) => paymentPage(ask, given.codigoRecibo),
};

/**
 * Looks the subject up among those of the whole school and not with `subjectOf`, because parents
 * read their meetings here too. `hour` holds hours and minutes: '14:30' becomes 'T14:30:00' after
 * the day.
 */
const sentMeeting = ({ school }: Ask, one: Meeting) => ({
  CodigoCita: one.id,
  NombreAS: found(school.academic.subjects, one.subject).name,
  NombreSolicitante: nameOf(school, one.parent),
  Fecha: `${one.day}T${one.hour}:00`,
  HoraInicio: one.hour,
  Tema: one.topic,
  Estado: one.state,
});
