/*
 * Plays the daily report from both sides, a teacher who writes it and a mother who reads it,
 * against a simulated school. The tests steer that school in two ways: by preparing answers for
 * coming requests, and by changing its stored reports directly, which the page learns only when it
 * asks again. Requests of different signed-in users land in the same list, so a test picks them
 * out by path, body or authorization header. A prepared answer goes to the next request that fits,
 * hence the care about requests still on their way.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  openLastModule,
  openPush,
  pickPictures,
  signIn,
  test,
} from './app.ts';

const REPORTS = '/es/api/v2/daily_reports/reports/';
const CREATE = '/es/api/v1/daily_reports/reports/';
const QUESTIONS = '/es/api/v2/daily_reports/questions/';
const SOCIAL = '/es/api/v1/social/';

const openReports = (page: Page) => openLastModule(page, /^Reportes diarios/);

/** What a form sent under a name. */
const partOf = (body: unknown, name: string) =>
  (body as { name: string; value: string }[]).find((part) => part.name === name)?.value ?? '';

test('a teacher writes the report of a child and changes it, and the mother reads it', async ({
  page,
  school,
  browser,
}) => {
  await signIn(page, 'profesor');
  await openReports(page);
  await button(page, 'Lista de estudiantes').click();
  school.answerNext('GET', QUESTIONS, { status: 500, body: {} });
  await button(page, 'Mostrar grupo Séptimo A').click();
  await button(page, 'Generar Reporte diario').first().click();

  // A report without questions must not be saved.
  await button(page, 'Guardar Reporte diario').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Reintentar').click();
  await page.getByRole('radio', { name: 'REGULAR' }).click();
  await page.getByLabel('Observación: ¿Estuvo contento?').fill('Extrañó a su perro');
  await page.getByLabel('Observación: ¿Qué comió?').fill('Todo');
  await button(page, 'Guardar Reporte diario').click();
  await closeAlert(page, 'no escogiste una opción de la pregunta ¿Qué comió?');
  await page.getByRole('checkbox', { name: 'Sopa' }).click();
  await page.getByLabel('Respuesta: ¿Qué aprendió hoy?').fill('A sumar');
  await page.getByLabel('Respuesta: ¿Con quién jugó?').fill('Con Tomás');
  await page.getByLabel('Otras Actividades').fill('Pintó un volcán');
  await button(page, 'Adjuntar archivo(s)').click();
  await pickPictures(page, 'Fotos', 'volcan.png');
  await expect(button(page, 'Ver foto')).toBeVisible();

  school.answerNext('POST', CREATE, { status: 500, body: {} });
  await button(page, 'Guardar Reporte diario').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(page.getByLabel('Respuesta: ¿Con quién jugó?')).toHaveValue('Con Tomás');
  // The refused attempt and this double press must come to 2 requests in all, so the second press
  // may not save the report again.
  await button(page, 'Guardar Reporte diario').dblclick();
  await closeAlert(page, 'Reporte diario Creado Correctamente');
  const sent = school.requests.filter(asked(CREATE));
  expect(sent).toHaveLength(2);
  expect(JSON.parse(partOf(sent[1]!.body, 'questions2'))).toEqual([
    { question: 3, response: 'A sumar' },
    { question: 4, response: 'Con Tomás' },
  ]);
  // The choice REGULAR travels in lower case, and a question with options sends each of them: of
  // the three here only the first is true, after the tick on 'Sopa'.
  expect(JSON.parse(partOf(sent[1]!.body, 'questions'))).toMatchObject([
    { id: 1, answer: 'regular', observation: 'Extrañó a su perro' },
    { id: 2, options: [{ answer: true }, { answer: false }, { answer: false }] },
  ]);

  await button(page, 'Editar Reporte diario').click();
  await expect(page.getByLabel('Respuesta: ¿Qué aprendió hoy?')).toHaveValue('A sumar');
  await page.getByLabel('Comentarios Adicionales').fill('Durmió la siesta');
  await button(page, 'Guardar Reporte diario').click();
  await closeAlert(page, 'Reporte diario Actualizado Correctamente');

  // A page made by the browser gets a context of its own, so the mother's session does not replace
  // the teacher's.
  const other = await browser.newPage();
  await signIn(other);
  await openReports(other);
  await button(other, 'Ver Reportes diarios Pendientes').first().click();
  await other
    .getByRole('button', { name: /: sin ver$/ })
    .last()
    .click();
  for (const text of ['A sumar', 'Con Tomás', 'Más o menos', 'Pintó un volcán', 'Durmió la siesta'])
    await expect(other.getByText(text, { exact: true })).toBeVisible();
  await expect(other.getByText('Visto por: Laura Gómez Duque')).toBeVisible();
  // Each load of the reports is followed by a visit, which must not get the refusal.
  const { authorization } = school.requests.findLast(asked(REPORTS))!.headers;
  // The newest load of reports is the mother's, so its header tells her requests from the
  // teacher's in the shared list.
  const hers = () =>
    school.requests.filter(({ headers }) => headers.authorization === authorization);
  // The path is tested first because partOf calls find on the body, which would throw for a body
  // that is not a list of parts.
  const visits = () =>
    hers().filter(
      ({ path, body }) => path === SOCIAL && partOf(body, 'interaction') === 'VIEWED_MENU',
    );
  const loads = hers().filter(asked(REPORTS)).length;
  // loads is a fixed target while visits are counted afresh at each try: after 2 loads the poll
  // ends with the second visit.
  await expect.poll(() => visits().length).toBe(loads);
  school.answerNext('POST', SOCIAL, { status: 500, body: {} });
  await button(other, 'Marcar reporte como leído').click();
  await closeAlert(other, 'Ha ocurrido un error');
  await button(other, 'Marcar reporte como leído').click();
  await expect(other.getByText('Leído por: Laura Gómez Duque')).toBeVisible();
  await expect(other.getByText('Visto por: Laura Gómez Duque')).toBeVisible();
});

