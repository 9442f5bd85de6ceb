import { dayjs } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';

import { platformDate } from './platformDate';
import type { ZundaAbsenceStudent, ZundaAbsenceSubmission, ZundaRollCallRecord } from './types';

/** How the platform writes the days of absences. */
export const PLATFORM_DAY = 'YYYY/MM/DD';

/** The kinds of absence by the platform's codes. */
export const ATTENDED = 0;
export const ABSENT = 4;

/** Those that the teacher chooses by name. */
export const ABSENCES = [
  { type: 2, label: 'Inasistencia Justificada' },
  { type: 3, label: 'Llegada tarde' },
  { type: ABSENT, label: 'Inasistencia' },
];

/** A student's first absence of the loaded days begins the line; without one he is there. */
export const rollCallOf = (students: ZundaAbsenceStudent[], date: string): ZundaRollCallRecord[] =>
  students.map(({ NombreEstudiante = '', CodigoMatricula, Inasistencia }) => {
    const [first] = Inasistencia;
    return {
      NombreEstudiante,
      CodigoMatricula,
      CodigoAsignatura: '',
      TipoInasistencia: first?.Tipo ?? ATTENDED,
      FechaInasistencia: date,
      Cantidad: first?.Cantidad ?? 0,
      Observaciones: first?.Observacion ?? '',
      Asistio: !first,
      Inasistencia,
    };
  });

/** The roll call once the platform can have noted an absence, which is the first one of its line then. */
export const withNoted = (
  rows: ZundaRollCallRecord[],
  noted: ZundaAbsenceSubmission,
): ZundaRollCallRecord[] =>
  rows.map((row) => {
    const { CodigoMatricula, FechaInasistencia: day } = row;
    if (!sameId(CodigoMatricula, noted.CodigoMatricula) || day !== noted.FechaInasistencia)
      return row;
    const others = row.Inasistencia.filter(
      ({ Fecha }) => platformDate(Fecha, PLATFORM_DAY) !== day,
    );
    const absence = {
      Tipo: noted.TipoInasistencia,
      Observacion: noted.Observaciones,
      Cantidad: noted.Cantidad,
      Fecha: dayjs(day).format('YYYY-MM-DD'),
    };
    return { ...row, Inasistencia: [absence, ...others] };
  });

/** Those whom the teacher has ticked as present, though the platform can keep an absence. */
export const keptAbsences = (rows: ZundaRollCallRecord[]) =>
  rows.filter(({ Asistio, Inasistencia }) => Asistio && Inasistencia.length > 0);

/**
 * What the platform is told. An absence of a later day that only shows because the roll call begins
 * earlier is none of the first day, unless the teacher has changed the line.
 */
export const absencesIn = (
  rows: ZundaRollCallRecord[],
  CodigoAsignatura: Id,
): ZundaAbsenceSubmission[] =>
  rows
    .filter((row) => !row.Asistio && !isOfAnotherDay(row))
    .map((row) => ({
      CodigoMatricula: row.CodigoMatricula,
      CodigoAsignatura,
      TipoInasistencia: row.TipoInasistencia,
      FechaInasistencia: row.FechaInasistencia,
      Cantidad: row.Cantidad,
      Observaciones: row.Observaciones,
    }));

function isOfAnotherDay(row: ZundaRollCallRecord) {
  const [first] = row.Inasistencia;
  return (
    first !== undefined &&
    first.Tipo === row.TipoInasistencia &&
    first.Cantidad === row.Cantidad &&
    (first.Observacion ?? '') === row.Observaciones &&
    platformDate(first.Fecha, PLATFORM_DAY) !== row.FechaInasistencia
  );
}
