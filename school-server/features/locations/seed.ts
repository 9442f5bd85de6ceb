/*
 * Builds the sample places of two headquarters from one table of rows. `seed` repeats the rows for
 * headquarter 1 and 2, and looks up the username of a row's contact among the accounts it is
 * given. The accounts must therefore exist before the places.
 */
import { type Account, idOf } from '../../people/people.ts';

interface Location {
  id: number;
  headquarter: number;
  title: string;
  description: string;
  address: string;
  phone: string;
  /**
   * Both degrees come from one optional pair, so they are set together or null together, as for
   * the Coliseo, which has none.
   */
  latitude: number | null;
  longitude: number | null;
  url_open_ios: string;
  /** Whom to ask about it. */
  contact: number | null;
}

/** Title, description, address, phone, degrees and the username of the contact. */
const items: [string, string, string, string, [number, number]?, string?][] = [
  [
    'Sede Norte',
    'Bachillerato y rectoría',
    'Carrera 12 # 98-40, Bogotá',
    '+57 601 555 0140',
    [4.6821, -74.0473],
    'rectora',
  ],
  ['Sede Sur', 'Preescolar y primaria', 'Calle 31 Sur # 20-15, Bogotá', '', [4.5872, -74.1046]],
  [
    'Coliseo',
    'Partidos, izadas de bandera y reuniones de todas las familias con la rectoría y los profesores',
    'Carrera 12 # 98-62, bloque C, entrada por el parqueadero de visitantes, Bogotá',
    '+57 601 555 0141',
    undefined,
    'profesor',
  ],
  ['Enfermería', 'De 6:30 a. m. a 3:30 p. m.', 'Sede Norte, bloque A', '+57 601 555 0142'],
  ['Biblioteca', '', 'Sede Norte, bloque B, segundo piso', ''],
  ['Tesorería', 'Pagos y paz y salvos', 'Sede Norte, bloque A', '+57 601 555 0143'],
  ['Granja escolar', 'Salidas pedagógicas', 'Vereda El Salitre, La Calera', '', [4.7204, -73.9689]],
  ['Cafetería', '', 'Sede Norte, patio central', ''],
  ['Secretaría', 'Certificados y matrículas', 'Sede Norte, bloque A', '+57 601 555 0144'],
  ['Parqueadero de rutas', 'Salida de los buses', 'Calle 99 # 12-05, Bogotá', ''],
  ['Tienda de uniformes', '', 'Calle 95 # 14-20, Bogotá', '+57 601 555 0145'],
];

/**
 * Row 0 gets the ids 7600 and 7700, row 10 gets 7610 and 7710, so up to 100 rows fit before the
 * ranges meet. `??` turns a missing pair into null yet would keep a degree of 0.
 */
export const seed = (everybody: Account[]) => ({
  locations: [1, 2].flatMap((headquarter) =>
    items.map(([title, description, address, phone, degrees, contact], index): Location => ({
      id: 7500 + headquarter * 100 + index,
      headquarter,
      title,
      description,
      address,
      phone,
      latitude: degrees?.[0] ?? null,
      longitude: degrees?.[1] ?? null,
      url_open_ios: '',
      contact: contact ? idOf(everybody, contact) : null,
    })),
  ),
});
