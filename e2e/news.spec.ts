/*
 * Plays three stories on the news board: a rector creates, edits and deletes an item, a reader
 * sees fresh and very large content, and a parent searches, comments, likes and reports. Each test
 * signs in, goes to the board by its tab and then works through the labels and roles that a user
 * meets. The school fixture takes the server's part: failing answers are queued on it before the
 * click that asks for them, its records are changed directly, and its recorded requests are read
 * back. A failed answer is followed by a second attempt, which shows that the form or list
 * outlives the failure.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  pickPicture,
  signIn,
  signInForm,
  test,
} from './app.ts';

/**
 * Has to keep its final slash: the paths of single items are made by appending an id, and the list
 * requests are picked out by comparing the whole path with it.
 */
const NEWS = '/es/api/v1/news/';

/**
 * Needs a signed-in page. Waiting for the heading keeps the next step from acting on the tab that
 * is being left.
 */
async function openBoard(page: Page) {
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await expect(page.getByRole('heading', { name: 'Noticias' })).toBeVisible();
}

/**
 * Nothing is submitted after the typing, so the caller has to wait for the list to change.
 */
async function search(page: Page, text: string) {
  await button(page, 'Buscar').click();
  await page.getByPlaceholder('Buscar...').fill(text);
}

/**
 * Takes the first menu on the page, so the wanted item must be open or the list narrowed to it
 * beforehand. The exact match keeps a longer text that contains the entry from being hit.
 */
async function choose(page: Page, entry: string) {
  await button(page, 'Más opciones').first().click();
  await page.getByText(entry, { exact: true }).click();
}

test('a rector publishes a news item, changes it and deletes it', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openBoard(page);
  await button(page, 'Crear noticia').click();
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Título del noticia es requerido');

  await page.getByLabel('Título de la noticia').fill('Día de la familia');
  await page.getByLabel('Descripción de la noticia').fill('Una tarde de juegos');
  await pickPicture(page, 'Imagen de portada');
  await pickPicture(page, 'Imagen miniatura');
  await page.getByLabel('Etiquetas').fill('familia,juegos');
  // Without the exact match this label would also fit the title and description fields, whose
  // labels contain the same word, and the fill would fail on several matches.
  await page.getByLabel('Noticia', { exact: true }).fill('<p>Nos vemos en el <b>patio</b>.</p>');
  await button(page, '¿Deseas filtrar el contenido?').click();
  await page.getByRole('checkbox', { name: 'Directivos' }).click();
  await button(page, 'Siguiente').click();

  // The list below the form fails too, which is no second message.
  school.answerNext('POST', NEWS, { status: 500, body: {} });
  school.answerNext('GET', NEWS, { status: 500, body: {} });
  // Created before the click, as a response that comes earlier than the wait is missed. The
  // pattern wants a query after the path, which tells the list from the POST to the bare path.
  const listFailed = page.waitForResponse((one) => /\/news\/\?/.test(one.url()) && !one.ok());
  await button(page, 'Hecho').click();
  await listFailed;
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha creado correctamente');

  await page.getByText('Día de la familia').click();
  // The sentence runs across a bold element, and still matches because the text of the whole
  // paragraph is compared.
  await expect(page.frameLocator('iframe').getByText('Nos vemos en el patio.')).toBeVisible();
  await choose(page, 'Editar');
  await expect(page.getByRole('textbox', { name: 'Etiquetas' })).toHaveValue('familia,juegos');
  await page.getByLabel('Título de la noticia').fill('Tarde de la familia');
  await button(page, 'Siguiente').click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha modificado correctamente');

  // With the item's details held back, the open menu offers reporting but no deletion. Once they
  // are let through, the entry has to appear in the same menu without opening it again.
  const show = school.holdNext('GET', /\/news\/\d+\/$/);
  await page.getByText('Tarde de la familia').click();
  await button(page, 'Más opciones').click();
  await expect(page.getByRole('menuitem', { name: /Reportar/ })).toBeVisible();
  await expect(page.getByRole('menuitem', { name: 'Eliminar' })).toBeHidden();
  show();
  // The school gave the id, so it is looked up by the new title, which works only because the edit
  // above has been saved.
  const { id } = school.school.news.find(({ title }) => title === 'Tarde de la familia')!;
  school.answerNext('DELETE', `${NEWS}${id}/`, { status: 403, body: {} });
  await page.getByRole('menuitem', { name: 'Eliminar' }).click();
  await button(page, 'OK').click();
  await closeAlert(page, 'No se ha podido eliminar la Noticia');
  await choose(page, 'Eliminar');
  await button(page, 'OK').click();
  await closeAlert(page, 'La Noticia se ha eliminado con exito');
  await expect(button(page, 'Crear noticia')).toBeVisible();
  await expect(page.getByText('Tarde de la familia')).toBeHidden();
});

