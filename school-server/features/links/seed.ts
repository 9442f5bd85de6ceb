/**
 * Builds the sample links of two headquarters. The rows in `items` hold what differs from link to
 * link, and `seed` goes through them once for headquarter 1 and once for 2, turning each tuple
 * into a `Link`. Both copies carry the same texts but have ids of their own, and none is limited
 * to an audience.
 */
export interface Link {
  id: number;
  headquarter: number;
  name: string;
  link: string;
  description: string;
  open_link_app: boolean;
  /** The ids of those it is meant for; everybody when null. */
  audience: number[] | null;
}

/** Name, address, description and whether it opens outside the app. */
const items: [string, string, string, boolean?][] = [
  ['Biblioteca digital', 'https://biblioteca.example/catalogo', 'Libros para leer en casa.'],
  ['Plataforma de matemáticas', 'https://numeros.example', 'Ejercicios por grado.', true],
  ['Manual de convivencia', 'https://colegio.example/manual', 'El que rige este año.'],
  ['Calendario académico', 'https://colegio.example/calendario', ''],
  [
    'Guía de orientación vocacional para estudiantes de los últimos grados y sus familias',
    'https://orientacion.example/guia',
    'Carreras, becas y fechas de inscripción.',
  ],
  ['Museo de ciencias', 'https://museo.example/visitas', 'Visitas guiadas en línea.'],
  ['Diccionario de la lengua', 'https://diccionario.example', '', true],
  ['Uniformes', 'https://uniformes.example/tallas', 'Tallas y puntos de venta.'],
  ['Menú del comedor', 'https://colegio.example/comedor', ''],
  ['Cuentos en voz alta', 'https://cuentos.example', 'Para los más pequeños.'],
  ['Seguridad en internet', 'https://segura.example/familias', 'Consejos para las familias.'],
  ['Exalumnos', 'https://colegio.example/exalumnos', ''],
];

/**
 * The id joins headquarter and row: the first row becomes 7100 at headquarter 1 and 7200 at
 * headquarter 2. More than 100 rows would make the two ranges overlap. A row without a fourth
 * value gets `open_link_app` false.
 */
export const seed = () => ({
  links: [1, 2].flatMap((headquarter) =>
    items.map(([name, link, description, open_link_app = false], index): Link => ({
      id: 7000 + headquarter * 100 + index,
      headquarter,
      name,
      link,
      description,
      open_link_app,
      audience: null,
    })),
  ),
});
