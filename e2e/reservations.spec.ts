/*
 * Plays a parent's way through booking spaces, equipment and outings in a browser page, against a
 * school server whose data and answers the tests can bend. A booking usually runs from the list to
 * a resource, then to a day with its hours or a number of places, and ends in a confirmation that
 * posts it. holdNext keeps one answer back until the function it returns is called, and answerNext
 * replaces one, so both must be set before the press that sends the request. Results are read from
 * the screen and often also from `school.school`, the server's data, or `school.requests`, its
 * log.
 */
import type { Page } from '@playwright/test';

import { asked, button, closeAlert, expect, openPush, signIn, test } from './app.ts';

/**
 * Serves as a plain path for holdNext and answerNext and, behind `**`, as a glob for page.route,
 * so it must stay free of glob signs.
 */
const RESERVED = '/es/api/v1/reservation_user/reserved/';
const RESOURCES = '/es/api/v1/reservation/';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * `number` counts from zero among the radios whose name contains "disponible", so it is a position
 * and not a date: day(page, 1) is the second such day of the month shown.
 */
const day = (page: Page, number: number) =>
  page.getByRole('radio', { name: /disponible/ }).nth(number);
/**
 * More than one "Volver" can be in the page at once, and Playwright refuses to click a locator
 * with several matches, hence the last one.
 */
const back = (page: Page) => button(page, 'Volver').last().click();

async function openResource(page: Page, name: RegExp, category = 'Espacios') {
  await page.getByRole('radio', { name: category }).click();
  // The name may match more than one button, so one has to be picked before the click.
  await button(page, name).last().click();
}

/** Opens the month that has the most days left. */
async function toNextMonth(page: Page) {
  await button(page, 'Mes siguiente').click();
  // Waiting for the fifth available day (index 4) guarantees that the positions 0 to 2, which the
  // tests press next, exist.
  await expect(day(page, 4)).toBeVisible();
}

/**
 * Returns as soon as the second button is pressed, without waiting for the school's answer. The
 * caller has to check what came of it, which lets it hold, drop or replace that answer first.
 */
async function confirmBooking(page: Page) {
  await button(page, 'CONFIRMAR RESERVA').click();
  await button(page, 'CONFIRMAR').click();
}

