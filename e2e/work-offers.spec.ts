/*
 * Plays the life of a classified offer in the browser: a parent writes it, a rector corrects it,
 * and a guest reads it. The tests press the app's Spanish buttons and read the result from the
 * page and from `school`, which keeps the requests and the stored offers. Failures are arranged
 * with `school.answerNext` before the press that sends the request, because the answer is used up
 * by the next matching one. The counts of requests then show what was sent again and what was not.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openApp,
  openLastModule,
  openPush,
  pickPicture,
  pickPictures,
  sendAnyway,
  signIn,
  signInForm,
  test,
} from './app.ts';

/** Adds pictures to the grid, through the camera's window. */
async function addPictures(page: Page, ...names: string[]) {
  // Waits until the camera's window has gone, so the next press lands on the form and not on that
  // window.
  await button(page, 'Agregar fotos').click();
  await pickPictures(page, 'GALERIA', ...names);
  await expect(button(page, 'GALERIA')).toBeHidden();
}

/**
 * Takes the last module whose name begins with Clasificados; who signs in decides what the rest of
 * the test may do there.
 */
async function openBoard(page: Page, username: string) {
  await signIn(page, username);
  await openLastModule(page, /^Clasificados/);
}

test('an offer goes to the review with its pictures, and a rector corrects it', async ({
  page,
  browser,
  school,
}) => {
  // Reads the log anew at each call, so the counts run on through the whole test and over both
  // browsers: three uploads by the parent and one by the rector make four.
  const sent = (method: string, path: string) =>
    school.requests.filter((request) => request.method === method && request.path.includes(path));
  const offerPath = '/es/api/v1/news/work-offers/';

  await openBoard(page, 'mama');
  await expect(page.getByText('Bicicleta para niños...')).toBeVisible();
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await button(page, /^Clasificados/).click();
  await expect(page.getByText('Bicicleta para niños...')).toBeVisible();
  await button(page, 'Crear oferta').click();
  await page.getByLabel('Título de la oferta').fill('Sofá azul');
  await page.getByLabel('Descripción de la oferta').fill('Dos puestos');
  await page.getByLabel('Etiquetas').fill('muebles');
  await button(page, 'Siguiente').click();
  // The cover picture is still missing, so the form stays on its first page until one has been
  // picked.
  await closeAlert(page, 'imagen de portada requerida');
  await pickPicture(page, 'Imagen de portada');
  await page.getByPlaceholder('Escribe tu oferta...').fill('<p>Casi nuevo</p>');
  await button(page, 'Siguiente').click();

  // The parent sees the box for the review but cannot change it, which is why the offer is later
  // listed as pendiente revisión.
  await expect(page.getByRole('checkbox', { name: 'Guardar y enviar a revisión' })).toBeDisabled();
  // The first attempt is refused outright, so pressing Hecho once more sends the same offer again
  // without any question.
  school.answerNext('POST', offerPath, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').click();

  await addPictures(page, 'frente.png', 'lado.png');
  // The refusal is in the body only: the HTTP status is 200, yet `status: 0` has to be shown as an
  // error.
  school.answerNext('POST', /\/news\/media\/$/, { status: 200, body: { status: 0 } });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se produjo un error');
  await button(page, 'Hecho').click();
  await expect(page.getByText('Sofá azul... (pendiente revisión)')).toBeVisible();
  const [offer] = school.school.offers;
  expect(offer).toMatchObject({ title: 'Sofá azul', media: [{}, {}] });
  // Two pictures and one refused attempt make three uploads; sending both again after the error
  // would have made four.
  expect(sent('POST', '/news/media/')).toHaveLength(3);

  // A context of its own keeps the rector's session apart from the parent's, who stays signed in
  // on `page`.
  const rector = await (await browser.newContext()).newPage();
  await openBoard(rector, 'rectora');
  await rector.getByText('Sofá azul').click();
  await expect(rector.getByText('Creado por: Laura Gómez Duque')).toBeVisible();
  await rector.getByRole('switch', { name: 'Destacar' }).click();
  await expect(rector.getByRole('switch', { name: 'Destacar' })).toBeChecked();
  await rector.getByPlaceholder('Agregar un Comentario').fill('¿Cuánto mide?');
  await button(rector, 'Publicar').click();
  // The field empties once the comment is published, so the text found next is the published
  // comment and not the draft.
  await expect(rector.getByPlaceholder('Agregar un Comentario')).toHaveValue('');
  await expect(rector.getByText('¿Cuánto mide?')).toBeVisible();

  await button(rector, 'Más opciones').click();
  await rector.getByText('Editar').click();
  await rector.getByLabel('Título de la oferta').fill('Sofá cama azul');
  await button(rector, 'Eliminar imagen 1').click();
  await addPictures(rector, 'abierto.png');
  await button(rector, 'Siguiente').click();
  // Only the change of this very offer is refused, hence the id in the path.
  school.answerNext('PUT', `${offerPath}${offer!.id}/`, { status: 500, body: {} });
  await button(rector, 'Hecho').click();
  await closeAlert(rector, 'Ha ocurrido un error');
  await button(rector, 'Hecho').click();
  await expect(rector.getByRole('heading', { name: 'Sofá cama azul' })).toBeVisible();
  // Two pictures, less the one removed, plus abierto.png, make two again.
  await expect(button(rector, /^Ver imagen/)).toHaveCount(2);
  // The refused change and its repetition are two PUTs, while the new picture is uploaded once and
  // the removed one deleted once.
  expect(sent('PUT', offerPath)).toHaveLength(2);
  expect(sent('POST', '/news/media/')).toHaveLength(4);
  expect(sent('DELETE', '/news/media/')).toHaveLength(1);

  await button(rector, 'Enviar mensaje').click();
  // Polls because the request follows the press at its own pace. Comparing the whole list also
  // proves that the conversation was asked for once, with the author of the offer.
  await expect
    .poll(() => sent('POST', '/chats/getChat/').map(({ body }) => body))
    .toEqual([{ user: offer!.created_by }]);
  await expect(rector.getByRole('heading', { name: 'Sofá cama azul' })).toBeHidden();
  await button(rector, 'Volver').click();
  await expect(rector.getByRole('heading', { name: 'Sofá cama azul' })).toBeVisible();
});

test('an offer and its pictures whose answers were lost are not sent again unasked', async ({
  page,
  school,
}) => {
  // The end of the pattern is anchored, so it fits the address that takes new pictures and not
  // that of a single one.
  const MEDIA = /\/news\/media\/$/;
  await openBoard(page, 'mama');
  await button(page, 'Crear oferta').click();
  await page.getByLabel('Título de la oferta').fill('Sofá azul');
  await page.getByLabel('Descripción de la oferta').fill('Dos puestos');
  await page.getByLabel('Etiquetas').fill('muebles');
  await pickPicture(page, 'Imagen de portada');
  await page.getByPlaceholder('Escribe tu oferta...').fill('<p>Casi nuevo</p>');
  await button(page, 'Siguiente').click();
  // With `lost` the server stores the offer but its answer does not arrive, so the app cannot know
  // whether it was saved.
  school.answerNext('POST', '/es/api/v1/news/work-offers/', { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await button(page, 'Hecho').click();
  // Declining the question sends nothing, so the school still holds the single offer from the lost
  // attempt.
  await sendAnyway(page, 'Cancel');
  const offers = () => school.school.offers.filter(({ title }) => title === 'Sofá azul');
  expect(offers()).toHaveLength(1);
  // Going back and forward through the form does not make the app forget the doubt: Hecho asks
  // again, and OK now creates a second offer on purpose.
  await hardwareBack(page);
  await button(page, 'Siguiente').click();
  await button(page, 'Hecho').click();
  await sendAnyway(page, 'OK');

  await addPictures(page, 'frente.png', 'lado.png');
  school.answerNext('POST', MEDIA, { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await button(page, 'Hecho').click();
  // The picture in doubt is not repeated. It had reached the school all the same, so the offer
  // ends up with two pictures and not three.
  await button(page, 'No enviar').click();
  await expect(page.getByText('Sofá azul... (pendiente revisión)')).toHaveCount(2);
  // The first offer got no pictures and the second got both. Sorting makes the check independent
  // of the order in which the school keeps them.
  expect(
    offers()
      .map(({ media }) => media.length)
      .sort(),
  ).toEqual([0, 2]);
});

test('an offer that the home shows is left the way it was opened', async ({ page }) => {
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  // Opens the offer as a notification would, without passing through its board first.
  await openPush(page, { route: 'workoffers.detail', id: 3101, instance: 1 });
  const offer = page.getByRole('heading', { name: 'Bicicleta para niños' });
  await button(page, 'Ver solo el texto').click();
  await expect(offer).toBeHidden();
  await button(page, 'Volver').click();
  await expect(offer).toBeVisible();

  // Saves the offer unchanged. The form must not stay behind in the history: one step back from
  // the offer leads to the board, and the next one to the home.
  await button(page, 'Más opciones').click();
  await page.getByText('Editar').click();
  await button(page, 'Siguiente').click();
  await button(page, 'Hecho').click();
  await expect(offer).toBeVisible();
  await hardwareBack(page);
  await expect(button(page, 'Crear oferta')).toBeVisible();
  await hardwareBack(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
});

test('a guest reads an offer and is led to the sign-in to ask about it', async ({
  page,
  school,
}) => {
  // Set before the app opens, so that the guest's first page is already built with it.
  school.school.settings.show_register = true;

  await openApp(page);
  await page.getByText('Bicicleta para niños...').click();
  // The text of the offer is shown inside a frame, where locators of the page itself do not reach.
  await expect(page.frameLocator('iframe').getByText('Rin 16')).toBeVisible();
  await button(page, 'Enviar mensaje').click();
  await closeAlert(page, 'Debe registrarte o ingresar');
  await expect(signInForm(page)).toBeVisible();
  // A guest has no session, so neither comments nor social data may have been asked for along the
  // way.
  expect(school.requests.filter(asked('/comment/'))).toEqual([]);
  expect(school.requests.filter(asked('/social/'))).toEqual([]);
});
