/*
 * Defines the shapes of circulars and their folders and builds the ones a school starts with.
 * Short tables give a title and what differs, `common` supplies the shared fields, and the
 * builders number the rows by position. The links between circulars and folders rest on those
 * positions, so inserting or moving a row shifts the ids after it. `seed` needs the accounts
 * first, because authors and readers are stored as profile ids.
 */
import { type Account, idOf } from '../../people/people.ts';
import { hoursAgo } from '../../tools/days.ts';
import { bodyOf, type Publication } from '../../tools/publications.ts';

export interface Mailshot extends Publication {
  date: string;
  document: string;
  download_pdf: boolean;
  /** Its receivers are asked to confirm that they have read it. */
  mark_as_read: boolean;
  /** Who confirmed it before the school opened. */
  readers: number[];
  /**
   * The id of the folder that holds the circular, or null when it lies outside folders and shows
   * in the plain list.
   */
  folder_note: number | null;
  /** The audience as the form sent it, which the app sends back. */
  sent: Record<string, string>;
}

export interface MailshotFolder extends Publication {
  /**
   * The id of the enclosing folder, or null at the top level.
   */
  parent: number | null;
}

/**
 * `author` is a username that becomes `created_by`; the builder takes it out so that it does not
 * end up in the circular itself.
 */
type Details = Partial<Mailshot> & { author?: string };

const document = '/media/documents/circular.pdf';
const permission = `<p>Para la salida al jardín botánico necesitamos la autorización de cada familia.</p>
<ul><li>Salida: 7:30 a. m.</li><li>Regreso: 2:00 p. m.</li><li>Uniforme de educación física</li></ul>
<p>El <a href="https://jardin.example/visitas">jardín</a> cuenta en su página lo que veremos.</p><p><img src="/media/scenes/jardin.svg" alt="El jardín botánico"></p>`;

/** Title and what else the circular has, the newest first. */
const loose: [string, Details?][] = [
  ['Cambio de horario por jornada pedagógica', { seen: false, author: 'profesor' }],
  [
    'Autorización para la salida al jardín botánico',
    { body: permission, document, download_pdf: true, mark_as_read: true },
  ],
  ['Mapa de las entradas del colegio', { document: '/media/scenes/entradas.svg' }],
  [
    'Lista de útiles, textos y uniformes para todos los grados de primaria y bachillerato del próximo año escolar',
  ],
  ['Costos educativos', { document }],
  ['Protocolo para días de lluvia'],
  ['Pautas para el uso del celular', { mark_as_read: true }],
  ['Renovación de matrículas', { document, mark_as_read: true }],
  ['Servicio de enfermería'],
  ['Horario de atención de la secretaría'],
  ['Seguro estudiantil', { document }],
  ['Recolección de objetos perdidos'],
  ['Normas para el parqueadero'],
  ['Calendario del año escolar', { document, headquarters: [1, 2, 3] }],
];

/**
 * The id of the first name in `folderNames`. Circulars and subfolders refer to it, so that name
 * has to stay first.
 */
const FIRST_FOLDER = 5201;

/** Some hold enough for a second page. */
const folderNames = [
  'Salidas pedagógicas',
  'Rectoría',
  'Preescolar',
  'Primaria',
  'Bachillerato',
  'Transporte',
  'Restaurante escolar',
  'Deportes',
  'Biblioteca',
  'Consejo de padres',
  'Admisiones',
  'Egresados',
];
const months = ['Febrero', 'Marzo', 'Abril', 'Mayo', 'Junio', 'Julio', 'Agosto', 'Septiembre'];
const subfolderNames = [...months, 'Octubre', 'Noviembre', 'Permisos', 'Fotos'];

/**
 * All twelve lie in the first folder. The remainder is 0 at indexes 0, 3, 6 and 9, so numbers 1,
 * 4, 7 and 10 carry the document.
 */
const filed: [string, Details][] = Array.from({ length: 12 }, (_, index) => [
  `Salida pedagógica ${index + 1}`,
  { folder_note: FIRST_FOLDER, document: index % 3 ? '' : document },
]);
/**
 * Skipping the twelve top-level names gives 5201 + 12 = 5213, the first subfolder, "Febrero", so
 * this circular lies two levels down.
 */
const deeper: [string, Details][] = [
  ['Salida al planetario', { folder_note: FIRST_FOLDER + folderNames.length }],
];

/**
 * The age grows with the position: index 0 is 3 hours old, index 1 is 43. That makes the order of
 * a table its order from newest to oldest.
 */
const common = (everybody: Account[], author: string | undefined, index: number) => ({
  description: '',
  instance: 1,
  headquarters: [1],
  created_by: idOf(everybody, author),
  created_date: hoursAgo(3 + index * 40),
  publication_date: '',
  audience: null,
  seen: true,
});

const mailshots = (everybody: Account[]) => {
  // Takes the accounts at positions 12 to 23, so the result depends on the order of `everybody`.
  // They become readers only where a confirmation is asked for.
  const families = everybody.slice(12, 24).map(({ profile }) => profile.id);
  return [...loose, ...filed, ...deeper].map(
    ([title, { author, ...details } = {}], index): Mailshot => ({
      ...common(everybody, author, index),
      id: 5001 + index,
      title,
      body: bodyOf(`${title}: por favor lee esta información con tu familia.`, index),
      date: hoursAgo(3 + index * 40),
      document: '',
      download_pdf: false,
      mark_as_read: false,
      readers: details.mark_as_read ? families : [],
      folder_note: null,
      sent: {},
      ...details,
    }),
  );
};

/**
 * Ids run on across both lists: indexes 0 to 11 give 5201 to 5212 at the top level, and from index
 * 12 on the folders lie inside 5201.
 */
const mailshotFolders = (everybody: Account[]) =>
  [...folderNames, ...subfolderNames].map((title, index): MailshotFolder => ({
    ...common(everybody, undefined, index),
    id: FIRST_FOLDER + index,
    title,
    body: '',
    parent: index < folderNames.length ? null : FIRST_FOLDER,
  }));

export const seed = (everybody: Account[]) => ({
  mailshots: mailshots(everybody),
  mailshotFolders: mailshotFolders(everybody),
});