test('a parent books the field every week, invites the teacher and talks to him', async ({
  page,
  school,
}) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await openResource(page, /^Cancha de fútbol/);
  await button(page, 'QUIERO RESERVAR').click();
  await toNextMonth(page);

  // The hours of the day that was pressed first must not be booked on the other one.
  const late = { hours: [{ init_time: '05:00', end_time: '06:00' }] };
  const hours = /hours_reservation/;
  // The held answer belongs to the first day and offers 05:00 to 06:00, an hour that can be told
  // apart from the 14:00 to 14:50 picked below.
  const answer = school.holdNext('GET', hours, { status: 200, body: late });
  await day(page, 1).click();
  // The first day's request must be out before the second day is pressed, or the hold could catch
  // the request of the second day instead.
  await expect.poll(() => school.requests.some(({ path }) => hours.test(path))).toBe(true);
  await day(page, 2).click();
  await page.getByRole('radio', { name: '14:00 a 14:50' }).click();
  // Released after an hour of the second day was picked, so the outdated answer arrives last and
  // would replace the newer hours if the app did not drop it.
  answer();
  await expect(page.getByRole('radio', { name: '05:00 a 06:00' })).toHaveCount(0);
  await button(page, 'CONFIRMAR RESERVA').click();
  await page.getByRole('checkbox', { name: 'Si' }).click();
  await page.getByRole('checkbox', { name: 'Cada semana' }).click();
  await button(page, /^Se termina el/).click();
  // Far beyond the time in which the resource can be booked, so the app refuses it as end of the
  // series and keeps the former end.
  await page.getByRole('textbox', { name: 'Fecha' }).fill('2999-01-01');
  await button(page, 'Aceptar').click();
  await closeAlert(page, 'debe ser inferior a');
  // The end is still today, before the chosen day.
  await button(page, 'CONFIRMAR RESERVA').click();
  await closeAlert(page, 'debe ser posterior a');
  await button(page, /^Se termina el/).click();
  // The last date the resource allows is accepted as the end, where 2999-01-01 was not.
  const { date_until } = school.school.resources[0]!;
  await page.getByRole('textbox', { name: 'Fecha' }).fill(date_until);
  await button(page, 'Aceptar').click();

  // Replaces one answer only. The next confirmBooking reaches the server with the same day, hours
  // and repetition, which shows that a refusal does not clear the form.
  school.answerNext('POST', RESERVED, { status: 400, body: { message: 'overlaps_time' } });
  await confirmBooking(page);
  await closeAlert(page, 'Hay una reservacion con la misma hora');
  await confirmBooking(page);
  await expect(page.getByRole('heading', { name: 'Tu reserva', exact: true })).toBeVisible();
  // New bookings are appended, so the last occupation is the one just made.
  const made = school.school.occupations.at(-1)!;
  expect(made).toMatchObject({ start_hour: '14:00', end_hour: '14:50', every_week: true });

  await button(page, '+ INVITAR PERSONAS').click();
  // Pressed without a recipient on purpose: the invitation has to be refused before anybody is
  // chosen.
  await button(page, 'Confirmar').click();
  await closeAlert(page, 'Se debe agregar un destinatario');
  await button(page, /^Para:/).click();
  await page.getByRole('checkbox', { name: /Andrés Cárdenas/ }).click();
  await button(page, 'SIGUIENTE').click();
  await button(page, 'Confirmar').click();
  await closeAlert(page, 'Se agregaron los usuarios');
  await button(page, 'ABRIR CHAT').click();
  await expect(button(page, 'Adjuntar')).toBeVisible();
  await back(page);
  await expect(button(page, 'Eliminar a Andrés Cárdenas Mejía')).toBeVisible();
  await button(page, 'Eliminar a Andrés Cárdenas Mejía').click();
  await button(page, 'Continuar').click();
  await closeAlert(page, 'Se elimino usuario');
  // With the only invited person removed there is nobody left to talk to, so the chat button goes
  // too.
  await expect(button(page, 'ABRIR CHAT')).toHaveCount(0);

  // Without an instance the notice puts another list under the finished booking.
  await openPush(page, { route: 'reservation.my_reservation', id: 9001 });
  await expect(page.getByText('9001')).toBeVisible();
  await back(page);
  await button(page, 'MIS RESERVAS').click();
  await expect(tab(page, 'Mis Reservas')).toHaveAttribute('aria-selected', 'true');
});

test('a day that was pressed too early shows its hours once the month is there', async ({
  page,
  school,
}) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await openResource(page, /^Cancha de fútbol/);
  await button(page, 'QUIERO RESERVAR').click();
  const month = `${RESOURCES}reservation/1/`;
  // Hides the imported `asked` inside this test. It returns the month requests logged so far, and
  // as a function it can be polled.
  const asked = () => school.requests.filter(({ path }) => path === month);
  // The request for the current month has to be out before the hold is set, so that the hold
  // catches the one for the next month.
  await expect.poll(asked).toHaveLength(1);
  const release = school.holdNext('GET', month);
  await button(page, 'Mes siguiente').click();
  // While the month is held back no day is known to be available, so the day is found by its
  // weekday and not with `day`.
  await page
    .getByRole('radio', { name: /^lunes/ })
    .first()
    .click();
  await button(page, 'CONFIRMAR RESERVA').click();
  await closeAlert(page, 'Debes seleccionar una fecha disponible');
  release();
  // The hours appear without a second press: the app has kept the chosen day and looks it up once
  // the month arrives.
  await expect(page.getByRole('radio', { name: '14:00 a 14:50' })).toBeVisible();
  // One request for the month shown at first and one for the next. Neither the early press nor the
  // refused confirmation asked for the month again.
  expect(asked()).toHaveLength(2);
});

