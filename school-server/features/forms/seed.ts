/**
 * Holds the forms as pairs of title and questions and turns them into records with ids.
 */
export interface Form {
  id: number;
  title: string;
  questions: string[];
}

const usual = ['¿Quién responde?', '¿Qué nos quieres contar?'];

const items: [string, string[]?][] = [
  ['Actualización de datos', ['Teléfono de contacto', 'Dirección']],
  ['Alergias y medicamentos', ['¿Qué alergias tiene?', '¿Qué medicamentos toma?']],
  ['Inscripción a extracurriculares'],
  [
    'Autorización para el uso de fotografías y videos en la página web y en las redes del colegio durante el año escolar',
    ['Nombre de quien autoriza'],
  ],
  ['Ruta escolar del próximo año'],
  ['Voluntariado del bazar'],
  ['Talla del uniforme', ['Talla']],
  ['Encuesta de egresados'],
  ['Préstamo de instrumentos'],
  ['Escuela de padres'],
  ['Menú especial'],
  ['Préstamo de casilleros'],
];

/**
 * Ids follow the position, so the third form is 8102, and moving a row changes them. A row without
 * questions gets the usual two.
 */
export const forms = () =>
  items.map(([title, questions = usual], index): Form => ({ id: 8100 + index, title, questions }));
