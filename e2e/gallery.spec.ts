/*
 * Browser tests for the albums, the viewer in which photos are swiped, comments, sharing,
 * deleting, and the video of a news item. Most steps follow one pattern: an answer is queued or
 * held back, the user acts, an alert is closed, and the same act then succeeds. Screens lie on top
 * of one another and stay in the page, which is why many locators ask for the first, the last or
 * the visible match. Descriptions are written into the school's data before the photos are loaded,
 * because the buttons that open them are found by these.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  chooseOption,
  closeAlert,
  expect,
  hardwareBack,
  openPush,
  signIn,
  test,
} from './app.ts';

const ALBUMS = '/es/api/v2/galleries/album/';
const MEDIA = '/es/api/v1/galleries/media/';
const DANCE = `${ALBUMS}6001/`;

/**
 * Starts from a screen that shows the menu. Several buttons can begin with “Galería”, and a strict
 * locator would fail on more than one, hence first(). The album is given as a pattern because its
 * button may say more than the title.
 */
async function openAlbum(page: Page, name: RegExp) {
  await button(page, /^Galería/)
    .first()
    .click();
  await button(page, name).click();
}

/**
 * The same file can be in the page more than once, for instance in a list under the viewer, so
 * hidden copies are dropped before the first is taken.
 */
const picture = (page: Page, { file }: { file: string }) =>
  page.locator(`img[src$="${file}"]`).filter({ visible: true }).first();

/** Swipes through the viewer from the photo that lies there, towards its end. */
async function swipe(page: Page, photo: { file: string }, pages = 1) {
  // Waiting for the photo makes sure that the scroll starts from the right place; a wheel turned
  // too early would move from another photo.
  await expect(picture(page, photo)).toBeInViewport();
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the viewer
  // first. Each page counts 400 pixels: pages = 2 scrolls by 800, and pages = -1 by -400, back
  // towards the beginning.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(400 * pages, 0);
}

