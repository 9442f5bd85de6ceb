/*
 * Plays both sides of a leave request: an employee fills in and sends the form, and a reviewer
 * approves or refuses it. The helpers at the top walk the form, and the tests plan failures just
 * before the click that sends the matching request. Tests with several requests open at once rely
 * on notifications to stack pages, so their locators filter for what is visible. Outcomes are read
 * from the alerts, from the page and from the bodies or queries the school recorded.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  openPush,
  pickPictures,
  signIn,
  test,
} from './app.ts';

const BASE = '/es/api/v1/request_and_novelty/';

/**
 * The form's fields are buttons named by label and current value, such as "Fecha de fin: …". Names
 * match by substring, so the label with its colon finds the field whatever value it holds.
 */
const field = (page: Page, label: string) => page.getByRole('button', { name: `${label}: ` });

async function pickDay(page: Page, label: string, day: string) {
  await field(page, label).click();
  await page.getByLabel('Fecha', { exact: true }).fill(day);
  await button(page, 'Aceptar').click();
}

/**
 * Radios are looked up inside the dialog, so an equal name on the page behind it cannot be taken.
 */
async function choose(page: Page, label: string, entry: string | RegExp) {
  await field(page, label).click();
  await page.getByRole('dialog').getByRole('radio', { name: entry }).click();
}

/**
 * Goes through the module's request tab to the type and then the category. Categories are matched
 * by pattern because their button may say more than the name.
 */
async function openForm(page: Page, type: string, category: RegExp) {
  await openLastModule(page, /^Solicitudes y novedades/);
  const tab = page.getByRole('tab', { name: 'Solicitar', exact: true });
  await tab.click();
  await button(page, type).click();
  await button(page, category).click();
}

/**
 * Sending takes two steps. Requests leave after CONFIRMAR, so a planned answer has to be in place
 * before this is called.
 */
async function send(page: Page) {
  await button(page, 'SOLICITAR').click();
  await button(page, 'CONFIRMAR').click();
}

/** A day as a form has it, so many days from today. */
const dayIn = (page: Page, days: number) =>
  page.evaluate(
    (count) => new Date(Date.now() + count * 86_400_000).toLocaleDateString('sv'),
    days,
  );

