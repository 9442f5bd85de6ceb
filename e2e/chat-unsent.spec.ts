/*
 * Tests what becomes of a message that is refused, left without an answer or interrupted: it must
 * be kept, be offered for sending again and arrive once. Tabs of one browser context share their
 * storage, so `otherTab` shows the same conversation as a second reader and writer of what is
 * kept. A message counts as settled when both the "Enviando" mark and the "Reenviar mensaje"
 * button are gone. Answers are queued or held before `write`, and the outcome is read from the
 * school's messages or requests.
 */
import type { BrowserContext, Page } from '@playwright/test';

import {
  button,
  closeAlert,
  enter,
  expect,
  openApp,
  openLastModule,
  openPush,
  pickPictures,
  signIn,
  test,
} from './app.ts';
import { enterChat, field, mark, MESSAGES, openChat, words, write } from './conversation.ts';
import { keptStore } from './device.ts';

const TEACHER = 'Andrés Cárdenas';
/**
 * Stands for each message that could not be sent, so its count is the number of unsent ones in the
 * page.
 */
const again = (page: Page) => button(page, 'Reenviar mensaje');

/**
 * A loaded or newly entered app does not start in the conversation, so the way there is walked
 * again.
 */
async function reopen(page: Page) {
  await openLastModule(page, /^Chats/);
  await enterChat(page, TEACHER);
}

/** The same conversation in another tab of the browser. */
async function otherTab(context: BrowserContext, prepare?: (tab: Page) => Promise<unknown>) {
  const tab = await context.newPage();
  // Runs before the app opens, because init scripts and socket routes take effect just for what is
  // loaded or connected afterwards.
  await prepare?.(tab);
  await openApp(tab);
  await reopen(tab);
  return tab;
}

async function sendPicture(page: Page, text: string) {
  await button(page, 'Cámara').click();
  await pickPictures(page, 'GALERIA', 'lista.png');
  // Waits until the picture is attached; otherwise the text could leave without it.
  await expect(button(page, 'Quitar archivo')).toBeVisible();
  await write(page, text);
}

test('an unsent message outlives what another tab writes', async ({ page, context, school }) => {
  await openChat(page, 'mama', TEACHER);
  const tab = await otherTab(context);
  await page.bringToFront();
  school.answerNext('POST', MESSAGES, { status: 500, body: {} });
  await write(page, 'No lo pierdas.');
  await expect(again(page)).toBeVisible();

  await tab.bringToFront();
  await write(tab, 'Esto sí llega.');
  // Reads the store through the second tab. Until the app has kept any chats there is no list, and
  // an empty one stands in.
  const kept = async () => (await keptStore(tab)).chats?.data_messages ?? [];
  await expect
    .poll(async () => (await kept()).some(({ body }) => /sí llega/.test(body)))
    .toBe(true);

  // Reloaded only after the other tab's message has been stored, as that write is what could have
  // wiped out the unsent one. The reload makes the page depend on the store and not on its memory.
  await page.reload();
  await reopen(page);
  await again(page).click();
  await expect(again(page)).toBeHidden();
  await expect
    .poll(() => school.school.chatMessages.at(-1))
    .toMatchObject({ body: 'No lo pierdas.' });
});

test('what one tab is sending, another one neither calls lost nor sends', async ({
  page,
  context,
  school,
}) => {
  await openChat(page, 'mama', TEACHER);
  const release = school.holdNext('POST', MESSAGES);
  await sendPicture(page, 'La lista de útiles.');
  const tab = await otherTab(context);
  await expect(mark(tab, 'Enviando')).toBeVisible();
  await expect(again(tab)).toBeHidden();
  // The message comes live: in each tab the home, the list and the conversation have to be connected.
  await expect
    .poll(() => school.sockets.filter(({ open, userId }) => open && userId).length)
    .toBe(6);
  // Released after all six connections stand, three for each of the two tabs. Earlier, the second
  // tab could miss the live message and keep its mark.
  release();
  await expect(mark(tab, 'Enviando')).toBeHidden();
  // The message is known here both as one being sent and as one that came live, and must still be
  // shown once.
  await expect(words(tab, 'La lista de útiles.')).toHaveCount(1);

  // A tab that is closed in the middle of it leaves the picture to the others.
  school.holdNext('POST', MESSAGES, { drop: true });
  await page.bringToFront();
  await sendPicture(page, 'El uniforme.');
  const heir = await otherTab(context);
  await expect(mark(heir, 'Enviando')).toBeVisible();
  // Closing the tab ends its sending, so the message now has to be offered in the remaining one.
  await page.close();
  await again(heir).click();
  await expect(again(heir)).toBeHidden();
  await expect(mark(heir, 'Enviando')).toBeHidden();
  // The picture was chosen in a tab that no longer exists, so a document on "El uniforme." proves
  // that the file itself was kept for the others.
  expect(school.school.chatMessages.slice(-2)).toMatchObject([
    { body: 'La lista de útiles.', document: expect.stringMatching(/png$/) },
    { body: 'El uniforme.', document: expect.stringMatching(/png$/) },
  ]);
});