test('an outing takes places, and a full one has a waiting list', async ({ page, school }) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await openResource(page, /^Museo de ciencias/, 'Salidas y talleres');
  await expect(page.getByText('Quedan: 12')).toBeVisible();
  await button(page, 'QUIERO RESERVAR').click();
  await closeAlert(page, 'El número de cupos debe ser mayor a 0');
  // clickCount 2 presses twice in one go, which takes the number from 0 to 2, the
  // reservation_number expected below.
  await button(page, 'Agregar uno').click({ clickCount: 2 });
  await button(page, 'QUIERO RESERVAR').click();
  await expect(page.getByText('7:00 AM a 6:00 PM')).toBeVisible();
  // When the answer is lost, only the list of the own bookings tells whether there is one.
  const lists = () => school.requests.filter(asked('/me-reservation/')).length;
  // Counted before the failure, so that the poll below can only be satisfied by a list request
  // made after it.
  const before = lists();
  // The browser drops this one request before it reaches the school, so no booking exists and the
  // next attempt may create one.
  await page.route(`**${RESERVED}`, (route) => route.abort(), { times: 1 });
  await confirmBooking(page);
  await closeAlert(page, 'No ha llegado la respuesta del colegio');
  await expect.poll(lists).toBeGreaterThan(before);
  const answer = school.holdNext('POST', RESERVED);
  await confirmBooking(page);
  // With the answer held back, the disabled button shows that a second press cannot send the
  // booking twice.
  await expect(button(page, 'CONFIRMAR RESERVA')).toBeDisabled();
  answer();
  await expect(page.getByRole('heading', { name: 'Tu reserva', exact: true })).toBeVisible();
  expect(school.school.occupations.at(-1)).toMatchObject({ resource: 4, reservation_number: 2 });
  await button(page, 'IR AL INICIO').click();

  // What was chosen for one day is too much for the other one.
  await openResource(page, /^Club de ajedrez/, 'Salidas y talleres');
  await button(page, 'QUIERO RESERVAR').click();
  await toNextMonth(page);
  await day(page, 1).click();
  await expect(page.getByText('Quedan: 8')).toBeVisible();
  // Two of the 8 places are chosen for the first day. The other day has 1 left, so the choice must
  // shrink from 2 to 1, as the stored reservation_number proves.
  await button(page, 'Agregar uno').click({ clickCount: 2 });
  school.answerNext('GET', /missing_places/, { status: 200, body: { missing_places: 1 } });
  await day(page, 2).click();
  await expect(page.getByText('Quedan: 1')).toBeVisible();
  // This press leaves the choice of day and places. confirmBooking then presses a button of the
  // same name on the next step, followed by "CONFIRMAR".
  await button(page, 'CONFIRMAR RESERVA').click();
  await confirmBooking(page);
  await expect(page.getByRole('heading', { name: 'Tu reserva', exact: true })).toBeVisible();
  expect(school.school.occupations.at(-1)).toMatchObject({ resource: 6, reservation_number: 1 });
  await button(page, 'IR AL INICIO').click();

  await openResource(page, /^Taller de cerámica/, 'Salidas y talleres');
  await button(page, 'AÑADIRME A LA LISTA DE ESPERA').click();
  await button(page, 'ACEPTAR').click();
  await expect(button(page, 'AÑADIRME A LA LISTA DE ESPERA')).toBeDisabled();
  // The waiting list is kept among the occupations too, told apart from a booking by `waits`.
  expect(school.school.occupations.at(-1)).toMatchObject({ resource: 5, waits: true });
});

test('what is open at all times can be booked for a day', async ({ page, school }) => {
  const projector = school.school.resources.find(({ title }) => title === 'Proyector 1')!;
  // Changes the server's own record before the sign-in, so the app gets the resource without
  // opening hours from the start.
  Object.assign(projector, { time_since: null, time_until: null });
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  // The blank after the 1 keeps "Proyector 10" from matching.
  await openResource(page, /^Proyector 1 /, 'Equipos');
  await button(page, 'QUIERO RESERVAR').click();
  await toNextMonth(page);
  // The day is enough here: no hour is picked before the confirmation.
  await day(page, 1).click();
  await button(page, 'CONFIRMAR RESERVA').click();
  await confirmBooking(page);
  await expect(page.getByRole('heading', { name: 'Tu reserva', exact: true })).toBeVisible();
  expect(school.school.occupations.at(-1)).toMatchObject({
    resource: projector.id,
    start_hour: '',
  });
});