test('an employee asks for holidays, and the rector grants them', async ({
  page,
  browser,
  school,
}) => {
  await signIn(page, 'profesor');
  await openForm(page, 'Tiempo libre', /^Vacaciones/);
  // Sending without a boss must stop at the form, ahead of the confirmation.
  await button(page, 'SOLICITAR').click();
  await closeAlert(page, 'El jefe es obligatorio');
  await choose(page, 'Jefe inmediato', /Mariana/);

  // The school allows 15 days.
  const [first, fifteenth, later] = await Promise.all(
    [10, 24, 40].map((days) => dayIn(page, days)),
  );
  // Holidays count both ends: day 10 to day 24 from today makes 15. Picking the start alone must
  // therefore fill in day 24 as the end.
  await pickDay(page, 'Fecha de inicio', first!);
  await expect(field(page, 'Fecha de fin')).toContainText(fifteenth!);
  // Day 40 would make 31 days. The form refuses it and keeps day 24, which the total of 15 below
  // and the end_date sent later confirm.
  await pickDay(page, 'Fecha de fin', later!);
  await closeAlert(page, 'Solo puedes solicitar máximo 15 días');
  await expect(page.getByText('Total días: 15')).toBeVisible();
  await page.getByLabel('Descripción').fill('Viaje a Cartagena');
  await button(page, 'Adjuntar').click();
  // The wait for the file chooser has to begin before the click that opens it, or the event could
  // pass unnoticed.
  const [files] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('menuitem', { name: 'Archivos' }).click(),
  ]);
  const buffer = Buffer.from('%PDF-1.4');
  await files.setFiles({ name: 'tiquetes.pdf', mimeType: 'application/pdf', buffer });
  await expect(button(page, 'Adjuntado: tiquetes.pdf')).toBeVisible();

  // What was entered outlives a refusal, a question without an answer and a failure.
  school.answerNext('GET', `${BASE}category/not_used/3/`, {
    status: 200,
    body: { status: 0, message: 'Ya tienes vacaciones en esos días' },
  });
  await send(page);
  await closeAlert(page, 'Ya tienes vacaciones en esos días');
  // Here the check on attachments fails outright, whereas the answer before it was a 200 whose
  // status 0 carried a refusal. The two lead to different alerts.
  school.answerNext('GET', `${BASE}category/attach/3/`, { status: 500, body: {} });
  await send(page);
  await closeAlert(page, 'error al guardar la solicitud');
  // The POST itself is refused. The attachment notice comes first, and the planned `days: 2` then
  // has to turn up in the reminder.
  school.answerNext('POST', BASE, { status: 400, body: { message: 'missing_days', days: 2 } });
  await send(page);
  await closeAlert(page, 'Cargando adjuntos');
  await closeAlert(page, 'Queremos recordarte que tienes 2 día(s) disponible(s)');
  await send(page);
  await closeAlert(page, 'Cargando adjuntos');
  await closeAlert(page, 'Solicitud enviada exitosamente');
  // The refused POST has the same method and path, so the last one is the request that went
  // through. Its body shows that the entries survived three failed attempts unchanged.
  const sent = school.requests.findLast(({ method, path }) => method === 'POST' && path === BASE);
  expect(sent?.body).toEqual([
    { name: 'category', value: '3' },
    { name: 'init_date', value: first },
    { name: 'end_date', value: fifteenth },
    expect.objectContaining({ name: 'attacheds', type: 'application/pdf', size: buffer.length }),
    { name: 'boss', value: '101' },
    { name: 'description', value: 'Viaje a Cartagena' },
  ]);
  await expect(page.getByText(`Inicio: ${first}   Fin: ${fifteenth}`)).toBeVisible();

  // A context of its own gives the rector separate storage, so both users stay signed in side by
  // side against the same school.
  const rector = await (await browser.newContext()).newPage();
  await signIn(rector, 'rectora');
  await openLastModule(rector, /^Solicitudes y novedades/);
  await expect(rector.getByText('Julián Mora Castaño').first()).toBeVisible();
  // The filter is typed in lower case and must still find Andrés while dropping Julián.
  await rector.getByLabel('Buscar').fill('andrés');
  await expect(rector.getByText('Julián Mora Castaño')).toHaveCount(0);
  await rector
    .getByRole('button', { name: /Andrés Cárdenas/ })
    .first()
    .click();
  await button(rector, 'Mostrar más').click();
  await expect(rector.getByText('Viaje a Cartagena')).toBeVisible();
  await rector.getByLabel('Descripción (opcional)').fill('Buen viaje');
  await rector.getByRole('radio', { name: 'APROBAR', exact: true }).click();
  await button(rector, 'Adjuntar').click();
  await pickPictures(rector, 'Fotos', 'autorización.png');
  await expect(button(rector, 'Adjuntar')).toBeHidden();
  // The school gave the new request its id, which the test does not know, so the planned failure
  // matches a number in that place.
  const path = new RegExp(`^${BASE}admin/\\d+/$`);
  school.answerNext('PUT', path, { status: 500, body: {} });
  // Saving asks for confirmation, and with a picture attached the upload notice appears before the
  // outcome. The helper is shared because the failed and the successful attempt go through the
  // same steps.
  const save = async () => {
    await button(rector, 'GUARDAR').click();
    await button(rector, 'APROBAR').click();
    await closeAlert(rector, 'Cargando Adjuntos');
  };
  await save();
  await closeAlert(rector, 'Ha ocurrido un error');
  await save();
  await closeAlert(rector, 'La solicitud fue aprobado con exito');
  await expect(button(rector, 'EDITAR')).toBeVisible();
  // The last PUT is the repeat after the failure. It must still carry the decision, the comment
  // and the picture, although nothing was entered again.
  expect(school.requests.findLast(({ method }) => method === 'PUT')?.body).toEqual([
    { name: 'save_status', value: '3' },
    { name: 'description', value: 'Buen viaje' },
    expect.objectContaining({ name: 'attached_file', type: 'image/png' }),
  ]);

  // The employee's page has not been reloaded and still lists the request as pending. Opening it
  // has to bring the decision, the comment and the reviewer's name.
  await page
    .getByRole('button', { name: /Pendiente por aprobar/ })
    .first()
    .click();
  await expect(page.getByText('Buen viaje')).toBeVisible();
  // The list behind may still hold the old state, so this looks at visible text alone.
  await expect(page.getByText('Pendiente por aprobar').filter({ visible: true })).toBeHidden();
  await expect(page.getByText('Por: Mariana Restrepo Ángel')).toBeVisible();
  await button(page, 'Adjunto').click();
  await expect(page.getByRole('dialog').locator('img')).toBeVisible();
});

