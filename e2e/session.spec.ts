/*
 * Drives a session from sign-in to sign-out in a real page, with the failures that can come in
 * between. The tests act as a user does and then compare the screen with two other records: the
 * requests that `school` has received and the copy of the session that `keptStore` reads from the
 * device. `school` is the server's side, shaped by changing its settings or by queueing an answer
 * with `answerNext`. A queued answer goes to the next request that matches, so it has to be placed
 * after earlier requests of that kind are through and before the action that is meant to meet it.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  closeAlert,
  enter,
  expect,
  hardwareBack,
  openApp,
  signIn,
  signInForm,
  test,
} from './app.ts';
import { keptStore } from './device.ts';

/**
 * Without the `g` flag `test` keeps no position between calls, so one expression can check a whole
 * list of paths.
 */
const POLICY = /privacy_policies/;

// Playwright gives the hook the same `school` as the test, so the setting is in place before a
// test opens the app.
test.beforeEach(({ school }) => {
  // The home of template "1" brings its own menu; the others open the side menu from the tab bar.
  school.school.settings.home_template = '2';
});

test('a user signs in, changes headquarter, comes back later and logs out', async ({
  page,
  school,
}) => {
  await openApp(page);
  await enter(page, 'mama');
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await expect(page.getByText('Campus: Sede Norte')).toBeVisible();

  await page.getByRole('button', { name: 'Cambiar Campus' }).click();
  await page.getByRole('button', { name: 'Sede Sur' }).click();
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await expect(page.getByText('Campus: Sede Sur')).toBeVisible();
  // `findLast`, since a session asks for its school more than once and the latest request is the
  // one that the change has caused. The query holds text, hence '2' and not 2.
  expect(school.requests.findLast(asked('/schools/129/'))?.query).toEqual({ headquarter: '2' });

  // Reads the store anew at each call, so that it can be polled: the copy is written after the
  // screen has changed, and a reload before that would bring back Sede Norte.
  const kept = async () => (await keptStore(page)).user;
  await expect.poll(async () => (await kept())?.member?.headquarters?.name).toBe('Sede Sur');
  await page.reload();
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await expect(page.getByText('Campus: Sede Sur')).toBeVisible();
  // The spread turns the entries of localStorage into a plain object, so that one expression can
  // search them together. The kept user has both a token and a headquarter name, and neither may
  // be readable here.
  const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(stored).not.toMatch(/token|Sede/);

  await page.getByRole('button', { name: 'Sign Out' }).click();
  await expect(signInForm(page)).toBeVisible();
  expect(school.requests.find(asked('/accounts/logout/'))?.body).toEqual({
    ostoken: 'suscripcion-1',
  });
  // The fallback equals the expected value, so a user that is gone counts like one without a
  // token. Reloading before this is written could start the app with the old session.
  await expect.poll(async () => (await kept())?.token ?? '').toBe('');
  await page.reload();
  await expect(signInForm(page)).toBeVisible();
});

test('other tabs go on with whoever signs in, and bring nobody back', async ({ page, context }) => {
  const menu = (tab: Page) => tab.getByRole('button', { name: 'Abrir menú' });
  await openApp(page);
  await enter(page, 'mama');
  // Pages of one context share their storage, so this tab starts signed in without an `enter` of
  // its own.
  const awake = await context.newPage();
  await openApp(awake);
  await expect(menu(awake)).toBeVisible();
  // A browser lets tabs sleep, and they miss what the others tell.
  const asleep = await context.newPage();
  // Swallows the assignment of a message handler, so this tab hears nothing from the others. It
  // has to be set before `openApp`, because an init script runs in documents that load afterwards;
  // it also runs again at the reload below.
  await asleep.addInitScript(() =>
    Object.defineProperty(BroadcastChannel.prototype, 'onmessage', { set() {} }),
  );
  await openApp(asleep);
  await expect(menu(asleep)).toBeVisible();

  await menu(page).click();
  await page.getByRole('button', { name: 'Sign Out' }).click();
  // Nothing is pressed in this tab: the sign-out, and then the next sign-in, have to reach it from
  // the other one.
  await expect(signInForm(awake)).toBeVisible();
  await enter(page, 'rectora');
  await expect(menu(awake)).toBeVisible();

  // This tab has not been told of the change of user. Using it must not write its old session over
  // the new one, which the reloads then show: the three tabs have to agree on who signed in last.
  await hardwareBack(asleep);
  for (const tab of [page, awake, asleep]) {
    await tab.reload();
    await menu(tab).click();
    await expect(tab.getByText('Mariana Restrepo').first()).toBeVisible();
  }
});

