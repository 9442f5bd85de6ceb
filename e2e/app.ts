import path from 'node:path';

import { test as base, expect, type Locator, type Page } from '@playwright/test';

import type { SchoolServer } from '../school-server/records.ts';
import { startSchoolServer } from '../school-server/server.ts';
import { serve } from '../scripts/serve.mjs';

import { keepSession } from './device.ts';

interface Shared {
  /** The school's server, with the address of the web build. */
  places: { school: SchoolServer; app: string };
}

interface Journey {
  /** A freshly seeded school. A request that it refuses fails the journey. */
  school: SchoolServer;
}

/** In a browser's name, it stands before the journey that the browser belongs to. */
const MARK = 'Journey/';

export const test = base.extend<Journey, Shared>({
  places: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const school = await startSchoolServer();
      const app = await serve(path.resolve(process.env.WEB_BUILD ?? 'build/app'));
      await use({ school, app: app.url });
      app.close();
      await school.close();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ places, launchOptions }, use) =>
      use({
        ...launchOptions,
        args: [
          `--host-resolver-rules=MAP escuela.test 127.0.0.1:${places.school.port}`,
          // Those who allow the microphone hear a beep.
          '--use-fake-device-for-media-stream',
        ],
      }),
    { scope: 'worker' },
  ],
  baseURL: async ({ places }, provide) => provide(places.app),
  userAgent: async ({ userAgent }, provide, { testId }) => provide(`${userAgent} ${MARK}${testId}`),
  school: [
    async ({ places: { school }, browser }, use, { testId }) => {
      // On a busy machine a page's last request arrives after the page was closed.
      school.reset(({ headers }) => {
        const [, journey = testId] = headers['user-agent']?.split(MARK) ?? [];
        return journey !== testId;
      });
      await use(school);
      // Further users' pages would go on asking the school of the next journey.
      for (const context of browser.contexts()) await context.close();
      const refused = school.requests.filter(({ refusal }) => refusal);
      expect(refused.map(({ method, path, refusal }) => `${method} ${path}: ${refusal}`)).toEqual(
        [],
      );
    },
    { auto: true },
  ],
  // Other people's browsers that a journey opened must not go on asking during the next one.
  context: async ({ browser, context }, provide) => {
    await provide(context);
    const others = browser.contexts().filter((one) => one !== context);
    await Promise.all(others.map((one) => one.close()));
  },
});

export { expect };

/** Opens the app as on a device that has shown the intro slides before. */
export async function openApp(page: Page) {
  await page.addInitScript(() => localStorage.setItem('@lumbrelStrg:intro_slider', '"true"'));
  await page.goto('/');
}

export const signInForm = (page: Page) => page.getByPlaceholder('Contraseña');

/** Ticks what the user has to agree to, once the screen knows all of it. */
export async function agree(page: Page) {
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  for (const box of await page.getByRole('checkbox').all()) await box.click();
}

/** Signs a sample user in at the sign-in screen. */
export async function enter(page: Page, username = 'mama') {
  await page.getByPlaceholder('Usuario, Identificación o Email').fill(username);
  await signInForm(page).fill(`${username}123`);
  await agree(page);
  await page.getByRole('button', { name: 'CONECTA' }).click();
}

/** Opens the app on the device of a sample user who has signed in before. */
export async function signIn(page: Page, username = 'mama') {
  // Any page of the app's address can write what the app keeps.
  await page.goto('/metadata.json');
  await keepSession(page, username);
  // The home asks who the user is when it opens.
  await Promise.all([page.waitForRequest(/\/accounts\/profile\/$/), openApp(page)]);
}

/** Reads an alert and closes it with its only button. */
export async function closeAlert(page: Page, text: string) {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: 'Cerrar' }).click();
}

/** Reads a question and answers it. */
export async function answer(page: Page, question: string, name: 'OK' | 'Cancel') {
  const dialog = page.getByRole('alertdialog');
  await expect(dialog).toContainText(question);
  await dialog.getByRole('button', { name }).click();
}

/** Answers whether to send what the school seems to have since an answer was lost. */
export const sendAnyway = (page: Page, name: 'OK' | 'Cancel') =>
  answer(page, 'Parece que el colegio ya lo tiene. ¿Quieres enviarlo de todas formas?', name);

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Chooses an entry of a menu: that of the page, or the one that `opener` opens. */
export async function chooseOption(
  page: Page,
  entry: string,
  opener: Locator = button(page, 'Más opciones').last(),
) {
  await opener.click();
  await page.getByRole('menuitem', { name: entry }).click();
}

/** Holds a code before the camera. */
export async function showCode(page: Page, code: string) {
  await expect(page.locator('video')).toBeVisible();
  await expect(page.getByText('Analizando QR')).toBeHidden();
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('qr-read', { detail })), code);
}

/** Opens one of the home's last modules, whose tiles are drawn only when they come near. */
export async function openLastModule(page: Page, name: RegExp) {
  await page.getByText('Sede: Sede Norte').hover();
  await page.mouse.wheel(0, 2000);
  await button(page, name).click();
}

/** Waits for the text of the sample poll, which moves the answers below it when it comes. */
export const pollIsShown = (page: Page) =>
  expect(page.frameLocator('iframe').getByText('Queremos elegir')).toBeVisible();

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** Presses what opens the device's gallery, and picks pictures with these names there. */
export async function pickPictures(page: Page, opener: string, ...names: string[]) {
  const [gallery] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, opener)
      .or(page.getByRole('menuitem', { name: opener }))
      .click(),
  ]);
  const buffer = Buffer.from(PIXEL, 'base64');
  await gallery.setFiles(names.map((name) => ({ name, mimeType: 'image/png', buffer })));
}

/** Chooses the picture of a form's field. */
export async function pickPicture(page: Page, field: string) {
  await pickPictures(page, field, 'foto.png');
  await expect(button(page, `${field}: cambiar Imagen`)).toBeVisible();
}

/** Presses the hardware back button; true when that closes the app. */
export const hardwareBack = (page: Page) =>
  page.evaluate(() => {
    let exited = false;
    addEventListener('app-exited', () => (exited = true), { once: true });
    dispatchEvent(new Event('hardware-back'));
    return exited;
  });

/** Opens a push notification from outside the app. */
export const openPush = (page: Page, payload: object) =>
  page.evaluate(
    (detail) => void dispatchEvent(new CustomEvent('push-opened', { detail })),
    payload,
  );

/** Finds the requests to an address by its end. */
export const asked = (path: string) => (request: { path: string }) => request.path.endsWith(path);
