/*
 * Walks through appointments, grades and invoices of the academic platform, as a mother and
 * finally as a teacher, against a school server that the tests steer. Just before a press,
 * `answerNext` sets the reply that its request will meet, and `holdNext` keeps a reply back until
 * the function it returned is called. The tests then look at the screen, and for bookings and
 * closed appointments also at the bodies in `school.requests`. Steps build on each other, so
 * moving one changes which request meets a prepared reply.
 */
import type { Page } from '@playwright/test';

import type { SchoolServer } from '../school-server/records.ts';

import {
  button,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  sendAnyway,
  signIn,
  test,
} from './app.ts';
import { settled } from './device.ts';

/**
 * Bookings and closings go to this one address and name their real target in `url_api`. A prepared
 * reply is therefore matched by method and turn, not by what the request is for.
 */
const PLATFORM = '/es/api/v1/zunda/consume_api_zunda/';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * The `!` makes an unknown username fail right here. The id is needed to build the expected
 * enrolment code, `INS-` followed by the id.
 */
const idOf = ({ school }: SchoolServer, username: string) =>
  school.accounts.find(({ profile }) => profile.username === username)!.profile.id;

/** A card of a list, by a text that only it has. */
const card = (page: Page, text: string | RegExp) =>
  page.getByRole('button').filter({ hasText: text });

/**
 * Without a username the mother signs in. The wait for 'Mis Hijos' keeps later steps from running
 * ahead of the platform, and suits parents only: a teacher has no such button.
 */
async function openPlatform(page: Page, username?: string) {
  await signIn(page, username);
  await openLastModule(page, /^Calificaciones/);
  await expect(button(page, 'Mis Hijos')).toBeVisible();
}

/**
 * `field` is the label as it reads now, value included: after choosing 4 in 'Periodo: 3', the next
 * call has to say 'Periodo: 4'.
 */
async function choose(page: Page, field: string | RegExp, choice: string) {
  await button(page, field).click();
  await page.getByRole('radio', { name: choice }).click();
}

test('a mother reads the grades of the child and subject that the screen names', async ({
  page,
  school,
}) => {
  await openPlatform(page);
  // Going back on the platform's first screen must not leave it: the next step still finds 'Mis
  // Hijos'.
  await hardwareBack(page);
  await button(page, 'Mis Hijos').click();
  await card(page, 'Mateo Ruiz').click();
  await expect(card(page, 'Lenguaje')).toBeVisible();
  await button(page, 'Volver').click();

  // Nothing of the other child shows while the answer is on its way.
  const show = school.holdNext('GET', PLATFORM);
  await card(page, 'Sofía Ruiz').click();
  await expect(page.getByLabel('Cargando')).toBeVisible();
  await expect(card(page, 'Lenguaje')).toBeHidden();
  show();
  await card(page, 'Matemáticas').click();

  await expect(button(page, 'Periodo: 3')).toBeVisible();
  await expect(page.getByText('Evaluación escrita')).toBeVisible();
  await expect(page.getByText('-1.00')).toBeHidden();
  // This entry tells the periods apart: it is absent in period 3 and appears once period 1 is
  // chosen.
  await expect(page.getByText('Exposición')).toBeHidden();

  // The answer about the former period comes last.
  const release = school.holdNext('GET', PLATFORM);
  // Listening begins before the choice, so that the answer cannot slip by. The ending `periodo=4`
  // tells it from the answer about period 1.
  const late = page.waitForResponse((answer) => answer.url().endsWith('periodo=4'));
  await choose(page, 'Periodo: 3', '4');
  // The held request must have reached the server before period 1 is chosen; otherwise the request
  // for period 1 could take the hold instead.
  await expect.poll(() => school.requests.some(({ query }) => query.periodo === '4')).toBe(true);
  await choose(page, 'Periodo: 4', '1');
  await expect(page.getByText('Exposición')).toBeVisible();
  release();
  // Only when the late answer has arrived in full does the next check mean something: period 4
  // must not replace period 1 on the screen.
  await (await late).finished();
  await expect(page.getByText('Exposición')).toBeVisible();
});

