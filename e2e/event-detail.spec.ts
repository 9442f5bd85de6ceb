/*
 * Drives the detail view of an event in a browser, as an invited parent and as its host, against a
 * school server whose answers can be scripted. Most tests enter through openEvent; where a failure
 * is played, the same step is usually repeated to show that it then works. What the page shows is
 * compared with what the server recorded in school.requests. A scripted answer waits for the next
 * matching request, so it has to be registered before the click that sends it.
 */
import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import {
  asked,
  button,
  chooseOption,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  openPush,
  signIn,
  test,
} from './app.ts';

/**
 * This has to be the event that openEvent clicks by its title, since the scripted answers for
 * `guest/` and `comment/` hang on this path too.
 */
const EVENT = '/es/api/v2/events/6001/';
const failed = { status: 500, body: {} };

/**
 * Waits for the heading, so that the event has been shown before a test scripts its first failure.
 * Otherwise that first load could use up an answer meant for a later request.
 */
async function openEvent(page: Page, username: string) {
  await signIn(page, username);
  await button(page, /^Eventos/).click();
  await page.getByText('Entrega de boletines').click();
  await expect(page.getByRole('heading', { name: 'Entrega de boletines' })).toBeVisible();
}

test('a parent will come to an event, notes it down and asks about it', async ({
  page,
  school,
}) => {
  await openEvent(page, 'mama');
  const [yes, no] = ['SI', 'NO'].map((name) => page.getByRole('radio', { name }));
  const calendar = button(page, 'Añadir al Calendario');
  // toBeHidden also passes while nothing has been drawn yet, so the visible radio button has to
  // come first.
  await expect(no!).toBeVisible();
  await expect(calendar).toBeHidden();

  const field = page.getByPlaceholder('Agregar un Comentario');
  // Typed before she answers, and left standing through both answers, the reload and the first
  // failed posting, so the checks further down also prove that none of these wipes the draft.
  await field.fill('¿Puede ir mi hermana?');
  school.answerNext('PUT', `${EVENT}guest/`, failed);
  await yes!.click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(yes!).not.toBeChecked();
  // What was answered stands, even when the event cannot be shown anew.
  school.answerNext('GET', EVENT, failed);
  // Here the answer itself is accepted and only the reload after it fails, so the alert has to
  // tell of success and the radio button stays checked.
  await yes!.click();
  await closeAlert(page, 'Asistirás al evento');
  await expect(yes!).toBeChecked();

  const confirmation = '/es/api/v1/events/google-calendar/crud/';
  school.answerNext('POST', confirmation, failed);
  // Listening starts before the click, because a download that came between the two would be
  // missed.
  const [file] = await Promise.all([page.waitForEvent('download'), calendar.click()]);
  expect(file.suggestedFilename()).toBe('Entrega de boletines.ics');
  // Only the time is pinned, 11:30 in UTC as the Z says; the eight digits of the date may be any.
  expect(await readFile(await file.path(), 'utf8')).toMatch(/DTSTART:\d{8}T113000Z/);
  // The calendar file has been handed over although the confirmation failed. The second click gets
  // the confirmation through, after which the button bears another name and is disabled.
  await closeAlert(page, 'Ha ocurrido un error');
  await calendar.click();
  await closeAlert(page, 'Evento agregado a mi calendario');
  await expect(button(page, 'Agregar al calendario')).toBeDisabled();

  school.answerNext('POST', `${EVENT}comment/`, failed);
  await button(page, 'Publicar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(field).toHaveValue('¿Puede ir mi hermana?');
  await button(page, 'Publicar').click();
  await expect(field).toHaveValue('');
  await expect(page.getByText('¿Puede ir mi hermana?')).toBeVisible();

  // The school has heard the answer, though it did not say so.
  school.answerNext('PUT', `${EVENT}guest/`, { lost: true });
  // A plain failure put the choice back; a lost answer must leave the new one checked. With NO
  // chosen, the calendar button goes away as well.
  await no!.click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await expect(no!).toBeChecked();
  await expect(button(page, 'Agregar al calendario')).toBeHidden();
});

test('the host of an event invites more people, corrects it and calls it off', async ({
  page,
  school,
}) => {
  await openEvent(page, 'profesor');
  await expect(page.getByText('¿Asistirás?')).toBeHidden();
  await button(page, 'Invitar personas').click();
  await button(page, /^Seleccionar personas:/).click();
  await page.getByRole('checkbox', { name: 'Gloria Henao' }).click();
  await button(page, 'SIGUIENTE').click();
  await page.getByRole('checkbox', { name: 'Ruta 4 Norte' }).click();
  school.answerNext('POST', `${EVENT}guest/`, failed);
  await button(page, 'Hecho').click();
  await closeAlert(page, 'No se ha podido enviar las invitaciones');
  // Nothing is ticked again here: the selection has to survive the failed sending.
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Invitaciones enviadas correctamente');
  await expect(button(page, 'Hecho')).toBeHidden();
  // The parent's answers go to the same path by PUT, so the method is filtered first. Of the two
  // POST requests, findLast takes the repeated one.
  const invitations = school.requests.filter(({ method }) => method === 'POST');
  // One person and one route were ticked. The other kinds are still sent, as empty lists, and all
  // but `users` travel as JSON text inside the body.
  expect(invitations.findLast(asked('/6001/guest/'))?.body).toEqual({
    users: [expect.any(Number)],
    groups: '{"groups":[]}',
    globals: '[]',
    routes_transport: expect.stringMatching(/^{"routes":\[{"id":\d+,"students":false/),
    groups_free_asociation: '{"groups_free_asociation":[]}',
  });

  await chooseOption(page, 'Editar');
  await page.getByLabel('Título del evento').fill('Entrega de informes');
  await button(page, 'Siguiente').click();
  await button(page, 'Hecho').click();
  await page.getByText('Entrega de informes').click();

  school.answerNext('DELETE', EVENT, { status: 403, body: {} });
  await chooseOption(page, 'Eliminar');
  await closeAlert(page, 'Ha ocurrido un error');
  await chooseOption(page, 'Eliminar');
  // The button of the list is awaited first, since the missing title alone would also hold on a
  // page that is still changing.
  await expect(button(page, 'Crear evento')).toBeVisible();
  await expect(page.getByText('Entrega de informes')).toBeHidden();
});

test('a notification about an event leads back to the list, not to another event', async ({
  page,
}) => {
  await openEvent(page, 'mama');
  await openPush(page, { route: 'directory' });
  await expect(page.getByRole('heading', { name: 'Entrega de boletines' })).toBeHidden();
  // Event 6001 was opened before this one, so going back could wrongly land on it; the list has to
  // come instead.
  await openPush(page, { route: 'events.detail', id: 6002 });
  const other = page.getByRole('heading', { name: /^Escuela de padres/ });
  await expect(other).toBeVisible();
  await hardwareBack(page);
  await expect(other).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Eventos' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Entrega de boletines' })).toBeHidden();
});

test('an event that is gone says so, and leads back', async ({ page, school }) => {
  await signIn(page);
  await button(page, /^Eventos/).click();
  school.answerNext('GET', EVENT, { status: 404, body: {} });
  await page.getByText('Entrega de boletines').click();
  await closeAlert(page, 'Este evento ya no se encuentra disponible');
  // An event that could not be loaded must not be reported as viewed.
  expect(school.requests.filter(asked('/social/')).map(({ body }) => body)).not.toContainEqual(
    expect.objectContaining({ interaction: 'VIEWED' }),
  );

  // Nobody has to wait for one that does not come.
  const release = school.holdNext('GET', EVENT);
  await page.getByText('Entrega de boletines').click();
  await button(page, 'Volver').click();
  await expect(button(page, 'Volver')).toBeHidden();
  // Let go only after the view was left, so that the answer arrives with nobody waiting for it.
  release();

  await page.getByText('Entrega de boletines').click();
  await button(page, 'Ver solo el texto').click();
  await expect(button(page, 'Ver solo el texto')).toBeHidden();
  await expect(page.frameLocator('iframe').last().getByText('Te esperamos')).toBeVisible();
  // One step back closes only the plain text; the event beneath it has to be there again.
  await hardwareBack(page);
  await expect(button(page, 'Ver solo el texto')).toBeVisible();
});

test("the host sees who was invited, by the menu's way to the last event", async ({
  page,
  school,
}) => {
  // This is the data the server answers from, so it is changed before signing in, when the app has
  // not asked for it yet.
  const { events, menus } = school.school;
  events[0]!.private = true;
  const board = menus.find(({ route }) => route === 'Events')!;
  menus.push({ ...board, id: 990, route: 'EventsDetail', title: 'Último evento', counter: '' });
  // One of them is no longer at the school.
  const guests = [
    { user: null, status: false },
    { user: { id: 1, first_name: 'Camila' }, status: true },
  ];
  school.answerNext('GET', /\/guest\/$/, { status: 200, body: guests, times: 9 });
  // The event is opened and left once from the list, so the menu item is tried with an event
  // already seen.
  await openEvent(page, 'profesor');
  await hardwareBack(page);
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await openLastModule(page, /^Último evento/);
  await chooseOption(page, 'Ver invitados');
  const people = page.getByRole('dialog', { name: 'Invitados: 3' });
  await expect(people.getByRole('img', { name: 'Asistirá' }).first()).toBeVisible();
});
