/*
 * Checks the cafeteria board from both ends: a rector publishes and corrects menus, a parent looks
 * them up, likes them, comments and asks through a chat link. What stands on the board depends on
 * the date and on who wrote a menu, so dates are reckoned from today and sample menus are altered
 * in the school's memory. Those objects are live: a test changes one to see the app load it, or
 * reads it back after an edit.
 */
import type { Page } from '@playwright/test';

import { day } from '../school-server/tools/days.ts';

import {
  asked,
  button,
  chooseOption,
  closeAlert,
  expect,
  openLastModule,
  pickPicture,
  signIn,
  test,
} from './app.ts';

const COFFEESHOPS = '/es/api/v2/coffee-shops/';

const openBoard = (page: Page) => openLastModule(page, /^Cafetería/);

async function chooseDay(page: Page, field: RegExp, date: string) {
  await button(page, field).click();
  await page.getByLabel('Fecha', { exact: true }).fill(date);
  await button(page, 'Aceptar').click();
  await expect(button(page, 'Aceptar')).toBeHidden();
}

async function edit(page: Page) {
  // The sheet of the day may still be closing.
  await expect(button(page, 'Cerrar')).toBeHidden();
  await chooseOption(page, 'Editar');
}

test('a rector publishes a menu, finds it on its days and changes it', async ({ page, school }) => {
  const scheduled = school.school.coffeeshops.find(({ title }) => /del mundo/.test(title))!;
  const teacher = school.school.accounts.find(({ profile }) => profile.username === 'profesor')!;
  // The rector must not be the author of this menu, or she would see its card on the board. It is
  // set before she signs in and loads the list.
  scheduled.created_by = teacher.profile.id;
  await signIn(page, 'rectora');
  await openBoard(page);
  await button(page, 'Crear cafetería').click();
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Fecha final es requerido');
  await chooseDay(page, /^Fecha fin/, day());
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Fecha final debe ser futura');
  await chooseDay(page, /^Fecha fin/, day(1));

  await page.getByLabel('Título').fill('Tamales');
  await page.getByLabel('Descripción corta').fill('Con chocolate');
  await pickPicture(page, 'Imagen de portada');
  await page.getByLabel('Descripcion del menu').fill('<p>Desde las <b>ocho</b>.</p>');
  await button(page, 'Siguiente').click();

  school.answerNext('POST', COFFEESHOPS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha creado correctamente');

  await expect(page.getByText('Tamales')).toBeVisible();
  await expect(page.getByText('Menú de hoy')).toBeVisible();
  // Only its author sees the card of a menu that is still to come.
  await expect(page.getByText(scheduled.title)).toBeHidden();
  // The last argument is the button that opens the choice. It bears the name of the period now
  // shown, so it is HOY here and ESTA SEMANA for the next change.
  await chooseOption(page, 'ESTA SEMANA', button(page, 'HOY'));
  await expect(page.getByText('Tamales')).toBeVisible();
  await chooseOption(page, 'ESTE MES', button(page, 'ESTA SEMANA'));
  // The last two characters of day() are the day of the month, and Number drops a leading zero: 05
  // becomes 5, as the calendar names it.
  const present = page.getByRole('radio', { name: ` ${Number(day().slice(-2))} de ` });
  await present.click();
  await page.getByText('Tamales').click();
  await expect(page.frameLocator('iframe').getByText('Desde las ocho.')).toBeVisible();

  await edit(page);
  await page.getByLabel('Título').fill('Tamales tolimenses');
  school.answerNext('PUT', /coffee-shops/, { status: 500, body: {} });
  await button(page, 'Guardar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Guardar').click();
  await closeAlert(page, 'Se ha actualizado correctamente');
  await present.click();
  await expect(page.getByText('Tamales tolimenses')).toBeVisible();

  // A correction does not publish it earlier.
  const moment = scheduled.publication_date;
  await page.getByText(scheduled.title).click();
  await edit(page);
  await page.getByLabel('Título').fill('Cocinas del mundo');
  await button(page, 'Guardar').click();
  await closeAlert(page, 'Se ha actualizado correctamente');
  expect(scheduled).toMatchObject({ title: 'Cocinas del mundo', publication_date: moment });
});

test('a parent looks up what there is to eat and asks about it', async ({
  page,
  context,
  school,
}) => {
  const [menu] = school.school.coffeeshops;
  // The school's text mixes %20 with plain spaces and an &. The link expected at the end shows it
  // decoded first and then encoded whole: %20 does not become %2520, and the & turns into %26
  // instead of starting another parameter.
  menu!.msg_whatsapp = 'Hola,%20un almuerzo & un jugo';
  await signIn(page);
  school.answerNext('GET', COFFEESHOPS, { status: 503, body: {} });
  await openBoard(page);
  await closeAlert(page, 'Error al cargar Cafetería');
  await button(page, 'Reintentar').click();
  await expect(page.getByText(menu!.title)).toBeVisible();

  // A request may have no body, and JSON.stringify(undefined) gives undefined, on which includes
  // would throw; the empty text stands in for it.
  const viewed = () =>
    school.requests.filter(({ body }) => JSON.stringify(body ?? '').includes('"VIEWED"'));
  school.answerNext('GET', `${COFFEESHOPS}${menu!.id}/`, { status: 500, body: {} });
  await page.getByText(menu!.title).click();
  // The request must have been made before the next line looks; otherwise the missing back button
  // could mean that nothing had opened yet.
  await expect.poll(() => school.requests.filter(asked(`/${menu!.id}/`)).length).toBe(1);
  await expect(button(page, 'Volver')).toBeHidden();
  expect(viewed()).toEqual([]);

  await page.getByText(menu!.title).click();
  await expect.poll(() => viewed().length).toBe(1);
  const heart = page.getByRole('switch', { name: 'Me gusta' }).last();
  // The sample may already be liked, so the test expects the opposite of what it finds.
  const liked = await heart.isChecked();
  // A like that failed is no reason to load the list, whose failure would be a second message.
  const lists = () => school.requests.filter(asked(COFFEESHOPS)).length;
  const loaded = lists();
  school.answerNext('POST', /like/, { status: 500, body: {} });
  await heart.click();
  await closeAlert(page, 'Ha ocurrido un error');
  expect(lists()).toBe(loaded);
  await heart.click();
  await expect(heart).toBeChecked({ checked: !liked });
  await page.getByPlaceholder('Agregar un Comentario').fill('¿Hay opción sin gluten?');
  await button(page, 'Publicar').click();
  await expect(page.getByText('¿Hay opción sin gluten?')).toBeVisible();

  await context.route('https://whatsapp.example/**', (route) => route.fulfill({ body: 'Chat' }));
  const [chat] = await Promise.all([
    context.waitForEvent('page'),
    button(page, 'Whatsapp').click(),
  ]);
  await expect(chat).toHaveURL(
    'https://whatsapp.example/573005550120/?text=Hola%2C%20un%20almuerzo%20%26%20un%20jugo',
  );
});

test('a board that was left open shows the new day', async ({ page, school }) => {
  // A menu whose first and last day are the same leaves the board when that day ends; a longer one
  // could stay.
  const servedOnly = (date: string) =>
    school.school.coffeeshops.find((menu) => menu.date === date && menu.date_end === date)!;
  const [old, next] = [servedOnly(day()), servedOnly(day(1))];
  await signIn(page);
  await openBoard(page);
  await page.getByText(old.title).click();
  const heart = page.getByRole('switch', { name: 'Me gusta' }).last();
  await expect(heart).toBeVisible();

  await page.clock.setFixedTime(Date.now() + 24 * 3_600_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  // The open menu belongs to yesterday by now and can still be liked.
  await heart.click();
  await expect(heart).toBeChecked();
  // Renamed after the day changed, so the new title shows that the list is loaded again after
  // that.
  next.title = 'Bandeja renovada';
  await button(page, 'Volver').click();
  await expect(page.getByText('Bandeja renovada')).toBeVisible();
  await expect(page.getByText(old.title)).toBeHidden();
});
