/*
 * Tests the list "Mis Chats" and what opens from it: conversations, the search, the unread
 * messages, the picture and video viewer and the chatbot. `openChats` signs in and waits for the
 * list, and `rows` recognizes a chat by the age in its button's name. The page is checked together
 * with `school.requests`, since several rules concern what the app asks for or reports and not
 * just what it shows. Counts of requests are taken before an action and polled after it, because
 * requests go out on their own time.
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
  signIn,
  test,
} from './app.ts';
import { longPress } from './device.ts';

/**
 * Returns once the heading is there, so callers can look for chats right away. Without a username
 * `signIn` falls back on its own default.
 */
async function openChats(page: Page, username?: string) {
  await signIn(page, username);
  await openLastModule(page, /^Chats/);
  await expect(page.getByRole('heading', { name: 'Mis Chats' })).toBeVisible();
}

/** The chats of the list, from the top. */
const rows = (page: Page) => page.getByRole('button', { name: /(minutos?|segundos|horas?|días)/ });

/**
 * Playwright matches a part of the placeholder, so the dots that follow it in the app need not be
 * written.
 */
const field = (page: Page) => page.getByPlaceholder('Escribe un mensaje');

test('a chat comes up with what is new in it, and has nothing new once it was read', async ({
  page,
  browser,
  school,
}) => {
  await openChats(page);
  await expect(rows(page).first()).toContainText('Andrés Cárdenas');

  // A context of its own has separate cookies and storage, so the rector can be signed in while
  // the parent's page stays open.
  const rector = await (await browser.newContext()).newPage();
  await openChats(rector, 'rectora');
  await rector.getByText('Laura Gómez').click();
  for (const text of ['Hola, Laura.', 'Ya abrió la secretaría.']) {
    await field(rector).fill(text);
    await button(rector, 'Enviar').click();
  }
  await expect(rows(page).first()).toContainText('Ya abrió la secretaría.');
  // Two messages were sent and the parent has opened neither, hence the 2.
  await expect(rows(page).first().getByLabel('2 sin ver')).toBeVisible();

  // Only what has arrived can be deleted.
  await expect(rector.getByLabel('Enviando', { exact: true })).toHaveCount(0);
  const mistake = rector.getByText('Ya abrió la secretaría.').filter({ visible: true });
  const removal = rector.getByRole('menuitem', { name: 'Eliminar' });
  await longPress(mistake, removal);
  await removal.click();
  // With the last message deleted, the row has to fall back to the one before it.
  await expect(rows(page).first()).toContainText('Hola, Laura.');
  // Closed before the counting below, since `school.requests` can also contain what the rector's
  // browser sends.
  await rector.context().close();

  // A request may have no body. `JSON.stringify(undefined)` gives undefined, on which `includes`
  // would throw, so an empty text takes its place.
  const viewed = () =>
    school.requests.filter(({ body }) => JSON.stringify(body ?? '').includes('"VIEWED"')).length;
  // Compared as a difference, because earlier steps may have reported something as viewed already.
  const before = viewed();
  await rows(page).first().click();
  await expect(field(page)).toBeVisible();
  // Waits until the reading has been reported; going back sooner could show the list before the
  // school knows of it.
  await expect.poll(viewed).toBeGreaterThan(before);
  await hardwareBack(page);
  await expect(rows(page).first()).toContainText('Hola, Laura.');
  await expect(
    rows(page)
      .first()
      .getByLabel(/sin ver/),
  ).toBeHidden();
});

test('a message is found, and so are the chats with something to read', async ({
  page,
  school,
}) => {
  await openChats(page);
  await button(page, 'Buscar').click();
  const search = page.getByRole('dialog', { name: 'Seleccionar usuarios' });
  await search.getByLabel('Buscar chats y mensajes').fill('certificados');
  // Two parts of the search come out empty while the message is still found, so an empty part must
  // not hide the others.
  await expect(search.getByText('No hay destinatarios disponibles')).toHaveCount(2);
  await search.getByText('¿Ya están listos los certificados').click();
  await expect(search).toBeHidden();
  await expect(page.getByText('¿Ya están listos los certificados')).toBeVisible();
  const answer = page.getByText('Sí, los puede recoger').filter({ visible: true });
  // The conversation opens around the found message, without the later answer. This check tells
  // something because the line above has already waited for the messages to appear.
  await expect(answer).toBeHidden();
  // The push names the same chat, and has to bring it to its newest messages.
  await openPush(page, { route: 'chats.detail', group_id: school.school.chats[2]!.id });
  await expect(answer).toBeVisible();
  // The list loads anew when it is seen again.
  const lists = () => school.requests.filter(asked('/chats/groups/')).length;
  const before = lists();
  await hardwareBack(page);
  await expect.poll(lists).toBeGreaterThan(before);

  // Prepared just before the click, so that the failure falls on the unread chats and not on the
  // reload of the list above.
  school.answerNext('GET', '/es/api/v1/chats/groups/', { status: 500, body: {} });
  await button(page, 'Mensajes no leídos').click();
  const unread = page.getByRole('dialog', { name: 'Mensajes no leídos' });
  await button(page, 'Reintentar').click();
  await expect(unread.getByRole('button', { name: /Andrés/ })).toBeVisible();
  await unread.getByRole('button', { name: /séptimo A/ }).click();
  await expect(page.getByText('Bienvenidos al grupo')).toBeVisible();
});

