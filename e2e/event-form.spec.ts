/*
 * Walks a teacher through the form for planning an event: its details, the people to invite and
 * the publication. openForm brings a test to the empty form and choose sets one date or time in
 * it. Results are read from the events the server keeps, not only from the page, and
 * school.requests shows whether something was sent twice. Dates are counted from today with day(),
 * so the tests hold on whatever day they run.
 */
import type { Page } from '@playwright/test';

import { day } from '../school-server/tools/days.ts';

import { button, closeAlert, expect, pickPicture, signIn, test } from './app.ts';

const EVENTS = '/es/api/v2/events/';

async function openForm(page: Page) {
  await signIn(page, 'profesor');
  await button(page, /^Eventos/).click();
  await button(page, 'Crear evento').click();
}

/**
 * The buttons for dates and times show their current value, so an opener can be a field name, a
 * date or a pattern. Where several match, the first one is taken, which is the start rather than
 * the end. Waiting until the dialog has closed keeps the next call from pressing the button of the
 * old one.
 */
async function choose(page: Page, opener: string | RegExp, kind: 'Fecha' | 'Hora', value: string) {
  await button(page, opener).first().click();
  await page.getByLabel(kind, { exact: true }).fill(value);
  await button(page, 'Aceptar').click();
  await expect(button(page, 'Aceptar')).toBeHidden();
}

/**
 * Fits a label such as "11:30 pm", for a time button whose present value the test does not know.
 */
const TIME = /^\d\d:\d\d [ap]m$/;

test('a teacher plans an event that the school hears of tomorrow, and changes it', async ({
  page,
  school,
}) => {
  await openForm(page);
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Título del evento es requerido');
  await page.getByLabel('Título del evento').fill('Noche de estrellas');
  await page.getByRole('switch', { name: 'Reunión meet' }).click();
  await choose(page, 'Fecha / Hora Inicio', 'Fecha', day(3));
  // The end follows the start at a distance of one hour: 23:30 on day(3) gives 00:30 on day(4),
  // which is why the next line looks for that date.
  await choose(page, TIME, 'Hora', '23:30');
  await expect(button(page, day(4))).toBeVisible();
  // Puts the end at 00:30 on day(3), now 23 hours before the start, which the form has to refuse.
  await choose(page, day(4), 'Fecha', day(3));
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'El evento no puede terminar antes de empezar');
  // Both dates now read day(3), so the date no longer tells them apart and the end is opened by
  // its field name.
  await choose(page, 'Fecha / Hora Final', 'Fecha', day(4));
  await page.getByLabel('Lugar').fill('Cancha de arriba');
  await pickPicture(page, 'Imagen de portada');
  await page.getByLabel('Etiquetas').fill('ciencia,noche');
  // A hue: 300 is magenta, and is stored below as '#c170c1', with equal red and blue.
  await page.getByLabel('Color').fill('300');
  await page.getByLabel('Texto').fill('<p>Trae una cobija.</p>');

  await button(page, 'Escoge a quien deseas invitar al evento').click();
  await button(page, /^Para:/).click();
  await page.getByRole('checkbox', { name: 'Laura Gómez Duque' }).click();
  await page.getByRole('checkbox', { name: 'Sofía Ruiz Gómez' }).click();
  await button(page, 'SIGUIENTE').click();
  // The summary names the two chosen people by their usernames; below they are 103 and 104 in the
  // audience.
  await expect(page.getByText('mama, estudiante')).toBeVisible();
  await button(page, 'Siguiente').click();

  await page.getByRole('checkbox', { name: 'Guardar y publicar' }).click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'La fecha de publicación tiene que se mayor');
  // The form offers today as the day of publication and has just refused it, so the button is
  // found by today's date and moved to tomorrow.
  await choose(page, day(), 'Fecha', day(1));
  school.answerNext('POST', EVENTS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').click();

  await expect(page.getByText('Noche de estrellas')).toBeVisible();
  const event = school.school.events.find(({ title }) => title === 'Noche de estrellas')!;
  expect(event).toMatchObject({
    date: day(3),
    end_date: day(4),
    start_time: '23:30',
    end_time: '00:30',
    location: 'Cancha de arriba',
    tags: ['ciencia', 'noche'],
    color: '#c170c1',
    zoom_info: null,
    google_calendar_info: {},
    cover_image: expect.stringMatching(/\.png$/),
  });
  // The stored value may hold more than the day, so only the day is looked for.
  expect(event.publication_date).toContain(day(1));
  // The teacher, 102, is not in the audience he chose, yet already counts as coming to his own
  // event.
  expect([event.audience, event.answers]).toEqual([[103, 104], new Map([[102, true]])]);

  await page.getByText('Noche de estrellas').click();
  await button(page, 'Más opciones').click();
  await page.getByText('Editar', { exact: true }).click();
  await page.getByLabel('Título del evento').fill('Noche de planetas');
  await button(page, 'Escoge a quien deseas invitar al evento').click();
  await button(page, /^Para:/).click();
  await page.getByRole('checkbox', { name: 'Gloria Henao' }).click();
  await button(page, 'SIGUIENTE').click();
  await page.getByRole('checkbox', { name: 'Ruta 7 Sur' }).click();
  await page.getByRole('checkbox', { name: 'Estudiantes' }).last().click();
  await button(page, 'Siguiente').click();
  // The day of publication chosen at the start has to be offered again.
  await expect(button(page, day(1))).toBeVisible();
  // Saving takes two requests, the event by PUT and then the invitations. Only the second fails
  // here, so the retry may send the invitations alone; the count of one PUT below proves it.
  school.answerNext('POST', /\/guest\/$/, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await expect(page.getByRole('alertdialog')).toContainText('Los cambios se guardaron');
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Noche de planetas')).toBeVisible();
  // The whole path is compared, so that requests to addresses below the event, such as its guests,
  // are not counted.
  const changes = school.requests.filter(
    ({ method, path }) => `${method} ${path}` === `PUT ${EVENTS}${event.id}/`,
  );
  expect(changes).toHaveLength(1);
  const gloria = school.school.accounts.find(({ profile }) => profile.first_name === 'Gloria')!;
  expect(event.audience).toEqual(expect.arrayContaining([103, 104, gloria.profile.id]));
  // The three people ticked by name make three; more than that shows that the route or the group
  // brought in others.
  expect(event.audience!.length).toBeGreaterThan(3);
  // Only the title was typed anew, so the other values must come through the change untouched.
  expect(school.school.events.find(({ id }) => id === event.id)).toMatchObject({
    title: 'Noche de planetas',
    end_date: day(4),
    location: 'Cancha de arriba',
    tags: ['ciencia', 'noche'],
    color: '#c170c1',
  });
});

