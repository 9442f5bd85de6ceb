/*
 * Follows complaints from the form to the thread of comments, above all when an answer fails, is
 * late or gets lost. The tests set up the fault on the school server, act, and compare the screen
 * with the school's own record, so that text is neither lost nor filed twice without consent.
 * After a lost answer the app cannot know whether the school has filed something; it says so,
 * keeps the text and asks before it sends the same again. Notifications and an announcement serve
 * as other ways into a complaint.
 */
import { samplePopups } from '../school-server/features/popups/seed.ts';

import {
  button,
  closeAlert,
  expect,
  openLastModule,
  openPush,
  pickPictures,
  sendAnyway,
  signIn,
  test,
} from './app.ts';

const BASE = '/es/api/v1/complaints/';
const OWN = `${BASE}me/`;
const LATE_BUS = /El bus llega tarde los lunes/;

test('a mother files a complaint with a photo and without her name', async ({ page, school }) => {
  school.school.settings.menu_app = null;
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte').first()).toBeVisible();
  // Without an id the notification leads to the list; with one, as further down, to that
  // complaint.
  await openPush(page, { route: 'complaint.detail' });
  await expect(page.getByText('El bus llega tarde los lunes')).toBeVisible();
  await button(page, 'Cargar más').click();
  await expect(page.getByText('Clases de natación canceladas')).toBeVisible();

  // The empty end of the header sends the form too.
  await button(page, 'Guardar queja').click();
  await closeAlert(page, 'Escribe un título para la queja');
  await page.getByRole('tab', { name: 'Crear Queja' }).click();
  await page.getByLabel('Título de la queja').fill('Puerta trabada');
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Escribe la queja');
  await page.getByLabel('Queja', { exact: true }).fill('La del laboratorio no abre.');
  await page.getByRole('checkbox', { name: 'Queja Anónima' }).click();
  await button(page, 'Adjuntar').click();
  await pickPictures(page, 'Fotos', 'puerta.png');
  // Waits until the photo is ready, so that the complaint is sent with it.
  await expect(button(page, 'Adjuntado')).toBeEnabled();

  school.answerNext('POST', OWN, { status: 500, body: {} });
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // It is filed all the same when the school's message does not come.
  school.answerNext('GET', `${BASE}message/`, { status: 500, body: {} });
  await button(page, 'GUARDAR').dblclick();
  await closeAlert(page, 'Denuncia creada exitosamente.');
  await expect(page.getByRole('tab', { name: 'Crear Queja' })).toBeHidden();

  await openPush(page, { route: 'complaint.detail' });
  await expect(page.getByText('Puerta trabada')).toBeVisible();
  await page.getByRole('tab', { name: 'Crear Queja' }).click();
  const title = page.getByLabel('Título de la queja');
  await expect(title).toHaveValue('');
  // What is being written on the next day still has its text, and that day.
  await title.fill('Luz dañada');
  const tomorrow = new Date(Date.now() + 86_400_000);
  await page.clock.setFixedTime(tomorrow);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  // The Swedish format writes a date as 2024-03-05. The zone is fixed because the machine's own
  // could give another day: 02:00 UTC on the 5th is 21:00 on the 4th in Bogotá.
  const day = tomorrow.toLocaleDateString('sv-SE', { timeZone: 'America/Bogota' });
  await expect(button(page, day)).toBeVisible();
  await expect(title).toHaveValue('Luz dañada');
  const sent = school.requests.filter(({ method, path }) => method === 'POST' && path === OWN);
  // The refused attempt and one more: the double tap sent a single request.
  expect(sent).toHaveLength(2);
  const [first] = school.school.complaints;
  expect(first).toMatchObject({ title: 'Puerta trabada', documents: [/\.(png|jpg)$/] });
});

