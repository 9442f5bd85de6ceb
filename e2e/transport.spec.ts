/*
 * Covers school transport from both sides: parents with addresses, notices and notes, and staff
 * who mark passengers and check the bus. Most steps pair a refused or delayed answer with a second
 * attempt, to show that the user's input survives and that no success is reported too early.
 * `answerNext` sets up the refusals, while `holdNext` keeps an answer back until the returned
 * function is called, which lets a test act in between. Waits for a response are started before
 * the press that causes it, because one that has already passed would be missed.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  chooseOption,
  closeAlert,
  expect,
  openLastModule,
  openPush,
  sendAnyway,
  signIn,
  test,
} from './app.ts';

const TRANSPORT = '/es/api/v1/transports/';
const SOFIA = 104;
const NOTICE = `${TRANSPORT}parent/43/passengers/${SOFIA}/notice/`;

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/**
 * The button is named after the field with its value behind the colon, so it is found whatever is
 * chosen at the moment. The entry is looked up inside the dialog, where the same words on the page
 * below do not count.
 */
async function choose(page: Page, field: string, entry: string | RegExp) {
  await page.getByRole('button', { name: `${field}: ` }).click();
  await page.getByRole('dialog').getByRole('button', { name: entry }).click();
}

test('a mother sees the routes of a child, and chooses another main address', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openLastModule(page, /^Transporte/);
  await expect(tab(page, 'Hijos')).toHaveAttribute('aria-selected', 'true');
  // A web page with status 200 is no list of routes, and has to be shown as an error that can be
  // tried again.
  school.answerNext('GET', /routes/, { status: 200, body: '<html></html>' });
  await page.getByRole('button', { name: /Sofía Ruiz/ }).click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Sale del colegio a las 3:15 p. m.')).toBeVisible();
  await button(page, 'Volver').click();

  await chooseOption(page, 'Direcciones', button(page, 'Más opciones').first());
  const home = page.getByRole('radio', { name: 'Dirección principal: Casa', exact: true });
  const other = page.getByRole('radio', { name: 'Dirección principal: Casa de los abuelos' });
  await expect(home).toBeChecked();
  // A refusal that says so in its body is one too.
  school.answerNext('PUT', /address/, { status: 200, body: { status: 'fail', data: 9001 } });
  await other.click();
  await closeAlert(page, 'No se ha podido cambiar la dirección principal');
  // The refused change must not leave the new address ticked; the earlier one has to stand again.
  await expect(home).toBeChecked();
  await other.click();
  await closeAlert(page, 'Se ha cambiado la direccion principal');
  await expect(other).toBeChecked();
  await expect(home).not.toBeChecked();

  await button(page, 'Crear dirección').click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Nombre es requerido');
  await page.getByLabel('Nombre').fill('Academia');
  await page.getByLabel('Dirección', { exact: true }).fill('Calle 9 # 1-20');
  // Pressed twice in quick succession, as an impatient user might. One message follows, and the
  // request sent last has to hold the complete address.
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Nueva dirección creada correctamente');
  await expect(page.getByRole('radio').last()).toHaveAccessibleName(/Academia/);
  // Fields that were left alone are sent too: the description as typed, which is nothing, and
  // `default` as false.
  expect(school.requests.filter(({ method }) => method === 'POST').at(-1)?.body).toEqual({
    name: 'Academia',
    address: 'Calle 9 # 1-20',
    description: '',
    default: false,
  });
});