test('a booking whose answer was lost is found before there is a second one', async ({
  page,
  school,
}) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await openResource(page, /^Museo de ciencias/, 'Salidas y talleres');
  await button(page, 'Agregar uno').click();
  await button(page, 'QUIERO RESERVAR').click();
  // With `lost` the school stores the booking but the app gets no answer, unlike an aborted
  // request, which leaves nothing behind.
  school.answerNext('POST', RESERVED, { lost: true });
  await confirmBooking(page);
  await closeAlert(page, 'No ha llegado la respuesta del colegio');
  const made = school.school.occupations.at(-1)!;
  // Trying again makes the app look for an equal booking first. It finds the stored one and asks,
  // instead of posting a second time.
  await confirmBooking(page);
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText(`Ya tienes esta reserva, con el ID ${made.id}`);
  await question.getByRole('button', { name: 'Ver mi reserva' }).click();
  await expect(page.getByText(`ID reserva ${made.id}`)).toBeVisible();
  // The first attempt is the only one that reached this path, so the second try was stopped before
  // it was sent.
  expect(school.requests.filter(asked(RESERVED))).toHaveLength(1);
});

test('whoever comes too late for the last place finds the waiting list', async ({
  page,
  school,
}) => {
  const museum = school.school.resources.find(({ title }) => title === 'Museo de ciencias')!;
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await openResource(page, /^Museo de ciencias/, 'Salidas y talleres');
  await button(page, 'Agregar uno').click();
  await button(page, 'QUIERO RESERVAR').click();
  // An existing occupation lends the fields that do not matter here. Those that do are replaced
  // below.
  const [other] = school.school.occupations;
  const { id: resource, date_since: reserved_day, places: reservation_number } = museum;
  // Takes all places of the museum on its day after the app has read that some are free, so the
  // confirmation starts from outdated numbers.
  school.school.occupations.push({ ...other!, id: 1, resource, reserved_day, reservation_number });
  await confirmBooking(page);
  // Once the button is enabled again the refusal has been dealt with, and leaving the form is
  // possible.
  await expect(button(page, 'CONFIRMAR RESERVA')).toBeEnabled();
  await back(page);
  await back(page);
  // The list comes anew with the places that are left.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await button(page, /^Museo de ciencias/).click();
  await expect(button(page, 'AÑADIRME A LA LISTA DE ESPERA')).toBeVisible();
});

test('the list follows the newest search, and a menu opens it anew', async ({ page, school }) => {
  await signIn(page, 'mama');
  school.answerNext('GET', `${RESOURCES}category/`, { status: 500, body: {} });
  await button(page, 'Reservas').click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  // A failed request must not look like an empty list.
  await expect(page.getByText('No hay contenido disponible')).toHaveCount(0);
  await button(page, 'Reintentar').click();
  await expect(button(page, /^Auditorio/)).toBeVisible();
  // Nothing of the former category may stand under the new one.
  school.answerNext('GET', `${RESOURCES}reservation/`, { status: 500, body: {} });
  await page.getByRole('radio', { name: 'Equipos' }).click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(button(page, /^Auditorio/)).toHaveCount(0);
  await button(page, 'Reintentar').click();
  // "Proyector 10" comes with a later page of the list, so it shows that loading more works after
  // a retry too.
  await button(page, 'Cargar más').first().click();
  await expect(button(page, /^Proyector 10/)).toBeVisible();

  const search = page.getByLabel('Buscar espacios');
  const list = `${RESOURCES}reservation/`;
  const answer = school.holdNext('GET', list);
  await search.fill('mu');
  // Waits until the search for "mu" has really been sent. Otherwise the hold would catch the
  // request for "cerámica", and no outdated answer would be tested.
  await expect.poll(() => school.requests.findLast(asked(list))?.query.search_text).toBe('mu');
  await search.fill('cerámica');
  await expect(button(page, /^Taller de cerámica/)).toBeVisible();
  // The older answer comes after the newer one is on screen. Had it been taken over, "Museo de
  // ciencias" would stand in the list.
  answer();
  await expect(page.getByText('Lo más destacado')).toBeHidden();
  await expect(button(page, /^Museo|^Proyector/)).toHaveCount(0);

  await button(page, /^Taller de cerámica/).click();
  await expect(page.getByRole('heading', { name: 'Reservar' })).toBeVisible();
  // Leaves the module while a resource is open and a search is set, so that opening it from the
  // menu has something to discard.
  await openPush(page, { route: 'news', notification_id: 1, instance: 1 });
  await expect(page.getByRole('heading', { name: 'Noticias' })).toBeVisible();
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await button(page, 'Reservas').click();
  await expect(button(page, /^Cancha de fútbol/).last()).toBeVisible();
  await expect(search).toHaveValue('');
});