test('a mother books an appointment with a teacher', async ({ page, school }) => {
  await openPlatform(page);
  await button(page, 'Citas').click();
  await expect(page.getByText('CANCELADA')).toBeVisible();
  await button(page, 'Reservar Cita Nueva').click();
  await card(page, 'Sofía Ruiz').click();

  // Only the first teacher counts, whose hours are still being asked for.
  await expect(card(page, 'Matemáticas')).toBeVisible();
  // Set once the subjects are on the screen, since the hold takes the next GET, which must be the
  // one for the teacher's hours.
  const release = school.holdNext('GET', PLATFORM);
  await card(page, 'Matemáticas').click();
  await card(page, 'Laboratorio').click();
  release();
  await expect(heading(page, 'Calendario')).toBeVisible();
  await expect(page.getByText('Matemáticas').last()).toBeVisible();
  const free = page.getByRole('radio', { name: /con contenido/ });
  // Late in a month there may be no day with free hours left, so the test then moves to the next
  // one.
  if ((await free.count()) === 0) await button(page, 'Mes siguiente').click();
  await free.first().click();
  await button(page, 'Reservar 07:30').click();

  await button(page, 'Reservar Cita').click();
  await closeAlert(page, 'Motivo de la cita es requerido');
  await page.getByLabel('Motivo de la cita*').fill('Refuerzo de álgebra');
  // The platform refuses with status 200 and a `Message`, so the status alone does not tell the
  // app whether the booking was made.
  const refusal = { status: 200, body: { result: { Message: 'Intenta más tarde.' } } };
  school.answerNext('POST', PLATFORM, refusal);
  await button(page, 'Reservar Cita').click();
  await closeAlert(page, 'Intenta más tarde.');
  // Kept from before the booking, so that the hour can be offered again later.
  const { slots } = school.school.academic;
  // The hour is hers, though nobody has told her so.
  school.answerNext('POST', PLATFORM, { lost: true });
  await button(page, 'Reservar Cita').click();
  await closeAlert(page, 'No ha llegado la respuesta del colegio');
  // After a lost answer the app asks before sending again. Cancelling has to bring back the form
  // with its text, even after a double press.
  await button(page, 'Reservar Cita').dblclick();
  await sendAnyway(page, 'Cancel');
  await expect(page.getByLabel('Motivo de la cita*')).toHaveValue('Refuerzo de álgebra');
  // Once the hour is free again, it is booked without a question.
  school.school.academic.meetings.shift();
  // Both halves are undone: `shift` dropped the meeting that the lost request had stored, and this
  // gives its hour back.
  school.school.academic.slots = slots;
  await button(page, 'Reservar Cita').click();
  await expect(page.getByText('¡Cita confirmada con éxito!')).toBeVisible();
  await button(page, 'Cerrar').click();

  await expect(card(page, 'PENDIENTE')).toHaveCount(2);
  const sent = school.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
  const booked = school.school.academic.meetings[0]!;
  // The last two posts are the one whose answer was lost and the one that succeeded. They must be
  // equal, because the second sends the same form again; the refused post comes earlier and is cut
  // off by `slice(-2)`.
  expect(sent.slice(-2)).toEqual(
    Array(2).fill({
      codigoHorario: 9512,
      codigoProfesor: booked.teacher,
      codigoInscripcionEstudiante: `INS-${idOf(school, 'estudiante')}`,
      codigoTerceroSolicitante: booked.parent,
      codigoAsignatura: 'MA07',
      fechaHoraCita: booked.day,
      descripcionTema: 'Refuerzo de álgebra',
      url_api: 'api/IngresarCita/Post',
    }),
  );
  await card(page, 'PENDIENTE').first().click();
  await expect(page.getByText('Refuerzo de álgebra')).toBeVisible();
  // A parent can read an appointment, but closing it is left to the teacher.
  await expect(button(page, 'Finalizar Cita')).toBeHidden();
  await button(page, 'Volver').click();
  await button(page, 'Volver').click();
  await expect(button(page, 'Facturas de pago')).toBeVisible();
});

