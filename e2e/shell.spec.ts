/*
 * Checks the frame around the modules: opened notifications, the hardware back button, the list
 * menu, and what happens when the code of a screen can no longer be fetched. For the last of these
 * the tests do not touch `school` but intercept the page's own files. `loseFiles` answers for the
 * scripts that load later, `publish` adds a start page that names a new main script, and
 * `countStarts` then shows whether the app has reloaded. They are called once the page is up,
 * because the first load needs the real files.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  enter,
  expect,
  hardwareBack,
  openApp,
  openLastModule,
  openPush,
  pollIsShown,
  signIn,
  signInForm,
  test,
} from './app.ts';

test('a notification opened before the sign-in leads on afterwards', async ({ page, school }) => {
  await openApp(page);
  await expect(signInForm(page)).toBeVisible();
  // Nobody is signed in yet, so the app has to keep the target until `enter` is through.
  await openPush(page, { route: 'news.detail', notification_id: 3 });
  await enter(page);

  await closeAlert(page, 'Esta noticia ya no se encuentra disponible');
  // The outer array has one entry, so the view must be reported exactly once, while
  // `arrayContaining` lets the report have further fields. The numeric id 3 goes out as text.
  await expect
    .poll(() => school.requests.filter(asked('/social/')).map(({ body }) => body))
    .toEqual([
      expect.arrayContaining([
        { name: 'interaction', value: 'VIEWED' },
        { name: 'receiver', value: 'notification' },
        { name: 'receiver_id', value: '3' },
      ]),
    ]);
});

test('the hardware back button closes what is on top, and the app at its end', async ({ page }) => {
  await openApp(page);
  await page.getByRole('link', { name: '¿Has olvidado tu contraseña?' }).click();
  await expect(signInForm(page)).toBeHidden();
  // False means that the app has used the press itself; true, as below, that nothing was left to
  // close and the app may end.
  expect(await hardwareBack(page)).toBe(false);
  await expect(signInForm(page)).toBeVisible();
  expect(await hardwareBack(page)).toBe(true);
});

test('a school with the list menu shows what is new in each module', async ({ page, school }) => {
  Object.assign(school.school.settings, { menu_app: '1', home_template: '2' });
  await signIn(page);
  // Without `exact` a name also matches as part of a longer one and regardless of case.
  const menu = page.getByRole('button', { name: 'Menú', exact: true });
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  await menu.click();
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  await expect(row('Noticias 3 sin ver')).toBeVisible();
  await expect(row('Perfil')).toBeVisible();
  // The title begins with the number of unseen items in brackets, such as "(3) ".
  await expect(page).toHaveTitle(/^\(\d+\) /);

  expect(await hardwareBack(page)).toBe(false);
  await expect(row('Perfil')).toBeHidden();

  await menu.click();
  await row('Vida escolar').click();
  await expect(page.getByRole('heading', { name: 'Vida escolar' })).toBeVisible();
  await expect(row('Horario')).toBeVisible();
  await expect(row('Perfil')).toBeHidden();
});

/** All that a page fetches later on. */
const FILES = /\/_expo\/static\/js\/web\/(?!index|__expo)/;

/** Many sites answer with their first page in place of a file that they do not have. */
const loseFiles = (page: Page) =>
  page.route(FILES, (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype>' }));

/** Tells the open page of a new release; `holds` says whether the browser brings the old page again. */
async function publish(page: Page, holds = () => false) {
  // Files whose names begin with `index` or `__expo` are spared by `FILES`, so a reloaded page can
  // still start.
  await loseFiles(page);
  // Covers the address of the start page, which the browser requests when it navigates and the app
  // when it looks for a new release. The two need different answers.
  await page.route(new URL('/', page.url()).href, async (route) => {
    if (route.request().isNavigationRequest()) {
      // A browser that loads the new page also finds the files that belong to it. If it holds on
      // to the old page, they stay lost. `holds` is called at each navigation, so a test can
      // change its mind in between.
      if (!holds()) await page.unroute(FILES);
      return route.continue();
    }
    const response = await route.fetch();
    // The app's own request gets the real page with another main script: `index-4f2a.js` would
    // become `index-new.js`. That difference is the sign of a new release.
    const body = (await response.text()).replace(/index-\w+\.js/, 'index-new.js');
    await route.fulfill({ response, body });
  });
}

/** How often the page has loaded from now on. */
function countStarts(page: Page) {
  let starts = 0;
  page.on('load', () => (starts += 1));
  return () => starts;
}

const OUTDATED = 'Hay una versión nueva de la app.';
const home = (page: Page) => page.getByText('Sede: Sede Norte');

test('a tab that is open when a new release comes goes on with that one', async ({ page }) => {
  await openApp(page);
  await expect(signInForm(page)).toBeVisible();
  await publish(page);
  const starts = countStarts(page);

  // What was typed is not lost unasked.
  await signInForm(page).fill('mama123');
  // The code of this screen is among the lost files, so opening it reveals the release. As a
  // password has been typed, the app shows a message and does not reload.
  await page.getByRole('link', { name: '¿Has olvidado tu contraseña?' }).click();
  await expect(page.getByText(OUTDATED)).toBeVisible();
  await hardwareBack(page);
  await expect(signInForm(page)).toHaveValue('mama123');
  expect(starts()).toBe(0);

  // After the sign-in no typed text is left to lose. The app may now reload by itself, once, and
  // has to go on with the session.
  await enter(page);
  await expect(home(page)).toBeVisible();
  expect(starts()).toBe(1);
});

test('a new release costs nobody the answers that are ticked in a form', async ({ page }) => {
  await signIn(page);
  await openLastModule(page, /^Encuestas/);
  await button(page, /^Salida pedagógica/).click();
  await pollIsShown(page);
  const farm = page.getByRole('radio', { name: 'Granja escolar' });
  await farm.click();
  // Published after the poll is open, since its own code has to load first.
  await publish(page);
  await button(page, 'Ver solo el texto').click();
  await expect(page.getByText(OUTDATED)).toBeVisible();
  await hardwareBack(page);
  await expect(farm).toBeChecked();
});

test('a browser that holds on to the old release is not asked in a circle', async ({ page }) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();
  let isHeld = true;
  // A function and not the value, so that setting `isHeld` to false later reaches the route that
  // is already in place.
  await publish(page, () => isHeld);
  const starts = countStarts(page);
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await expect(page.getByText(OUTDATED)).toBeVisible();
  // One reload was tried and brought the old page again; after that the app must ask the user.
  expect(starts()).toBe(1);

  isHeld = false;
  await button(page, 'Reintentar').click();
  await expect(home(page)).toBeVisible();
});

test('a site that names its scripts anew each time is not asked in a circle', async ({ page }) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();
  await publish(page, () => true);
  // Gives the scripts a new address at each load, so remembering which names were already tried
  // would not stop the reloads. The count of 1 shows that something else does.
  await page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () => {
      for (const script of Array.from(document.scripts)) script.src += `?${Date.now()}`;
    }),
  );
  const starts = countStarts(page);
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await expect(page.getByText(OUTDATED)).toBeVisible();
  expect(starts()).toBe(1);
});

test('a page whose code does not come for a while can be tried again', async ({ page }) => {
  await signIn(page);
  await expect(home(page)).toBeVisible();
  // Here the start page still names the same main script, so the lost files have to be read as a
  // bad connection and not as a new release.
  await loseFiles(page);
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await expect(page.getByText('No estas conectado')).toBeVisible();
  await page.unroute(FILES);
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Manual de convivencia actualizado')).toBeVisible();
});
