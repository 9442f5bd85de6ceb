import type { ZundaAbsenceStudent, ZundaRollCallRecord } from './types';

/** The kinds of absence by the platform's codes. */
export const ATTENDED = 0;
export const ABSENT = 4;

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