test('a notice opens its own booking, which its owner changes and cancels', async ({
  page,
  school,
}) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await tab(page, 'Mis Reservas').click();
  await button(page, /^Auditorio/).click();
  await expect(button(page, 'CANCELAR')).toBeVisible();

  // The school confirms with any success; what a notice has opened meanwhile stays.
  await button(page, 'CANCELAR').click();
  // The cancellation stays under way while the notice below opens booking 9002. Its late success
  // must not close that one.
  const answer = school.holdNext('DELETE', /reserved/, { status: 200, body: {} });
  await button(page, 'SI').click();
  await openPush(page, { route: 'reservation.my_reservation', id: 9002, instance: 1 });
  await expect(page.getByText('9002')).toBeVisible();
  answer();
  await closeAlert(page, 'Reserva cancelada');
  await expect(page.getByText('9002')).toBeVisible();

  // Nothing of another booking may stand there, nor be cancelled.
  school.answerNext('GET', /reserved\/9001\//, { status: 500, body: {} });
  await openPush(page, { route: 'reservation.my_reservation', id: 9001, instance: 1 });
  // Booking 9002 was open just before. If its button stayed while 9001 fails to load, a press
  // would concern the wrong booking.
  await expect(button(page, 'CANCELAR')).toHaveCount(0);
  await button(page, 'Reintentar').click();
  await expect(page.getByText('9001')).toBeVisible();
  await expect(page.getByText('Cada semana')).toBeVisible();

  await button(page, 'EDITAR').click();
  // Unticks the weekly repetition. With neither kind ticked a series cannot be saved, so the daily
  // one has to be chosen first.
  await page.getByRole('checkbox', { name: 'Cada semana' }).click();
  await button(page, 'GUARDAR CAMBIOS').click();
  await closeAlert(page, 'Debes escoger recurrencia semanal o diaria');
  await page.getByRole('checkbox', { name: 'Cada dia' }).click();
  await button(page, 'GUARDAR CAMBIOS').click();
  await closeAlert(page, 'Reserva modificada exitosamente');
  await expect(page.getByText('Cada dia')).toBeVisible();

  await button(page, 'VER OTRAS OCUPACIONES').click();
  await button(page, /^Cancelar /)
    .first()
    .click();
  await closeAlert(page, 'Reserva cancelada');
  // Cancelling a single day leaves the rest of the series, here two more days.
  await expect(button(page, /^Cancelar /)).toHaveCount(2);
  await back(page);

  await button(page, 'CANCELAR TODAS').click();
  // Set after the first press because the request goes out only with "SI".
  school.answerNext('DELETE', /reserved/, { status: 500, body: {} });
  const lists = () => school.requests.filter(asked('/me-reservation/')).length;
  const before = lists();
  await button(page, 'SI').click();
  await closeAlert(page, 'Error al cancelar');
  // Even a failed cancellation makes the app fetch the own bookings again, since it cannot be sure
  // what the school has done.
  await expect.poll(lists).toBeGreaterThan(before);
  await button(page, 'CANCELAR TODAS').click();
  await button(page, 'SI').click();
  await closeAlert(page, 'Reserva cancelada');
  expect(school.school.occupations.filter(({ series }) => series === 9001)).toEqual([]);
});