test('a parent looks through the albums and at the photos of her children', async ({
  page,
  school,
}) => {
  await signIn(page);
  // The status says success but the body is a web page. It has to be treated as a failure, with an
  // alert and a way to retry, and not as an empty list.
  school.answerNext('GET', ALBUMS, { status: 200, body: '<html>Volvemos pronto</html>' });
  await button(page, /^Galería/)
    .first()
    .click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Reintentar').click();
  const newest = page.getByRole('button', { name: /^Festival de danza/ });
  await expect(newest).toBeVisible();
  // Checked after an album has appeared, because on a page that is still loading the button would
  // be missing anyway.
  await expect(button(page, 'Crear álbum')).toBeHidden();

  const heart = page.getByRole('switch', { name: 'Me gusta' }).first();
  school.answerNext('POST', `${ALBUMS}6001/like/`, { status: 500, body: {} });
  await heart.click();
  await closeAlert(page, 'Ha ocurrido un error');
  // A like that the school refused must not stay on the screen; the switch goes back, and the next
  // press can set it.
  await expect(heart).not.toBeChecked();
  await heart.click();
  await expect(heart).toBeChecked();
  const bookmark = page.getByRole('switch', { name: 'Destacar' }).first();
  await bookmark.click();
  await expect(bookmark).toBeChecked();

  await button(page, 'Cargar más').click();
  // The list is as long as before when an album is closed.
  await page.getByText('Primer día de clases').click();
  await expect(page.getByRole('heading', { name: 'Primer día de clases' })).toBeVisible();
  const pages = () => school.requests.filter(asked(ALBUMS)).length;
  const before = pages();
  // The wait is set up before the way back is taken, or a quick answer could be missed. Once
  // “recents” has been answered, an unchanged count shows that the pages of the list were not
  // fetched again.
  await Promise.all([page.waitForResponse(/recents/), hardwareBack(page)]);
  expect(pages()).toBe(before);
  // One that somebody has deleted since must not stay there.
  const gone = school.school.albums.find(({ title }) => title === 'Primer día de clases')!;
  school.school.albums = school.school.albums.filter((album) => album !== gone);
  // The row on the screen is older than the deletion, so it can still be pressed and meets the
  // 404. The alert alone is not enough: the row has to go as well.
  school.answerNext('GET', `${ALBUMS}${gone.id}/`, { status: 404, body: {} });
  await page.getByText('Primer día de clases').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(page.getByText('Primer día de clases')).toBeHidden();

  for (const view of ['MIS FOTOS', 'ÁLBUMES', 'MIS FOTOS']) {
    // The button to press carries the name of the present view, so it is the opposite of the one
    // wanted: to reach “MIS FOTOS” the test presses “ÁLBUMES”.
    await chooseOption(page, view, button(page, view === 'ÁLBUMES' ? 'MIS FOTOS' : 'ÁLBUMES'));
  }
  await expect(button(page, /^Ver foto/).first()).toBeVisible();
  // Her photos were shown twice in the loop, yet they were asked for once: the second visit uses
  // what was already loaded.
  expect(school.requests.filter(asked('/galleries/media/'))).toHaveLength(1);
  await hardwareBack(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
});

test('a list of photos is swiped through, marked and tidied up', async ({ page, school }) => {
  const mother = school.school.accounts.find(({ profile }) => profile.username === 'mama')!;
  const roles = mother.profile.member.flatMap((place) => place.roles);
  // flatMap hands on the same role objects that the school holds, so the push changes her account
  // itself. It comes before signIn so that she has the permission from the start.
  roles.forEach(({ permissions }) => permissions.push({ codename: 'delete_media' }));
  // Takes the first two photos on which one of her children is tagged. The order matters: the
  // swipe below goes from the first to the second.
  const [first, second] = school.school.albumMedia.filter(({ tags }) =>
    tags.some(({ tagged }) => mother.profile.childrens.some(({ id }) => id === tagged)),
  );
  first!.description = 'La cumbia';
  second!.description = 'El bambuco';

  await signIn(page);
  await button(page, /^Galería/)
    .first()
    .click();
  await chooseOption(page, 'MIS FOTOS', button(page, 'ÁLBUMES'));
  await button(page, 'Ver foto: La cumbia').click();
  // Nothing lies before the first photo, not even what the browser showed before the app.
  await swipe(page, first!, -1);
  await expect(page.getByText('La cumbia')).toBeVisible();
  await swipe(page, first!);
  await expect(page.getByText('El bambuco')).toBeVisible();
  const bookmark = page.getByRole('switch', { name: 'Destacar' });
  await bookmark.click();
  await expect(bookmark).toBeChecked();

  const path = `/es/api/v1/galleries/media/${second!.id}/`;
  // The refusal is used up by the first try. The second one succeeds, closes the viewer and leaves
  // the other photo in the list.
  school.answerNext('DELETE', path, { status: 403, body: {} });
  await button(page, 'Eliminar').click();
  await button(page, 'OK').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Eliminar').click();
  await button(page, 'OK').click();
  await expect(button(page, 'Ver foto: La cumbia')).toBeVisible();
  await expect(button(page, 'Ver foto: El bambuco')).toBeHidden();
});

test('a parent swipes through an album and says what she thinks of it', async ({
  page,
  school,
}) => {
  const media = school.school.albumMedia.filter(({ album }) => album === 6001);
  // Counting starts at 1 in the text and at 0 in the array: media[8] is “Baile 9” and media[10] is
  // “Baile 11”.
  media.forEach((item, place) => (item.description = `Baile ${place + 1}`));
  await signIn(page);
  // Only the photos fail. The album's own details still have to appear, which “Patio central”
  // shows before the alert is closed.
  school.answerNext('GET', `${DANCE}media/`, { status: 500, body: {} });
  await openAlbum(page, /^Festival de danza/);
  await expect(page.getByText('Patio central')).toBeVisible();
  await closeAlert(page, 'No se ha podido cargar el contenido');
  await button(page, 'Reintentar').click();
  // A locator is looked up anew at each use. Here the last switch belongs to the album; once the
  // viewer lies above it, the same `heart` means the switch of the photo.
  const heart = page.getByRole('switch', { name: 'Me gusta' }).last();
  await heart.click();
  await expect(page.getByText('y 3 más')).toBeVisible();

  await button(page, 'Ver foto: Baile 9').click();
  await swipe(page, media[8]!);
  await expect(page.getByText('Baile 10')).toBeVisible();
  // The last photo of a page brings the next page.
  await expect(picture(page, media[10]!)).toBeVisible();
  await page.keyboard.press('Tab');
  // The arrow key leads from “Baile 10” to “Baile 11”, so the viewer can be used without a mouse.
  // Tab moves the focus first.
  await page.keyboard.press('ArrowRight');
  await expect(page.getByText('Baile 11')).toBeVisible();

  // What says that a photo is coming lies over its middle.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.mouse.dblclick(200, 400);
  // Between the two double clicks the swipe must stay on “Baile 11”, although the same movement
  // led from “Baile 9” to “Baile 10” before.
  await swipe(page, media[10]!);
  await expect(page.getByText('Baile 11')).toBeVisible();
  await page.mouse.dblclick(200, 400);
  await button(page, 'Girar a la derecha').click();
  await expect(page.locator('[style*="rotate(90deg)"]')).toBeVisible();

  await heart.click();
  await expect(heart).toBeChecked();
  // The wait for the download has to be in place before the press, since the event is not kept for
  // those who listen later.
  const [photo] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Guardar').click(),
  ]);
  expect(photo.suggestedFilename()).toBe('album-0-10.svg');
  await closeAlert(page, 'El archivo fue descargado');
  await button(page, 'Compartir').last().click();
  await button(page, 'Compartir en APP').click();
  await button(page, /^Para:/).click();
  await page.getByRole('checkbox', { name: 'Carolina Ibarra León' }).click();
  await button(page, 'SIGUIENTE').click();
  await button(page, 'Confirmar').click();
  await closeAlert(page, 'El archivo fue compartido');

  await button(page, 'Comentar').last().click();
  await expect(heart).toBeChecked();
  const comments = `${MEDIA}${media[10]!.id}/comment/`;
  school.answerNext('POST', comments, { status: 500, body: {} });
  const field = page.getByPlaceholder('Agregar un Comentario').last();
  await field.fill('¡Qué alegría!');
  await button(page, 'Publicar').last().click();
  await closeAlert(page, 'Ha ocurrido un error');
  // The text stays in the field after a failure so that it can be sent again; it is cleared once
  // the comment has been accepted.
  await expect(field).toHaveValue('¡Qué alegría!');
  await button(page, 'Publicar').last().click();
  await expect(field).toHaveValue('');
  await expect(page.getByText('¡Qué alegría!')).toBeVisible();

  // Each step back takes away one layer: the comments, then the photo, then the album, until the
  // list is left.
  await hardwareBack(page);
  await expect(page.getByText('Baile 11')).toBeVisible();
  await hardwareBack(page);
  await expect(page.getByText('Patio central')).toBeVisible();
  await hardwareBack(page);
  await expect(button(page, 'ÁLBUMES')).toBeVisible();
});