test('a teacher goes on with the report that a colleague has begun meanwhile', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await openReports(page);
  await button(page, 'Lista de estudiantes').click();
  await button(page, 'Mostrar grupo Séptimo A').click();
  await expect(button(page, 'Generar Reporte diario').first()).toBeVisible();

  // The record changes after the page has loaded its list, so the page still offers to generate a
  // report that the school already holds for today.
  const [report] = school.school.dailyReports;
  report!.created_date = new Date().toISOString();
  report!.additional_comments = 'Ya almorzó.';
  await button(page, 'Generar Reporte diario de Sofía Ruiz Gómez').click();
  await expect(page.getByLabel('Comentarios Adicionales')).toHaveValue('Ya almorzó.');
});

test('a mother without connection keeps her reports, and finds the older ones', async ({
  page,
  school,
}) => {
  await signIn(page);
  school.answerNext('GET', REPORTS, { status: 200, body: '<html>Mantenimiento</html>' });
  await openReports(page);
  await button(page, 'Reintentar').click();
  const pending = button(page, 'Ver Reportes diarios Pendientes');
  await expect(pending).toHaveCount(2);
  // One refresh asks for the reports twice, as the reloads + 2 further down also expects, so a
  // single refusal would let the other request succeed.
  school.answerNext('GET', REPORTS, { status: 503, body: {}, times: 2 });
  await button(page, 'Actualizar').click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(pending).toHaveCount(2);

  await pending.first().click();
  await button(page, 'Reintentar').click();
  const months = page.getByRole('heading').filter({ hasNotText: 'Reportes diarios' });
  await expect(months).toHaveCount(1);
  await button(page, 'Cargar más').click();
  await expect(months).not.toHaveCount(1);

  // A load begins with the newest month, and an older report stays in view all the same.
  await page
    .getByRole('button', { name: /: sin ver$/ })
    .last()
    .click();
  const learnt = page.getByText('Los nombres de las nubes.');
  await expect(learnt).toBeVisible();
  const reloads = school.requests.filter(asked(REPORTS)).length;
  await button(page, 'Actualizar').click();
  // With 3 loads so far this waits for 5. A request that was sent is not yet answered, hence the
  // further wait for the button; otherwise the report could be checked before the new list has
  // come.
  await expect.poll(() => school.requests.filter(asked(REPORTS)).length).toBe(reloads + 2);
  await expect(button(page, 'Actualizar')).toBeEnabled();
  await expect(learnt).toBeVisible();
});

test('a notification opens its report, and the way back leads to the calendar of that child', async ({
  page,
  school,
}) => {
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  await openPush(page, { route: 'daily_reports.detail', id: 8004 });
  await expect(page.getByText('A contar de dos en dos.')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(page.getByText('Estudiante: Mateo Ruiz Gómez')).toBeVisible();
  await openPush(page, { route: 'daily_reports.detail', id: 8004 });
  await expect(page.getByText('A contar de dos en dos.')).toBeVisible();
  // This one arrives while another report is open and must take its place; the child changes with
  // it, as the name in the message at the end shows.
  await openPush(page, { route: 'daily_reports.detail', id: 8001 });
  await expect(page.getByText('A medir la sombra del patio.')).toBeVisible();

  await button(page, 'Ver foto').click();
  await expect(button(page, 'Girar a la derecha')).toBeVisible();
  await button(page, 'Volver').last().click();
  await expect(page.getByText('A medir la sombra del patio.')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(button(page, 'Cargar más')).toBeVisible();
  await page.getByRole('button', { name: /: visto$/ }).click();
  await button(page, 'ENVIAR MENSAJE').click();
  await expect(page.getByRole('heading', { name: 'Andrés Cárdenas Mejía' })).toBeVisible();
  await page.getByPlaceholder('Escribe un mensaje').fill('¿Qué frasco?');
  await button(page, 'Enviar').click();
  const isMessage = asked('/chats/groups/');
  // Until the POST exists this gives undefined; partOf then gets an empty list and returns '', so
  // the poll tries again instead of throwing.
  const message = () => school.requests.find((one) => one.method === 'POST' && isMessage(one));
  await expect
    .poll(() => partOf(message()?.body ?? [], 'name'))
    .toMatch(/^Reportes diarios, .*, Sofía Ruiz Gómez: $/);
});

test('a calendar that was left open shows the report of the next day', async ({ page, school }) => {
  const tomorrow = new Date(Date.now() + 86_400_000);
  // The day is taken in Bogotá time, whatever the machine's zone: 03:00 UTC on the 10th is 22:00
  // on the 9th there and gives 9.
  const date = tomorrow.toLocaleDateString('es-CO', { timeZone: 'America/Bogota', day: 'numeric' });
  await signIn(page);
  await openReports(page);
  await button(page, 'Ver Reportes diarios Pendientes').first().click();
  await expect(page.getByRole('button', { name: /: sin ver$/ }).first()).toBeVisible();

  const [old] = school.school.dailyReports;
  school.school.dailyReports.push({ ...old!, id: 8999, created_date: tomorrow.toISOString() });
  // The clock must move before the event, since the app has to find the new day when it becomes
  // active again.
  await page.clock.setFixedTime(tomorrow);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  // The start is anchored, so a date of 1 does not match 11 or 21.
  await expect(button(page, new RegExp(`^${date} de .*: sin ver$`))).toBeVisible();
});
