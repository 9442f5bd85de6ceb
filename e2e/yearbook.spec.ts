/*
 * Follows yearbooks from creation to viewing, with teachers who upload, a rector who removes a
 * photo and a notification that opens an album. Answers that fail are queued on `school` before
 * the step that asks for them, and the tests then repeat the step as a user would. The outcome is
 * read both from the page and from the school's stored albums and media. The last test also looks
 * into the app's store on the device, since picked files have to survive a reload.
 */
import type { Page } from '@playwright/test';

import {
  button,
  chooseOption,
  closeAlert,
  expect,
  hardwareBack,
  openPush,
  pickPicture,
  pickPictures,
  signIn,
  test,
} from './app.ts';
import { keptStore } from './device.ts';

const YEARBOOKS = '/es/api/v2/galleries/yearbook/';
const ADD = 'Agregar fotos / videos';

/**
 * Starts from the home of someone already signed in; after a reload it works without a new
 * sign-in.
 */
async function openYearbooks(page: Page) {
  await button(page, 'Vida escolar').click();
  await button(page, 'Anuario').click();
}

test('a teacher creates a yearbook and sends a refused photo again', async ({ page, school }) => {
  await signIn(page, 'profesor');
  await openYearbooks(page);
  await button(page, /^Crear/).click();
  // Tries to go on with an empty form, which must stop at the missing title.
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Titulo es requerido');
  await page.getByLabel('Título del  álbum').fill('Anuario de séptimo');
  // One field holds all the tags: the comma divides this text into the two that the stored
  // yearbook is checked for.
  await page.getByLabel('Etiquetas').fill('séptimo,anuario');
  await pickPicture(page, 'Imagen de portada');
  await button(page, '¿Deseas filtrar el contenido?').click();
  await page.getByRole('checkbox', { name: 'Ruta 4 Norte' }).click();
  await page.getByRole('checkbox', { name: 'Padres', exact: true }).click();
  await button(page, 'Siguiente').click();

  // Only the first attempt is refused, so the second press creates the yearbook from the same
  // form.
  school.answerNext('POST', YEARBOOKS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Lo sentimos el servidor se ha desconectado');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Anuario creado');

  await pickPictures(page, ADD, 'uno.png', 'dos.png', 'tres.png');
  // Takes out tres.png, which leaves two photos, so `first` and `last` below are two different
  // comment fields.
  await button(page, 'Quitar archivo 3').click();
  const comments = page.getByPlaceholder('Haz un comentario sobre esta foto.');
  await comments.first().fill('El salón');
  await comments.last().fill('El patio');
  // Holding the answer keeps the progress bar on screen long enough to be seen; the 413 then
  // refuses one photo only.
  const release = school.holdNext('POST', /\/media\/$/, { status: 413, body: {} });
  await button(page, 'Hecho').click();
  await expect(page.getByRole('progressbar', { name: 'Subiendo' })).toBeVisible();
  release();
  await closeAlert(page, 'Lo sentimos el servidor se ha desconectado');
  // One of the two photos got through and has left the form. The refused one stays with its mark,
  // and Hecho sends just that one.
  await expect(comments).toHaveCount(1);
  await expect(page.getByText('No se pudo subir')).toBeVisible();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha agregado correctamente');
  await expect(button(page, /^Anuario de séptimo \(2 fotos/)).toBeVisible();

  const yearbook = school.school.yearbooks.find(({ title }) => title === 'Anuario de séptimo')!;
  expect(yearbook).toMatchObject({
    tags: ['séptimo', 'anuario'],
    audience: expect.any(Array),
    cover_image: expect.stringMatching(/\.png$/),
  });
  const media = school.school.albumMedia.filter(({ album }) => album === yearbook.id);
  // Each description is stored exactly once, so nothing was sent double. They are sorted because
  // the refused photo arrives after the other.
  expect(media.map(({ description }) => description).sort()).toEqual(['El patio', 'El salón']);
});

test('a rector looks through yearbooks, and takes a photo out', async ({ page, school }) => {
  await signIn(page, 'rectora');
  // A page of HTML with status 200 looks like a success until the body is read, and must still
  // lead to the error and to Reintentar.
  school.answerNext('GET', YEARBOOKS, { status: 200, body: '<html>Volvemos pronto</html>' });
  await openYearbooks(page);
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Reintentar').click();
  const heart = page.getByRole('switch', { name: 'Me gusta' }).first();
  await heart.click();
  await expect(heart).toBeChecked();

  await button(page, /^Anuario del año pasado/).click();
  await expect(page.getByText('Doce meses en imágenes')).toBeVisible();
  const photos = button(page, /^Ver (foto|video)/);
  // Ten is one page of photos, not the whole album; more come as the viewer moves on.
  await expect(photos).toHaveCount(10);
  const cover = button(page, 'Ver foto: La portada, tal como salió impresa.');
  await cover.click();
  await button(page, 'Eliminar').click();
  await button(page, 'OK').click();
  await expect(cover).toBeHidden();
  // The next photo has moved up from the second page.
  await expect(photos).toHaveCount(10);

  // The viewer goes on with the next page by itself.
  await photos.nth(8).click();
  // The switch belongs to whichever photo is in view, so after the swipe the same locator reads
  // the next photo's bookmark.
  const bookmark = page.getByRole('switch', { name: 'Destacar' }).last();
  await bookmark.click();
  await expect(bookmark).toBeChecked();
  // Wheel events go to where the pointer is, so it is placed over the photo first.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(400, 0);
  await expect(bookmark).not.toBeChecked();
  await hardwareBack(page);
  // The second page that the viewer fetched is in the grid as well: ten and ten make twenty.
  await expect(photos).toHaveCount(20);
  await photos.nth(8).click();
  await expect(bookmark).toBeChecked();

  // Each step back closes one layer: the viewer, the yearbook, the list and then the module.
  await hardwareBack(page);
  await expect(page.getByText('Doce meses en imágenes')).toBeVisible();
  await hardwareBack(page);
  await expect(button(page, /^Crear/)).toBeVisible();
  await hardwareBack(page);
  await expect(button(page, 'Anuario')).toBeVisible();
});

test('a notification opens another yearbook over the one on screen', async ({ page, school }) => {
  await signIn(page);
  await openYearbooks(page);
  await button(page, /^Promoción de bachilleres/).click();
  await expect(page.getByText('Cuarenta y dos graduados')).toBeVisible();

  const first = `${YEARBOOKS}6503/media/`;
  // Only the photos of this yearbook fail, so its heading appears while the grid stays empty until
  // the retry.
  school.answerNext('GET', first, { status: 500, body: {} });
  await openPush(page, { route: 'yearbook', id: '6503', notification_id: 1 });
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(page.getByRole('heading', { name: 'Los primeros años del colegio' })).toBeVisible();
  await expect(button(page, /^Ver foto/)).toHaveCount(0);
  await button(page, 'Reintentar').click();
  await expect(button(page, /^Ver foto/)).toHaveCount(2);

  const addMedia = async () => {
    await chooseOption(page, 'Agregar imagenes o videos');
  };
  await addMedia();
  await pickPictures(page, ADD, 'recuerdo.png');
  await expect(button(page, 'Quitar archivo 1')).toBeVisible();
  // Waits until the picked file is in the store on the device; a reload before that would lose it.
  await expect.poll(async () => (await keptStore(page)).yearbooks?.album_media_new.length).toBe(1);
  await page.reload();
  await openYearbooks(page);
  await button(page, /^Los primeros años/).click();
  await addMedia();
  // Nothing is picked again after the reload, so what is sent can only be the kept picture.
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha agregado correctamente');
  // The newest media stand at the end, and the album's number shows that the picture went to the
  // yearbook opened by the notification.
  expect(school.school.albumMedia.at(-1)).toMatchObject({ album: 6503 });
});
