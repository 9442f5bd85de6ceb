/*
 * Takes circulars through their life: written and addressed by a rector, read by a parent,
 * corrected, deleted and loaded afresh. The log of requests at the school tells what was really
 * sent, which the screen cannot, such as a double tap that posts once or a view that must not be
 * counted. An answer set in advance serves one request, so the same tap is first refused and then
 * succeeds.
 */
import type { Page } from '@playwright/test';

import {
  button,
  chooseOption,
  closeAlert,
  enter,
  expect,
  hardwareBack,
  openApp,
  openPush,
  signIn,
  test,
} from './app.ts';
import { longPress } from './device.ts';

const CIRCULARS = '/es/api/v1/notes/mailshot/';
const SOCIAL = '/es/api/v1/social/';

async function openBoard(page: Page) {
  await button(page, /^Circulares/).click();
  await expect(page.getByRole('heading', { name: 'Circulares' })).toBeVisible();
}

/** The closed screens below lie in the page too. */
const last = (page: Page, name: string | RegExp) => button(page, name).last();

test('a rector writes a circular, and sees who of its receivers has read it', async ({
  page,
  browser,
  school,
}) => {
  // Compares the whole path, so requests for a single circular, whose path goes on with its id, do
  // not count.
  const sent = (method: string, path: string) =>
    school.requests.filter((request) => request.method === method && request.path === path);
  await signIn(page, 'rectora');
  await openBoard(page);
  await button(page, 'Crear circular').click();
  await button(page, 'Crear Circular').click();
  await page.getByLabel('Agrega un título').fill('Salida al museo');
  await page.getByLabel('Circular', { exact: true }).fill('Lleven el almuerzo.');
  // Nothing can be sent before the picture is ready.
  await button(page, 'Adjuntar').click();
  const [photos] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('menuitem', { name: 'Fotos' }).click(),
  ]);
  await expect(button(page, 'Hecho')).toBeHidden();
  await photos.setFiles('src/assets/imgs/avatar_not_found.png');
  await expect(button(page, 'Hecho')).toBeVisible();
  await button(page, 'Adjuntar: cambiar adjuntado').click();
  const [files] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('menuitem', { name: 'Archivo' }).click(),
  ]);
  const buffer = Buffer.from('%PDF-1.4');
  await files.setFiles({ name: 'permiso.pdf', mimeType: 'application/pdf', buffer });
  await expect(page.getByText('permiso.pdf')).toBeVisible();
  await button(page, '¿Deseas filtrar el contenido?').click();
  await page.getByRole('checkbox', { name: 'Padres' }).first().click();
  // A group of which nobody is meant would get nothing.
  await button(page, 'Bachillerato').click();
  await button(page, 'Séptimo').click();
  await page.getByRole('checkbox', { name: 'Séptimo A' }).click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Elige quiénes de Séptimo A lo reciben');
  expect(sent('POST', CIRCULARS)).toEqual([]);
  await page.getByRole('checkbox', { name: 'Estudiantes' }).first().click();

  // A refused circular keeps what was written.
  school.answerNext('POST', CIRCULARS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Circular creada exitosamente');
  // One request was refused and one succeeded, so the double tap sent a single circular.
  expect(sent('POST', CIRCULARS)).toHaveLength(2);
  const student = 104;
  // The school puts new circulars first, so index 0 is the one just made.
  expect(school.school.mailshots[0]?.audience).toContain(student);
  await expect(page.getByText('Salida al museo')).toBeVisible();

  // browser.newPage() brings a context of its own, so the parent signs in beside the rector and
  // not in her place.
  const reader = await browser.newPage();
  await openApp(reader);
  await enter(reader);
  await openBoard(reader);
  await reader.getByText('Salida al museo').click();
  await button(reader, 'Abrir archivo .PDF').click();
  await expect(reader.getByRole('heading', { name: 'Vista PDF' })).toBeVisible();
  await last(reader, 'Volver').click();
  // Opening the circular is enough to be listed as having seen it; reading is a separate step that
  // she confirms with the button.
  await expect(reader.getByText(/^Visto por: .*Laura Gómez/)).toBeVisible();
  school.answerNext('POST', SOCIAL, { status: 500, body: {} });
  await button(reader, 'Marcar circular como leído').click();
  await closeAlert(reader, 'Ha ocurrido un error');
  await button(reader, 'Marcar circular como leído').click();
  await expect(reader.getByText('Leído', { exact: true })).toBeVisible();
  await expect(reader.getByText(/^Leído por/)).toBeHidden();
  await reader.close();

  await page.getByText('Salida al museo').click();
  await expect(page.getByText('Leído por: Laura Gómez Duque')).toBeVisible();
});