test('a headquarter that does not load is not entered', async ({ page, school }) => {
  await openApp(page);
  await enter(page, 'mama');
  // The sign-in asks for the menu once, the home for the two of its layout.
  await expect.poll(() => school.requests.filter(asked('/structure/menus/')).length).toBe(3);
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await page.getByRole('button', { name: 'Cambiar Campus' }).click();
  const other = page.getByRole('button', { name: 'Sede Sur' });
  // A change needs both the school and its menu. Each turn lets one of them fail, and either
  // failure has to leave the user at the first headquarter with the list still open for another
  // press.
  for (const path of [/\/schools\//, /\/structure\/menus\//]) {
    // Queued after the three menu requests above have come, or one of those would use up the
    // failure that is meant for the change.
    school.answerNext('GET', path, { status: 503, body: {} });
    await other.click();
    await closeAlert(page, 'No se ha podido cambiar de sede. Sigues en Sede Norte.');
  }

  await page.getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByText('Campus: Sede Norte')).toBeVisible();
  // The screen could name the old headquarter while requests already go out for the new one, so
  // the header of the next request is checked too.
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await expect.poll(() => school.requests.find(asked('/news/'))?.headers.headquarter).toBe('1');

  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await page.getByRole('button', { name: 'Cambiar Campus' }).click();
  // Both failures are used up, so the same press now gets normal answers. Waiting for the button
  // to go makes sure that the list has closed before the menu is opened again.
  await other.click();
  await expect(other).toBeHidden();
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await expect(page.getByText('Campus: Sede Sur')).toBeVisible();
});

test('the dashboard opens with the settings of the own headquarter', async ({ page, school }) => {
  await openApp(page);
  await expect(signInForm(page)).toBeVisible();
  // Changed after the app has started with the earlier settings, so the new value can only come
  // from what is loaded at the sign-in.
  school.school.settings.menu_app = '1';
  const settings = /\/schools\//;
  // Placed after the start has had its own answer; queued before `openApp`, the failure would hit
  // the start and not the sign-in.
  school.answerNext('GET', settings, { status: 503, body: {} });
  await enter(page);
  await closeAlert(page, 'No se ha podido cargar la configuración');
  await page.getByRole('button', { name: 'CONECTA' }).click();
  await page.getByRole('button', { name: 'Menú' }).click();
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  // The start has asked for the settings as well. The last request belongs to the repeated sign-in
  // and has to name the user's own headquarter.
  expect(school.requests.findLast(({ path }) => settings.test(path))?.query).toEqual({
    headquarter: '1',
  });
});

test('a session that a failed sign-in leaves behind goes on as at a start', async ({
  page,
  school,
}) => {
  school.school.settings.show_register = true;
  await openApp(page);
  await page.getByRole('button', { name: 'INGRESA O REGÍSTRATE' }).click();
  // The name and password are accepted here and the settings fail afterwards, which leaves a
  // session behind while the form is still on screen.
  school.answerNext('GET', /\/schools\//, { status: 503, body: {} });
  await enter(page);
  await closeAlert(page, 'No se ha podido cargar la configuración');
  await page.getByRole('button', { name: 'VOLVER' }).click();
  await expect(page.getByRole('tab', { name: 'Inicio' })).toBeVisible();
});

test('a refused sign-in keeps what was typed', async ({ page, school }) => {
  await openApp(page);
  await enter(page, 'retirado');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Usuario y/o contraseña incorrectos.');
  // The click that follows finds its button only if Escape has left the alert open.
  await page.keyboard.press('Escape');
  await alert.getByRole('button', { name: 'Cerrar' }).click();
  await expect(page.getByPlaceholder('Usuario, Identificación o Email')).toHaveValue('retirado');

  // Only the school can say that a password is wrong.
  school.answerNext('POST', /api-token-auth/, { status: 502, body: {} });
  await page.getByRole('button', { name: 'CONECTA' }).click();
  await closeAlert(page, 'Ha ocurrido un error');

  // The password is right this time and the menu is what fails, so the message has to speak of the
  // menu and not of wrong credentials.
  school.answerNext('GET', '/es/api/v1/structure/menus/', { status: 500, body: {} });
  await page.getByPlaceholder('Usuario, Identificación o Email').fill('mama');
  await signInForm(page).fill('mama123');
  await page.getByRole('button', { name: 'CONECTA' }).click();
  await expect(alert).toContainText('No se ha podido cargar el menú');
});

test('a privacy policy that did not load at first is asked for again', async ({ page, school }) => {
  school.answerNext('GET', POLICY, { status: 503, body: {} });
  await openApp(page);
  // Waits until the start has used up the failure, so that the press of CONECTA meets a normal
  // answer.
  await expect.poll(() => school.requests.some(({ path }) => POLICY.test(path))).toBe(true);
  await page.getByPlaceholder('Usuario, Identificación o Email').fill('mama');
  await signInForm(page).fill('mama123');
  // As long as the policy is missing there is one box, for the terms. With two boxes this click
  // would fail, since Playwright acts on a locator only if it matches a single element.
  await page.getByRole('checkbox').click();

  const connect = page.getByRole('button', { name: 'CONECTA' });
  // This press asks for the policy again and gets it. Its box appears unticked, so the sign-in
  // stops before the password is sent, as the empty list of token requests shows.
  await connect.click();
  await closeAlert(page, 'Debes aceptar las políticas de privacidad');
  expect(school.requests.filter(asked('/api-token-auth/'))).toEqual([]);
  // Now there are two boxes, and the last one is that of the policy.
  await page.getByRole('checkbox').last().click();
  await connect.click();
  await expect(page.getByRole('button', { name: 'Abrir menú' })).toBeVisible();
  expect(school.requests.filter(asked('/accept_policy_accept/'))).toHaveLength(1);
});

test('a school that has only errors for its privacy policy lets its users in', async ({
  page,
  school,
}) => {
  // Two failures, one for the start and one for the press of CONECTA. The count of 2 below also
  // shows that no third request is made before the user is let in.
  school.answerNext('GET', POLICY, { status: 500, body: {}, times: 2 });
  await openApp(page);
  await page.getByPlaceholder('Usuario, Identificación o Email').fill('mama');
  await signInForm(page).fill('mama123');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'CONECTA' }).click();
  await expect(page.getByRole('button', { name: 'Abrir menú' })).toBeVisible();
  expect(school.requests.filter(({ path }) => POLICY.test(path))).toHaveLength(2);
  // Nobody has accepted what was not shown, so that the home can still ask.
  expect(school.requests.filter(asked('/accept_terms_and_conditions/'))).toHaveLength(1);
  expect(school.requests.filter(asked('/accept_policy_accept/'))).toEqual([]);
});

