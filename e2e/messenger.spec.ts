/*
 * Exercises the threads between a school and its families: writing, answering, searching, deleting
 * and live updates. Several tests change the school's threads or settings directly, or hold an
 * answer back, to create the moment they need. Sends and loads are made to fail in different ways,
 * after which drafts, ticks and listed texts must still be there. Visible text shows what a user
 * sees, while recorded requests show how often the app asked.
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
  sendAnyway,
  signIn,
  test,
} from './app.ts';
import { longPress } from './device.ts';

const MESSENGER = '/es/api/v1/messenger/';

/**
 * Resolved at each use, so it follows whichever thread is open on the given page.
 */
const field = (page: Page) => page.getByPlaceholder('Escribe un mensaje...');

/** A text of the thread; the list behind it shows the last one too. */
const said = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

/**
 * Fills the field as a whole, so a draft left in it is replaced and not added to.
 */
async function write(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Enviar').click();
}

async function openMessenger(page: Page, username: string) {
  await signIn(page, username);
  await openLastModule(page, /^Mensajes/);
  await expect(page.getByRole('heading', { name: 'Mensajes' })).toBeVisible();
}

test('a rector writes to an audience, a parent answers, and both see it at once', async ({
  page,
  browser,
  school,
}) => {
  // Parent and rector each have their own context. Planned answers name a method and a path but no
  // user, so each is set just before the page meant to use it acts.
  const parent = await (await browser.newContext()).newPage();
  await openMessenger(parent, 'mama');
  await openMessenger(page, 'rectora');

  await button(page, 'Crear mensaje').click();
  const receivers = page.getByRole('dialog', { name: 'Destinatarios' });
  // A route alone names nobody. The first confirmation is refused until a role within the route is
  // ticked as well.
  await receivers.getByRole('checkbox', { name: 'Ruta 7 Sur' }).click();
  await button(page, 'Confirmar').click();
  await closeAlert(page, 'Se debe agregar un destinatario');
  await receivers.getByRole('checkbox', { name: 'Padres', exact: true }).last().click();
  await button(page, 'Confirmar').click();
  await expect(receivers).toBeHidden();
  await write(page, 'El bus sale a las 6:20.');
  await closeAlert(page, 'Se debe agregar un título');
  await page.getByLabel('Título').fill('Nuevo horario');
  await page.getByRole('checkbox', { name: 'Respuesta requerida' }).click();
  // The failed send must leave receivers, title and text in place, since the second click sends
  // them without entering anything again.
  school.answerNext('POST', MESSENGER, { status: 500, body: {} });
  await button(page, 'Enviar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Enviar').click();
  await closeAlert(page, 'Mensaje enviado correctamente');
  const sent = school.requests.findLast(
    ({ method, path }) => method === 'POST' && path === MESSENGER,
  );
  // Of the two roles left unticked nothing may be added: route 42 goes to parents and not to
  // students or collaborators.
  expect(sent?.body).toContainEqual({
    name: 'routes',
    value: '{"routes":[{"id":42,"students":false,"parents":true,"collaborator":false}]}',
  });

  await parent.getByText('El bus sale a las 6:20.').click();
  await page.getByText('El bus sale a las 6:20.').click();
  await pickPictures(parent, 'Adjuntar imagen', 'paradero.png');
  // Holding the answer leaves time to type the next text while the first is still under way.
  const refuse = school.holdNext('POST', MESSENGER, { status: 500, body: {} });
  await write(parent, '¿En este paradero?');
  await field(parent).fill('Gracias.');
  refuse();
  await closeAlert(parent, 'No se ha podido enviar tu mensaje');
  // The failed text returns in front of the newer one, joined by a line break, so neither is lost.
  await expect(field(parent)).toHaveValue('¿En este paradero?\nGracias.');
  await field(parent).fill('¿En este paradero?');
  await button(parent, 'Enviar').click();
  await expect(field(parent)).toHaveValue('');

  await expect(said(page, '¿En este paradero?')).toBeVisible();
  await button(page, 'Ver imagen').click();
  await expect(button(page, 'Girar a la derecha')).toBeVisible();
  await button(page, 'Volver').last().click();
  // The answer to this send is lost although the message itself is stored, as the parent's page
  // shows further down. The app cannot tell and warns that it may have been saved.
  school.answerNext('POST', MESSENGER, { lost: true });
  await write(page, 'Sí, en ese mismo.');
  await closeAlert(page, 'Puede que ya se haya guardado');
  // Makes the next read of a thread fail, so the app cannot find out whether the earlier send
  // arrived and has to ask before repeating it.
  school.answerNext('GET', /messenger\/\d+\/$/, { status: 500, body: {} });
  await button(page, 'Enviar').click();
  await button(page, 'Cancel').click();
  await expect(field(page)).toHaveValue('Sí, en ese mismo.');
  await button(page, 'Enviar').click();
  // Declined a second time, the text stays in the field for the user to decide.
  await sendAnyway(page, 'Cancel');
  await expect(field(page)).toHaveValue('Sí, en ese mismo.');
  await field(page).clear();
  await expect(said(parent, 'Sí, en ese mismo.')).toBeVisible();
  // Exactly one copy: the repeated clicks on Enviar must not have stored the message again.
  await expect(said(page, 'Sí, en ese mismo.')).toHaveCount(1);
  await parent.context().close();
});

