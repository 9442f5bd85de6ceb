/*
 * Follows the module for safety at work from a teacher's report of a risk to the reading of
 * reports and documents, both from the menu and from notifications. Server answers are made to
 * fail or get lost at chosen steps, and the request log shows how often something was really sent.
 * An answer must be prepared before the press that triggers its request.
 */
import type { Page } from '@playwright/test';

import {
  asked,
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

const BASE = '/es/api/v1/sgsst/';
const REPORTS = `${BASE}report/`;
const SAVE = 'GUARDAR Y ENVIAR';

async function openSafety(page: Page, entry: string) {
  await openLastModule(page, /^Seguridad en el trabajo/);
  await page.getByRole('button', { name: entry }).click();
}

test('a teacher reports a risk with a photo and finds it among the reports', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await openSafety(page, 'Reportar un riesgo');
  const choose = async (field: string, choice: string) => {
    await page.getByRole('button', { name: `${field}:` }).click();
    await page.getByRole('radio', { name: choice }).click();
  };
  await choose('Sede', 'Sede Sur');
  await page.getByLabel('Lugar').fill('Cafetería');
  await page.getByLabel('Situación a Reportar').fill('Vidrio roto');
  await page.getByRole('button', { name: 'Fecha: DD/MM/AAAA' }).click();
  // The Swedish locale writes a date as YYYY-MM-DD, the form a date input takes, and the page's
  // own clock and time zone decide the day.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  await page.getByRole('dialog').locator('input').fill(today);
  await button(page, 'Aceptar').click();

  await button(page, SAVE).click();
  await closeAlert(page, 'Debes escoger el tipo de reporte');
  const type = page.getByRole('checkbox', { name: 'Condición Insegura' });
  await type.click();
  await button(page, SAVE).click();
  await closeAlert(page, 'Debes seleccionar una categoría');
  await choose('Categoría', 'Condiciones Locativas');

  await button(page, 'Agregar adjunto').click();
  await button(page, 'Adjuntar').last().click();
  await pickPictures(page, 'Fotos', 'vidrio.png');

  // Nothing says that it was sent before the school has it.
  school.answerNext('POST', REPORTS, { status: 500, body: {} });
  await button(page, SAVE).click();
  await closeAlert(page, 'Cargando adjuntos, porfavor espere');
  await closeAlert(page, 'error al guardar la reporte');
  await expect(button(page, 'SALIR')).toBeHidden();
  school.answerNext('POST', REPORTS, { lost: true });
  // The double click must send a single report, although this answer is lost and the form stays
  // open.
  await button(page, SAVE).dblclick();
  await closeAlert(page, 'Cargando adjuntos, porfavor espere');
  await closeAlert(page, 'Puede que ya se haya guardado');
  await button(page, SAVE).click();
  // After a lost answer the report may already be stored, so the app asks first. "Cancel" must
  // send nothing.
  await sendAnyway(page, 'Cancel');
  const sent = () =>
    school.requests.filter(({ method, path }) => method === 'POST' && path === REPORTS);
  // The count is taken once the form is ready again: one refused and one lost report make 2. "OK"
  // adds the third.
  await expect(button(page, SAVE)).toBeEnabled();
  expect(sent()).toHaveLength(2);
  await button(page, SAVE).click();
  await sendAnyway(page, 'OK');
  await closeAlert(page, 'Cargando adjuntos, porfavor espere');
  await button(page, 'SALIR').click();

  // The `s` flag lets the dot cross line breaks in the name. The lost report may be listed beside
  // the repeated one, hence the first match.
  await page
    .getByRole('button', { name: /Condición Insegura.*Estado: Recibido/s })
    .first()
    .click();
  await expect(page.getByText('Vidrio roto')).toBeVisible();
  await button(page, 'Adjunto').click();
  await expect(page.getByRole('heading', { name: 'Vista adjunto' })).toBeVisible();
  await expect(page.getByRole('dialog').locator('img')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The form has gone.
  await button(page, 'Volver').click();
  await button(page, 'Volver').click();
  await expect(page.getByText('Cuidarnos es tarea de todos')).toBeVisible();
  expect(sent()).toHaveLength(3);
});

test('an employee follows the reports, also from a notification', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openSafety(page, 'Mis reportes');
  const more = button(page, 'Cargar más');
  await expect(more).toBeVisible();
  // Only the next page fails. After the retry "Cargar más" disappears, as there is nothing further
  // to load.
  school.answerNext('GET', REPORTS, { status: 500, body: {} });
  await more.click();
  await button(page, 'Reintentar').click();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(more).toBeHidden();
  await page
    .getByRole('button', { name: /En revisión/ })
    .first()
    .click();
  await expect(page.getByText('Piso mojado sin señalizar')).toBeVisible();
  await expect(page.getByText('Comentarios de la solucion')).toBeHidden();

  await openPush(page, { route: 'Reports_SGSST', id: 9099 });
  await expect(page.getByText('Baldosa suelta junto a la escalera')).toBeVisible();
  // The notified report has to replace the open one, not stand beside it.
  await expect(page.getByText('Piso mojado sin señalizar')).toBeHidden();
  await expect(page.getByText('Se reparó el mismo día.')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(page.getByRole('heading', { name: 'Mis Reportes' })).toBeVisible();
});

test('an employee reads the documents, and the one that a notification is about', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  await openSafety(page, 'Nuestro sistema de seguridad');
  await page.getByRole('button', { name: 'Políticas' }).click();
  const names = page.getByRole('button', { name: /SGSST$/ });
  // An array checks the number and the order of the documents along with their names.
  await expect(names).toHaveText([/Política de seguridad/, /Objetivos/, /Comité/]);
  await names.first().click();
  const viewer = page.getByRole('dialog', { name: 'Vista PDF' });
  await viewer.getByRole('button', { name: 'Volver' }).click();
  await expect(viewer).toBeHidden();
  await expect(names.first()).toBeVisible();

  // The document comes even when the set it belongs to does not.
  school.answerNext('GET', `${BASE}documents/3/`, { status: 500, body: {} });
  // The address is built from the test server's own origin, so the viewer can load the file
  // without the set of documents.
  const url = `${new URL(school.url).origin}/media/documents/sur.pdf`;
  await openPush(page, { route: 'SGSST.document', id: 3, url });
  await viewer.getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByRole('heading', { name: 'Notificaciones' })).toBeVisible();
  // One request for the set and no repeat, even though it failed.
  expect(school.requests.filter(asked('/documents/3/'))).toHaveLength(1);
});
