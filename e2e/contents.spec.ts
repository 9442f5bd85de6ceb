/*
 * Works through the contents screens in a browser while a simulated school answers, and checks
 * both what the page shows and what was sent. openContents brings a signed-in page to the loaded
 * list, and row then finds a content by the start of its title. A prepared answer must be in place
 * before the press that sets off its request, and the recorded requests are read once an alert has
 * told the outcome.
 */
import type { Page } from '@playwright/test';

import { button, closeAlert, expect, openLastModule, signIn, test } from './app.ts';

const CONTENTS = '/es/api/v1/contents/';
const PHOTO = 'src/assets/imgs/event_photo.png';

/**
 * The title goes unescaped into a pattern anchored only at the start, so 'Recorrido' also matches
 * a button named 'Recorrido por el colegio'.
 */
const row = (page: Page, title: string) => button(page, new RegExp(`^${title}`));

async function openContents(page: Page) {
  await openLastModule(page, /^Vida escolar/);
  await button(page, 'Contenidos').click();
  await expect(row(page, 'Lista de útiles')).toBeVisible();
}

const file = (name: string, size = 4) => ({
  name,
  mimeType: 'application/octet-stream',
  buffer: Buffer.alloc(size),
});

/** Presses what opens a picker, and picks files there. */
async function pick(page: Page, opener: RegExp, files: string | ReturnType<typeof file>[]) {
  // The wait starts before the press, since the chooser's event is not repeated for a late
  // listener.
  const [picker] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, opener).click(),
  ]);
  await picker.setFiles(files);
}

test('a mother shares files, sends them again after a failure, and deletes them', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openContents(page);
  await button(page, 'Crear contenido').click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Escribe un título');
  await page.getByLabel('Título').fill('Tarde de lectura');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Selecciona un archivo');

  await button(page, /^Fotos o videos/).click();
  // Neither video reaches 10 megas alone, but 6,000,000 + 6,000,000 = 12,000,000 bytes does, so
  // the limit holds for the files together.
  await pick(page, /GALERIA/, [file('largo.mp4', 6_000_000), file('otro.mp4', 6_000_000)]);
  await closeAlert(page, 'No puedes subir un archivo mas grande a 10 Megas');
  await button(page, /^Fotos o videos/).click();
  await pick(page, /GALERIA/, PHOTO);
  await expect(button(page, 'Quitar archivo 1')).toBeVisible();
  for (const name of ['borrador.pdf', 'cuento.pdf']) {
    await pick(page, /^Archivo\(PDF\)/, [file(name)]);
    await expect(page.getByText(name)).toBeVisible();
  }
  await button(page, 'Quitar borrador.pdf').click();

  // The held answer keeps the upload pending until refuse is called; without that the progress bar
  // could be gone before it is looked for.
  const refuse = school.holdNext('POST', `${CONTENTS}multiple/`, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await expect(page.getByRole('progressbar', { name: 'Subiendo' })).toBeVisible();
  refuse();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Archivo subido correctamente');

  const uploads = school.requests.filter(({ path }) => path === `${CONTENTS}multiple/`);
  // One refused attempt and one double press must make 2 requests; a third would mean the files
  // were sent twice.
  expect(uploads).toHaveLength(2);
  // The array must match in length too, so the refused videos and the removed borrador.pdf have to
  // be absent. The PDF keeps its name and comes before the photo, though the photo was picked
  // first.
  expect(uploads[1]!.body).toMatchObject([
    { name: 'title', value: 'Tarde de lectura' },
    { name: 'description', value: '' },
    { name: 'file', filename: 'cuento.pdf' },
    { name: 'file', filename: expect.stringMatching(/^\d{13,15}\.png$/), type: 'image/png' },
  ]);

  await expect(row(page, 'Tarde de lectura')).toHaveCount(2);
  await row(page, 'Tarde de lectura').first().click();
  await button(page, 'Eliminar contenido').click();
  await button(page, 'Cancel').click();
  school.answerNext('DELETE', /contents/, { status: 500, body: {} });
  await button(page, 'Eliminar contenido').click();
  // The school may have deleted it all the same, so the list loads again.
  await Promise.all([page.waitForResponse(`**${CONTENTS}`), button(page, 'OK').click()]);
  await closeAlert(page, 'Ha ocurrido un error');
  // It leaves the list also when that cannot be loaded again.
  school.answerNext('GET', CONTENTS, { status: 500, body: {} });
  await button(page, 'Eliminar contenido').click();
  await button(page, 'OK').click();
  await expect(page.getByRole('alertdialog')).toContainText('El contenido fue eliminado');
  await button(page, 'OK').click();
  // A retry button beside a single row shows that the reload failed and the count still went from
  // 2 to 1, so the row left the list already held.
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(row(page, 'Tarde de lectura')).toHaveCount(1);
});

test('each kind of file opens in its own way, and only its author deletes it @whole-browser', async ({
  page,
}) => {
  await signIn(page);
  await openContents(page);

  await row(page, 'Lista de útiles').click();
  await expect(button(page, /^Abrir archivo .PDF/)).toBeVisible();
  // A missing button counts as hidden, so this proves something only after the line above has seen
  // the content's screen.
  await expect(button(page, 'Eliminar contenido')).toBeHidden();
  await button(page, /^Abrir archivo .PDF/).click();
  const pdf = page.getByRole('dialog', { name: 'Lista de útiles' });
  await expect(pdf.getByTitle('Documento PDF')).toBeVisible();
  await expect(pdf.getByText('Cargando PDF')).toBeHidden();
  await pdf.getByRole('button', { name: 'Volver' }).click();
  await expect(pdf).toBeHidden();
  await button(page, 'Volver').last().click();

  await row(page, 'Recorrido').click();
  await button(page, /^Abrir archivo .MP4/).click();
  const video = page.getByRole('dialog', { name: 'Recorrido por el colegio' });
  // A readyState of 1 means only metadata; from 2 on there is a frame to show.
  await expect
    .poll(() => video.locator('video').evaluate((it: HTMLVideoElement) => it.readyState))
    .toBeGreaterThan(1);
  await video.getByRole('switch', { name: 'Llenar el marco' }).click();
  await expect(video.locator('video')).toHaveCSS('object-fit', 'cover');
  await video.getByRole('button', { name: 'Volver' }).click();
  await expect(video).toBeHidden();
  await button(page, 'Volver').last().click();

  await row(page, 'Mapa').click();
  await button(page, /^Abrir archivo .JPG/).click();
  await expect(page.getByLabel('Las entradas, los salones')).toBeVisible();
  await button(page, 'Volver').last().click();
  await button(page, 'Volver').last().click();

  await row(page, 'Horario').click();
  // The wait listens on the whole context, so the request counts even when another tab makes it.
  await Promise.all([
    page.context().waitForEvent('request', (asked) => asked.url().endsWith('tutorias.csv')),
    button(page, /^Abrir archivo .CSV/).click(),
  ]);
  await button(page, 'Volver').last().click();

  await row(page, 'Guía').click();
  await expect(button(page, 'Eliminar contenido')).toBeVisible();
});

test('a failed load is told and keeps the list', async ({ page, school }) => {
  await signIn(page);
  await openContents(page);
  // A 200 that carries a page of HTML has to be told as a failure too.
  school.answerNext('GET', CONTENTS, { status: 200, body: '<html></html>' });
  await button(page, 'Actualizar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(row(page, 'Lista de útiles')).toBeVisible();
});