test('the thread of a complaint keeps what could not be sent', async ({ page, school }) => {
  await signIn(page);
  await openLastModule(page, /^Quejas/);
  await button(page, 'Cargar más').click();
  await expect(button(page, 'Cargar más')).toBeHidden();

  // Opening a complaint asks for the complaint and for its comments. Both answers are held and
  // then refused together, and the two failures must give one message, so after closing it no
  // alert is left.
  const refusals = [`${OWN}901/`, `${BASE}901/comments/`].map((path) =>
    school.holdNext('GET', path, { status: 500, body: {} }),
  );
  await page.getByRole('button', { name: LATE_BUS }).click();
  // The message says what the school calls a complaint.
  await expect(page.getByRole('heading', { name: 'Quejas' })).toBeVisible();
  refusals.forEach((refuse) => refuse());
  await closeAlert(page, 'No se ha podido cargar la queja');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // Who comes back finds the first page, and can load the others again.
  await expect(button(page, 'Cargar más')).toBeVisible();

  await page.getByRole('button', { name: LATE_BUS }).click();
  await expect(page.getByText('(Respuesta Requerida)')).toBeVisible();
  const field = page.getByLabel('Añade un comentario');
  await field.fill('Hoy llegó a tiempo.');
  school.answerNext('POST', `${BASE}901/comments/`, { status: 400, body: {} });
  await button(page, 'Enviar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(field).toHaveValue('Hoy llegó a tiempo.');
  await button(page, 'Enviar').click();
  await expect(page.getByText('Usuario: Hoy llegó a tiempo.')).toBeVisible();
  await expect(field).toHaveValue('');
  const comment = school.requests.findLast(({ method }) => method === 'POST');
  expect(comment?.body).toEqual({ body: 'Hoy llegó a tiempo.', require_response: 0 });

  // The answer to it comes with its notification, and what is being written stays.
  await field.fill('Gracias');
  // The first sample comment lends its shape to the answer; the id 999 keeps the copy apart from
  // it.
  const [asked] = school.school.complaintComments;
  school.school.complaintComments.push({ ...asked!, id: 999, body: 'Cambiamos de conductor.' });
  await openPush(page, { route: 'complaint.detail', id: 901 });
  await expect(page.getByText('Cambiamos de conductor.')).toBeVisible();
  await expect(field).toHaveValue('Gracias');
  // The wait is started before the notification, or the response could pass unnoticed. The
  // complaint is open already and this reload fails, which must neither raise an alert nor disturb
  // the text: the comment is sent from the same field afterwards.
  const [refusal] = await Promise.all([
    page.waitForResponse(/\/me\/901\//),
    school.answerNext('GET', `${OWN}901/`, { status: 500, body: {} }),
    openPush(page, { route: 'complaint.detail', id: 901 }),
  ]);
  await refusal.finished();
  await button(page, 'Enviar').click();
  await expect(page.getByText('Usuario: Gracias')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  // What comes from outside takes the place of what is open; a closed complaint is only read.
  await openPush(page, { route: 'complaint.detail', id: 902 });
  await expect(page.getByText('Administrador: El techo quedó arreglado.')).toBeVisible();
  await expect(page.getByText(LATE_BUS)).toBeHidden();
  await expect(field).toBeHidden();
});

test('a complaint and a comment whose answers were lost are filed once', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openLastModule(page, /^Quejas/);
  await page.getByRole('tab', { name: 'Crear Queja' }).click();
  await page.getByLabel('Título de la queja').fill('Puerta trabada');
  await page.getByLabel('Queja', { exact: true }).fill('La del laboratorio no abre.');
  // The school files the complaint but its answer does not arrive, so the app can report neither
  // success nor failure.
  school.answerNext('POST', OWN, { lost: true });
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  // The second try finds the filed complaint with this title and asks first. Cancel sends nothing
  // and leaves the form filled.
  await button(page, 'GUARDAR').click();
  await sendAnyway(page, 'Cancel');
  await expect(page.getByLabel('Título de la queja')).toHaveValue('Puerta trabada');
  await page.getByRole('tab', { name: /^Mis/ }).click();
  const filed = page.getByRole('button', { name: /Puerta trabada/ });
  await expect(filed).toHaveCount(1);
  expect(school.school.complaints.filter(({ title }) => title === 'Puerta trabada')).toHaveLength(
    1,
  );

  await filed.click();
  const field = page.getByLabel('Añade un comentario');
  await field.fill('Sigue igual.');
  school.answerNext('POST', /comments/, { lost: true });
  await button(page, 'Enviar').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  // After the lost answer the thread is loaded again, which shows the comment, while the field
  // keeps its text in case it had not been filed.
  await expect(page.getByText('Usuario: Sigue igual.')).toBeVisible();
  await expect(field).toHaveValue('Sigue igual.');
  await button(page, 'Enviar').click();
  await sendAnyway(page, 'Cancel');
  await expect(field).toHaveValue('Sigue igual.');
  await expect(page.getByText('Usuario: Sigue igual.')).toHaveCount(1);
  // She means to say it again.
  await button(page, 'Enviar').click();
  // OK sends the same words on purpose, so the thread then has them twice and the field is
  // emptied.
  await sendAnyway(page, 'OK');
  await expect(field).toHaveValue('');
  await expect(page.getByText('Usuario: Sigue igual.')).toHaveCount(2);

  // What was written stays also when the thread cannot be looked at.
  await field.fill('¿Hay noticias?');
  school.answerNext('POST', /comments/, { lost: true });
  school.answerNext('GET', /comments/, { status: 500, body: {} });
  // Set up before the tap so that the refusal of the reload is not missed. With both the answer
  // and the look at the thread gone, one message is shown and the text stays.
  const looked = page.waitForResponse((one) => /comments/.test(one.url()) && one.status() === 500);
  await button(page, 'Enviar').click();
  await looked;
  await closeAlert(page, 'Puede que ya se haya guardado');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(field).toHaveValue('¿Hay noticias?');
});

test('a complaint is not taken for an older one of its title that the list did not show', async ({
  page,
  school,
}) => {
  const title = 'El bus llega tarde los lunes';
  await signIn(page);
  // The list fails, so the app does not know that the school already has a complaint of this
  // title.
  school.answerNext('GET', OWN, { status: 500, body: {} });
  await openLastModule(page, /^Quejas/);
  await closeAlert(page, 'Ha ocurrido un error');
  await page.getByRole('tab', { name: 'Crear Queja' }).click();
  await page.getByLabel('Título de la queja').fill(title);
  await page.getByLabel('Queja', { exact: true }).fill('Otra vez.');
  // A 504 leaves open whether the complaint was filed, so it is met with the same message as a
  // lost answer.
  school.answerNext('POST', OWN, { status: 504, body: {} });
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  // Before it sends again, the app asks the school for the list. Holding that answer leaves time
  // to see that the text can no longer be changed.
  const found = school.holdNext('GET', OWN);
  const text = page.getByLabel('Queja', { exact: true });
  await text.fill('Otra vez, hoy.');
  await button(page, 'GUARDAR').click();
  // What is sent is what stands in the form.
  await expect(text).not.toBeEditable();
  found();
  await sendAnyway(page, 'OK');
  await expect.poll(() => JSON.stringify(school.school.complaints)).toContain('Otra vez, hoy.');
  await closeAlert(page, 'Recibimos tu queja');
  // The older complaint and the one sent after OK; the attempt that met the 504 added none.
  expect(school.school.complaints.filter((one) => one.title === title)).toHaveLength(2);
});

test('an announcement leads to a complaint only with the password', async ({ page, school }) => {
  const [popup] = samplePopups();
  school.school.popups.push({
    ...popup!,
    title: 'Tu queja avanzó',
    // Its view can be counted before the school says whether it may be shown.
    impact: 2,
    show: { route: 'Home' },
    extra_parameters: { route: 'complaint.detail', id: 901 },
  });
  school.school.settings.time_popups = { to_open: 0, to_close: 60 };
  await signIn(page);
  await page.getByRole('dialog', { name: 'Tu queja avanzó' }).getByRole('button').last().click();
  const name = page.getByPlaceholder('Usuario, Identificación o Email');
  await name.fill('papa');
  await page.getByPlaceholder('Contraseña').fill('no');
  await button(page, 'CONTINUAR').click();
  // The password is wrong too, but the name is compared with the signed-in user first and gets its
  // own message.
  await closeAlert(page, 'El nombre de usuario ingresado es diferente');
  await name.fill('mama');
  await button(page, 'CONTINUAR').click();
  await closeAlert(page, 'Usuario y/o contraseña incorrectos.');
  await page.getByPlaceholder('Contraseña').fill('mama123');
  await button(page, 'CONTINUAR').click();
  await expect(page.getByText('En la de la calle 12.')).toBeVisible();
});