test('a mother files a notice and a note, and takes the notice back', async ({ page, school }) => {
  await signIn(page);
  await openLastModule(page, /^Transporte/);
  await expect(page.getByText('sofia', { exact: false }).first()).toBeHidden();
  // Notices are loaded when their tab is opened and not with the module.
  expect(school.requests.some(asked('parent/notice/'))).toBe(false);
  await tab(page, 'Novedades').click();
  await expect(page.getByText('Esta semana Sofía')).toBeVisible();

  const CHILDREN = '/es/api/v1/accounts/profile/childrens/';
  const childrenCome = async () => {
    const answer = await page.waitForResponse((one) => one.url().endsWith(CHILDREN));
    // `waitForResponse` is done when the headers are in; `finished` waits for the body as well.
    await answer.finished();
  };
  // Begins to listen before the form is opened, since opening it is what sends the request.
  const first = childrenCome();
  await button(page, 'Crear novedad').click();
  await page.getByRole('button', { name: 'Ruta: ' }).click();
  await closeAlert(page, 'Primero debes seleccionar un estudiante');
  // This load has to be over before the next one is held, so that closing and opening the form
  // again starts from a settled state.
  await first;
  await button(page, 'Cerrar').click();

  // The children come after the one that the device knows already was chosen.
  const release = school.holdNext('GET', CHILDREN);
  const late = childrenCome();
  await button(page, 'Crear novedad').click();
  // Chosen while the list of children is still on its way. When it arrives after `release`, it
  // must not reset the student, and the address and route below depend on that choice.
  await choose(page, 'Estudiante', /Sofía/);
  release();
  await late;
  await choose(page, 'Dirección', /abuelos/);
  await choose(page, 'Ruta', /Ruta Tarde/);
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Novedad es requerido');
  await page.getByLabel('Novedad', { exact: true }).fill('Se baja donde los abuelos');
  // The first attempt fails. The second press comes without any new input, so the form has to have
  // kept what was chosen and typed.
  school.answerNext('POST', NOTICE, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'No se ha podido crear la novedad');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Novedad creada correctamente');
  // The locale `sv` writes dates as year-month-day, the form that the request uses. It is computed
  // in the page, so that the time zone and clock are the ones the app sees.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  // Choosing no dates gives a notice for the whole of today, from 00:00 to 23:59.
  expect(school.requests.findLast(asked(NOTICE))?.body).toMatchObject({
    date_start: `${today} 00:00`,
    date_end: `${today} 23:59`,
    passenger_id: SOFIA,
    route_id: 43,
  });

  const filed = page.getByText('Se baja donde los abuelos');
  await expect(filed).toBeVisible();
  // Screens underneath keep their buttons, so the hidden ones are left out and the last visible
  // one is taken.
  const options = button(page, 'Más opciones').filter({ visible: true }).last();
  // Without a body nobody knows what was deleted.
  school.answerNext('DELETE', NOTICE, { status: 204 });
  // The first deletion gets 204 without a body and has to be reported as failed, with the notice
  // still listed; the second gets a normal answer.
  await chooseOption(page, 'Eliminar', options);
  await closeAlert(page, 'No se ha podido eliminar esta novedad');
  await chooseOption(page, 'Eliminar', options);
  await closeAlert(page, 'Noevedad eliminada correctamente');
  await expect(filed).toBeHidden();

  await tab(page, 'Notas').click();
  await expect(page.getByText(/Hoy lleva la maqueta/)).toBeVisible();
  const again = childrenCome();
  await button(page, 'Crear nota').click();
  await again;
  // Takes the address from a request that the app has already made for this child, so that the
  // failure below hits exactly that one.
  const routes = school.requests.findLast(
    ({ path }) => /\/routes\/$/.test(path) && path.includes(`${SOFIA}`),
  )!;
  school.answerNext('GET', routes.path, { status: 500, body: {} });
  await choose(page, 'Estudiante', /Sofía/);
  await closeAlert(page, 'No se ha podido cargar las rutas del estudiante');
  // Choosing the same student again has to ask for the routes once more. Both are started
  // together, so the response cannot pass before the wait begins; the route can be chosen only
  // after it.
  await Promise.all([
    page.waitForResponse((one) => one.url().endsWith(routes.path)),
    choose(page, 'Estudiante', /Sofía/),
  ]);
  await choose(page, 'Ruta', /Ruta 4 Norte, regreso/);
  await page.getByLabel('Nota', { exact: true }).fill('Lleva instrumento');
  // With a lost answer the app cannot know whether the note was stored. It has to say so, and not
  // claim a failure.
  school.answerNext('POST', /\/note\/$/, { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await button(page, 'Hecho').click();
  // A second press could file the note twice, so the app asks first. Declining keeps the text in
  // the form.
  await sendAnyway(page, 'Cancel');
  await expect(page.getByLabel('Nota', { exact: true })).toHaveValue('Lleva instrumento');
  await button(page, 'Cerrar').click();
  // The note whose answer was lost did arrive, and it is listed once because the second one was
  // not sent.
  await expect(page.getByText('Lleva instrumento')).toHaveCount(1);
});

test('the staff of a route marks who is there, and checks the bus', async ({ page, school }) => {
  await signIn(page, 'profesor');
  await openLastModule(page, /^Rutas/);
  await page.getByRole('button', { name: /^Ruta 4 Norte Sale a/ }).click();
  // This passenger's mark cannot be changed by the staff.
  await expect(page.getByRole('switch', { name: 'Asistió Tomás Ibarra León' })).toBeDisabled();
  const sofia = page.getByRole('switch', { name: 'Asistió Sofía Ruiz Gómez' });
  await sofia.click();
  await button(page, 'Novedad de Sofía Ruiz Gómez: sí').click();
  await expect(page.getByRole('dialog')).toContainText('Recibido: SI');
  await button(page, 'Cerrar').click();

  // What was marked stays when the list cannot be loaded again.
  const PASSENGERS = `${TRANSPORT}admin/41/passengers/`;
  // Loading again fails here and must cost neither the list nor the tick that has not been saved
  // yet.
  school.answerNext('GET', PASSENGERS, { status: 500, body: {} });
  await button(page, 'Actualizar').click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(sofia).toBeChecked();
  // And so does what is marked while a slow connection brings it.
  const bring = school.holdNext('GET', PASSENGERS);
  const answer = page.waitForResponse((one) => one.url().endsWith(PASSENGERS));
  await button(page, 'Reintentar').click();
  // Two clicks take the tick away and set it again while the list is held. The answer, which knows
  // nothing of it, must not undo the result.
  await sofia.dblclick();
  bring();
  await (await answer).finished();
  await expect(button(page, 'Reintentar')).toBeHidden();
  await expect(sofia).toBeChecked();
  school.answerNext('PUT', PASSENGERS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'ha ocurrido un error guardando la asitencia');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se ha guardo la asistencia correctamente');
  const marks = school.requests.findLast(({ method }) => method === 'PUT')?.body as {
    passengers: { user_id: number; attend: boolean }[];
  };
  // The whole list is sent, with false for those who were not marked, and not just the one
  // passenger that changed.
  expect(marks.passengers.map(({ attend }) => attend)).toEqual([true, false, false, false, false]);

  const checkList = button(page, 'Lista de chequeo: Ruta 4 Norte');
  school.answerNext('GET', `${TRANSPORT}questions/`, { status: 500, body: {} });
  await checkList.click();
  await closeAlert(page, 'No se ha podido cargar la lista');
  await checkList.click();
  // Pressed without an answer, to show that a question cannot be skipped.
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Selecciona una respuesta');
  await page.getByRole('radio', { name: 'si' }).click();
  await button(page, 'Siguiente').click();
  await page.getByRole('radio', { name: 'no' }).click();
  await page.getByLabel('Comentario').fill('Falta el extintor');
  await chooseOption(page, 'Tarde', button(page, 'Mañana'));
  await button(page, 'Siguiente').click();
  await page.getByLabel('Respuesta').fill('84 200');
  const ANSWERS = `${TRANSPORT}questions/answer-check/`;
  // The answers have to survive a failed save, as the second press sends them without going
  // through the questions again.
  school.answerNext('POST', ANSWERS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Gracias se guardó las respuestas con éxito');
  await expect(checkList).toBeHidden();
  // Shows how the choices are sent: "si" becomes 1 and "no" becomes 2, each with `type` 1, while
  // the typed answer stays text with `type` 2. Changing from Mañana to Tarde gives `type_day` 2. A
  // question without a comment sends null.
  expect(school.requests.findLast(asked(ANSWERS))?.body).toEqual({
    bus_id: 141,
    type_day: 2,
    user_id: 102,
    answers: [
      { question: 1, type: 1, answer: 1, comment: null },
      { question: 2, type: 1, answer: 2, comment: 'Falta el extintor' },
      { question: 3, type: 2, answer: '84 200', comment: null },
    ],
  });
});

test('a notification opens a route that the device does not know, over another one', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  // The id is text here and a number in the next test; the app has to open the route with both.
  const open = (id: string, title: string) =>
    openPush(page, { route: 'transport.admin.routes', id, title });
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  await open('41', 'Ruta de la mañana');
  await expect(page.getByText('Luciana Parra Ossa')).toBeVisible();
  // Keeps the save of the first route unanswered while the second notification opens another route
  // on top of it.
  const release = school.holdNext('PUT', `${TRANSPORT}admin/41/passengers/`);
  await button(page, 'Hecho').click();
  await open('43', 'Ruta de la tarde');
  const afternoon = page.getByRole('heading', { name: 'Ruta de la tarde - Estudiantes' });
  await expect(afternoon).toBeVisible();
  release();
  // What was saved for the first route does not close the second one.
  await closeAlert(page, 'Se ha guardo la asistencia correctamente');
  // One message is enough: the late answer must bring neither a second alert nor a change of the
  // page in front.
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(afternoon).toBeVisible();
  await expect(page.getByText('Sofía Ruiz Gómez')).toBeVisible();
  await expect(page.getByText('Luciana Parra Ossa')).toBeHidden();
});

test('a route that lies on two pages is saved with the newest ticks of both', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  const open = async (id: number, title: string) => {
    await openPush(page, { route: 'transport.admin.routes', id, title });
    await expect(page.getByRole('heading', { name: `${title} - Estudiantes` })).toBeVisible();
  };
  // Several pages of a route can be in the document at once, so the visible switch is the one that
  // counts.
  const there = (name: string) =>
    page.getByRole('switch', { name: `Asistió ${name}` }).filter({ visible: true });
  const save = async () => {
    await button(page, 'Hecho').filter({ visible: true }).click();
    await closeAlert(page, 'Se ha guardo la asistencia correctamente');
  };
  // The server's own record of the route, which the last line reads again after the saves.
  const [morning] = school.school.busRoutes;
  await open(41, 'Mañana');
  await there('Sofía Ruiz Gómez').click();
  await open(43, 'Tarde');
  await open(41, 'Mañana');
  // Looking at another route without marking anybody there keeps the unsaved tick for a new page
  // of this one.
  await expect(there('Sofía Ruiz Gómez')).toBeChecked();

  await open(43, 'Tarde');
  await there('Samuel Henao Gil').click();
  await open(41, 'Mañana');
  // Marking somebody on the other route changes that: a new page of the first route starts without
  // the earlier tick, while an older page underneath still has it.
  await expect(there('Sofía Ruiz Gómez')).not.toBeChecked();
  await there('Luciana Parra Ossa').click();
  await save();
  // Saving closes the page on top, so the next save belongs to the route below it.
  await expect(page.getByRole('heading', { name: 'Tarde - Estudiantes' })).toBeVisible();
  await save();
  // The older page has to take over the tick that was saved above it and keep its own. Saving it
  // then must not remove the other: two ticks from two pages make `present` 2 long.
  await expect(there('Luciana Parra Ossa')).toBeChecked();
  await expect(there('Sofía Ruiz Gómez')).toBeChecked();
  await save();
  expect(morning!.present).toHaveLength(2);
});

test('a bus begins the next day with nobody marked, and unchecked', async ({ page, school }) => {
  await signIn(page, 'profesor');
  await openLastModule(page, /^Rutas/);
  const route = school.school.busRoutes[0]!;
  const checkList = button(page, `Lista de chequeo: ${route.name}`);
  await expect(checkList).toBeVisible();
  // Changes the server's data directly, as if somebody else had checked the bus; the button goes
  // once the list is loaded again.
  route.have_checklist = true;
  await button(page, 'Actualizar').click();
  await expect(checkList).toBeHidden();
  await page.getByRole('button', { name: /^Ruta 4 Norte Sale a/ }).click();
  const sofia = page.getByRole('switch', { name: 'Asistió Sofía Ruiz Gómez' });
  await sofia.click();
  await expect(sofia).toBeChecked();

  // Set back before the day changes, so that the list can be opened on the next day.
  route.have_checklist = false;
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  // The page was left open overnight. Coming to the front on a new date has to clear the marks of
  // the day before.
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(sofia).not.toBeChecked();
  await button(page, 'Volver').click();
  await checkList.click();
  const works = page.getByRole('radio', { name: 'si' });
  await works.click();
  await expect(works).toBeChecked();
  // `Date.now()` runs in the test and not in the page, so it still gives today. Two days from
  // there, 172,800,000 milliseconds, are one day after the time set above.
  await page.clock.setFixedTime(Date.now() + 2 * 86_400_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  // An open checklist loses its answers with the new day as well, so that they are not sent for
  // the wrong date.
  await expect(works).not.toBeChecked();
});