test('a browser shows what is new, with all the pictures that a text brings along', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openBoard(page);
  await expect(page.getByText('Manual de convivencia actualizado')).toBeVisible();
  // This is the school's own record and not a copy, so the assignments to it below change what the
  // next load brings.
  const item = school.school.news.find(({ title }) => title.startsWith('Manual de convivencia'))!;
  item.title = 'Manual corregido';
  await button(page, 'Actualizar').last().click();
  await expect(page.getByText('Manual corregido')).toBeVisible();

  // Just longer than any address that a browser takes.
  const picture = `data:image/png;base64,${'A'.repeat(2 * 1024 * 1024)}`;
  item.title = 'Manual ilustrado';
  // The picture's address is 22 characters of prefix and 2,097,152 letters. The paragraph stands
  // behind it, so seeing that paragraph shows that the text was not cut off on its way into the
  // frame.
  item.body = `<img alt="" src="${picture}"><p>Ver arriba</p>`;
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await page.getByText('Manual ilustrado').click();
  const text = page.frameLocator('iframe').getByText('Ver arriba');
  await expect(text).toBeVisible({ timeout: 60_000 });
});

test('a parent finds a news item and says what she thinks of it', async ({ page, school }) => {
  await signIn(page);
  school.answerNext('GET', NEWS, { status: 503, body: {} });
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await closeAlert(page, 'Error al cargar Noticias');
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Manual de convivencia actualizado')).toBeVisible();
  await button(page, 'Cargar más').click();
  // Comparing the whole path leaves out requests for single items and their comments.
  const pages = () => school.requests.filter(({ path }) => path === NEWS).map(({ query }) => query);
  // Polls because the request goes out some time after the click. The page number is text, as it
  // is read from a query.
  await expect.poll(() => pages().at(-1)).toEqual({ page: '2', news_instance: '1' });

  // Narrowing the list to one item matters for the steps below, since the switch named here must
  // match a single element.
  await search(page, 'feria de la ciencia');
  await expect(page.getByText('Manual de convivencia actualizado')).toBeHidden();
  await page.getByRole('switch', { name: 'Destacar' }).click();
  await expect(page.getByRole('switch', { name: 'Destacar' })).toBeChecked();
  await button(page, 'Comentar').click();

  const field = page.getByPlaceholder('Agregar un Comentario');
  await expect(field).toBeFocused();
  const comments = `${NEWS}3002/comment/`;
  school.answerNext('POST', comments, { status: 500, body: {} });
  await field.fill('¿Podemos llevar a los abuelos?');
  await button(page, 'Publicar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(field).toHaveValue('¿Podemos llevar a los abuelos?');
  await button(page, 'Publicar').click();
  await expect(field).toHaveValue('');
  await expect(page.getByText('¿Podemos llevar a los abuelos?')).toBeVisible();

  const heart = page.getByRole('switch', { name: 'Me gusta' }).last();
  // The starting state is read and not assumed: a heart that is on has to go off, and the other
  // way round.
  const liked = await heart.isChecked();
  await heart.click();
  await expect(heart).toBeChecked({ checked: !liked });

  await choose(page, 'Reportar publicacion');
  await button(page, 'OK').click();
  await closeAlert(page, 'Se ha reportado la pubicación');
  expect(school.requests.find(asked('/report_content/'))?.body).toEqual({
    id_content: 3002,
    model: 'News',
    instance: 1,
  });

  // Nothing is asked in nobody's name afterwards: the school would refuse it.
  await button(page, 'Volver').last().click();
  await hardwareBack(page);
  await button(page, 'Cerrar Sesión').click();
  await expect(signInForm(page)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});
