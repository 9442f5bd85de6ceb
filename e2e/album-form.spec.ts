/*
 * Plays a teacher who fills albums with photos and videos through the app's own screens, while the
 * sample school refuses or delays chosen requests. The first test creates an album, uploads files
 * to it and marks a person, then compares what the school has stored with what was entered. The
 * second leaves photos unsent, opens the same album again and expects them still to be there.
 * `pickFiles` and `tag` do the steps that need a file chooser or a held mouse button.
 */
import type { Page } from '@playwright/test';

import {
  button,
  chooseOption,
  closeAlert,
  expect,
  openPush,
  pickPicture,
  signIn,
  test,
} from './app.ts';

const ALBUMS = '/es/api/v2/galleries/album/';
/**
 * This path and the next are relative to the directory in which the tests are started.
 */
const PHOTO = 'src/assets/imgs/event_photo.png';
const VIDEO = 'school-server/files/patio.mp4';

/** Picks files in the window that leads to the device's gallery. */
async function pickFiles(page: Page, ...files: string[]) {
  // The wait has to begin before the click, or the chooser could open unnoticed.
  const [gallery] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, 'GALERIA').click(),
  ]);
  await gallery.setFiles(files);
  await expect(button(page, 'GALERIA')).toBeHidden();
}

/** Marks a person in the middle of the photo. */
async function tag(page: Page, name: string) {
  // Hovering puts the pointer on the middle of the photo. The button then stays down until the
  // dialog shows, so the long press lasts as long as the app needs and no fixed time is guessed.
  await button(page, 'Foto').hover();
  await page.mouse.down();
  await expect(page.getByRole('dialog', { name: 'Personas' })).toBeVisible();
  await page.mouse.up();
  await page.getByRole('checkbox', { name }).click();
  await expect(button(page, `Quitar a ${name}`)).toBeVisible();
}

test('a teacher creates an album for some, and sends a refused photo again', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await button(page, /^Galería/)
    .first()
    .click();
  await button(page, 'Crear álbum').click();
  await expect(page.getByRole('heading', { name: 'Crear nuevo' })).toBeVisible();
  await button(page, 'Crear álbum').last().click();
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Nombre es requerido');
  await page.getByLabel('Título del  álbum').fill('Feria de la ciencia');
  await page.getByLabel('Etiquetas').fill('ciencia,feria');
  await pickPicture(page, 'Imagen de portada');
  await button(page, '¿Deseas filtrar el contenido?').click();
  await button(page, /^Para:/).click();
  await page.getByRole('checkbox', { name: 'Laura Gómez Duque' }).click();
  await button(page, 'SIGUIENTE').click();
  await button(page, 'Siguiente').click();

  // The first "Hecho" meets this error and the second creates the album, with nothing entered
  // again in between.
  school.answerNext('POST', ALBUMS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Nuevo Álbum');
  await button(page, 'Hecho').click();

  await pickFiles(page, PHOTO, PHOTO, VIDEO);
  const comments = page.getByPlaceholder('Haz un comentario sobre esta foto.');
  await expect(comments).toHaveCount(3);
  await comments.first().fill('El volcán');
  await comments.last().fill('El robot');
  await button(page, 'Etiquetar personas').first().click();
  await tag(page, 'Sofía Ruiz Gómez');
  await button(page, 'Hecho').last().click();

  // Holding the answer keeps the upload under way until `refuse` is called, so the progress bar is
  // sure to be seen.
  const refuse = school.holdNext('POST', /\/media\/$/, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await expect(page.getByRole('progressbar', { name: 'Subiendo' })).toBeVisible();
  refuse();
  await closeAlert(page, 'Ha ocurrido un error');
  // One of the three uploads was refused, so one mark means that the other two went through.
  await expect(page.getByText('No se pudo subir')).toHaveCount(1);
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha agregado correctamente');
  await expect(page.getByText('Feria de la ciencia')).toBeVisible();

  const album = school.school.albums.find(({ title }) => title === 'Feria de la ciencia')!;
  expect(album).toMatchObject({
    tags: ['ciencia', 'feria'],
    audience: [103],
    cover_image: expect.stringMatching(/\.png$/),
  });
  const media = school.school.albumMedia.filter((item) => item.album === album.id);
  // Exactly three entries prove that the second "Hecho" sent the refused file alone. Sorting makes
  // the order of the uploads irrelevant.
  expect(media.map(({ description }) => description).sort()).toEqual(['', 'El robot', 'El volcán']);
  expect(media.find(({ description }) => description === 'El volcán')!.tags).toMatchObject([
    { tagged: 104 },
  ]);
});

test('photos wait for their album while people are marked on one, and the album is opened again', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  const [album] = school.school.albums;
  const open = async () => {
    await openPush(page, { route: 'gallery.album', id: album!.id });
    await expect(page.getByRole('heading', { name: album!.title }).last()).toBeVisible();
    await chooseOption(page, 'Agregar imagenes o videos');
  };
  // Pages underneath stay in the document, so without the filter the fields of both openings could
  // be counted.
  const waiting = page
    .getByPlaceholder('Haz un comentario sobre esta foto.')
    .filter({ visible: true });
  await open();
  await pickFiles(page, PHOTO, PHOTO);
  await button(page, 'Etiquetar personas').first().click();
  await expect(button(page, 'Foto')).toBeVisible();
  // Opens the album a second time on top of the photo on which people are being marked.
  await open();
  await expect(waiting).toHaveCount(2);
});