test('a rector corrects a circular that a search has found, and deletes it', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  await openBoard(page);
  // The folders stand above the circulars, and each list has pages of its own.
  await expect(button(page, 'Cargar Más')).toHaveCount(2);
  // Two quick taps must bring the next page without passing over one, so Restaurante escolar is
  // awaited before the tap that brings Biblioteca.
  await button(page, 'Cargar Más').first().dblclick();
  await expect(page.getByText('Restaurante escolar')).toBeVisible();
  await button(page, 'Cargar Más').first().click();
  await expect(page.getByText('Biblioteca')).toBeVisible();

  await button(page, 'Buscar').click();
  // The & has to reach the school as part of the words. Sent as it is, it would end the parameter
  // and leave 'salida al jardín ', which could match the circular about the botanical garden
  // instead of finding nothing.
  await page.getByRole('searchbox').fill('salida al jardín & más');
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await page.getByRole('searchbox').fill('jardín');
  await page.getByText('Autorización para la salida al jardín botánico').click();
  await chooseOption(page, 'Modificar');
  await page.getByLabel('Agrega un título').fill('Visita al jardín');
  school.answerNext('PUT', /mailshot/, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'No se ha podido modificar la circular');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Circular ha sido modificado correctamente');

  const row = button(page, 'Visita al jardín');
  const tick = page.getByRole('checkbox', { name: 'Seleccionar Visita al jardín' });
  await longPress(row, tick);
  await expect(tick).toBeChecked();
  // A status of 200 is not enough: this answer has an empty body, and the app must report an error
  // and keep the circular.
  school.answerNext('DELETE', CIRCULARS, { status: 200, body: {} });
  await button(page, 'Eliminar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Eliminar').click();
  await expect(row).toBeHidden();
  await expect(page.getByRole('searchbox')).toHaveValue('jardín');
});

test('a circular that did not load counts as unseen, and another module begins anew', async ({
  page,
  school,
}) => {
  // The body is a list of name and value pairs, and the fourth holds the id of what was seen.
  // Opening circular 5003 thus yields '5003'.
  const seen = () =>
    school.requests
      .filter(({ path, body }) => path === SOCIAL && JSON.stringify(body).includes('"VIEWED"'))
      .map(({ body }) => (body as { name: string; value: string }[])[3]?.value);
  const [module] = school.school.menus.filter(({ route }) => route === 'Mailshots');
  // A second module with the same route but another instance. It is added before signing in, so
  // that the menu she loads has both.
  school.school.menus.push({
    ...module!,
    id: 599,
    title: 'Comunicados',
    instance: 2,
    order_in_tabs: 5,
  });

  await signIn(page);
  await openBoard(page);
  // The answer succeeds but holds no circular, which the app must treat as a failed load: it
  // offers a retry and reports no view.
  school.answerNext('GET', `${CIRCULARS}5003/`, { status: 200, body: {} });
  await page.getByText('Mapa de las entradas del colegio').click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  expect(seen()).toEqual([]);
  await button(page, 'Reintentar').click();
  await expect(button(page, 'Abrir archivo .SVG')).toBeVisible();
  await expect.poll(seen).toEqual(['5003']);

  await openPush(page, { route: 'mailshot', id: 5005, instance: 1 });
  await expect(page.getByRole('heading', { name: 'Costos educativos' })).toBeVisible();
  // One step back reaches the board, though another circular was open when the notification came.
  await hardwareBack(page);
  await expect(button(page, 'Costos educativos')).toBeVisible();

  // A circular of the first module is left open here. The second module uses the same route and
  // must begin at its own, empty list.
  await page.getByText('Protocolo para días de lluvia').click();
  await openPush(page, { route: 'news' });
  await page.getByRole('tab', { name: 'Comunicados' }).click();
  await expect(page.getByRole('heading', { name: 'Comunicados' })).toBeVisible();
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
});

test('the circulars that were left open follow the day', async ({ page, school }) => {
  await signIn(page);
  await openBoard(page);
  await expect(page.getByText('Mapa de las entradas del colegio')).toBeVisible();
  // Changed at the school alone, so the page can show the new title just by loading the list
  // again.
  school.school.mailshots.find(({ title }) => title.startsWith('Mapa'))!.title = 'Mapa nuevo';
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(page.getByText('Mapa nuevo')).toBeVisible();
});