test('a notification opens its own thread over another, and a refresh without connection costs nothing', async ({
  page,
  school,
}) => {
  await openMessenger(page, 'mama');
  await page.getByText('Ese es. ¿Nos confirmas').click();
  await expect(page.getByText('Hola, Laura.')).toBeVisible();
  await field(page).fill('Para la rectora');

  const seen = () => school.requests.filter(asked('/social/')).length;
  // The menu, and the thread twice: as it opens, and once the realtime database is there.
  await expect.poll(seen).toBe(3);
  // The refresh fails, yet the texts stay next to the retry button. As nothing new was seen, the
  // number of receipts must not rise either.
  school.answerNext('GET', `${MESSENGER}7001/`, { status: 503, body: {} });
  const before = seen();
  await button(page, 'Actualizar').last().click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(page.getByText('Hola, Laura.')).toBeVisible();
  expect(seen()).toBe(before);

  await openPush(page, {
    route: 'message.chat',
    id: 7004,
    title: 'Refuerzo',
    user_receiver: { id: 102 },
  });
  await expect(page.getByText('¿Hay refuerzo esta semana?')).toBeVisible();
  // The draft "Para la rectora" belongs to the thread below and must not show up in this one.
  await expect(field(page)).toHaveValue('');
  await write(page, 'Gracias, profesor.');
  await expect(said(page, 'Gracias, profesor.')).toBeVisible();
  await expect
    .poll(() => school.school.threads.find(({ id }) => id === 7004)?.replies.length)
    .toBe(3);
});

test('the threads keep their place below a new one that a notification opens', async ({
  page,
  school,
}) => {
  const { settings, threads } = school.school;
  settings.database_url = '';
  await openMessenger(page, 'mama');
  await button(page, 'Cargar más').click();
  const last = page.getByText('Bienvenida a la comunidad');
  await expect(last).toBeVisible();

  // Copied before the body is changed, so the new thread gets its own reply and the text of the
  // first thread stays as it was.
  const reply = { ...threads[0]!.replies[0]!, body: 'Salimos el sábado.' };
  threads.push({ ...threads[0]!, id: 7099, title: 'Paseo', replies: [reply] });
  school.answerNext('GET', MESSENGER, {});
  // This load stays open until the end of the test. What is checked before `release()` therefore
  // cannot come from its answer.
  const release = school.holdNext('GET', MESSENGER);
  const user_receiver = { id: 101 };
  await openPush(page, { route: 'message.chat', id: 7099, title: 'Paseo', user_receiver });
  await expect(page.getByRole('heading', { name: 'Paseo' })).toBeVisible();
  await button(page, 'Volver').last().click();
  await expect(page.getByText('Salimos el sábado.')).toBeVisible();
  // This thread was brought in by "Cargar más". Adding the new one on top must not cut the list
  // back to its first page.
  await expect(last).toBeVisible();
  release();
});