test('a reviewer who opens another request decides on that one', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openLastModule(page, /^Solicitudes y novedades/);
  await page
    .getByRole('button', { name: /Julián Mora/ })
    .first()
    .click();
  // A locator is resolved anew at each use, so the same constant means Julián's field now,
  // Camilo's after the notification and Julián's again after going back.
  const comment = page.getByLabel('Descripción (opcional)').filter({ visible: true });
  await comment.fill('Para Julián');
  await openPush(page, { route: 'request_and_novelty.my_request.approved', id: 706 });
  await expect(page.getByText('Camilo Ortiz Vélez').filter({ visible: true })).toBeVisible();
  // A comment begun for one person must not appear under another's request.
  await expect(comment).toHaveValue('');
  await page.getByRole('radio', { name: 'NO APROBAR' }).click();
  await button(page, 'GUARDAR').click();
  // Planned after GUARDAR, since the PUT leaves on the confirmation that follows. Status 0 in a
  // 200 answer is a refusal, so the page has to stay undecided and GUARDAR remain.
  school.answerNext('PUT', `${BASE}admin/706/`, {
    status: 200,
    body: { status: 0, message: 'El plazo ha terminado' },
  });
  await button(page, 'NO APROBAR').click();
  await closeAlert(page, 'El plazo ha terminado');
  await expect(button(page, 'GUARDAR')).toBeVisible();
  await hardwareBack(page);
  await expect(page.getByText('Julián Mora').filter({ visible: true })).toBeVisible();
  await expect(comment).toHaveValue('Para Julián');
});

test('a request that lies on two pages is decided once', async ({ page, school }) => {
  await signIn(page, 'rectora');
  // Opens a request by notification and waits for the person's name, so that the next step acts on
  // the page that has just come up.
  const open = async (id: number, name: string) => {
    await openPush(page, { route: 'request_and_novelty.my_request.approved', id });
    await expect(page.getByText(name).filter({ visible: true })).toBeVisible();
  };
  const comment = page.getByLabel('Descripción (opcional)').filter({ visible: true });
  const inView = (name: string) => button(page, name).filter({ visible: true });
  const choice = page.getByRole('radio', { name: 'NO APROBAR' }).filter({ visible: true });
  // Refuses the request in view. The confirming button is looked up in the dialog, and EDITAR
  // marks the page as decided, which later steps depend on.
  const refuse = async () => {
    await choice.click();
    await inView('GUARDAR').click();
    await page.getByRole('dialog').getByRole('button', { name: 'NO APROBAR' }).click();
    await closeAlert(page, 'La Solicitud fue guardada exitosamente');
    await expect(inView('EDITAR')).toBeVisible();
  };

  // Whoever has only looked at it comes back to the same page.
  await open(706, 'Camilo Ortiz Vélez');
  await open(707, 'Julián Mora');
  await open(706, 'Camilo Ortiz Vélez');
  await refuse();
  // One step back must reach the tabs. Had the second opening of 706 been stacked above 706 and
  // 707, another request would appear here instead.
  await hardwareBack(page);
  await expect(page.getByRole('tab', { name: 'Aprobar' })).toBeVisible();

  // What is half written stays, but not under a decision that was taken meanwhile.
  await open(707, 'Julián Mora');
  await comment.fill('Para Julián');
  await open(705, 'Beatriz Núñez');
  await comment.fill('Para Beatriz');
  // The first page of 707 holds a draft, so this opening gets a new, empty page above 705. The
  // stack is now 707 with "Para Julián", 705 with "Para Beatriz", and 707.
  await open(707, 'Julián Mora');
  await expect(comment).toHaveValue('');
  await refuse();
  await hardwareBack(page);
  await expect(comment).toHaveValue('Para Beatriz');
  // Nor is it decided otherwise while that decision does not come.
  school.answerNext('GET', `${BASE}admin/707/`, { status: 500, body: {} });
  // Back on the first page of 707, the planned failure keeps the decision from loading. The page
  // offers a retry and still shows its old draft.
  await hardwareBack(page);
  await expect(inView('Reintentar')).toBeVisible();
  await expect(comment).toHaveValue('Para Julián');
  // Exact, because "APROBAR" is also part of "NO APROBAR". `last()` picks among the pages that may
  // still be mounted.
  await page.getByRole('radio', { name: 'APROBAR', exact: true }).last().click();
  await inView('GUARDAR').click();
  await page.getByRole('dialog').getByRole('button', { name: 'APROBAR' }).click();
  // The decision taken on the other page wins: the late approval is turned down, the page becomes
  // a decided one and the draft is gone.
  await closeAlert(page, 'Esta solicitud ya fue respondida.');
  await expect(inView('EDITAR')).toBeVisible();
  await expect(page.getByLabel('Descripción').filter({ visible: true })).toHaveValue('');
  // One PUT for 706 and one for 707. The attempt to approve 707 afterwards must not have sent a
  // third.
  expect(school.requests.filter(({ method }) => method === 'PUT')).toHaveLength(2);
});

