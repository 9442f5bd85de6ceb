/*
 * Follows one notification from its writer to its reader: a rector composes it with a file, a
 * link, groups and publication days, and a parent finds it, opens the PDF, follows the link and
 * deletes it. The two use separate browser contexts and meet only in the school's records, so the
 * creation must have succeeded before the parent comes in. The chosen days lie ahead, which is why
 * the test moves a publication date itself before the parent can see anything. Dates are written
 * in Bogotá's time zone, whatever the zone of the machine.
 */
import type { Page } from '@playwright/test';

import { button, closeAlert, enter, expect, hardwareBack, openApp, signIn, test } from './app.ts';
import { longPress } from './device.ts';

const NOTIFICATIONS = '/es/api/v1/notifications/';
/**
 * Milliseconds in a day: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;

const openBoard = async (page: Page) => {
  await page.getByRole('tab', { name: /^Avisos/ }).click();
  await expect(page.getByRole('heading', { name: 'Notificaciones' })).toBeVisible();
};

/**
 * Gives the same time of day so many days ahead. Bogotá has no summer time, so adding whole days
 * does not skip or repeat a calendar day there.
 */
const dateIn = (days: number) => new Date(Date.now() + days * DAY);

/**
 * The Canadian English form puts year, month and day in that order with hyphens, so it can be
 * compared with the start of a stored publication date.
 */
const dayText = (date: Date) =>
  date.toLocaleDateString('en-CA', { timeZone: 'America/Bogota', dateStyle: 'short' });

/** Presses a day of the calendar, which can lie in the next month. */
async function pressDay(page: Page, date: Date) {
  // Spanish puts a comma after the weekday, as in 'lunes, 3 de mayo', while the calendar names its
  // days without one.
  const name = date
    .toLocaleDateString('es-CO', { timeZone: 'America/Bogota', dateStyle: 'full' })
    .replace(',', '');
  const day = page.getByRole('checkbox', { name });
  // This look does not wait, so the calendar has to be drawn already. It turns one page at most,
  // which is enough for days that are close.
  if (!(await day.isVisible())) await button(page, 'Mes siguiente').click();
  await day.click();
}

async function attach(page: Page) {
  await button(page, 'Adjuntar').click();
  // The wait and the click start together, or the file chooser could open before anyone listens.
  const [files] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('menuitem', { name: 'Archivo' }).click(),
  ]);
  await files.setFiles({
    name: 'circular.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF-1.4'),
  });
  await expect(page.getByText('circular.pdf')).toBeVisible();
}

/**
 * A field's button is named after its label and its present value, as in 'Ir a: Ir a', so the
 * caller passes both.
 */
async function choose(page: Page, field: string, entry: string) {
  await button(page, field).click();
  await page.getByRole('radio', { name: entry }).click();
}

