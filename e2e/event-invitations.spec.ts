/*
 * Plays the reading of QR codes at the three places that use them: admission by invitation, the
 * check of a school card and the guest list of an event. showCode stands in for the camera,
 * closeAlert reads the verdict, and the number of recorded requests tells which codes reached the
 * server. A last test opens the calendar of the school and saves one of its entries.
 */
import type { Page } from '@playwright/test';

import { day } from '../school-server/tools/days.ts';

import {
  asked,
  button,
  chooseOption,
  closeAlert,
  expect,
  openLastModule,
  showCode,
  signIn,
  test,
} from './app.ts';

/**
 * Both modules that are reached this way stand behind the same menu item, so only the name of the
 * inner one differs.
 */
async function openPaperwork(page: Page, module: string) {
  await openLastModule(page, /^Trámites/);
  await button(page, module).click();
}

test('an organiser admits people by the codes of their invitations', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPaperwork(page, 'Invitaciones');
  await chooseOption(page, 'HOY', button(page, 'TODOS'));
  await expect(page.getByText('Obra de teatro')).toBeHidden();
  await page.getByText('Noche de exalumnos').click();
  await expect(page.getByText('Evento: Noche de exalumnos')).toBeVisible();

  await button(page, 'Ir a escanear QR').click();
  await expect(page.getByText('Registra codigos QR de la invitacion')).toBeVisible();
  await showCode(page, '{"code":"qr-117"}');
  await closeAlert(page, 'Ingreso registrado: Tomás Ibarra León.');
  school.answerNext('PUT', /\/assisted\/$/, { lost: true });
  await showCode(page, '{"code":"qr-117"}');
  await closeAlert(page, 'Puede que ya se haya guardado');
  // The first showing let him in and the answer to the second was lost. The third therefore has to
  // say that he is in already, not admit him again.
  await showCode(page, '{"code":"qr-117"}');
  await closeAlert(page, 'Tomás Ibarra León ya había ingresado.');
  await showCode(page, 'un boleto de cine');
  await closeAlert(page, 'Error al hacer la peticion');
  // One request for each showing: three for qr-117 and one for the cinema ticket, which the server
  // and not the app turns down.
  expect(school.requests.filter(asked('/assisted/'))).toHaveLength(4);

  await button(page, 'Volver').click();
  // The list was loaded before anybody was admitted, so it is asked for anew.
  await button(page, 'Actualizar').click();
  await expect(page.getByText('Tomás Ibarra León')).toBeVisible();
});

test('a code tells whether somebody belongs to the school', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPaperwork(page, 'Verificar carné');
  await expect(page.getByText('Registra codigos QR Perfil')).toBeVisible();
  await showCode(page, 'un boleto de cine');
  await closeAlert(page, 'El codigo QR no es legitimo');
  await showCode(page, '{"code":"qr-999","info":{"id":999}}');
  await closeAlert(page, 'El codigo QR no es legitimo');
  // This code has the right form but belongs to nobody, so it has to be refused before any profile
  // is requested.
  expect(school.requests.filter(asked('/profile_info/999/'))).toEqual([]);

  await showCode(page, '{"code":"qr-104","info":{"id":104}}');
  await expect(page.getByRole('heading', { name: 'Sofía Ruiz Gómez' })).toBeVisible();
  // Matched exactly, so that a longer text containing one of these words does not pass for it.
  for (const line of ['Estudiante', 'Sede Norte', 'Bachillerato', 'Séptimo A'])
    await expect(page.getByText(line, { exact: true })).toBeVisible();
  await button(page, 'ESCANEAR OTRO CÓDIGO').click();
  await expect(page.getByText('Registra codigos QR Perfil')).toBeVisible();
});

test('the host of an event sees who was invited, and registers who comes', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await button(page, /^Eventos/).click();
  await page.getByText('Entrega de boletines').click();
  await page.getByText(/asistirán$/).click();
  await expect(page.getByText('profesor@colegio.example')).toBeVisible();
  await button(page, 'Cargar Más').click();
  // The button may be away while a page is loading, so its absence counts only once the loading is
  // over.
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(button(page, 'Cargar Más')).toBeHidden();
  await page.getByPlaceholder('Buscar Invitado').fill('valeria');
  // Counted anew at each use: one mark before the scan, two after it, while the search for
  // 'valeria' stays in place.
  const marks = page.getByRole('img', { name: 'Sí' });
  await expect(page.getByText('Valeria Arango Díaz', { exact: true })).toBeVisible();
  // A comment of his can stand on the page below.
  const unsought = page.getByText('Felipe Arango Ríos', { exact: true }).filter({ visible: true });
  await expect(unsought).toBeHidden();
  await expect(marks).toHaveCount(1);

  await button(page, 'Escanear QR').click();
  await expect(page.getByText('Escanea para confirmar la asistencia')).toBeVisible();
  school.answerNext('POST', /\/register_attendence\/$/, { lost: true });
  await showCode(page, 'qr-118');
  await closeAlert(page, 'Puede que ya se haya guardado');
  // The first code is the one whose answer was lost, and showing it again has to end in a plain
  // confirmation. The others are a person who is not invited and a text that is no code.
  for (const [code, message] of [
    ['qr-118', '!Asistencia confirmada exitosamente!'],
    ['qr-105', 'El usuario no se encuentra en la lista de invitados'],
    ['un boleto de cine', 'Error al leer el qr'],
  ] as const) {
    await showCode(page, code);
    await expect(page.getByRole('alert').getByText(message)).toBeVisible();
    // Closed before the next round, so that each message belongs to the code just shown.
    await button(page, 'Cerrar').click();
  }
  const registered = school.requests.filter(asked('/register_attendence/'));
  // The lost one and the three of the loop: the unreadable text is sent as well.
  expect(registered).toHaveLength(4);
  await button(page, 'Volver').click();
  await expect(marks).toHaveCount(2);
});

test('the calendar of the school opens with its entries', async ({ page, school }) => {
  await signIn(page, 'profesor');
  await openLastModule(page, /^Vida escolar/);
  school.answerNext('GET', '/es/api/v2/events/events-school/', { status: 503, body: {} });
  await button(page, 'Horario').click();
  await closeAlert(page, 'No se ha podido cargar los eventos');
  await button(page, 'Reintentar').click();
  // Compares year and month of the two days. From 2027-01-20, day(24) is 2027-02-13, so '2027-02'
  // differs from '2027-01' and the calendar moves on. A single step is enough, as 24 days are
  // shorter than any month.
  if (day(24).slice(0, 7) !== day().slice(0, 7)) await button(page, 'Mes siguiente').click();
  const entry = button(page, 'Agregar a mi calendario: Receso escolar');
  const [file] = await Promise.all([page.waitForEvent('download'), entry.click()]);
  expect(file.suggestedFilename()).toBe('Receso escolar.ics');
  await closeAlert(page, 'Evento agregado a mi calendario');
});