test('the author marks a person, and deletes a photo and then the album', async ({
  page,
  school,
}) => {
  const media = school.school.albumMedia.filter(({ album }) => album === 6001);
  media.forEach((item, place) => (item.description = `Baile ${place + 1}`));
  await signIn(page, 'rectora');
  await openAlbum(page, /^Festival de danza/);
  await button(page, 'Ver foto: Baile 2').click();
  await button(page, 'Etiquetar personas').click();
  await button(page, 'Foto').hover();
  // The button is held down until the dialog is there, so the test need not know how long a press
  // has to last.
  await page.mouse.down();
  await expect(page.getByRole('dialog', { name: 'Personas' })).toBeVisible();
  await page.mouse.up();
  await page.getByRole('checkbox', { name: 'Sofía Ruiz Gómez' }).click();
  await button(page, 'Hecho').last().click();
  await closeAlert(page, 'Los usuarios fueron etiquetados con exito');
  // media[1] is “Baile 2”. The filter above copied references and not photos, so this reads the
  // object in the school's data and shows what was really stored.
  expect(media[1]!.tags).toHaveLength(1);

  const gone = `${MEDIA}${media[1]!.id}/`;
  school.answerNext('DELETE', gone, { status: 403, body: {} });
  await button(page, 'Eliminar').last().click();
  await button(page, 'OK').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // Holds back the list of albums that is fetched after the deletion, until release() is called.
  // Without this the list might be complete before the user goes back, and the case would not be
  // met.
  const release = school.holdNext('GET', ALBUMS);
  await button(page, 'Eliminar').last().click();
  await button(page, 'OK').click();
  await expect(button(page, 'Ver foto: Baile 1')).toBeVisible();
  await expect(button(page, 'Ver foto: Baile 2')).toBeHidden();

  // The albums are still being brought up to date.
  await hardwareBack(page);
  release();
  await button(page, /^Festival de danza/).click();
  await expect(button(page, 'Reintentar')).toHaveCount(0);

  school.answerNext('DELETE', DANCE, { status: 500, body: {} });
  await chooseOption(page, 'Eliminar album');
  await button(page, 'OK').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // After the failed deletion the album is still open, so the same option can be chosen again.
  // Success leads to the list, which no longer has the album.
  await chooseOption(page, 'Eliminar album');
  await button(page, 'OK').click();
  await expect(button(page, /^Visita a la granja/)).toBeVisible();
  await expect(button(page, /^Festival de danza/)).toBeHidden();
});

