/*
 * Checks that half-written work survives whatever else is opened meanwhile, and that it is sent to
 * the place where it was begun. Most tests start a form, open something over it with `openPush`,
 * and come back to look at the fields or at the request that was sent. Pages below the current one
 * stay in the document, so fields are looked up among the visible ones only. Where the moment of
 * sending matters, `school.holdNext` keeps the answer back until the test releases it.
 */
import type { Page } from '@playwright/test';

import { day } from '../school-server/tools/days.ts';

import {
  button,
  chooseOption,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  openPush,
  pickPicture,
  signIn,
  test,
} from './app.ts';

const COFFEESHOPS = '/es/api/v2/coffee-shops/';
const CIRCULARS = '/es/api/v1/notes/mailshot/';

/** What is below another page is there too, but not in view. */
const inView = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });

/**
 * Leaves the form open with nothing but a title, unsent; it expects to start from the home.
 */
async function writeNews(page: Page) {
  await button(page, /^Noticias/).click();
  await button(page, 'Crear noticia').click();
  await inView(page, 'Título de la noticia').fill('Día de la familia');
}

test('a news item stays half written while another one is changed', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await writeNews(page);

  // Any stored item will do, as long as it is not the one being written.
  const [item] = school.school.news;
  await openPush(page, { route: 'news.detail', id: item!.id, instance: 1 });
  await expect(page.getByRole('heading', { name: item!.title })).toBeVisible();
  await chooseOption(page, 'Editar');
  // Two forms with the same label now lie on top of each other, and the visible one belongs to the
  // item being changed.
  await inView(page, 'Título de la noticia').fill('Con otro título');
  await button(page, 'Siguiente').click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha modificado correctamente');
  // The list in the school is read directly, which shows that the change went to the stored item
  // and not into a new draft.
  expect(school.school.news).toContainEqual(expect.objectContaining({ title: 'Con otro título' }));

  // Whoever wants the list gets as far as to the form, and its author closes it.
  await openPush(page, { route: 'news' });
  await expect(inView(page, 'Título de la noticia')).toHaveValue('Día de la familia');
  // Closing the form is what finally gives way to the list that the notification asked for.
  await button(page, 'Cerrar').click();
  await expect(button(page, 'Crear noticia')).toBeVisible();
});

test('a menu is published in the canteen in which it was begun, whatever was opened since', async ({
  page,
  school,
}) => {
  // This entry is pressed as a tab further down, so its place among the tabs is settled before the
  // sign-in.
  const other = school.school.menus.find(({ title }) => title === 'Restaurante')!;
  other.order_in_tabs = 5;
  const [menu] = school.school.coffeeshops;
  await signIn(page, 'rectora');
  await openLastModule(page, /^Cafetería/);
  await button(page, 'Crear cafetería').click();
  await inView(page, 'Título').fill('Tamales');

  // The notification names instance 2, while the draft was begun in instance 1; a form that
  // followed the last opened canteen would send the wrong number.
  await openPush(page, { route: 'coffeeshops.detail', id: menu!.id, instance: 2 });
  await expect(page.getByRole('heading', { name: menu!.title })).toBeVisible();
  await chooseOption(page, 'Editar');
  await inView(page, 'Título').fill('Arroz con leche');
  await button(page, 'Guardar').click();
  await closeAlert(page, 'Se ha actualizado correctamente');
  // `menu` is the school's own record, so the saved title can be read from it directly.
  expect(menu!.title).toBe('Arroz con leche');
  // Once the edit form is gone the draft is back on top, and the other form has not written over
  // its title.
  await expect(inView(page, 'Título')).toHaveValue('Tamales');
  // Leaves for another module and returns by the tab, so the draft has to outlast a change of tab
  // as well.
  await openPush(page, { route: 'events' });
  await page.getByRole('tab', { name: 'Restaurante' }).click();

  await expect(page.getByRole('heading', { name: 'Crear Cafetería' })).toBeVisible();
  await button(page, /^Fecha fin/).click();
  await page.getByLabel('Fecha', { exact: true }).fill(day(1));
  await button(page, 'Aceptar').click();
  await inView(page, 'Descripción corta').fill('Con chocolate');
  await pickPicture(page, 'Imagen de portada');
  await inView(page, 'Descripcion del menu').fill('Desde las ocho.');
  await button(page, 'Siguiente').click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha creado correctamente');
  // The edit went to an address with an id, so comparing method and whole path finds just the
  // request that created the menu.
  const sent = school.requests.find(
    ({ method, path }) => method === 'POST' && path === COFFEESHOPS,
  );
  // The body is a list of form parts, each with a name and a value, so the number of the canteen
  // arrives as text.
  expect(sent?.body).toContainEqual(
    expect.objectContaining({ name: 'coffeeshop_instance', value: '1' }),
  );
});