test('a chat is silenced and deleted', async ({ page, school }) => {
  await openChats(page);
  const chat = rows(page).filter({ hasText: 'Julián Mora' });
  // The menu belongs to the row that is pressed, so the row is a parameter and the option is
  // looked for in the whole page.
  const choose = async (row: typeof chat, option: string) => {
    const entry = page.getByRole('menuitem', { name: option });
    await longPress(row, entry);
    await entry.click();
  };
  await choose(chat, 'Silenciar');
  await expect(chat.getByLabel('Silenciado')).toBeVisible();

  // A group the user still belongs to is refused with a hint to leave it first.
  await choose(rows(page).filter({ hasText: 'séptimo A' }), 'Eliminar');
  await closeAlert(page, 'recuerda primero abandonarlo');

  school.answerNext('POST', '/es/api/v1/chats/remove_group/', { status: 500, body: {} });
  // One failure is prepared, so the first round ends in an alert and the second goes through. The
  // row must survive the first round, or it could not be chosen again.
  for (const fails of [true, false]) {
    await choose(chat, 'Eliminar');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Si' }).click();
    if (fails) await closeAlert(page, 'Ha ocurrido un error');
  }
  await expect(chat).toBeHidden();

  const own = rows(page).filter({ hasText: 'Comité de padres' });
  await choose(own, 'Eliminar');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Si' }).click();
  await closeAlert(page, 'El grupo fue eliminado');
  await expect(own).toBeHidden();
  // A hidden row alone would not prove it: the user's own group has to disappear from the school
  // too.
  expect(school.school.chats.some(({ name }) => name === 'Comité de padres')).toBe(false);
});

test('the picture and the video of a message fill the screen', async ({ page, school }) => {
  // The stored messages get their files before the app loads them, so the conversation comes with
  // a picture and a video.
  const [picture, video] = school.school.chatMessages;
  Object.assign(picture!, { document: '/media/scenes/aula.png' });
  Object.assign(video!, { document: '/media/videos/patio.mp4' });
  await openChats(page);
  await rows(page).first().click();

  await button(page, 'Ver imagen').click();
  await button(page, 'Girar a la derecha').click();
  // The download is awaited together with the click, as it could otherwise begin unnoticed. Its
  // name is the last part of the path: `/media/scenes/aula.png` gives `aula.png`.
  const [file] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Guardar').click(),
  ]);
  expect(file.suggestedFilename()).toBe('aula.png');
  await closeAlert(page, 'Se descargo el archivo');
  const middle = { x: 200, y: 300 };
  // One click on the picture hides the buttons and a second brings them back, which "Volver" below
  // needs.
  await page.mouse.click(middle.x, middle.y);
  await expect(button(page, 'Guardar')).toBeHidden();
  await page.mouse.click(middle.x, middle.y);
  await button(page, 'Volver').click();

  await button(page, 'Ver video').click();
  // Reads the position from the video element itself, so the test sees real playback: above 0
  // while playing, and back at 0 after "Detener", which is thus more than a pause.
  const time = () => page.locator('video').evaluate((one: HTMLVideoElement) => one.currentTime);
  await button(page, 'Reproducir').click();
  await expect.poll(time).toBeGreaterThan(0);
  await button(page, 'Detener').click();
  await expect.poll(time).toBe(0);
  await hardwareBack(page);
  await expect(field(page)).toBeVisible();
});

test('the picture of a message thread leads back to the thread', async ({ page, school }) => {
  await signIn(page);
  await openLastModule(page, /^Mensajes/);
  await page.getByText('Ese es. ¿Nos confirmas').click();
  await button(page, 'Ver imagen').click();
  await expect(button(page, 'Guardar')).toBeVisible();
  await hardwareBack(page);
  await expect(field(page)).toBeVisible();
  // The viewer was opened from a thread, so neither opening nor closing it may load the list of
  // chats.
  expect(school.requests.filter(asked('/chats/groups/'))).toEqual([]);
});

test('the school with a chatbot leads to it from the chats', async ({ page, school }) => {
  // Set before `openChats` signs in, so the app has it from the start.
  school.school.settings.id = 175;
  await openChats(page);
  school.answerNext('GET', '/es/api/v1/news/render_news/', { status: 500, body: {} });
  await button(page, 'Chatbot Nilby').click();
  await button(page, 'Reintentar').click();
  await expect(page.frameLocator('iframe').getByText('Hola, soy Nilby.')).toBeVisible();
  // Skips the first request, which failed, and checks the repeated one: it must carry the same
  // type and a token after "JWT ".
  const [, request] = school.requests.filter(asked('/render_news/'));
  expect(request).toMatchObject({
    query: { type: 'bot' },
    headers: { authorization: expect.stringMatching(/^JWT ./) },
  });
  await button(page, 'Volver').click();
  await expect(button(page, 'Chatbot Nilby')).toBeVisible();
});