test('a guest begins the chat of a booking, notes the day, and then stays away', async ({
  page,
  school,
}) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await tab(page, 'Mis Reservas').click();
  // The hour picks one booking among those of the same field, here one to which the parent is only
  // invited.
  await button(page, /^Cancha de fútbol.*08:00 AM/).click();
  await button(page, 'CREAR CHAT GRUPAL').click();
  await button(page, 'Crear Grupo').click();
  await closeAlert(page, 'Se creo el nuevo grupo de chat');
  await expect(button(page, 'Adjuntar')).toBeVisible();
  const booking = school.school.occupations.find(({ chat }) => chat)!;
  const chat = school.school.chats.find(({ id }) => id === booking.chat)!;
  // The guest starts the chat, yet the owner of the booking has to be a member of it.
  expect(chat.members.map(({ id }) => id)).toContain(booking.user);
  await back(page);
  // The button keeps its name, but now that a chat exists it opens it at once, without asking to
  // create a group.
  await button(page, 'CREAR CHAT GRUPAL').click();
  await expect(button(page, 'Adjuntar')).toBeVisible();
  await back(page);

  // `^` binds only "CANCELAR", so "+ INVITAR PERSONAS" is covered as well. A guest may do neither.
  await expect(button(page, /^CANCELAR|INVITAR/)).toHaveCount(0);
  // The wait has to start before the click, or a quick download could be missed.
  const [entry] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Agregar calendario').click(),
  ]);
  expect(entry.suggestedFilename()).toBe('Cancha de fútbol.ics');
  await closeAlert(page, 'La reserva se ha agregado a tu calendario exitosamente.');
  await expect(button(page, 'Agregar calendario')).toBeDisabled();

  await button(page, /^Eliminar a Laura/).click();
  await button(page, 'Continuar').click();
  await closeAlert(page, 'Se elimino usuario');
  // Seeing another booking first proves that the list has loaded. Only then does the absence of
  // the field mean anything.
  await expect(button(page, /^Auditorio/)).toBeVisible();
  await expect(button(page, /^Cancha de fútbol.*08:00 AM/)).toHaveCount(0);
});

test('a day that has gone by since it was chosen is not booked', async ({ page }) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await openResource(page, /^Cancha de fútbol/);
  await button(page, 'QUIERO RESERVAR').click();
  await toNextMonth(page);
  await day(page, 0).click();
  await page.getByRole('radio', { name: '14:00 a 14:50' }).click();
  await button(page, 'CONFIRMAR RESERVA').click();
  await button(page, 'CONFIRMAR RESERVA').click();
  await expect(button(page, 'CONFIRMAR')).toBeVisible();
  // Moves the page's clock 60 days on (60 × 86,400,000 ms), past the day chosen in the next month.
  await page.clock.setFixedTime(Date.now() + 60 * 86_400_000);
  // Tells the app that it is active again, which is when it compares the chosen day with the new
  // date.
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(button(page, 'QUIERO RESERVAR')).toBeVisible();
  await expect(button(page, 'CONFIRMAR')).toBeHidden();
});

test('the own bookings that were left open follow the day', async ({ page, school }) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await tab(page, 'Mis Reservas').click();
  await expect(page.getByText('Mas detalles').first()).toBeVisible();
  // The new title can only come from a fresh answer, so it tells a reloaded list from the one left
  // open.
  for (const resource of school.school.resources) resource.title = 'Nuevo salón';
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(page.getByText('Nuevo salón').filter({ visible: true }).first()).toBeVisible();
});

test('whoever has gone on hears that the booking is made', async ({ page, school }) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await openResource(page, /^Museo de ciencias/, 'Salidas y talleres');
  await button(page, 'Agregar uno').click();
  await button(page, 'QUIERO RESERVAR').click();
  // Keeps the booking under way while the user walks off to the news and then to the start page.
  const release = school.holdNext('POST', RESERVED);
  await confirmBooking(page);
  await openPush(page, { route: 'news' });
  await button(page, 'Inicio').click();
  release();
  await closeAlert(page, 'Reserva creada exitosamente');
  // The success is told by a notice alone: the user stays on the start page and is not taken to
  // the booking.
  await expect(button(page, 'Reservas')).toBeVisible();
});

test('the bookings of one module do not stand in the list of another', async ({ page }) => {
  await signIn(page, 'mama');
  await button(page, 'Reservas').click();
  await tab(page, 'Mis Reservas').click();
  const booking = page.getByText('Mas detalles').filter({ visible: true });
  await expect(booking.first()).toBeVisible();
  // Stays in force for every matching request, unlike answerNext, so the list of module 2 keeps
  // failing however often it is asked for.
  await page.route(/me-reservation\/.*reservations_instance=2/, (route) =>
    route.fulfill({ status: 500, json: {} }),
  );
  await openPush(page, { route: 'reservation.my_reservation', id: 9002, instance: 2 });
  await expect(page.getByText('9002')).toBeVisible();
  await back(page);
  await tab(page, 'Mis Reservas').click();
  await expect(button(page, 'Reintentar').filter({ visible: true })).toBeVisible();
  // The locator is looked up anew here, so it would find bookings of the first module left under
  // the error.
  await expect(booking).toHaveCount(0);
});