test('a form that is being sent takes nothing in until the answer is there', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  await button(page, /^Circulares/).click();
  await button(page, 'Crear circular').click();
  await button(page, 'Crear Circular').click();
  const text = page.getByLabel('Circular', { exact: true });
  await text.fill('Lleven el almuerzo.');
  await button(page, '¿Deseas filtrar el contenido?').click();
  const parents = page.getByRole('checkbox', { name: 'Padres' }).first();
  await parents.click();

  // The request hangs until `release` is called, which gives the checks below a stable moment of
  // sending. The refusal that follows keeps the form open.
  const release = school.holdNext('POST', CIRCULARS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await expect(text).not.toBeEditable();
  await expect(parents).toBeDisabled();
  await expect(button(page, 'Adjuntar')).toBeDisabled();
  release();
  await closeAlert(page, 'Ha ocurrido un error');
  // Filling succeeds only if the field can be edited again, and the box shows that the chosen
  // audience outlived the refusal.
  await text.fill('Lleven el almuerzo y agua.');
  await expect(parents).toBeChecked();
});

test('an offer of the home is saved on its own board, whatever was opened since', async ({
  page,
  school,
}) => {
  await signIn(page, 'mama');
  // The first two stored offers stand for two boards; they are opened with instances 1 and 2.
  const [own, other] = school.school.offers;
  await openPush(page, { route: 'workoffers.detail', id: own!.id, instance: 1 });
  await chooseOption(page, 'Editar');
  await inView(page, 'Título de la oferta').fill('Bicicleta azul');
  await openPush(page, { route: 'workoffers.detail', id: other!.id, instance: 2 });
  await expect(page.getByRole('heading', { name: other!.title })).toBeVisible();
  // Closes the second offer only; the form of the first still waits under the home's tab.
  await hardwareBack(page);
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await button(page, 'Siguiente').click();
  await button(page, 'Hecho').click();
  // The school's record changes when the request has been handled, so waiting for its title also
  // makes sure that the PUT below is in the log.
  await expect.poll(() => own!.title).toBe('Bicicleta azul');
  const { body } = school.requests.findLast(({ method }) => method === 'PUT')!;
  // The board of the first offer must be sent, although instance 2 was opened last.
  expect(body).toContainEqual(expect.objectContaining({ name: 'work_offer_instance', value: '1' }));
});

test('a booking stays at the page that it has reached', async ({ page }) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  // Several entries may begin with this name, and `last` settles on one of them.
  await button(page, /^Cancha de fútbol/)
    .last()
    .click();
  await button(page, 'QUIERO RESERVAR').click();
  // Leaves the booking in the middle, one page before it is confirmed.
  await openPush(page, { route: 'news' });
  await button(page, 'Inicio').click();
  await button(page, 'Reservas').click();
  await expect(button(page, 'CONFIRMAR RESERVA')).toBeVisible();
  // Two steps back reach the list of places, so the pages before the confirmation were kept too
  // and none was added twice.
  await button(page, 'Volver').click();
  await button(page, 'Volver').click();
  await expect(button(page, /^Cancha de fútbol/).last()).toBeVisible();
});