test('the keyboard alone is enough to sign in', async ({ page }) => {
  await openApp(page);
  const boxes = page.getByRole('checkbox');
  // Waits for both boxes, because `all()` further down takes the elements that are there at that
  // moment and does not wait for more.
  await expect(boxes).toHaveCount(2);
  await page.keyboard.press('Tab');
  await page.keyboard.type('mama');
  // Enter in the first field has to move the focus on to the password, as the next text is typed
  // without choosing a field.
  await page.keyboard.press('Enter');
  await page.keyboard.type('mama123');
  await page.keyboard.press('Enter');

  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Debes aceptar los términos y condiciones');
  // Pressed without a target, so the alert must have taken the focus for Enter to close it.
  await page.keyboard.press('Enter');
  await expect(alert).toBeHidden();
  for (const box of await boxes.all()) await box.press('Space');
  await signInForm(page).press('Enter');
  await expect(page.getByRole('button', { name: 'Abrir menú' })).toBeVisible();
});

test('without a connection the start can be tried again', async ({ page, school }) => {
  // Meets the first load alone, so Reconectar gets a normal answer.
  school.answerNext('GET', /\/schools\//, { status: 503, body: {} });
  await page.goto('/');
  await expect(page.getByText('Parece que no estás conectado')).toBeVisible();
  await page.getByRole('button', { name: 'Reconectar' }).click();
  await expect(page.getByText('Parece que no estás conectado')).toBeHidden();
});

test('a session that ended elsewhere is closed when the app comes back', async ({
  page,
  school,
}) => {
  await signIn(page);
  await expect(page.getByRole('button', { name: 'Abrir menú' })).toBeVisible();
  // The sign-in asks for the profile once, the home for it and for the session.
  await expect.poll(() => school.requests.filter(asked('/accounts/profile/')).length).toBe(3);
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await page.getByRole('button', { name: 'Cambiar Campus' }).click();
  // Leaves an alert open on top of the list of headquarters, so that the end of the session has
  // layers to clear away.
  school.answerNext('GET', /\/schools\//, { status: 503, body: {} });
  await page.getByRole('button', { name: 'Sede Sur' }).click();
  await expect(page.getByRole('alertdialog')).toBeVisible();

  // The `$` keeps longer paths below the profile from taking this answer. The status is 200, so
  // the app has to find the end of the session in the body. The three profile requests above had
  // to be through first.
  school.answerNext('GET', /accounts\/profile\/$/, { status: 200, body: { message: 'logout' } });
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(signInForm(page)).toBeVisible();
  await expect(page.getByRole('dialog').or(page.getByRole('alertdialog'))).toHaveCount(0);
});

test('a server under maintenance, which answers with a web page, costs nobody the session', async ({
  page,
}) => {
  await signIn(page);
  await expect(page.getByRole('button', { name: 'Abrir menú' })).toBeVisible();
  await expect.poll(async () => (await keptStore(page)).menu_availables?.length).toBeTruthy();
  // `fulfill` without a status answers 200, so the content alone tells these pages from real
  // answers. Routes on the page apply in the browser, before `school` could answer.
  await page.route(/\/(profile|menus|recents|news|count)\//, (request) =>
    request.fulfill({ contentType: 'text/html', body: '<!doctype html><p>En mantenimiento</p>' }),
  );

  const comesBack = async () => {
    // The device's copy of the session follows a moment later, and nothing shows when.
    await page.waitForTimeout(500);
    await expect.poll(async () => (await keptStore(page)).menu_availables?.length).toBeTruthy();
    await page.reload();
    await page.getByRole('button', { name: 'Abrir menú' }).click();
    await expect(page.getByText('Campus: Sede Norte')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Noticias' }).first()).toBeVisible();
  };
  // The first return uses the copy made before the maintenance. The second shows that a start
  // during the maintenance has not overwritten it with nothing, and the third that the session
  // goes on once real answers come again.
  await comesBack();
  await comesBack();
  await page.unrouteAll();
  await comesBack();
});
