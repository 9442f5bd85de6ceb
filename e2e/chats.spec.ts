/*
 * Plays conversations between a parent and a teacher or a group through the app's screens and
 * checks what the sides see and, at times, what the school holds. Two people sit in separate
 * browser contexts, so what one page shows of the other's doings has come through the school
 * server they share. Refusals and delays are arranged on that server before the tap that sends the
 * request. Delivery is read from the marks beside the messages, and order from their texts, which
 * the page holds newest first.
 */
import type { Browser, BrowserContext, Page } from '@playwright/test';

import { button, closeAlert, expect, openLastModule, openPush, pickPictures, test } from './app.ts';
import { field, mark, MESSAGES, openChat, words, write } from './conversation.ts';
import { keptStore, longPress } from './device.ts';

test.use({ permissions: ['microphone'] });

/** What is said in the open conversation, the oldest first; `about` finds it. */
const said = async (page: Page, about: RegExp) =>
  (await words(page, about).allTextContents()).reverse();

/**
 * The wait for the chooser starts together with the click, because an event that fires before
 * anyone waits for it is lost. The content is declared a PDF whatever the name says.
 */
async function attachFile(page: Page, name: string, content: Buffer) {
  await button(page, 'Adjuntar').click();
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('menuitem', { name: 'Archivos' }).click(),
  ]);
  await chooser.setFiles([{ name, mimeType: 'application/pdf', buffer: content }]);
}

/** Two people who look at their conversation. */
async function talkOf(mother: Page, browser: Browser) {
  const teacher = await (await browser.newContext()).newPage();
  await openChat(teacher, 'profesor', 'Laura Gómez');
  await openChat(mother, 'mama', 'Andrés Cárdenas');
  // A message loses this mark once its receiver has the conversation open. Waiting for that here
  // means that a later Recibido belongs to a message the test itself wrote.
  await expect(mark(teacher, 'Recibido')).toBeHidden();
  return teacher;
}

test('a mother and a teacher talk, with pictures', async ({ page: mother, browser }) => {
  const teacher = await (await browser.newContext()).newPage();
  // He first opens another chat, so the mother's message stays at Recibido until he goes back and
  // picks hers.
  await openChat(teacher, 'profesor', 'Sofía');
  await openChat(mother, 'mama', 'Andrés Cárdenas');

  await write(mother, 'Uno: buenas tardes.');
  await expect(mark(mother, 'Recibido')).toBeVisible();
  await button(teacher, 'Volver').click();
  await teacher.getByRole('button', { name: 'Laura Gómez' }).click();
  await expect(words(teacher, 'Uno: buenas tardes.')).toBeVisible();
  await expect(mark(mother, 'Recibido')).toBeHidden();

  await write(teacher, 'Dos: ¿tiene las fotos de la feria?');
  await write(teacher, 'Tres: son para el boletín.');
  await expect(words(mother, 'Tres: son para el boletín.')).toBeVisible();

  await button(mother, 'Cámara').click();
  await pickPictures(mother, 'GALERIA', 'a.png', 'b.png', 'c.png');
  await expect(words(mother, '3 archivos')).toBeVisible();
  await field(mother).fill('Cuatro: aquí están.');
  await button(mother, 'Enviar').click();
  await expect(button(teacher, 'Ver imagen')).toHaveCount(3);

  // One text sent with three pictures arrives as three messages that each carry it, hence Cuatro
  // three times. Just the part before the colon is compared: 'Dos: ¿tiene las fotos de la feria?'
  // counts as Dos.
  const order = ['Uno', 'Dos', 'Tres', 'Cuatro', 'Cuatro', 'Cuatro'];
  for (const page of [mother, teacher])
    await expect
      .poll(async () =>
        (await said(page, /^(Uno|Dos|Tres|Cuatro):/)).map((text) => text.split(':')[0]),
      )
      .toEqual(order);
  await expect(mark(mother, 'Enviado')).toHaveCount(0);
});