test('a rector schedules a notification, and a parent reads it and deletes it @whole-browser', async ({
  page,
  browser,
  school,
}) => {
  await signIn(page, 'rectora');
  await openBoard(page);
  await button(page, 'Crear notificación').click();
  await page.getByLabel('Título').fill('Salida al museo');
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Mensaje requerido');
  await page.getByLabel('Mensaje', { exact: true }).fill('Lleven el almuerzo.');
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Destinatario es requerido');

  await attach(page);
  await choose(page, 'Ir a: Ir a', 'Noticia');
  // The '&' has to be escaped on its way to the school. If it ended the search text early, 'feria'
  // alone would be left and would find the item chosen below.
  await page.getByRole('textbox', { name: 'Buscar', exact: true }).fill('feria & más');
  await expect(page.getByText('No hay resultados')).toBeVisible();
  await page.getByRole('textbox', { name: 'Buscar', exact: true }).fill('feria');
  await choose(page, 'Seleccionar:: Seleccionar', 'Feria de la ciencia');

  await button(page, 'Escoge a quien deseas enviar la notificación').click();
  await page.getByRole('checkbox', { name: 'Ajedrez' }).click();
  // What was ticked stays ticked while another group is searched.
  await page.getByLabel('Buscar otros grupos').fill('coro');
  await expect(page.getByRole('checkbox', { name: 'Ajedrez' })).toBeHidden();
  await page.getByRole('checkbox', { name: 'Coro' }).click();
  await page.getByRole('checkbox', { name: 'Profesores' }).last().click();
  await button(page, 'Siguiente').click();

  await page.getByRole('checkbox', { name: 'Guardar y publicar' }).click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'La fecha de publicación tiene que se mayor');
  // The date that was there is too early, and without it there is none, so two different refusals
  // come before valid days are picked.
  await button(page, /^Quitar/).click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Agregar mìnimo una fecha para publicar');
  await pressDay(page, dateIn(1));
  await pressDay(page, dateIn(2));

  school.answerNext('POST', NOTIFICATIONS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha creado correctamente');
  await expect(button(page, 'Crear notificación')).toBeVisible();

  // A page made by the browser itself gets a context of its own, so the rector's session does not
  // carry over. Closing the page closes that context too.
  const reader = await browser.newPage();
  await openApp(reader);
  await enter(reader);
  await openBoard(reader);
  // Comes before the check for absence, which would pass at once on a list that has not loaded.
  await expect(reader.getByText('Reunión de padres este jueves').first()).toBeVisible();
  await expect(reader.getByText('Salida al museo')).toBeHidden();
  // The first of the two days has come.
  for (const one of school.school.notifications)
    if (one.publication_date.startsWith(dayText(dateIn(1))))
      one.publication_date = new Date().toISOString();
  await button(reader, 'Actualizar').last().click();
  // The click wants a single match, so it would fail if the notification were already listed for
  // its second day as well.
  await reader.getByText('Salida al museo').click();

  await expect(reader.getByRole('heading', { name: 'Vista PDF' })).toBeVisible();
  // Buttons are looked up inside the dialog because the page behind it can have a 'Volver' too.
  const pdf = reader.getByRole('dialog');
  await expect(pdf.getByTitle('Documento PDF')).toBeVisible();
  await expect(pdf.getByText('Cargando PDF')).toBeHidden();
  await pdf.getByRole('button', { name: 'Volver' }).click();
  await expect(pdf).toBeHidden();
  await expect(reader.getByText('Enviado por:')).toBeVisible();
  await button(reader, 'VER NOTIFICACIÓN').click();
  await expect(reader.getByRole('heading', { name: 'Feria de la ciencia' })).toBeVisible();
  await button(reader, 'Volver').last().click();
  await expect(reader.getByRole('heading', { name: 'Noticias' })).toBeVisible();
  // Returning to the tab has to show the notification still open, without the PDF coming up a
  // second time.
  await reader.getByRole('tab', { name: /^Avisos/ }).click();
  await expect(button(reader, 'VER NOTIFICACIÓN')).toBeVisible();
  await expect(reader.getByRole('heading', { name: 'Vista PDF' })).toBeHidden();
  await hardwareBack(reader);
  await expect(button(reader, 'VER NOTIFICACIÓN')).toBeHidden();

  const row = reader.getByText('Salida al museo');
  const tick = reader.getByRole('checkbox', { name: 'Salida al museo' });
  // A plain click would open the notification, as it did above. Selecting takes a long press.
  await longPress(row, tick);
  await expect(tick).toBeChecked();
  // As a pattern the path also fits when an id follows it.
  school.answerNext('DELETE', new RegExp(NOTIFICATIONS), { status: 403, body: {} });
  await button(reader, 'Eliminar').click();
  await button(reader, 'OK').click();
  await closeAlert(reader, 'Ha ocurrido un error');
  await button(reader, 'Eliminar').click();
  await button(reader, 'OK').click();
  await expect(row).toBeHidden();
  await expect(reader.getByRole('heading', { name: 'Notificaciones', exact: true })).toBeVisible();
  await reader.close();
});