test('a reviewer narrows the list by category and state', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openLastModule(page, /^Solicitudes y novedades/);
  const more = button(page, 'Mostrar mas');
  await expect(more).toBeVisible();
  await button(page, 'Filtrar').click();
  await button(page, 'Tipo de solicitud').click();
  for (const name of ['Permiso por horas', 'Vacaciones'])
    await page.getByRole('checkbox', { name }).click();
  await button(page, 'Estado').click();
  await page.getByRole('checkbox', { name: 'Pendiente por aprobar' }).click();
  // The pages that are listed go on as they began.
  await button(page, 'Cerrar').click();
  // Reads the latest list request at each poll, so the same function serves before and after the
  // filter is applied.
  const query = () => school.requests.findLast(asked(`${BASE}admin/`))?.query;
  await more.click();
  await expect(more).toBeHidden();
  // Boxes were ticked but the panel was closed, so the next page is asked for without filters.
  await expect.poll(query).toEqual({ page: '2' });
  await button(page, 'Filtrar').click();
  await button(page, 'FILTRAR').click();
  // FILTRAR starts again at page 1 with the boxes ticked earlier. The categories follow the order
  // of ticking: 4 for the hours permit, then 3 for holidays.
  await expect.poll(query).toEqual({ page: '1', is_active: '2', category: '4,3' });
  // A count of one also rules out that the row was listed twice when the filtered page came in.
  await expect(page.getByText('Beatriz Núñez Toro')).toHaveCount(1);
});

test('a type can be asked for in its hours only', async ({ page, school }) => {
  await signIn(page, 'profesor');
  // Start and end are both 14:30:00, so the alert has to show 02:30 pm twice. Outside that moment
  // the type does not open and its categories stay hidden.
  school.answerNext('GET', `${BASE}week/request/2/`, {
    status: 200,
    body: { data: [{ start: '14:30:00', end: '14:30:00' }] },
  });
  await openLastModule(page, /^Solicitudes y novedades/);
  await button(page, 'Tiempo libre').click();
  await closeAlert(page, 'Debes hacer la solicitud en el siguiente horario: 02:30 pm - 02:30 pm');
  await expect(page.getByText('Vacaciones')).toBeHidden();
});

test('a notified request takes the place of the one on screen, and its boss can be asked', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await openLastModule(page, /^Solicitudes y novedades/);
  await page.getByRole('tab', { name: 'Mis Solicitudes' }).click();
  await page.getByRole('button', { name: /Vacaciones/ }).click();
  await expect(page.getByText('Total días: 5')).toBeVisible();
  // The notification arrives while another request is open, and its own heading must replace it.
  await openPush(page, { route: 'request_and_novelty.my_request', id: 703 });
  await expect(page.getByRole('heading', { name: 'Permiso por horas' })).toBeVisible();
  await button(page, 'Enviar mensaje').click();
  await expect(page.getByText('Tiempo libre: Permiso por horas')).toBeVisible();
  // The chat is asked for with the boss's user id, and going back from it has to return to request
  // 703 and not to the one viewed before.
  expect(school.requests.findLast(asked('/getChat/'))?.body).toEqual({ user: 101 });
  await button(page, 'Volver').click();
  await expect(page.getByRole('heading', { name: 'Permiso por horas' })).toBeVisible();
});
