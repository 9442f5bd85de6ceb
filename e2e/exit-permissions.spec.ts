/*
 * Covers permissions to leave the school from both sides: parents who ask for them and staff who
 * find and receive them. The two sides use separate addresses and separate lists, and one test
 * makes a single user see both to prove that they do not mix. Failures are scripted before the
 * step they should hit, and the recorded requests show what was sent and how often. The last test
 * checks which button the top of each module offers when the home layout is changed.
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

const BASE = '/es/api/v1/studentspermission/';
const PARENT = `${BASE}parent/`;
const SCHOOL = `${BASE}admin/groups/permissions/`;

/**
 * Rows count from 0, in the order of the list.
 */
const menuOf = (page: Page, row: number) => button(page, 'Más opciones').nth(row);

test('a mother asks for a permission, cancels one and has an e-mail sent again', async ({
  page,
  school,
}) => {
  await signIn(page);
  // The status of the response is 200 and only the body tells of the failure. It has to bring up
  // the retry button, not pass for an empty list.
  school.answerNext('GET', PARENT, { status: 200, body: { status: 'fail', data: [] } });
  await openLastModule(page, /^Permisos de salida/);
  await button(page, 'Reintentar').click();
  await expect(page.getByText('#301')).toContainText('Sofía Ruiz Gómez');
  const seen = () => school.requests.some(asked('/social/'));
  // The report of the view goes out on its own, with nothing on the page to wait for, so the
  // requests are polled.
  await expect.poll(seen).toBe(true);

  school.answerNext('PUT', PARENT, { status: 500, body: {} });
  await chooseOption(page, 'Cancelar', menuOf(page, 0));
  await closeAlert(page, 'No se ha podido cambiar el estado del permiso');
  await chooseOption(page, 'Cancelar', menuOf(page, 0));
  await closeAlert(page, 'Se ha cambiado el estado del permiso correctamente');
  // The menu offers the opposite of the present state, so this option also proves that the
  // cancelling took effect.
  await chooseOption(page, 'Activar', menuOf(page, 0));
  await closeAlert(page, 'Se ha cambiado el estado del permiso correctamente');
  await chooseOption(page, 'Reenviar permiso', menuOf(page, 1));
  await closeAlert(page, 'Se ha enviado un nuevo correo de confirmación');

  await button(page, 'Crear permiso').click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Estudiante es requerido');
  await page.getByRole('button', { name: 'Estudiante: ' }).click();
  // Looked for inside the dialog, so that a button on the page behind it cannot be hit.
  await page.getByRole('dialog').getByRole('button', { name: /Mateo/ }).click();
  await page.getByLabel('Descripción del permiso').fill('Cita médica');
  // Two quick clicks may create only one permission; the list of sent bodies below would show a
  // second one.
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Nuevo permiso creado correctamente');
  await expect(page.getByText('Comentario: Cita médica')).toBeVisible();
  // The 'sv' locale writes a date as year, month and day with hyphens, the form the server gets.
  // Taken in the page, it follows the clock and time zone of the browser, not those of the test
  // runner.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  // Sending the e-mail again and creating a permission share one address and method and differ
  // only in the body. 302 is the permission in the second row.
  expect(
    school.requests
      .filter(({ method, path }) => method === 'POST' && path === PARENT)
      .map(({ body }) => body),
  ).toEqual([
    { permission_id: 302 },
    { student_id: 107, special_permission_date: today, comments: 'Cita médica' },
  ]);
});