test('a mother pays the invoice of the child that she has chosen', async ({ page, school }) => {
  await openPlatform(page);
  await button(page, 'Facturas de pago').click();
  await choose(page, 'Seleccione un estudiante', 'Sofía Ruiz');
  await expect(card(page, 'PAGADO')).toBeVisible();

  // A refresh that fails leaves the list; another child never shows it.
  const refuse = school.holdNext('GET', PLATFORM, { status: 500, body: {} });
  await button(page, 'Actualizar').click();
  await expect(page.getByLabel('Cargando').first()).toBeVisible();
  refuse();
  await expect(page.getByLabel('Cargando')).toHaveCount(0);
  await expect(card(page, 'PAGADO')).toBeVisible();
  // This time the failure meets a child whose invoices were not loaded before, so a retry button
  // must show and not the list of Sofía.
  school.answerNext('GET', PLATFORM, { status: 500, body: {} });
  await choose(page, /Sofía Ruiz/, 'Mateo Ruiz');
  await button(page, 'Reintentar').click();
  await expect(button(page, 'Reintentar')).toBeHidden();
  await choose(page, /Mateo Ruiz/, 'Sofía Ruiz');

  await card(page, 'LIQUIDADO').click();
  await expect(page.getByText('Sofía Ruiz Gómez').last()).toBeVisible();
  await expect(page.getByText('Ruta escolar')).toBeVisible();
  const refusal = { status: 200, body: { result: { Message: 'El banco no responde.' } } };
  school.answerNext('GET', PLATFORM, refusal);
  await button(page, 'IR A PAGAR').click();
  await closeAlert(page, 'El banco no responde.');
  await button(page, 'IR A PAGAR').click();
  const bank = page.frameLocator('iframe');
  await expect(bank.getByRole('button')).toBeVisible();
  // Leaving the bank's page makes the app ask the platform again. The wait is set up together with
  // the press, or a quick answer could be missed.
  await Promise.all([page.waitForResponse(new RegExp(PLATFORM)), button(page, 'Volver').click()]);
  await settled(page);
  // The platform does not say whether this was paid.
  await button(page, 'IR A PAGAR').click();
  await expect(page.getByRole('alertdialog')).toContainText('Ya abriste la página de pago');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await bank.getByRole('button', { name: 'Pagar $990000' }).click();
  await expect(bank.getByText('Recibimos tu pago.')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(button(page, 'IR A PAGAR')).toBeVisible();
  await button(page, 'Volver').click();
  // There was one paid invoice at the start; with the one just paid there are two.
  await expect(card(page, 'PAGADO')).toHaveCount(2);
});

test('a teacher closes an appointment, and keeps the observation that was not saved', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await openLastModule(page, /^Calificaciones/);
  await button(page, 'Citas').click();
  await expect(button(page, 'Reservar Cita Nueva')).toBeHidden();
  await card(page, 'PENDIENTE').click();
  await button(page, 'Finalizar Cita').click();
  await closeAlert(page, 'Observación es requerido');
  await page.getByLabel('Observaciones').fill('Hará el taller de nuevo.');
  school.answerNext('PUT', PLATFORM, { status: 500, body: {} });
  await button(page, 'Finalizar Cita').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(page.getByLabel('Observaciones')).toHaveValue('Hará el taller de nuevo.');
  await button(page, 'Finalizar Cita').click();
  await expect(card(page, 'FINALIZADA')).toHaveCount(2);
  // `findLast` picks the PUT that was accepted, as the one answered with status 500 came before
  // it.
  expect(school.requests.findLast(({ method }) => method === 'PUT')!.body).toEqual({
    codigoCita: 9601,
    observacion: 'Hará el taller de nuevo.',
    estadoCita: 'F',
    url_api: 'api/Cita/Put',
  });
});