test('a tab that has slept sends nothing that another one has sent', async ({
  page,
  context,
  school,
}) => {
  await openChat(page, 'mama', TEACHER);
  school.answerNext('POST', MESSAGES, { status: 500, body: {} });
  await write(page, 'Una sola vez.');
  await expect(again(page)).toBeVisible();
  const asleep = await otherTab(context, async (tab) => {
    await tab.addInitScript(() => {
      // Makes this tab deaf to what other tabs announce. With the socket below silenced too, it
      // goes on believing that the message is unsent.
      BroadcastChannel.prototype.addEventListener = () => {};
    });
    // A handler that does nothing leaves the connection without a server, so no live message
    // arrives.
    await tab.routeWebSocket(/\/ws\//, () => {});
  });
  await expect(again(asleep)).toBeVisible();

  await page.bringToFront();
  await again(page).click();
  await expect(again(page)).toBeHidden();
  await expect(mark(page, 'Enviando')).toBeHidden();

  await asleep.bringToFront();
  // The button is out of date by now. The tab has to find out that the message was sent and drop
  // it without sending.
  await again(asleep).click();
  await expect(again(asleep)).toBeHidden();
  await expect(mark(asleep, 'Enviando')).toBeHidden();
  const sent = school.requests.filter(({ method, path }) => method === 'POST' && path === MESSAGES);
  // One request that was refused and one that succeeded; a third would mean that the sleeping tab
  // sent it again.
  expect(sent).toHaveLength(2);
});

test('an unsent message waits at another headquarter, and belongs to its own', async ({
  page,
  school,
}) => {
  await openChat(page, 'mama', TEACHER);
  school.answerNext('POST', MESSAGES, { status: 500, body: {} });
  await write(page, 'Desde la Sede Norte.');
  await expect(again(page)).toBeVisible();
  await button(page, 'Volver').click();
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await button(page, 'Cambiar Sede').click();
  await button(page, 'Sede Sur').click();
  // Waits for the home of the new headquarter before the push opens the conversation there.
  await expect(button(page, 'Mi Estado')).toBeVisible();
  await openPush(page, { route: 'chats.detail', group_id: school.school.chats[0]!.id });
  await again(page).click();
  await expect(again(page)).toBeHidden();
  await expect(mark(page, 'Enviando')).toBeHidden();
  const sent = school.requests.filter(({ method, path }) => method === 'POST' && path === MESSAGES);
  // Both requests carry the headquarter where the message was written, although the second was
  // sent from Sede Sur.
  expect(sent.map(({ headers }) => headers.headquarter)).toEqual(['1', '1']);
});

test('whoever signs in again after the session has expired finds what was unsent', async ({
  page,
  school,
}) => {
  await openChat(page, 'mama', TEACHER);
  // The refusal is held so that the message is already under way when the session turns out to
  // have expired.
  const refuse = school.holdNext('POST', MESSAGES, { status: 401, body: {} });
  await write(page, 'Llego tarde.');
  refuse();
  await button(page, 'Iniciar sesión').click();
  await enter(page, 'mama');
  await reopen(page);
  await again(page).click();
  await expect(again(page)).toBeHidden();
  await expect
    .poll(() => school.school.chatMessages.at(-1))
    .toMatchObject({ body: 'Llego tarde.' });
});

test('whoever has left a conversation hears once that its messages are lost, and of none that arrived', async ({
  page,
  school,
}) => {
  await openChat(page, 'mama', TEACHER);
  const texts = ['Uno', 'Dos', 'Tres'];
  // One held refusal for each text, so all three are still pending when the conversation is left.
  const refusals = texts.map(() => school.holdNext('POST', MESSAGES, { status: 500, body: {} }));
  for (const text of texts) await write(page, text);
  await button(page, 'Volver').click();
  refusals[0]!();
  await closeAlert(page, 'No se ha podido enviar tu mensaje');
  // The remaining refusals arrive after the alert was closed. All three messages end up unsent,
  // but no second alert may appear.
  refusals.forEach((refuse) => refuse());
  await enterChat(page, TEACHER);
  await expect(again(page)).toHaveCount(3);
  await expect(page.getByRole('alertdialog')).toBeHidden();

  // Nothing but the list of the messages can tell that this one is there.
  await page.routeWebSocket(/\/ws\//, () => {});
  // The route above catches new connections only, so the existing ones are cut; those that replace
  // them stay silent.
  school.cutSockets();
  const lose = school.holdNext('POST', MESSAGES, { lost: true });
  await write(page, 'Cuatro');
  await button(page, 'Volver').click();
  // Listens before the answer is lost, because the loss is what makes the app look through the
  // first page of messages.
  const looked = page.waitForResponse(/messages\/\?group=\d+&page=1$/);
  lose();
  await looked;
  await enterChat(page, TEACHER);
  await expect(words(page, 'Cuatro')).toHaveCount(1);
  // The fourth was found in the list, so it neither joins the three unsent ones nor raises an
  // alert.
  await expect(again(page)).toHaveCount(3);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('the chats have not been seen before the conversation over them closes', async ({
  page,
  school,
}) => {
  await signIn(page);
  // The wheel turns wherever the pointer is, so the pointer is first moved over the part that has
  // to scroll.
  await page.getByText('Sede: Sede Norte').hover();
  await page.mouse.wheel(0, 2000);
  await expect(button(page, 'Chats 2 sin ver')).toBeVisible();
  await openPush(page, { route: 'chats.detail', group_id: school.school.chats[0]!.id });
  await expect(field(page)).toBeVisible();
  const seen = () =>
    school.requests.filter(({ body }) => /VIEWED_MENU.*messagechat/.test(JSON.stringify(body)));
  await expect(words(page, 'A las 2:00 p. m., en el coliseo.')).toBeVisible();
  // Means something because the conversation has loaded by now: a report sent on opening it would
  // have had its chance.
  expect(seen()).toHaveLength(0);
  await button(page, 'Volver').click();
  // Exactly one report, sent when closing the conversation brings the chats into view.
  await expect.poll(seen).toHaveLength(1);
});