test('a message stays half written when its button is pressed again', async ({ page }) => {
  await signIn(page, 'mama');
  // Evaluated at each use, so the same locator finds whichever message field is in view at that
  // moment.
  const text = page.getByPlaceholder('Escribe').filter({ visible: true });
  const write = () => button(page, 'Enviar Mensaje').first().click();
  await openPush(page, { route: 'locations' });
  await write();
  await text.fill('¿Está abierto el sábado?');
  // Opens the same page a second time over the unfinished message; pressing the button must then
  // lead to the old text and not to an empty field.
  await openPush(page, { route: 'locations' });
  await write();
  await expect(text).toHaveValue('¿Está abierto el sábado?');
});

test('whoever writes a status can go home', async ({ page, school }) => {
  // These settings are changed before the sign-in, because the home that follows has to offer Mi
  // Estado as a button.
  Object.assign(school.school.settings, { menu_app: null, home_template: 3 });
  await signIn(page, 'rectora');
  await button(page, 'Mi Estado').click();
  // The status is left unsaved on purpose: an unfinished text must not block the way home.
  await inView(page, '¿Qué estas pensando hoy?').fill('Feliz');
  await button(page, 'Volver al Inicio').click();
  await expect(button(page, 'Mi Estado')).toBeVisible();
});

test('a status is not left while it is sent', async ({ page, school }) => {
  Object.assign(school.school.settings, { menu_app: null, home_template: 3 });
  await signIn(page, 'rectora');
  await button(page, 'Mi Estado').click();
  const text = inView(page, '¿Qué estas pensando hoy?');
  await text.fill('Feliz');
  // Holds the request back so that the way home can be tried while it is still under way.
  const refuse = school.holdNext('POST', /perfil_state\/$/, { status: 500, body: {} });
  await button(page, 'GUARDAR').click();
  // This press must have no effect. Had it led home, the text checked after the error would no
  // longer be in view.
  await button(page, 'Volver al Inicio').click();
  refuse();
  await closeAlert(page, 'Error al editar estado');
  await expect(text).toHaveValue('Feliz');
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Tu Estado se ha guardado con éxito.');
  // With the status saved, the very same button works again.
  await button(page, 'Volver al Inicio').click();
  await expect(button(page, 'Mi Estado')).toBeVisible();
});

test('a circular that a notification opened is followed by its list once it is changed', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  await openLastModule(page, /^Vida escolar/);
  const [item] = school.school.news;
  // The news item is opened first so that something other than the list of circulars lies beneath
  // the circular.
  await openPush(page, { route: 'news.detail', id: item!.id, instance: 1 });
  await expect(page.getByRole('heading', { name: item!.title })).toBeVisible();
  const own = school.school.mailshots.find(({ title }) => title.includes('jardín botánico'))!;
  await openPush(page, { route: 'mailshot', id: own.id, instance: 1 });
  await chooseOption(page, 'Modificar');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'ha sido modificado correctamente');
  // After the change the list of circulars appears, and not the news item that was open before.
  await expect(button(page, 'Crear circular')).toBeVisible();
});

test('a comment that was begun is there wherever its news item is opened', async ({ page }) => {
  await signIn(page, 'mama');
  const field = page.getByPlaceholder('Agregar un Comentario').filter({ visible: true });
  // Goes through the tab each time, so the item is reached from the list and not by stepping back
  // to the page already open.
  const open = async () => {
    await page.getByRole('tab', { name: 'Noticias' }).click();
    await page.getByText('Manual de convivencia actualizado').first().click();
  };
  await open();
  await field.fill('¿A qué hora empieza?');
  await openPush(page, { route: 'events' });
  // Waits for the events to be on screen; otherwise `open` could act on the news page that is
  // about to be covered.
  await expect(page.getByRole('heading', { name: 'Eventos' })).toBeVisible();
  await open();
  // The item was opened afresh, so the text comes from what the app kept for it.
  await expect(field).toHaveValue('¿A qué hora empieza?');
});