test('an event whose answer is lost is not planned twice', async ({ page, school }) => {
  await openForm(page);
  await page.getByLabel('Título del evento').fill('Noche de estrellas');
  await choose(page, 'Fecha / Hora Inicio', 'Fecha', day(3));
  await page.getByLabel('Lugar').fill('Cancha de arriba');
  await pickPicture(page, 'Imagen de portada');
  await button(page, 'Siguiente').click();
  school.answerNext('POST', EVENTS, { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await button(page, 'Hecho').click();
  // The form has found an event like this one at the school and asks about it; saying yes takes
  // that one instead of sending a second.
  await button(page, 'Sí, es el mismo').click();
  await expect(page.getByText('Noche de estrellas')).toBeVisible();
  const planned = school.school.events.filter(({ title }) => title === 'Noche de estrellas');
  // toMatchObject also compares the length of a list, so this holds for exactly one event.
  expect(planned).toMatchObject([{ answers: new Map([[102, true]]) }]);
});

test('a teacher gives the school access to Teams, and finds the event as it was', async ({
  page,
  context,
}) => {
  await openForm(page);
  await page.getByLabel('Título del evento').fill('Reunión de padres');
  await page.getByRole('switch', { name: 'Reunión teams' }).click();
  const signInButton = button(page, /^Iniciar sesión con la cuenta/);
  await signInButton.click();

  // The new tab is awaited before the click that opens it, or its event could be missed.
  const opened = context.waitForEvent('page');
  await page.getByRole('link', { name: 'Abrir en el navegador' }).click();
  const outside = await opened;
  await outside.getByRole('link', { name: 'Aceptar' }).click();
  await expect(outside.getByText('Listo.')).toBeVisible();
  await outside.close();

  await button(page, 'Volver').last().click();
  await expect(page.getByRole('switch', { name: 'Reunión teams' })).toBeChecked();
  // A locator looks for its element anew at each use, so the one made before the sign-in can tell
  // that the button is gone.
  await expect(signInButton).toBeHidden();
  await expect(page.getByLabel('Título del evento')).toHaveValue('Reunión de padres');
});
