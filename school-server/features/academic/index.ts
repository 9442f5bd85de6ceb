/*
 * Plays the academic platform behind the school's server: sign-in, reading, writing and a small
 * payment page. Reads and writes come through one address and name the platform's path in a
 * parameter; reads are matched here against a table, writes are handed on. The payment pages work
 * on the same invoices that the seed creates, so a payment shows in whatever reads them later.
 */
import type { Account } from '../../people/people.ts';
import {
  anyone,
  type Answers,
  type Ask,
  Denial,
  found,
  headquarter,
  json,
  Refusal,
  urlencoded,
} from '../../tools/table.ts';
import { escaped } from '../../tools/text.ts';
import { webPage } from '../../tools/webPage.ts';

import { enrolmentOf, inChargeOf, nameOf, reads, totalOf } from './platform.ts';
import { academicPlatform } from './seed.ts';
import { write } from './writes.ts';

export const seed = (everybody: Account[]) => ({ academic: academicPlatform(everybody) });

const base = '/es/api/v1/zunda/consume_api_zunda/';

/** The parameters that stand behind the platform's path reach the school's server as its own. */
const ownNames = new Set(Object.keys(reads).flatMap((line) => line.split('&').slice(1)));
/**
 * One route serves all the readable paths, so the extra parameters are optional here. Whether a
 * combination exists is decided when the request is read.
 */
const query = ['url_api', ...[...ownNames].map((name) => `${name}?`)].join('&');

/**
 * Rebuilds the key of the table from the names alone, without values: a path with "?a=1" inside
 * the parameter and "b=2" behind it becomes the path followed by "?a&b". The order of the names
 * therefore matters. Where both places give the same name, the outer value wins.
 */
function read(ask: Ask) {
  const { url_api = '', ...behind } = ask.query;
  const [path, inner] = url_api.split('?');
  const within = Object.fromEntries(new URLSearchParams(inner));
  const names = Object.keys(behind).map((name) => `&${name}`);
  const line = [path, ...Object.keys(within).map((name) => `?${name}`), ...names].join('');
  const answer = reads[line];
  if (!answer) throw new Refusal(404, `The platform has no ${line}`);
  return { result: answer(ask, { ...within, ...behind }) };
}

function signIn({ school, json: sent }: Ask<undefined>) {
  const user = school.accounts.find(
    ({ profile }) =>
      profile.username_zunda &&
      profile.username_zunda === sent.Usuario &&
      profile.password_user_zunda === sent.Clave,
  );
  if (!user) throw new Denial(500, 'Usuario o clave no válidos');
  const { id, childrens } = user.profile;
  const isTeacher = school.academic.subjects.some(({ teacher }) => teacher === id);
  // A teacher without children has nobody in charge, but one who is also a parent gets the same
  // list as other parents.
  const students = isTeacher && !childrens.length ? [] : inChargeOf(user);
  return {
    NombreCompletoUsuario: nameOf(school, id),
    NombreColegio: 'Colegio Dorvalequillón',
    CodigoUsuario: id,
    ConfiguracionesNumericas: { CantidadDecimal: 1 },
    pasarelaPago: 'PAYU',
    EstudiantesACargo: students.map((student) => ({
      CodigoMatricula: enrolmentOf(student),
      CodigoInscripcion: `INS-${student}`,
      Nombre: nameOf(school, student),
    })),
  };
}

export const answers: Answers = {
  'POST /academic/api/Security/Autenticar': anyone(json('Usuario', 'Clave'), signIn),
  [`GET ${base}?${query}`]: headquarter(read),
  [`POST ${base}?url_api?`]: headquarter(json(), write('POST')),
  [`PUT ${base}?url_api`]: headquarter(json(), write('PUT')),
  'GET /academic/payment/:id/': anyone(({ school, params }) => {
    // The item names go through escaping because they are put into the page's markup; the button
    // shows the total of the invoice.
    const invoice = found(school.academic.invoices, params.id);
    const items = invoice.items.map(
      ({ Nombre, Valor }) => `<li>${escaped(Nombre)}: $${Valor}</li>`,
    );
    return webPage(
      'Pagos',
      `<h1>Recibo ${invoice.id}</h1><ul>${items.join('')}</ul><form method="post"><button>Pagar $${totalOf(invoice)}</button></form>`,
    );
  }),
  'POST /academic/payment/:id/': anyone(urlencoded(), ({ school, params }) => {
    // Sets a flag on the stored invoice, so paying again changes nothing more.
    found(school.academic.invoices, params.id).paid = true;
    return webPage('Pagos', '<h1>¡Gracias!</h1><p>Recibimos tu pago.</p>');
  }),
};
