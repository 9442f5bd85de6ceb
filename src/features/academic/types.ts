import type { Id } from '@/core/server/http';

/*
 * The records of the academic platform, with the members that the app reads. Their names are the
 * platform's own, also where it misspells them.
 */

export interface SignInAnswer {
  NombreCompletoUsuario?: string;
  NombreColegio?: string;
  CodigoUsuario?: Id;
  ConfiguracionesNumericas?: { CantidadDecimal?: number } | null;
  pasarelaPago?: string;
  EstudiantesACargo?: ZundaChild[];
}

/** Who has signed in to the platform, whatever the role. */
export interface ZundaTeacher {
  nombre?: string;
  colegio?: string;
  CodigoUsuario?: Id;
  /** With how many decimals grades are shown. */
  CantidadDecimal?: number;
  /** "PAYU" or "AVISOR"; anything else means that nobody can pay online. */
  paymentGateway?: string;
}

/** A student in the user's charge. */
export interface ZundaChild {
  /** The key under which the platform knows the student. */
  CodigoMatricula: Id;
  CodigoInscripcion?: Id;
  Nombre?: string;
}

/** The child that the parents' screens are about, and one of the child's subjects. */
export interface ZundaChildSelection {
  nombre?: string;
  codigo_inscripcion?: Id;
  codigo_matricula?: Id;
  codigo_asignatura?: Id;
  nombre_asignatura?: string;
}

/** A subject that the teacher gives to one group. */
export interface ZundaAssignment {
  Nombre?: string;
  CodigoAsignatura: Id;
  CodigoGrado: Id;
  CodigoGrupo: Id;
  AnoLectivo?: Id;
}

/** A subject of a child, with its teacher. */
export interface ZundaStudentAssignment {
  codigoAsignatura: Id;
  nombreAsignatura?: string;
  codigoProfesor: Id;
  nombreProfesor?: string;
}

interface ZundaAbsence {
  Tipo: number;
  Observacion?: string;
  /** In hours. */
  Cantidad: number | string;
  Fecha: string;
}

/** A student of a group with the absences of the asked days. */
export interface ZundaAbsenceStudent {
  CodigoMatricula: Id;
  NombreEstudiante?: string;
  Inasistencia: ZundaAbsence[];
}

/** A student's line in the roll call. */
export interface ZundaRollCallRecord {
  NombreEstudiante: string;
  CodigoMatricula: Id;
  CodigoAsignatura: Id;
  TipoInasistencia: number;
  /** As "YYYY/MM/DD". */
  FechaInasistencia: string;
  Cantidad: number | string;
  Observaciones: string;
  Asistio: boolean;
  Inasistencia: ZundaAbsence[];
}

export type ZundaAbsenceSubmission = Pick<
  ZundaRollCallRecord,
  | 'CodigoMatricula'
  | 'CodigoAsignatura'
  | 'TipoInasistencia'
  | 'FechaInasistencia'
  | 'Cantidad'
  | 'Observaciones'
>;

/** A part of a period's grade. */
export interface ZundaEvaluationDivision {
  EvaparConsecutivo: Id;
  Nombre?: string;
  Porcentaje?: Id;
}

export interface ZundaGradeItem {
  NombreDet: string;
  /** A text with two decimals; "-1.00" for an item without a grade. */
  EscalaDet: string;
}

export interface ZundaDivisionStudent {
  CodigoMat: Id;
  NombreEstudiant?: string;
  /** The student's grade in the division. */
  EscalaCalPar?: string;
  CalPar: ZundaGradeItem[];
}

/** A division with the grades of its students; without them when they could not be loaded. */
export interface ZundaDivisionDetail {
  id: Id;
  name?: string;
  porcentaje?: Id;
  students?: ZundaDivisionStudent[];
}

/** The student whose grades are entered. */
export interface ZundaGradeStudentRef {
  nombre: string;
  nota?: string;
  codigo_matricula: Id;
}

export interface ZundaGradeSubmission {
  idEvalucionParcial: Id;
  codigoMatricula: Id;
  notaEvaluacionParcial: number;
  detalleNotas: Record<string, string>;
  name?: string;
  notaEvaluacionParcialx?: string;
}

/** A child's grades in a division, as parents see them. */
export interface ZundaPartialGrades {
  Nombre?: string;
  CalificacionesDetalladas?: { Nombre: string; Escala: string }[] | null;
}

export interface ZundaAppointment {
  CodigoCita: Id;
  NombreAS?: string;
  NombreSolicitante?: string;
  Fecha?: string;
  HoraInicio?: string;
  Tema?: string;
  /** "P" pending, "F" finished, "C" cancelled. */
  Estado?: string;
}

/** An hour in which a teacher can be met. */
export interface ZundaAvailabilitySlot {
  CodigoHorario: Id;
  fecha: string;
  horaInicio: string;
}

export interface ZundaCitationRequest {
  codigoHorario: Id;
  codigoProfesor: Id;
  codigoInscripcionEstudiante?: Id;
  codigoTerceroSolicitante: number;
  codigoAsignatura: Id;
  fechaHoraCita: string;
  descripcionTema: string;
}

export interface ZundaInvoice {
  Codigo: Id;
  /** "L" open, "P" paid. */
  Estado?: string;
  Valor?: Id;
}

export interface ZundaInvoiceDetail {
  Codigo?: Id;
  FechaSinRecargo?: string;
  FechaConRecargo?: string;
  CuentasxCobrar?: { Nombre: string; Valor: Id }[] | null;
  Valor?: Id;
}