test('a document answers a message, and a voice note follows @whole-browser', async ({
  page: mother,
  browser,
  school,
}) => {
  const teacher = await talkOf(mother, browser);
  // 10 × 1024 × 1024 is 10,485,760, so this file is one byte over 10 MiB and meets an alert. The
  // list of names at the end shows that it was not posted.
  await attachFile(mother, 'enorme.pdf', Buffer.alloc(10_485_761));
  await mother.getByRole('alertdialog').getByRole('button', { name: 'Cerrar' }).click();
  await attachFile(mother, 'permiso.pdf', Buffer.from('%PDF-1.4'));
  const question = 'A las 2:00 p. m., en el coliseo.';
  const reply = mother.getByRole('menuitem', { name: 'Responder' });
  await longPress(words(mother, question), reply);
  await reply.click();
  await button(mother, 'Enviar').click();
  await expect(button(teacher, 'Abrir PDF')).toBeVisible();
  await expect(words(teacher, question)).toHaveCount(2);

  await button(mother, 'Grabar nota de voz').click();
  // While recording, the field shows the running time. Two seconds must have passed before the
  // note is finished, so that it has a length to play.
  await expect(field(mother)).toHaveValue(/^00:0[2-9]$/);
  await button(mother, 'Finalizar y enviar grabación').click();
  await teacher.getByRole('button', { name: /^Escuchar nota de voz 00:0/ }).click();
  await expect(teacher.getByRole('button', { name: /^Pausar/ })).toBeVisible();
  // A request body is an array of messages. One without a filename turns into an empty array,
  // which flatMap drops, so [{ filename: 'permiso.pdf' }, {}] leaves just 'permiso.pdf'.
  const names = school.requests
    .filter(({ method, path }) => method === 'POST' && path === MESSAGES)
    .flatMap(({ body }) => body as { filename?: string }[])
    .flatMap(({ filename = '' }) => filename || []);
  expect(names).toEqual(['permiso.pdf', expect.stringMatching(/^00:0\d\.aac$/)]);
});

test('nothing is lost or doubled when the connection is', async ({
  page: mother,
  context,
  browser,
  school,
}) => {
  // Being offline blocks new requests, but a socket that is already open may live on, so the
  // school ends its sockets too.
  const cut = async (network: BrowserContext) => {
    await network.setOffline(true);
    school.cutSockets();
  };
  const teacher = await talkOf(mother, browser);

  await cut(context);
  await write(mother, 'A: sin señal.');
  await write(mother, 'B: tampoco.');
  await expect(button(mother, 'Reenviar mensaje')).toHaveCount(2);
  await write(teacher, 'C: ¿sigue ahí?');
  await expect(words(teacher, 'C: ¿sigue ahí?')).toBeVisible();

  await context.setOffline(false);
  await expect(words(mother, 'C: ¿sigue ahí?')).toBeVisible();
  // The newest message stands first in the page, so the last button is that of A. Sending A again
  // takes its button away, and the next line, which needs a single match, hits B.
  await button(mother, 'Reenviar mensaje').last().click();
  await button(mother, 'Reenviar mensaje').click();
  await expect(words(teacher, 'B: tampoco.')).toBeVisible();

  const talk = /^[ABC]:/;
  // A and B were written before C but reached the school after it, and both sides must show them
  // in the order of arrival.
  for (const page of [mother, teacher])
    await expect
      .poll(() => said(page, talk))
      .toEqual(['C: ¿sigue ahí?', 'A: sin señal.', 'B: tampoco.']);
  await expect(button(mother, 'Reenviar mensaje')).toBeHidden();
});

test('a message counts as read only once its receiver has the conversation before the eyes', async ({
  page: mother,
  browser,
}) => {
  const teacher = await talkOf(mother, browser);
  // Tells the mother's page that the app went to the background or came back. The tab itself stays
  // as it is, so the page has to learn this from the event.
  const appState = (detail: string) =>
    mother.evaluate(
      (state) => dispatchEvent(new CustomEvent('app-state', { detail: state })),
      detail,
    );
  await openPush(mother, { route: 'news', notification_id: 1, instance: 1 });
  await expect(mother.getByRole('heading', { name: 'Noticias' })).toBeVisible();
  await write(teacher, 'Sofía olvidó su carpeta.');
  await expect(mark(teacher, 'Recibido')).toBeVisible();
  await mother.getByRole('tab', { name: 'Inicio' }).click();
  await openLastModule(mother, /^Chats/);
  await expect(words(mother, 'Sofía olvidó su carpeta.')).toBeVisible();
  await expect(mark(teacher, 'Recibido')).toBeHidden();

  await appState('background');
  await write(teacher, 'Se la guardo.');
  await expect(mark(teacher, 'Recibido')).toBeVisible();
  await appState('active');
  await expect(mark(teacher, 'Recibido')).toBeHidden();
});