test('a permission whose answer was lost shows in the list, and is asked for once', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openLastModule(page, /^Permisos de salida/);
  await button(page, 'Crear permiso').click();
  await page.getByRole('button', { name: 'Estudiante: ' }).click();
  await page.getByRole('dialog').getByRole('button', { name: /Mateo/ }).click();
  await page.getByLabel('Descripción del permiso').fill('Cita médica');
  school.answerNext('POST', PARENT, { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await expect(page.getByLabel('Descripción del permiso')).toHaveValue('Cita médica');
  // The form is still open, and the list already holds the permission, because the school did save
  // it.
  await expect(page.getByText('Comentario: Cita médica')).toHaveCount(1);
  await button(page, 'Hecho').click();
  // The second attempt is met with a question whether to send it all the same. It is declined
  // here, so no other request may leave.
  await sendAnyway(page, 'Cancel');
  await expect(page.getByLabel('Descripción del permiso')).toHaveValue('Cita médica');
  await expect(page.getByText('Comentario: Cita médica')).toHaveCount(1);
  expect(
    school.requests.filter(({ method, path }) => method === 'POST' && path === PARENT),
  ).toHaveLength(1);
});

test('a rector finds a permission and receives it', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openLastModule(page, /^Salidas/);
  await expect(page.getByText('Tomás Ibarra León - Séptimo A')).toBeVisible();
  // Without a choice the state is sent as the text 'null', and the empty search is sent too.
  expect(school.requests.find(asked(SCHOOL))?.query).toEqual({ search: '', state: 'null' });

  // The answer to the earlier text comes last.
  const search = page.getByLabel('Buscar');
  const release = school.holdNext('GET', SCHOOL);
  await search.fill('a & b');
  // The held answer has to belong to this text, so its request must be out before the next is
  // typed. The ampersand also shows that the text is encoded: unencoded, the query would end at 'a
  // '.
  await expect.poll(() => school.requests.findLast(asked(SCHOOL))?.query.search).toBe('a & b');
  await search.fill('tomás');
  await expect(page.getByText(/Samuel Henao/)).toBeHidden();
  // The answer for 'a & b' now arrives after the one for 'tomás' and must not replace it in the
  // list.
  release();
  await button(page, 'Consultar estado').click();
  school.answerNext('GET', SCHOOL, { status: 500, body: {} });
  await page.getByRole('radio', { name: 'Activo' }).click();
  await button(page, 'Reintentar').click();
  await expect(button(page, 'Reintentar')).toBeHidden();
  await expect(search).toHaveValue('tomás');
  // The retry has to carry both the text and the state that were set before the failure.
  expect(school.requests.findLast(asked(SCHOOL))?.query).toEqual({ search: 'tomás', state: '1' });

  school.answerNext('POST', SCHOOL, { status: 500, body: {} });
  await button(page, 'CONFIRMAR').click();
  await closeAlert(page, 'No se ha podido recibir el permiso');
  await button(page, 'CONFIRMAR').click();
  // After the failure the button was still there to be pressed again; it goes once the permission
  // is received.
  await expect(button(page, 'CONFIRMAR')).toBeHidden();

  // From inside the module its menu item leads to the groups.
  await button(page, 'Menú').click();
  // The same label can be on the page more than once by now, and the last one is taken as that of
  // the side menu.
  await button(page, /^Salidas/)
    .last()
    .click();
  await page.getByRole('button', { name: 'Séptimo A' }).click();
  await expect(search).toHaveValue('tomás');
});

test('whoever sees both lists never finds the one in the other', async ({ page, school }) => {
  const menus = school.school.menus.filter(({ route }) => route.startsWith('StudentPermission'));
  // Without roles the menu items are no longer kept to one group of users, so the rector gets both
  // modules.
  for (const item of menus) item.roles = undefined;
  const rector = school.school.accounts[0]!.profile;
  const tomas = school.school.accounts.find(({ profile }) => profile.username === 'tomas.ibarra')!;
  // Makes her a parent as well, so that the module for families has a child to ask about. All this
  // is set before she signs in.
  rector.childrens.push(tomas.profile);
  await signIn(page, 'rectora');
  await openLastModule(page, /^Permisos de salida/);
  // Goes on only when the list for parents has been requested, so that both lists have been in
  // use.
  await expect.poll(() => school.requests.some(asked(PARENT))).toBe(true);
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await openLastModule(page, /^Salidas/);
  await expect(page.getByText(/Samuel Henao/)).toBeVisible();
  await button(page, 'Menú').click();
  await button(page, /^Permisos de salida/)
    .last()
    .click();
  // Waits for the empty list to be drawn, since the check after it would also pass on a blank
  // page. Screens left behind can keep the same text, hence the filter for what is visible.
  await expect(
    page.getByText('No hay contenido disponible').filter({ visible: true }),
  ).toBeVisible();
  await expect(page.getByText(/Samuel Henao/)).toBeHidden();
});

test('where modules lead home, the families keep the side menu', async ({ page, school }) => {
  // Set before signing in, so that the app starts with this layout.
  Object.assign(school.school.settings, { menu_app: '1', home_template: '1' });
  await signIn(page, 'rectora');
  await expect(page.getByText('Sede: Sede Norte').first()).toBeVisible();
  await openPush(page, { route: 'permissions.admin' });
  await expect(button(page, 'Consultar estado')).toBeVisible();
  // For the module of the staff the way home takes the place of the menu button, which the module
  // for parents below still has.
  await expect(button(page, 'Inicio')).toBeVisible();
  await openPush(page, { route: 'permissions.parent' });
  await expect(button(page, 'Crear permiso')).toBeVisible();
  await expect(button(page, 'Menú')).toBeVisible();
});