test('a notification leads to a comment on a photo; another album takes the place of the first', async ({
  page,
  school,
}) => {
  const push = (detail: object) =>
    page.evaluate((it) => dispatchEvent(new CustomEvent('push-opened', { detail: it })), detail);
  const [photo] = school.school.albumMedia;
  photo!.description = 'La cumbia';
  const { id } = school.school.comments.find(({ body }) => body.startsWith('Aquí están'))!;
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  // The same notification can be opened again while the album still lies in its stack.
  for (let times = 0; times < 2; times += 1) {
    await push({ route: 'gallery.media', id: '7001', album_id: 6001, comment: { comment_id: id } });
    await expect(page.getByRole('dialog')).toContainText('Aquí están los de séptimo.');
    // The way back goes from the dialog to the photo and on to the album, which stays open for the
    // second round.
    await hardwareBack(page);
    await expect(page.getByRole('dialog')).toBeHidden();
    await hardwareBack(page);
    await expect(page.getByText('La cumbia')).toBeVisible();
    await hardwareBack(page);
    await expect(page.getByText('Patio central')).toBeVisible();
  }

  // The album itself can be opened again while somebody writes under it.
  const comment = page.getByRole('textbox', { name: 'comentario' });
  await comment.fill('¡Qué bien!');
  // Loading the album again fails here. The text typed under it must outlast that failure and also
  // the photo that is opened above it.
  school.answerNext('GET', `${ALBUMS}6001/`, { status: 500, body: {} });
  await push({ route: 'gallery.album', id: 6001 });
  await push({ route: 'gallery.media', id: '7001', album_id: 6001 });
  await expect(page.getByText('La cumbia')).toBeVisible();
  await hardwareBack(page);
  await expect(comment).toHaveValue('¡Qué bien!');

  await push({ route: 'gallery.album', id: 6002 });
  await expect(page.getByText('Granja La Esperanza')).toBeVisible();
  // The second album replaces the first and does not mix with it: a photo of the first is no
  // longer on offer.
  await expect(button(page, 'Ver foto: La cumbia')).toBeHidden();

  school.answerNext('GET', `${ALBUMS}6003/`, { status: 404, body: {} });
  await push({ route: 'gallery.album', id: 6003 });
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(button(page, /^Visita a la granja/)).toBeVisible();
});

test('a photo stays in view while a notification shows another one of its album', async ({
  page,
  school,
}) => {
  const media = school.school.albumMedia.filter(({ album }) => album === 6001);
  media.forEach((item, place) => (item.description = `Baile ${place + 1}`));
  // The match is exact because “Baile 1” is also the beginning of “Baile 10” and “Baile 11”.
  // Hidden copies on the layers below are left out; if two stayed visible, the strict check would
  // fail.
  const inView = (text: string) =>
    expect(page.getByText(text, { exact: true }).filter({ visible: true })).toBeVisible();
  await signIn(page);
  await openAlbum(page, /^Festival de danza/);
  // The list of albums has such a button too.
  await expect(button(page, 'Ver foto: Baile 1')).toBeVisible();
  await button(page, 'Cargar más').last().click();
  await button(page, 'Ver foto: Baile 11').click();
  await inView('Baile 11');

  // The viewer above has only the first page.
  await openPush(page, { route: 'gallery.media', id: media[0]!.id, album_id: 6001 });
  await inView('Baile 1');
  await hardwareBack(page);
  await inView('Patio central');
  await hardwareBack(page);
  // The way back led out of the gallery's album, but the viewer left at “Baile 11” was kept, and
  // the menu brings it up again.
  await button(page, /^Galería/)
    .first()
    .click();
  await inView('Baile 11');
});

test('the video of a news item plays, and both ways back lead to the news item', async ({
  page,
  school,
}) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await page.getByText('El recreo en movimiento').click();
  // The list holds functions and not promises, so that each way back is taken when its round has
  // got that far.
  for (const goBack of [() => button(page, 'Volver').last().click(), () => hardwareBack(page)]) {
    school.answerNext('GET', '/media/videos/patio.mp4', { status: 503, body: {} });
    await button(page, 'Reproducir video').click();
    await button(page, 'Reintentar').click();
    const video = page.locator('video');
    // A video element can be there without playing; a time other than 0 shows that it has really
    // started.
    await expect.poll(() => video.evaluate((one: HTMLVideoElement) => one.currentTime)).not.toBe(0);
    await goBack();
    await expect(video).toBeHidden();
    await expect(page.getByRole('heading', { name: 'El recreo en movimiento' })).toBeVisible();
  }
  // The albums lay under the video, but nobody has seen them.
  expect(school.requests.filter(asked(ALBUMS))).toEqual([]);
});