test('an unsent message outlives the next start and what is sent in other chats', async ({
  page,
  school,
}) => {
  await openChat(page, 'mama', 'Andrés Cárdenas');
  school.answerNext('POST', MESSAGES, { status: 500, body: {} });
  await button(page, 'Cámara').click();
  await pickPictures(page, 'GALERIA', 'lista.png');
  await expect(button(page, 'Quitar archivo')).toBeVisible();
  await write(page, 'No lo olvides.');
  await expect(button(page, 'Reenviar mensaje')).toBeVisible();
  await button(page, 'Volver').click();
  await page.getByRole('button', { name: 'séptimo A' }).click();
  await write(page, 'Hola a todos.');
  await expect(mark(page, 'Enviando')).toBeHidden();
  // The screen can be ahead of the store on the device. A reload before the store has the second
  // message would start from an older state.
  const kept = async () => (await keptStore(page)).chats?.data_messages ?? [];
  await expect
    .poll(async () => (await kept()).some(({ body }) => body === 'Hola a todos.'))
    .toBe(true);

  await page.reload();
  await openLastModule(page, /^Chats/);
  await page.getByRole('button', { name: 'Andrés Cárdenas' }).click();
  // The device finds its picture again.
  const picture = button(page, 'Ver imagen').locator('img');
  // An image that is missing or broken has a natural width of 0, so a visible element alone would
  // prove nothing.
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
  await button(page, 'Reenviar mensaje').click();
  await expect(button(page, 'Reenviar mensaje')).toBeHidden();
  await expect(words(page, 'No lo olvides.')).toHaveCount(1);
  await expect
    .poll(() => school.school.chatMessages.slice(-2))
    .toMatchObject([
      { body: 'Hola a todos.' },
      { body: 'No lo olvides.', document: expect.stringMatching(/png$/) },
    ]);
});

test('a notification of another chat opens that one', async ({ page, school }) => {
  await openChat(page, 'mama', 'Andrés Cárdenas');
  // The refusal is held back until refuse() is called, by which time another chat is open.
  const refuse = school.holdNext('POST', MESSAGES, { status: 500, body: {} });
  await write(page, 'Profesor, ya vamos.');
  await field(page).fill('Solo para el profesor');
  const [, group] = school.school.chats;
  await openPush(page, { route: 'chats.detail', group_id: group!.id });
  await expect(page.getByRole('heading', { name: group!.name })).toBeVisible();
  await expect(field(page)).toHaveValue('');
  // Here nothing else would tell of it.
  refuse();
  await closeAlert(page, 'No se ha podido enviar tu mensaje');
  await write(page, 'Hola, grupo.');
  await expect.poll(() => school.school.chatMessages.at(-1)).toMatchObject({ chat: group!.id });

  // One that comes while a group is made leads back to the form.
  await button(page, 'Volver').click();
  await button(page, 'Crear chat').click();
  await button(page, 'Crear Chat Grupal').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cerrar' }).click();
  await page.getByLabel('Título').fill('Paseo');
  await openPush(page, { route: 'chats.detail', group_id: group!.id });
  await expect(words(page, 'Hola, grupo.')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(page.getByLabel('Título')).toHaveValue('Paseo');
});

test('yesterday is no longer called today', async ({ page }) => {
  await openChat(page, 'mama', 'Andrés Cárdenas');
  await write(page, 'Hasta mañana.');
  await expect(page.getByText('HOY')).toBeVisible();
  // 86,400,000 ms is one day. The event that follows tells the page that it is in front again, the
  // moment at which it has to notice the new date.
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(page.getByText('HOY')).toBeHidden();
});