test('threads are searched and deleted', async ({ page, school }) => {
  await openMessenger(page, 'mama');
  const [invoice, group] = [page.getByText('La factura de enero'), page.getByText('Grupo')];
  await button(page, 'Buscar').click();
  // Capitals and a misplaced accent must still find "enero".
  await page.getByPlaceholder('Buscar...').fill('ENÉRO');
  await expect(group).toBeHidden();
  await expect(invoice).toBeVisible();
  await button(page, 'Cerrar búsqueda').click();

  await longPress(invoice, page.getByRole('heading', { name: 'Seleccionar Mensajes' }));
  await group.click();
  // Two threads are ticked and one deletion is refused. The invoice goes, while the group stays
  // listed and ticked, so a second click on Eliminar is enough.
  school.answerNext('DELETE', `${MESSENGER}7002/`, { status: 403, body: {} });
  await button(page, 'Eliminar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(invoice).toBeHidden();
  await expect(page.getByRole('checkbox', { name: 'Seleccionar Grupo' })).toBeChecked();
  await button(page, 'Eliminar').click();
  await expect(group).toBeHidden();
  // Exact, because "Seleccionar Mensajes" contains the same word and would pass while the
  // selection is still on.
  await expect(page.getByRole('heading', { name: 'Mensajes', exact: true })).toBeVisible();
});

test('a school with a realtime database hears of new messages from there', async ({
  page,
  school,
}) => {
  school.school.settings.database_url = 'https://datos.colegio.example';
  // Does nothing until the app subscribes. The handler below then replaces it with one that pushes
  // a change.
  let change = () => {};
  // As much of the database's protocol as it takes to watch a place.
  await page.routeWebSocket(/colegio\.example\/\.ws/, (socket) => {
    const send = (t: string, d: object) => socket.send(JSON.stringify({ t, d }));
    const greeting = { ts: Date.now(), v: '5', h: 'datos.colegio.example', s: 'sesión' };
    socket.onMessage((text) => {
      const { r, a, b } = JSON.parse(String(text)).d ?? {};
      // The app asks for the place with a leading slash and is answered without it:
      // "/schools/129/last_message" becomes "schools/129/last_message". The random value makes
      // each push differ from the one before.
      if (a === 'q' && b.p === '/schools/129/last_message')
        change = () => send('d', { a: 'd', b: { p: b.p.slice(1), d: Math.random() } });
      // Requests that carry a number are acknowledged under that number, so the client does not go
      // on waiting for them.
      if (r) send('d', { r, b: { s: 'ok', d: {} } });
    });
    // Sent once the message handler is in place, so the client's first request after the greeting
    // finds it listening.
    send('c', { t: 'h', d: greeting });
  });
  await openMessenger(page, 'mama');
  await expect(page.getByText('La factura de enero')).toBeVisible();
  school.school.threads[0]!.replies.at(-1)!.body = 'Llegó ahora mismo';
  // The subscription may not be there yet, in which case `change()` has no effect. Repeating both
  // steps until the text shows removes the guess about timing.
  await expect(async () => {
    change();
    await expect(page.getByText('Llegó ahora mismo')).toBeVisible({ timeout: 500 });
  }).toPass();

  // A change during a load may be missing in its answer.
  const release = school.holdNext('GET', MESSENGER);
  // Counting from here leaves out the loads made while the list was opening.
  const before = school.requests.length;
  const loads = () => school.requests.slice(before).filter(asked(MESSENGER)).length;
  await button(page, 'Actualizar').click();
  await expect.poll(loads).toBe(1);
  // The change comes while the first load is held. The progress bar shows that load still running,
  // and after its release a second one has to follow by itself: one load before, two after.
  change();
  await expect(page.getByRole('progressbar')).toBeVisible();
  release();
  await expect.poll(loads).toBe(2);
});

test('a choice of threads ends with the app, and does not wait in the chats', async ({ page }) => {
  await openMessenger(page, 'mama');
  const selection = page.getByRole('heading', { name: 'Seleccionar Mensajes' });
  await longPress(said(page, 'Andrés Cárdenas').first(), selection);
  // The device keeps the store a moment after each change.
  await page.waitForTimeout(1000);
  await page.reload();
  await openLastModule(page, /^Chats/);
  await expect(button(page, /^Andrés Cárdenas/)).toBeVisible();
  // No checkbox means that the chats opened in their normal state, although a selection was on
  // when the page was reloaded.
  await expect(page.getByRole('checkbox')).toHaveCount(0);
});
