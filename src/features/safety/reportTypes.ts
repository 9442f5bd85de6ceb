/*
 * Holds the table of report kinds and picks from it those that a school takes. Each kind carries
 * its own test on the school's id; typesAt turns the id into a number before running the tests, so
 * an id given as text works too. The result keeps the order of the table, which is also the order
 * of the rows in the form.
 */
import type { Id } from '@/core/server/http';

export interface ReportType {
  /**
   * Goes to the server as report_type and serves as the key of the row, so no two kinds may share
   * it.
   */
  code: number;
  label: string;
  /** What it means, for whoever is not sure. */
  heading: string;
  meaning: string;
  /** Whether a school uses it, by its id. */
  isOffered: (school: number) => boolean;
}

/**
 * Builds a test that passes for the listed ids alone. The comparison is strict: the text "146"
 * passes only because typesAt has made it the number 146.
 */
const only =
  (...schools: number[]) =>
  (school: number) =>
    schools.includes(school);

/**
 * School 35, for example, passes the tests of codes 2 to 6 but not that of code 1, which lists 186
 * alone.
 */
const reportTypes: ReportType[] = [
  {
    code: 1,
    label: 'Incidente',
    heading: 'Incidente:',
    meaning:
      'Acontecimiento no deseado o provocado que tuvo el potencial de generar lesiones o daños.',
    isOffered: only(186),
  },
  {
    code: 2,
    label: 'Condición Insegura',
    heading: 'Condición Insegura:',
    meaning:
      'Es todo elemento de los equipos, la materia prima, las herramientas, las máquinas, las instalaciones o el medio ambiente que se convierte en un peligro para las personas, los bienes, la operación y el medio ambiente y que bajo determinadas condiciones puede generar un incidente.',
    // An exclusion, unlike the other tests, so this kind is also offered to a school that no list
    // names and when there is no school: NaN differs from 146.
    isOffered: (school) => school !== 146,
  },
  {
    code: 3,
    label: 'Incidentes Ambientales',
    heading: 'Incidente ambiental:',
    meaning:
      'Es un evento que bajo condiciones previstas no controladas podrían conllevar potencialmente a la afectación del medio ambiente: agua, aire, suelo.',
    isOffered: only(186, 35),
  },
  {
    code: 4,
    label: 'Accidentes de trabajo',
    heading: 'Accidente de trabajo:',
    meaning:
      'Es todo suceso repentino que sobrevenga por causa o con ocasión del trabajo y que produzca en el trabajador una lesión orgánica, una perturbación funcional, una invalidez o la muerte.',
    isOffered: only(186, 35, 178, 146),
  },
  {
    code: 5,
    label: 'Incidente de trabajo',
    heading: 'Incidente de trabajo:',
    meaning:
      'Son los eventos anormales que se presentan en una actividad laboral y que conllevan un riesgo potencial de lesiones o daños materiales.',
    isOffered: only(186, 35),
  },
  {
    code: 6,
    label: 'Actos Inseguros',
    heading: 'Acto Inseguro:',
    meaning:
      'Son las fallas, olvidos, errores u omisiones que cometen las personas al realizar un trabajo, que aumentan la probabilidad de ocurrencia de un accidente.',
    isOffered: only(146, 35),
  },
];

/** The kinds of reports that a school takes. */
export const typesAt = (school?: Id) =>
  reportTypes.filter(({ isOffered }) => isOffered(Number(school)));
