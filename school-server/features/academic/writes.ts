/*
 * Carries out what the app writes to the academic platform: absences, grades, booked meetings and
 * their outcome. The path in the body picks an entry from a table, the method, address and field
 * names are checked against it, and then its function changes the school's data. These functions
 * return nothing; they refuse by throwing, and otherwise the answer is the same "OK".
 */
import { type Ask, checkNames, Denial, found, nextId, Refusal } from '../../tools/table.ts';

import { dayOf, studentOf, subjectOf } from './platform.ts';
import type { Absence, Division } from './seed.ts';

function noteAbsence(ask: Ask) {
  const { school, json: sent } = ask;
  const { id, students } = subjectOf(ask, sent.CodigoAsignatura);
  const student = studentOf(sent.CodigoMatricula);
  if (!students.includes(student)) throw new Refusal(400, 'Not a student of this group');
  const absence: Absence = {
    student,
    subject: id,
    kind: Number(sent.TipoInasistencia),
    note: String(sent.Observaciones),
    hours: sent.Cantidad as string,
    day: dayOf(sent.FechaInasistencia),
  };
  // There is one absence per student, subject and day. Noting two hours where one was noted before
  // leaves two, not three.
  const same = (one: Absence) =>
    one.student === student && one.subject === id && one.day === absence.day;
  const { academic } = school;
  academic.absences = [...academic.absences.filter((one) => !same(one)), absence];
}

function enterGrades(ask: Ask) {
  const { school, json: sent } = ask;
  const division: Division = found(school.academic.divisions, sent.idEvalucionParcial);
  subjectOf(ask, division.subject);
  const student = studentOf(sent.codigoMatricula);
  // This is the stored record itself, so setting an item below changes the grade at once.
  const grades = division.grades.get(student);
  if (!grades || typeof sent.notaEvaluacionParcial !== 'number')
    throw new Refusal(400, 'No student of this division, or no grade');
  for (const [item, grade] of Object.entries(sent.detalleNotas as Record<string, string>)) {
    // Only items that the division already has can be graded. "4" and "4.5" are stored as "4.00"
    // and "4.50"; a negative text does not fit, so "-1.00" cannot be sent to take a grade back.
    if (!(item in grades) || !/^\d+(\.\d+)?$/.test(grade))
      throw new Refusal(400, `No grade: ${item} ${grade}`);
    grades[item] = Number(grade).toFixed(2);
  }
}

function book(ask: Ask) {
  const { school, user, json: sent } = ask;
  const { academic } = school;
  const subject = found(academic.subjects, sent.codigoAsignatura);
  const slot = academic.slots.find(({ id }) => id === Number(sent.codigoHorario));
  if (sent.codigoTerceroSolicitante !== user.profile.id)
    throw new Refusal(400, 'Somebody else asks');
  // A slot that is gone is an ordinary case, for instance when another parent was faster, so the
  // answer carries a message. It must be ruled out before the day and teacher are compared.
  if (!slot) throw new Denial(400, '', { result: { Message: 'Este horario ya no está libre.' } });
  if (slot.day !== sent.fechaHoraCita || slot.teacher !== Number(sent.codigoProfesor))
    throw new Refusal(400, 'The hour belongs to another day or teacher');
  // Taking the slot out of the free ones keeps it from being booked twice.
  academic.slots = academic.slots.filter((one) => one !== slot);
  // The slot is spread first, so that the meeting's own id replaces the slot's.
  academic.meetings.unshift({
    ...slot,
    id: nextId(academic.meetings),
    subject: subject.id,
    parent: user.profile.id,
    topic: String(sent.descripcionTema),
    state: 'P',
    observation: '',
  });
}

function finish({ school, user, json: sent }: Ask) {
  const meeting = found(school.academic.meetings, sent.codigoCita);
  // The teacher of the meeting alone may close it; the parent who booked it is refused.
  if (meeting.teacher !== user.profile.id) throw new Refusal(403, 'Not the teacher');
  Object.assign(meeting, { state: sent.estadoCita, observation: sent.observacion });
}

interface Write {
  method: 'POST' | 'PUT';
  /** What stands in the address; the body may write the same path in another way. */
  address?: string;
  names: string[];
  /**
   * Throws to refuse; a normal return counts as done.
   */
  work: (ask: Ask) => void;
}

/** What the platform is told, by the path in the body. */
const writes: Record<string, Write> = {
  '/api/Inasistencia/IngresarInasistencias': {
    method: 'POST',
    names: [
      'CodigoMatricula',
      'CodigoAsignatura',
      'TipoInasistencia',
      'FechaInasistencia',
      'Cantidad',
      'Observaciones',
    ],
    work: noteAbsence,
  },
  '/api/DocenteIngresarCalificacion/Post': {
    method: 'POST',
    address: '/api/DocenteIngresarCalificacion/Post',
    names: [
      'idEvalucionParcial',
      'codigoMatricula',
      'notaEvaluacionParcial',
      'detalleNotas',
      'name',
      'notaEvaluacionParcialx?',
    ],
    work: enterGrades,
  },
  'api/IngresarCita/Post': {
    method: 'POST',
    address: '/api/IngresarCita/Post',
    names: [
      'codigoHorario',
      'codigoProfesor',
      'codigoInscripcionEstudiante',
      'codigoTerceroSolicitante',
      'codigoAsignatura',
      'fechaHoraCita',
      'descripcionTema',
    ],
    work: book,
  },
  'api/Cita/Put': {
    method: 'PUT',
    address: '/api/Cita/Put',
    names: ['codigoCita', 'observacion', 'estadoCita'],
    work: finish,
  },
};

export const write = (method: Write['method']) => (ask: Ask) => {
  // The path is split off because the lists of names do not contain it.
  const { url_api, ...sent } = ask.json;
  const wanted = writes[String(url_api)];
  // The body's "api/Cita/Put" has to come with "/api/Cita/Put" in the address. An entry without an
  // address, as for absences, matches only when the query has no path either.
  if (wanted?.method !== method || wanted.address !== ask.query.url_api)
    throw new Refusal(404, `The platform has no ${method} ${ask.query.url_api} for ${url_api}`);
  checkNames('member', wanted.names, sent);
  wanted.work(ask);
  return { result: 'OK' };
};
